namespace Casino.Games.Flush.HighCard;

/// <summary>A hand that was played against the dealer.</summary>
/// <param name="CompareResult">It decides the bets only when the dealer has qualified.</param>
/// <param name="IsEquallyLong">The two flushes were compared card by card.</param>
public sealed record HighCardFlushResult(BetResult Ante, BetResult Raise, CardHandCompareResult CompareResult, bool IsDealerQualified, bool IsEquallyLong);
