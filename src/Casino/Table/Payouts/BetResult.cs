namespace Casino.Table.Payouts;

/// <summary>A settled bet. One that was not made has a stake of 0, and neither wins nor loses.</summary>
/// <param name="Row">What it was settled by.</param>
/// <param name="Back">All that the player gets for it, the returned stake included.</param>
public record BetResult(decimal Stake, PayRow Row, decimal Back)
{
    /// <summary>A bet that was not made.</summary>
    public static BetResult None { get; } = new(0, PayRow.Lost, 0);

    /// <summary>The hand that decided it, where one did.</summary>
    public CardHand? Hand { get; init; }

    /// <summary>The gain without the stake; below zero for a loss.</summary>
    public decimal Win => Back - Stake;

    public bool IsWin => Win > 0;

    public bool IsPush => Stake > 0 && Win == 0;

    public bool IsLost => Win < 0;
}
