namespace Casino.Games.Flush.NineCard;

/// <summary>The six later cards, and the bets that were settled with them.</summary>
/// <param name="Main">Ante and raise as one; after a fold, the lost ante.</param>
public sealed record NineCardFortuneFlushResult(IReadOnlyList<int> CommunityCards, FlushBetResult Main, FlushBetResult Player6, FlushBetResult NineCardBonus);
