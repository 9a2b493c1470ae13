namespace Casino.Games.Boards.Quintola;

/// <summary>What can be bet on. The suits have the numbers of <see cref="CardSuit"/>; last bets are stored under them.</summary>
public enum QuintolaBetSlot
{
    Spades,
    Clubs,
    Diamond,
    Heart,
    High_Card,
    Pair,
    TwoPair,
    ThreeOfKind,
    StraightUp,
}
