namespace Casino.Table.Payouts;

/// <summary>The settled Six Card Bonus. Its hand is the best five of the six cards, or all six of a super royal flush.</summary>
public sealed record SixCardBonusResult : BetResult
{
    public SixCardBonusResult(BetResult bet) : base(bet)
    {
    }

    /// <summary>The cards of the hand that count for this bet, without the one that was drawn for it.</summary>
    public IReadOnlyList<int> CardIds { get; init; } = [];

    /// <summary>The card that was drawn for this bet alone; null where all six lay on the table.</summary>
    public int? SixCardId { get; init; }

    public SixCardBonusWinType WinType { get; init; } = SixCardBonusWinType.None;
}
