/*
 * Checks the card helpers mostly against hands written as short text, which Deal.Cards turns into
 * card numbers and Deal.Text turns back, with a bar between groups. A number from 0 to 51 divided
 * by four gives the rank, ace first and king last; 52 is a joker and 999 no card. Expected texts
 * fix the order of the cards as well as their choice, except where both sides are sorted. Several
 * tests also pin whether a helper changes the list it is given.
 */
namespace Casino.Tests.Cards;

public sealed class CardUtilsTests : IDisposable
{
    /// <summary>
    /// The test framework builds the class anew for each case, so each starts with a fresh run of
    /// the same seed, whatever ran before it.
    /// </summary>
    readonly Run _run = new(new RunSettings { Seed = 5 });

    public void Dispose() => _run.Dispose();

    [Fact]
    public void CardsHaveTheirNumbersAndNames()
    {
        // An ace is 14 unless aceHigh is false, and a joker is 0 unless it is converted to 14; 999
        // stays 0 even with both switches on.
        Assert.Equal([14, 1, 0, 14, 0], [CardUtils.GetCardRankNumber(0), CardUtils.GetCardRankNumber(0, aceHigh: false),
            CardUtils.GetCardRankNumber(52), CardUtils.GetCardRankNumber(52, convertJoker: true), CardUtils.GetCardRankNumber(999, true, true)]);
        // Values differ from ranks: 40 is a jack and counts 10, while an ace counts 1.
        Assert.Equal([10, 1, 0, 0], new[] { 40, 3, 52, 999 }.Select(CardUtils.GetCardRankValue));
        Assert.Equal(["0_Ace_Spades", "51_K_Hearts", "52_none_Spades", "999_none_NULL"], new[] { 0, 51, 52, 999 }.Select(CardValue.GetName));
        Assert.Equal(["A_Spades", "10_Heart", "Joker_Spades"], new[] { 0, 39, 52 }.Select(CardUtils.GetCardRankNameAndSuit));
        Assert.Equal(["Ace", "", "10", "Queen", "Ace", "Joker", "Two Pair", "", "", ""],
            new[] { 0, 1, 10, 12, 14, 52, 213, 15, 1900, 10000 }.Select(CardUtils.GetCardNameFromRank));
        Assert.Equal([3, 36, 52], CardUtils.GetListCardIdFromName([new(14, CardSuit.Hearts), new(10, CardSuit.Spades), new(52, CardSuit.Spades)]));
        // Two null cards must not share a rank, or a comparison of ranks could take two empty
        // places for a pair.
        Assert.NotEqual(new CardValue(CardValue.NULL_CARD_ID).Rank, new CardValue(CardValue.NULL_CARD_ID).Rank);
    }

    /// <summary>
    /// Two neighbours are enough for a run, and of equal ranks the last one opens it. An ace may
    /// serve twice: below the two and, in a second run, above the king.
    /// </summary>
    [Theory]
    [InlineData("5s 5h 6d 7d 9d Td", "5h 6d 7d | 9d Td")]
    [InlineData("As 2h 3d 4d 5d Kd", "As 2h 3d 4d 5d | Kd As")]
    [InlineData("Jo 2h 2d 4d", "")]
    public void RunsOfRanksAreFound(string cards, string runs) =>
        Assert.Equal(runs, Deal.Text(CardUtils.FindListStraight(Deal.Cards(cards), requireSameSuit: false)));

    /// <summary>
    /// Rows one and two are ties in length, four cards against four and three against three. In the
    /// first the run with the ace wins over the one up to the queen; in the second the ace above
    /// the king beats the ace below the two.
    /// </summary>
    [Theory]
    [InlineData("As 2h 3d 4d 9d Td Jd Qd", "As 2h 3d 4d")]
    [InlineData("Qs Kd As 2h 3d", "Qs Kd As")]
    [InlineData("2h 4d 6d 8d", "")]
    public void TheBestRunIsTheLongestThenTheHighest(string cards, string run) =>
        Assert.Equal(run, Deal.Text(CardUtils.FindListHighestStraight(Deal.Cards(cards), requireSameSuit: false)));

    /// <summary>
    /// The number is how many missing ranks one run may step over in total: 3 5 6 8 lacks 4 and 7,
    /// so with one gap it ends at 6 and with two it reaches 8. A repeated rank splits the run.
    /// </summary>
    [Theory]
    [InlineData("3s 5h 6d 8d", 1, "3s 5h 6d")]
    [InlineData("3s 5h 6d 8d", 2, "3s 5h 6d 8d")]
    [InlineData("4s 5s 5h 6d", 1, "4s 5s | 5h 6d")]
    [InlineData("As 2h 4d Kd", 1, "As 2h 4d | 2h 4d | Kd As")]
    public void RunsMayStepOverMissingRanks(string cards, int gaps, string runs) =>
        Assert.Equal(runs, Deal.Text(CardUtils.FindListPossibleStraight(Deal.Cards(cards), gaps, isAceHigh: true, requireSameSuit: false)));

