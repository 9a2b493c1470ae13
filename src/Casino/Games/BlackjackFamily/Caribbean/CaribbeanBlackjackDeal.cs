using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Caribbean;

/// <summary>The two hands as they were dealt, with the settled poker bet.</summary>
public sealed record CaribbeanBlackjackDeal(PotDealResponse Cards, BetResult PokerBet);
