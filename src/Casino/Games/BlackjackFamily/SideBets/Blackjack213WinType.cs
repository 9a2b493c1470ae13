namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>The poker hand of the player's first two cards and the dealer's up card.</summary>
public enum Blackjack213WinType
{
    StraightFlush = 0,
    ThreeOfKind = 1,
    Straight = 2,
    Flush = 3,
    Loss = 4,
}
