namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>A hand as it was settled. The hands are compared after a fold too, for Florida's Trips depend on it.</summary>
public sealed record UltimateResult(
    CardHand UserHand, CardHand DealerHand, bool IsFold, CardHandCompareResult CompareResult, bool IsDealerQualified,
    BetResult Ante, BetResult Blind, BetResult Play,
    BetResult Trips, BetResult BadBeat, SixCardBonusResult SixCard, BetResult HoleCard, UltimateTexasHoldemBonus88BetResult Bonus88);
