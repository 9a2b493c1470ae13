namespace Casino.Games.OtherCards.BanLuck;

/// <summary>What a hand of Ban Luck is worth.</summary>
public static class BanLuckHandRanker
{
    public const int MostCards = 5;

    public static bool IsAceCard(int cardID) => cardID / 4 == 0;

    public static bool IsHaveAce(IEnumerable<int> listCard) => listCard.Any(IsAceCard);

    public static BanLuckHandInfo GetHandInfo(IEnumerable<int> listCard)
    {
        int[] cards = [.. listCard];
        if (cards.Length == 2 && cards.All(IsAceCard)) return new(cards, 21, BLHandRank.BanBan);
        int point = CalculatePoint(cards);
        return new(cards, point, (point, cards.Length) switch
        {
            (21, 2) => BLHandRank.BanLuck,
            ( > 21, _) => BLHandRank.Bust,
            (_, MostCards) => BLHandRank.FiveDragon,
            ( >= 16, _) => BLHandRank.License,
            (15, _) => BLHandRank.FreeHand,
            _ => BLHandRank.none,
        });
    }

    /// <summary>Two busts draw, and so do two Five Dragons, whatever their points.</summary>
    public static BanLuckHandCompareResult CompareHand(BanLuckHandInfo hand0, BanLuckHandInfo hand1)
    {
        int lead = hand0.HandRank - hand1.HandRank;
        if (lead == 0 && hand0.HandRank is not (BLHandRank.Bust or BLHandRank.FiveDragon)) lead = hand0.Point - hand1.Point;
        return lead switch { > 0 => BanLuckHandCompareResult.WIN, < 0 => BanLuckHandCompareResult.LOSE, _ => BanLuckHandCompareResult.DRAW };
    }

    /// <summary>An ace counts 1; in a hand of up to three cards one ace counts 11 or 10 where that fits.</summary>
    static int CalculatePoint(int[] cards)
    {
        int least = cards.Sum(CardUtils.GetCardRankValue);
        if (cards.Length > 3 || !IsHaveAce(cards)) return least;
        return least switch { <= 11 => least + 10, 12 => least + 9, _ => least };
    }
}
