namespace Casino.Games.PokerTable.Engine;

/// <summary>Chips that go to a seat: a part of its bet that nobody matched, or what it has won.</summary>
/// <param name="MoneyLeft">The seat's chips with these.</param>
/// <param name="IsLow">They are won with a low hand.</param>
public sealed record Stud5PotPlayer(int ID, decimal Stack, decimal MoneyLeft, bool IsLow = false);
