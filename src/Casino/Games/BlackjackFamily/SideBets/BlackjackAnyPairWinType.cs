namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>What Any Pair pays for: the player's first two cards.</summary>
public enum BlackjackAnyPairWinType
{
    SuitedPair = 0,
    NonSuitedPair = 1,
    Loss = 2,
}
