namespace Casino.Games.Flush.HighCard;

/// <summary>The two settled bets on the player's seven cards.</summary>
public sealed record HighCardFlushSideBets(FlushBetResult Flush, FlushBetResult StraightFlush);
