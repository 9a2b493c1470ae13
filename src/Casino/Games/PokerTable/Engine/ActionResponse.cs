namespace Casino.Games.PokerTable.Engine;

/// <summary>What a seat has done.</summary>
/// <param name="StackAmount">Its total of the round; 0 for a check or fold.</param>
/// <param name="Paid">The chips that this action has cost it.</param>
public sealed record ActionResponse(int PlayerID, Stud5Action Action, decimal StackAmount, decimal Paid);
