/*
 * Ranks seven cards once, at construction, and then answers for each side bet which row of its pay
 * table they reach and which cards to show for it. The getters test the special rows first and
 * fall back on the type of the best hand, so the order of the tests decides the result. Wins that
 * need the whole hand return all the cards, and the others return the cards that make the ranked
 * hand. Nothing is changed after construction, so the getters can be called in any order.
 */
using Casino.Games.PaiGow.HouseWays;
using Emperor = Casino.Games.PaiGow.SideBets.PaigowEmperorChallengeWinType;
using Fortune = Casino.Games.PaiGow.SideBets.PaigowFortuneWinType;
using Lucky = Casino.Games.PaiGow.SideBets.PaigowLucky8sWinType;

namespace Casino.Games.PaiGow.SideBets;

/// <summary>The player's seven cards as the side bets see them, however they are set: what each bet wins, and by which cards.</summary>
public sealed class SevenCards(IReadOnlyList<int> cards)
{
    /// <summary>
    /// Ranked once, while the list itself is read again by later calls. The list must therefore not
    /// change during the life of this object.
    /// </summary>
    readonly CardHand _hand = Joker.Rank(cards);
    /// <summary>
    /// The joker is left out, so the suit and span tests below judge real cards only and a joker
    /// cannot spoil them.
    /// </summary>
    readonly int[] _naturals = [.. cards.Where(card => card != Joker.Id)];

    public bool IsAceHighPaiGow => _hand.HandRank == CardRankNumber.Ace;

    bool HasJoker => cards.Contains(Joker.Id);

    /// <summary>
    /// False when there are no naturals, since the count is then 0.
    /// </summary>
    bool IsOneSuit => _naturals.DistinctBy(CardUtils.GetCardSuit).Count() == 1;

    /// <summary>
    /// Cards of one suit have different ranks, so a span of at most 6 means that they fit into
    /// seven ranks in a row. 3 to 9 spans 6; 3 4 5 7 8 9 with the joker spans 6 too, and the joker
    /// fills the gap. Both readings of the ace are tried, because A to 7 only fits with the ace
    /// low.
    /// </summary>
    bool IsSevenCardStraightFlush => IsOneSuit && Math.Min(Span(aceHigh: true), Span(aceHigh: false)) < SetHand.CardCount;

    /// <summary>A royal flush beside a king and a queen of one suit.</summary>
    bool IsRoyalMatch => _naturals.Where(card => Joker.RankAsAce(card) is CardRankNumber.King or CardRankNumber.Queen).GroupBy(CardUtils.GetCardSuit)
        .Any(match => match.Count() == 2 && Joker.Rank([.. cards.Except(match)]).HandRank == CardHandRank.ROYAL_FLUSH_RANK);

    PokerHandType Type => CardHandRanker.FindHandTypeFromHand(_hand);

    IReadOnlyList<int> Making => Joker.CardsThatMake(_hand, cards);

    /// <summary>
    /// A seven-card straight flush or a royal match also holds a five-card straight or royal flush,
    /// so both must be tested before the type, or they would land on a lower row. The royal match
    /// takes the king and queen away and ranks the remaining five again.
    /// </summary>
    public (Fortune WinType, IReadOnlyList<int> Cards) GetFortuneWin() =>
        IsSevenCardStraightFlush ? (HasJoker ? Fortune.WildSF : Fortune.NaturalSF, cards)
        : IsRoyalMatch ? (Fortune.RoyalRM, cards)
        : (Type switch
        {
            PokerHandType.FiveAce => Fortune.FiveAce,
            PokerHandType.RoyalFlush => Fortune.RoyalFlush,
            PokerHandType.StraightFlush => Fortune.StraightFlush,
            PokerHandType.FourOfKind => Fortune.FourKind,
            PokerHandType.FullHouse => Fortune.FullHouse,
            PokerHandType.Flush => Fortune.Flush,
            PokerHandType.Straight => Fortune.Straight,
            PokerHandType.ThreeOfKind => Fortune.ThreeKind,
            _ => Fortune.None,
        }, Making);

