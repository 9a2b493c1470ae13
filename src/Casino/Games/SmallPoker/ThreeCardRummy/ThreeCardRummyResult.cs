namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>A settled hand. After a fold the raise has no stake.</summary>
public sealed record ThreeCardRummyResult(
    CardHandCompareResult Outcome, int PlayerPoints, int DealerPoints, bool IsDealerQualified, BetResult Ante, BetResult Raise, SixCardBonusResult SixCard);
