namespace Casino.Table.Payouts;

/// <summary>One line of a pay table: what it is called, what it pays, and the least hand value it takes.</summary>
public sealed record PayRow(string Name, Odds Odds, int LeastHandRank = 0)
{
    /// <summary>The rows of bets that need no pay table.</summary>
    public static PayRow EvenMoney { get; } = new("Win", 1);

    public static PayRow Push { get; } = new("Push", Odds.Push);

    public static PayRow Lost { get; } = new("Lost", Odds.Lost);

    public decimal Payout => Odds.Payout;

    /// <summary>Even money, a push or a loss.</summary>
    public static PayRow Of(CardHandCompareResult result) => result switch
    {
        CardHandCompareResult.Win => EvenMoney,
        CardHandCompareResult.Draw => Push,
        _ => Lost,
    };
}