    [Theory]
    [InlineData("Ts Jd Qs Ks As", true)]
    [InlineData("5s 2d 3s 4s As", true)]
    [InlineData("As Kd 2s", false)]
    [InlineData("9s 9d Ts Js", false)]
    [InlineData("7s 7d 7h", false)]
    public void AStraightHasAnyLength(string cards, bool isStraight)
    {
        var list = Deal.Cards(cards);
        Assert.Equal(isStraight, CardUtils.CheckIsStraight(list));
        // The check sorts the caller's list in place by rank, ace first, also when the answer is
        // no. Ordering by rank alone leaves cards of equal rank in whatever order they have.
        Assert.Equal(list.OrderBy(card => card / 4), list);
    }

    /// <summary>
    /// Three fives do not count as a pair, so the first row yields only the kings. The number asked
    /// for is no upper limit: with a pair of fives in the second row, both calls return all five
    /// cards, pair first.
    /// </summary>
    [Theory]
    [InlineData("4s 5s 5d 5h Ks Kd", "Ks Kd", "5h Ks Kd", "5d 5h Ks Kd")]
    [InlineData("5s 9d 3h Kc 5d", "5s 5d", "5s 5d 3h 9d Kc", "5s 5d 3h 9d Kc")]
    [InlineData("5s 9d 3h Kc 6d", "", "6d 9d Kc", "5s 6d 9d Kc")]
    public void PairsAndBestCardsAreFound(string cards, string pairs, string bestThree, string bestFour)
    {
        var list = Deal.Cards(cards);
        Assert.Equal(pairs, Deal.Text(CardUtils.FindListPair(list, willSort: true)));
        Assert.Equal(bestThree, Deal.Text(CardUtils.FindFirstNCardHighest(list, 3)));
        Assert.Equal(bestFour, Deal.Text(CardUtils.FindFirstNCardHighest(list, 4)));
        // Unlike the straight check, these helpers must leave the caller's order alone, even when
        // told to sort.
        Assert.Equal(cards, Deal.Text(list));
    }

    [Fact]
    public void MissingRanksAndBestSuitsAreFound()
    {
        Assert.Equal("4s", Deal.Text([CardUtils.FindGapItem(Deal.Cards("7d 4s 6d"))]));
        // With no gap the result is none of the cards held, which are 4, 8 and 12.
        Assert.Equal(5, CardUtils.FindGapItem(Deal.Cards("2s 3s 4s")));
        Assert.Equal("As", Deal.Text([CardUtils.FindGapItem(Deal.Cards("As 3s 4s"))]));
        Assert.Equal(10, CardUtils.FindStraightGapItemRank(Deal.Cards("Js 9d"), willSort: true));
        // Nine and ten have no rank between them, and -1 says so.
        Assert.Equal(-1, CardUtils.FindStraightGapItemRank(Deal.Cards("9d Ts"), willSort: true));
        // Both suits offer three cards; the ace decides for spades, and the cards keep the order
        // in which they were given.
        Assert.Equal("4s 5s As", Deal.Text(CardUtils.FindListHighestFlush(Deal.Cards("Kc 4s Qc 5s As Jc"))));
        Assert.Equal("Qc 4c 2c", Deal.Text(CardUtils.FindListHighestFlush(Deal.Cards("Qh Qc 4c 5h 2c 6h"))));
    }

    /// <summary>
    /// Null and an empty text are different answers: null expects no result at all, an empty text a
    /// result without cards. In the first row the nine hearts not yet seen are expected for the
    /// flush.
    /// </summary>
    [Theory]
    [InlineData("2h 5h 9h Kh 3s", "Ah 3h 4h 6h 7h 8h Th Jh Qh", "", "")]
    [InlineData("Ks Kd 5s 5d 2h", null, "Kh Kc | 5h 5c", "")]
    [InlineData("Ks Kd 7s 5d 2h", null, null, "")]
    [InlineData("7s 7d 7h Kc 2s", null, "Kh Ks Kd | 2h 2d 2c", "7c")] // a three needs a pair beside it
    [InlineData("7s 9d 6h Kc 2s", null, "", "")]
    public void UnseenCardsThatMakeABetterHandAreFound(string cards, string? flush, string? fullHouse, string fourOfKind)
    {
        var known = Deal.Cards(cards);
        var left = CardUtils.GenerateRandomDeck(1).Except(known).ToList();
        // Flattening the groups drops their keys, so only the cards are compared, though a card
        // listed twice would still fail.
        AssertSameCards(flush, CardUtils.GetListHigherFlush(known, left)?.Values.SelectMany(list => list));
        AssertSameCards(fullHouse, CardUtils.GetListHigherFullHouse(known, left)?.Values.SelectMany(list => list));
        AssertSameCards(fourOfKind, CardUtils.GetListHigherFourOfKind(known, left));
    }

