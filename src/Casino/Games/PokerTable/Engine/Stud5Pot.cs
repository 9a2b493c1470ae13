namespace Casino.Games.PokerTable.Engine;

/// <summary>The main pot or a side pot: the seats that have paid into it, all alike, and what it holds.</summary>
public sealed class Stud5Pot(IReadOnlyList<Stud5Player> players)
{
    /// <summary>In seat order; also those who have folded since.</summary>
    public IReadOnlyList<Stud5Player> Players => players;

    public decimal Total { get; set; }
}
