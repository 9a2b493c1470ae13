namespace Casino.Games.Carnival.StudPoker;

/// <summary>A hand in which the Bet was made, settled.</summary>
/// <param name="CompareResult">Against a dealer who does not qualify it is a win.</param>
public sealed record PokerStudResultResponse(
    CardHandCompareResult CompareResult, CardHand DealerHand, bool IsQualified, BetResult Ante, BetResult Bet, BetResult PowerPlay);
