namespace Casino.Games.PokerTable.Engine;

/// <summary>A seat is to act, and what it may do: a fold first, then a call or check, a bet or raise, an all-in.</summary>
public sealed record Turn(int Seat, IReadOnlyList<Stud5Action> Actions);
