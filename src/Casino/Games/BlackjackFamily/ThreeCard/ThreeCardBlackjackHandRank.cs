namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>The best that two or all of three cards make; its own cards are those that count.</summary>
public sealed record ThreeCardBlackjackHandRank : BlackjackHandRank
{
    public ThreeCardBlackjackHandRank(BlackjackHandRank best) : base(best)
    {
    }

    public required ThreeCardBlackjackAcePlusWinType AcePlusWinType { get; init; }
}
