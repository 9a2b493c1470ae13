namespace Casino.Games.HoldemDealer;

/// <summary>A hand as it was settled. A fold counts as lost.</summary>
public sealed record ThreeCardHoldemGameResultModel(
    CardHandCompareResult CompareResult, CardHand UserHandRank, CardHand DealerHandRank, bool IsDealerQualified,
    BetResult Ante, BetResult Turn, BetResult River, SixCardBonusResult SixCard, StraightUpBetResult StraightUp)
{
    public bool IsFold => Turn.Stake == 0;

    /// <summary>What comes back for the Ante and the raises.</summary>
    public decimal Back => Ante.Back + Turn.Back + River.Back;
}
