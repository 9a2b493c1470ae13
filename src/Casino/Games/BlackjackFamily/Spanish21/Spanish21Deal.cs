using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>A new hand as it was dealt, with the side bets that its open cards have decided.</summary>
public sealed record Spanish21Deal(PotDealResponse Cards, BetResult MatchDealerUp, BetResult Result213, BetResult AnyPair, BetResult Hot3);
