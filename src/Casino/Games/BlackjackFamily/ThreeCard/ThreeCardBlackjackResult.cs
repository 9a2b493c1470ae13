namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>A hand as it was settled. After a fold the Play bet has no stake.</summary>
public sealed record ThreeCardBlackjackResult(
    BlackjackResult Result, ThreeCardBlackjackHandRank DealerHandRank, bool IsDealerQualified, BetResult Ante, BetResult Play);
