using Casino.Games.BlackjackFamily.Classic;

namespace Casino.Games.BlackjackFamily.LuckyLady;

/// <summary>A new hand as it was dealt, with its settled side bet.</summary>
public sealed record LuckyLadyDeal(BlackjackDealCardResponse Cards, LuckyLadyWinType WinType, BetResult LuckyLady);
