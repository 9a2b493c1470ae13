namespace Casino.Games.FourCard;

/// <summary>What lies on the felt of every four-card table, wherever its markup puts it.</summary>
public sealed record FourCardLayout(
    CardRow Hand, CardRow Dealer, HandRankItem UserHandRank, HandRankItem DealerHandRank, BetSpot Ante, BetSpot Play, BetSpot SixCard);
