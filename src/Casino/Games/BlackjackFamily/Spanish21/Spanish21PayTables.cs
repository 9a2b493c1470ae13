/*
 * Names the bonus that the cards of a 21 earn and what it pays. GetBonus21Type sorts the cards
 * into a type, and GetMultiFactorOf21 looks that type up in Bonus21. The bonus for suited sevens
 * against a dealer's seven has a row here, but the server awards it, since it needs the dealer's
 * card.
 */
using static Casino.Games.BlackjackFamily.Spanish21.Spanish21BonusType;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>What the bonus 21s pay.</summary>
public static class Spanish21PayTables
{
    /// <summary>
    /// With a payout of 200 this floor counts for stakes under 5: a stake of 4 would win 800, but
    /// gets 1000.
    /// </summary>
    public const decimal LeastSuperBonus = 1000;

    /// <summary>
    /// None needs its row as well, because a 21 without a bonus is looked up here too.
    /// </summary>
    public static IReadOnlyDictionary<Spanish21BonusType, PayRow> Bonus21 { get; } = new Dictionary<Spanish21BonusType, PayRow>
    {
        [None] = PayRow.EvenMoney,
        [FiveCard21] = new("5 cards 21", Odds.To(3, 2)),
        [SixCard21] = new("6 cards 21", 2),
        [SevenCard21] = new("7 cards 21", 3),
        [MixedSuit678] = new("6,7,8 mixed suit", Odds.To(3, 2)),
        [SameSuit678] = new("6,7,8 same suit", 2),
        [Spades678] = new("6,7,8 of spades", 3),
        [MixedSuit777] = new("7,7,7 mixed suit", Odds.To(3, 2)),
        [SameSuit777] = new("777 same suit", 2),
        [Spades777] = new("7,7,7 of spades", 3),
        [Suited777Dealer7] = new("7,7,7 suited and dealer's up card 7", 200),
    };

    /// <summary>How many times its stake a 21 wins that was not doubled.</summary>
    public static decimal GetMultiFactorOf21(IReadOnlyList<int> listCard) => Bonus21[GetBonus21Type(listCard)].Payout;

    /// <summary>The bonus that the cards of a 21 earn by themselves, whatever the dealer shows.</summary>
    public static Spanish21BonusType GetBonus21Type(IReadOnlyList<int> cards)
    {
        // The total is not checked, so callers must pass a 21. Sorting lets 8-6-7 match 6-7-8, and
        // from five cards on only their number matters.
        return cards.Select(BlackjackHandRanker.GetPointOfCard).Order().ToArray() switch
        {
            { Length: >= 7 } => SevenCard21,
            { Length: 6 } => SixCard21,
            { Length: 5 } => FiveCard21,
            [6, 7, 8] => BySuit(MixedSuit678, SameSuit678, Spades678),
            [7, 7, 7] => BySuit(MixedSuit777, SameSuit777, Spades777),
            _ => None,
        };

        // Once the suits are known to be equal, the first card speaks for all.
        Spanish21BonusType BySuit(Spanish21BonusType mixed, Spanish21BonusType same, Spanish21BonusType spades) =>
            !CardUtils.IsSameSuit(cards) ? mixed : CardUtils.GetCardSuit(cards[0]) == CardSuit.Spades ? spades : same;
    }
}