    /// <summary>
    /// High-card hands carry the bare rank of their top card, so the row is found by counting on
    /// from nine: ten high gives NineHigh + 1, which is TenHigh. This needs the three rows to stay
    /// adjacent and in order in the enum. Queen high and above falls through to None.
    /// </summary>
    public (Emperor WinType, IReadOnlyList<int> Cards) GetEmperorChallengeWin() =>
        IsSevenCardStraightFlush ? (HasJoker ? Emperor.Wild7SF : Emperor.Natural7StraightFlush, cards)
        : (Type switch
        {
            PokerHandType.FiveAce => Emperor.FiveAce,
            PokerHandType.RoyalFlush => Emperor.RoyalFlush,
            PokerHandType.StraightFlush => Emperor.StraightFlush,
            PokerHandType.FourOfKind => Emperor.FourKind,
            PokerHandType.FullHouse => Emperor.FullHouse,
            PokerHandType.Flush => Emperor.Flush,
            PokerHandType.Straight => Emperor.Straight,
            PokerHandType.ThreeOfKind => Emperor.ThreeKind,
            _ when _hand.HandRank <= CardRankNumber.Jack => Emperor.NineHigh + (_hand.HandRank - CardRankNumber.Nine),
            _ => Emperor.None,
        }, Making);

    /// <summary>
    /// Four eights must be caught before the switch, which would pay them as any other four of a
    /// kind. With the joker in hand it is added to the cards shown. A plain straight has no row
    /// here and ends as None.
    /// </summary>
    public (Lucky WinType, IReadOnlyList<int> Cards) GetLucky8sWin() =>
        IsSevenCardStraightFlush ? (HasJoker ? Lucky.Wild7SF : Lucky.Natural7StraightFlush, cards)
        : _hand.HandRank == CardHandRank.FOUR_OF_KIND_RANK + CardRankNumber.Eight ? HasJoker ? (Lucky.Four8Joker, [.. Making, Joker.Id]) : (Lucky.Four8, Making)
        : (Type switch
        {
            PokerHandType.FiveAce => Lucky.FiveAce,
            PokerHandType.RoyalFlush => Lucky.RoyalFlush,
            PokerHandType.StraightFlush => Lucky.StraightFlush,
            PokerHandType.FourOfKind => Lucky.FourKind,
            PokerHandType.FullHouse => Lucky.FullHouse,
            PokerHandType.Flush => Lucky.Flush,
            PokerHandType.ThreeOfKind => Lucky.ThreeKind,
            _ => Lucky.None,
        }, Making);

    /// <summary>Seven cards without pair, straight or flush are nine high at the least.</summary>
    public (PaigowInsurranceWinType WinType, IReadOnlyList<int> Cards) GetInsurranceWin() =>
        (Type == PokerHandType.Highcard ? PaigowInsurranceWinType.NineHigh + (_hand.HandRank - CardRankNumber.Nine) : PaigowInsurranceWinType.None, Making);

    /// <summary>
    /// Goes by suit and joker alone, without the ranked hand: six hearts and the joker give
    /// SixCardPlusJoker, and the joker among mixed suits gives AnyWithJoker.
    /// </summary>
    public (PaigowJokoloWinType WinType, IReadOnlyList<int> Cards) GetJokoloWin() =>
        IsOneSuit ? (HasJoker ? PaigowJokoloWinType.SixCardPlusJoker : PaigowJokoloWinType.SevenCards, cards)
        : (HasJoker ? PaigowJokoloWinType.AnyWithJoker : PaigowJokoloWinType.None, [Joker.Id]);

    /// <summary>
    /// Max and Min throw on an empty list, so IsOneSuit, which is false without naturals, has to be
    /// asked first.
    /// </summary>
    int Span(bool aceHigh) => _naturals.Max(card => CardUtils.GetCardRankNumber(card, aceHigh)) - _naturals.Min(card => CardUtils.GetCardRankNumber(card, aceHigh));
}
