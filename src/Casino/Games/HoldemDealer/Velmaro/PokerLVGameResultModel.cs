namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>A hand as it was settled.</summary>
/// <param name="WinMoney">What Ante, flop, turn and river bet won or lost, in this order; empty when all came back.</param>
public sealed record PokerLVGameResultModel(
    CardHandCompareResult CompareResult,
    decimal RiverBetMoney,
    CardHand DealerHandRank,
    CardHand UserHandRank,
    IReadOnlyList<decimal> WinMoney,
    VelmaroBonusResult Bonus);
