namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>A hand as it was settled. After a fold nothing was compared, and the Ante is lost.</summary>
public sealed record PokerLVGameResultModel(
    CardHandCompareResult CompareResult, CardHand UserHandRank, CardHand DealerHandRank,
    BetResult Ante, BetResult Flop, BetResult Turn, BetResult River, BetResult Bonus, BetResult C5)
{
    /// <summary>What comes back for the Ante and the raises.</summary>
    public decimal Back => Ante.Back + Flop.Back + Turn.Back + River.Back;
}