    static void AssertSameCards(string? expected, IEnumerable<int>? cards) =>
        Assert.Equal(expected is null ? null : Deal.Cards(expected.Replace("|", "")).Order(), cards?.Order());

    [Theory]
    [InlineData(PokerHandType.Flush)]
    [InlineData(PokerHandType.StraightFlush)]
    [InlineData(PokerHandType.RoyalFlush)]
    [InlineData(PokerHandType.FullHouse)]
    [InlineData(PokerHandType.Straight)]
    [InlineData(PokerHandType.TwoPair)]
    public void TestHandsComeOutOfTheDeck(PokerHandType type)
    {
        var deck = CardUtils.GenerateRandomDeck(1);
        var hand = CardUtils.GetRandomHand(deck, type, cardCount: 7, PokerHandType.None);
        Assert.Equal(type, CardHandRanker.FindHandTypeFromHand(CardHandRanker.CalculateHandRankFromListCardID(hand)));
        // Hand and remaining deck together must give each of the 52 numbers once, so the drawn
        // cards have to leave the deck that was passed in.
        Assert.Equal(Enumerable.Range(0, 52), hand.Concat(deck).Order());
    }

    [Fact]
    public void CardsAreDrawnAndShuffledWithoutLoss()
    {
        var deck = CardUtils.GenerateRandomDeck(2);
        // Fixes the next draw. The helper is not handed the run, yet it must draw the 51 named
        // here.
        _run.Chance.NextCards([51]);
        Assert.Equal(51, CardUtils.GetCardFromList(deck));
        var shuffled = Utility.ShuffleList(deck);
        // Shuffling empties the list it is given and returns the cards in a new one.
        Assert.Empty(deck);
        Assert.NotEqual(shuffled.Order(), shuffled);
        // Two packs hold 51 twice and the draw takes one copy, so adding one back must restore
        // both packs.
        Assert.Equal(CardUtils.GenerateRandomDeck(2).Order(), shuffled.Append(51).Order());
    }

    /// <summary>
    /// Hundreds give the kind of hand and the rest the rank, so 311 is three jacks. With three
    /// cards 4 and 5 change places: 413 is a flush and 513 a straight.
    /// </summary>
    [Theory]
    [InlineData(14, "Ace high", "Ace high")]
    [InlineData(114, "Pair of Ace", "Pair of Ace")]
    [InlineData(213, "Two pair", "High card")]
    [InlineData(300, "Three of kind", "Three of kind")]
    [InlineData(311, "Three of Jack", "Three of kind")]
    [InlineData(413, "Straight", "Flush")]
    [InlineData(513, "Flush", "Straight")]
    [InlineData(707, "Four of 7", "Three of 7")]
    [InlineData(809, "Straight Flush", "Straight flush")]
    [InlineData(900, "Royal Flush", "Mini Royal")]
    [InlineData(1900, "Super Royal Flush", "High card")]
    [InlineData(10000, "Five Aces", "High card")]
    public void HandValuesHaveCaptions(int value, string fiveCards, string threeCards) =>
        Assert.Equal((fiveCards, threeCards), (Utility.GetRankStringFromInt(value, true), Utility.GetRankStringFromInt(value, false)));

    [Fact]
    public void ListsThatOthersContainAreDropped()
    {
        Assert.Equal([[1, 2, 3]], Utility.RemoveDuplicateList([[1, 2], [1, 2, 3], [1, 2]]));
        // Order does not matter but repeats do: 2, 1 falls to the earlier 1, 2, while 2, 2 stays
        // because no other list has two twos.
        Assert.Equal([[1, 2], [2, 2]], Utility.RemoveDuplicateList([[1, 2], [2, 2], [2, 1]]));
        Assert.False(Utility.ContainList([[1, 2, 3]], [2, 2]));
        Assert.True(Utility.ContainList([[1, 2, 2, 3]], [2, 2]));
    }
}
