namespace Casino.Table.Payouts;

/// <summary>One line of a pay table: what it is called, what one chip wins, and the least hand value it takes.</summary>
public sealed record PayRow(string Name, int Payout, int LeastHandRank = 0);
