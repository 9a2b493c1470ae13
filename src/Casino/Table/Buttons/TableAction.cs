namespace Casino.Table.Buttons;

/// <summary>A button that a table offers: its words, the amount it moves, what it does. The gold one goes on.</summary>
public sealed record TableAction(string Caption, Action Do, decimal? Amount = null, bool IsGold = false);
