using Casino.Games.Flush.Rush;
using static Casino.Games.Flush.Rush.MisStudFlushRushWinType;

namespace Casino.Games.Flush;

/// <summary>What the games have in common in which a hand is worth the length of its flush.</summary>
public static class FlushGames
{
    /// <summary>In the order of <see cref="HighCardflushVariant"/>. The settings of both tables offer all three.</summary>
    public static GameVariants Variants { get; } = GameVariants.Shared("High Card Flush", "9 Card Fortune Flush", "Flush Rush") with
    {
        Scenes = [SceneName.HighCardFlush, SceneName.NineCardFortuneFlush, SceneName.HighCardFlush],
    };

    /// <summary>The longest flush among some cards.</summary>
    /// <param name="color">0 all suits, 1 red only, 2 black only.</param>
    public static HighCardFlushCardHand Rank(IEnumerable<int> cards, int color = 0) =>
        HighCardFlushHandRanker.CalculateHandRank(new HighCardFlushCardHand(cards, checkHandLimit: false), color);

    /// <summary>In a pay table by length, the least value of a row is its number of cards. Fewer than any row asks for lose.</summary>
    public static PayRow RowOf(this IReadOnlyList<PayRow> table, IReadOnlyList<CardValue> flush) =>
        table.FirstOrDefault(row => flush.Count >= row.LeastHandRank, PayRow.Lost);

    public static void ShowHighCardFlushRank(this HandRankItem caption, int count) => caption.ShowCustom($"{count} cards flush");

    public static void ShowHighCardFlushStraightFlushHand(this HandRankItem caption, int count) => caption.ShowCustom($"{count} cards straight flush");

    public static void ShowFlushRushRank(this HandRankItem caption, MisStudFlushRushWinType winType, int count)
    {
        if (winType is StraightFlush4 or StraightFlush5 or StraightFlush6 or StraightFlush7) caption.ShowHighCardFlushStraightFlushHand(count);
        else if (count == 1) caption.ShowCustom("1 card flush");
        else caption.ShowHighCardFlushRank(count);
    }

    /// <summary>Dims the cards of some rows one by one, then lights those of a flush.</summary>
    public static Sequence AnimShowFlush(this BaseCardControllerPoker cards, IEnumerable<int> flush, bool isWin, params CardRow[] rows)
    {
        Card[] among = [.. rows.SelectMany(row => row.Cards)];
        return cards.AnimLight(among, BaseCardController.Find(flush, among), isWin);
    }

    /// <summary>How these tables show a side bet: the win is laid out, then named with all that comes back.</summary>
    public static BetShow SideBetShow(string amountText, string lostText) => new()
    {
        AmountText = amountText,
        LostText = lostText,
        CountsStake = true,
        BeforeWin = 0,
        Between = .35,
        BeforeCollect = 2.15,
        AfterCollect = .75,
        BeforeLoss = .95,
        AfterLoss = .75,
    };
}
