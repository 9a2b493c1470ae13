/*
 * Classifies the player's two hole cards for a side bet and puts a win into words. GetWinType
 * reduces the cards to their higher and lower rank and whether they share a suit, and looks at the
 * dealer's cards only when the player holds two aces. Its result doubles as an index into
 * PayTable, so the rows and the enum must keep one order. Describe calls GetWinType again and
 * chooses the text from its result.
 */
namespace Casino.Games.HoldemDealer;

/// <summary>The side bet on the player's two hole cards.</summary>
public static class HoleCardBonus
{
    /// <summary>In the order of <see cref="PokerLVBonusBetWinType"/>.</summary>
    public static IReadOnlyList<PayRow> PayTable { get; } =
    [
        new("A-A against A-A", 1000),
        new("A-A", 30),
        new("A-K suited", 25),
        new("A-Q, A-J suited", 20),
        new("A-K unsuited", 15),
        new("K-K, Q-Q, J-J", 10),
        new("A-Q, A-J unsuited", 5),
        new("2-2 to 10-10", 3),
        new("Anything less", Odds.Lost),
    ];

    /// <summary>
    /// Both lists need their hole cards already dealt, and the order of the two cards makes no
    /// difference.
    /// </summary>
    public static PokerLVBonusBetWinType GetWinType(IReadOnlyList<int> userCards, IReadOnlyList<int> dealerCards)
    {
        bool isSuited = CardUtils.GetCardSuit(userCards[0]) == CardUtils.GetCardSuit(userCards[1]);
        // The arms run from special to general. Once the ace hands are taken, unequal ranks lose,
        // so the last two arms see pairs alone: K-7 gives Loss, J-J gives KKQQJJ and 9-9 gives
        // Pair221010.
        return (userCards.Max(RankOf), userCards.Min(RankOf)) switch
        {
            (CardRankNumber.Ace, CardRankNumber.Ace) =>
                dealerCards.Min(RankOf) == CardRankNumber.Ace ? PokerLVBonusBetWinType.PlayerAA_DealerAA : PokerLVBonusBetWinType.AA,
            (CardRankNumber.Ace, CardRankNumber.King) => isSuited ? PokerLVBonusBetWinType.AkSuited : PokerLVBonusBetWinType.AkUnsuited,
            (CardRankNumber.Ace, CardRankNumber.Queen or CardRankNumber.Jack) =>
                isSuited ? PokerLVBonusBetWinType.AqAjSuited : PokerLVBonusBetWinType.AqAjUnsuited,
            var (high, low) when high != low => PokerLVBonusBetWinType.Loss,
            ( >= CardRankNumber.Jack, _) => PokerLVBonusBetWinType.KKQQJJ,
            _ => PokerLVBonusBetWinType.Pair221010,
        };
    }

    /// <summary>What the band says of cards that have won.</summary>
    public static string Describe(IReadOnlyList<int> userCards, IReadOnlyList<int> dealerCards)
    {
        // Used by the two A-Q/A-J arms alone, where a hand without a queen must hold the jack.
        string aceWith = CardUtils.HasCardRank(CardRankNumber.Queen, userCards) ? "AQ" : "AJ";
        return GetWinType(userCards, dealerCards) switch
        {
            PokerLVBonusBetWinType.PlayerAA_DealerAA => "Player has AA \n& Dealer has AA",
            PokerLVBonusBetWinType.AA => "Player has AA",
            PokerLVBonusBetWinType.AkSuited => "Player has A-K suited",
            PokerLVBonusBetWinType.AqAjSuited => $"{aceWith} suited",
            PokerLVBonusBetWinType.AkUnsuited => "Player has A-K unsuited",
            PokerLVBonusBetWinType.AqAjUnsuited => $"{aceWith} unsuited",
            _ => $"Pair of {CardUtils.GetCardRankName(userCards[0])}",
        };
    }

    static int RankOf(int card) => CardUtils.GetCardRankNumber(card);
}
