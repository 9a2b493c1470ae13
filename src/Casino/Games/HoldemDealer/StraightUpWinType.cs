namespace Casino.Games.HoldemDealer;

/// <summary>What the Straight/Up bet pays for: the best three of the player's five cards.</summary>
public enum StraightUpWinType
{
    AkqSuitedPlusPair = 0,
    AkqSuited = 1,
    StraightFlush = 2,
    ThreeOfKind = 3,
    Straight = 4,
    None = 5,
}
