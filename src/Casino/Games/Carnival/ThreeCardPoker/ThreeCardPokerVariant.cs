namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>The ways to play, in the order of the settings.</summary>
public enum ThreeCardPokerVariant
{
    Standard = 0,
    FaceUp = 1,
    Ultimate = 2,
    Holdem3Card = 3,
}
