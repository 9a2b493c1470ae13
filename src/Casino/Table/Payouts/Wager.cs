namespace Casino.Table.Payouts;

/// <summary>A stake with the pay table it was made under. The server keeps both until the bet is settled.</summary>
public sealed record Wager(decimal Amount, IReadOnlyList<PayRow> PayTable);
