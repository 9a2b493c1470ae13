/*
 * Pins down the values and the order of poker hands, for five cards and for three. A value is a
 * category times 100 plus a deciding rank, with 11 to 14 for jack to ace, so 613 is a full house
 * of kings; a royal flush is a bare 900. The tests go from counting a whole deck, through single
 * values and ties, to the search for the best cards among more than are needed. That search is
 * compared with a plain trial of all choices.
 */
using static Casino.Cards.CardHandCompareResult;

namespace Casino.Tests.Cards;

[Collection(nameof(HandRankTests))]
public class HandRankTests
{
    [Fact]
    public void EveryHandOfADeckFallsIntoItsCategory()
    {
        var deck = CardUtils.GenerateRandomDeck(1).Select(id => new CardValue(id)).ToArray();
        // One hand serves all loops and gets its cards replaced in place, so the ranker has to see
        // every SetCardAtIndex. Building some 2.6 million hands is avoided.
        var hand = new CardHand(deck.Take(5));
        var counts = new int[10];
        for (int a = 0; a < 48; a++)
        {
            hand.SetCardAtIndex(0, deck[a]);
            // Each inner loop starts behind the outer one, so every set of five is visited once,
            // whatever order the shuffled deck has.
            for (int b = a + 1; b < 49; b++)
            {
                hand.SetCardAtIndex(1, deck[b]);
                for (int c = b + 1; c < 50; c++)
                {
                    hand.SetCardAtIndex(2, deck[c]);
                    for (int d = c + 1; d < 51; d++)
                    {
                        hand.SetCardAtIndex(3, deck[d]);
                        for (int e = d + 1; e < 52; e++)
                        {
                            hand.SetCardAtIndex(4, deck[e]);
                            counts[CardHandRanker.CalculateHandRank(hand).HandRank / 100]++;
                        }
                    }
                }
            }
        }
        // From high card to royal flush; the ten counts add up to 2,598,960, the number of
        // five-card hands in a deck.
        Assert.Equal([1302540, 1098240, 123552, 54912, 10200, 5108, 3744, 624, 36, 4], counts);
    }

    /// <summary>
    /// Fewer than five cards make no straight or flush, so 2s 3s 4s 5s is worth only 5. An ace is
    /// low only in A 2 3 4 5, hence 405, while Q K A 2 3 stays a high card at 14. Five equal cards
    /// count as four of a kind, except aces, which give 10000.
    /// </summary>
    [Theory]
    [InlineData("7s", 7)]
    [InlineData("Ks Kd", 113)]
    [InlineData("4s 4d 4h", 304)]
    [InlineData("2s 3s 4s 5s", 5)]
    [InlineData("Ks Qs Js Ts 9s", 813)]
    [InlineData("5s 2s 3s 4s As", 805)]
    [InlineData("As Ks Qs Js Ts", 900)]
    [InlineData("As 2d 3s 4s 5s", 405)]
    [InlineData("2s 3d 4s 5s 6s", 406)]
    [InlineData("Ts Jd Qs Ks As", 414)]
    [InlineData("Qs Kd As 2s 3s", 14)]
    [InlineData("Kh 2h 9h 5h 3h", 513)]
    [InlineData("Ks Kd Kh 2s 2d", 613)]
    [InlineData("Ks Kd Kh As Ad", 613)]
    [InlineData("2s 2d As Ad 9h", 214)]
    [InlineData("As Ad Ah Ac As", 10000)] // of several decks
    [InlineData("Ks Kd Kh Kc Ks", 713)]
    [InlineData("Ks Ks 9s 5s 2s", 513)]
    [InlineData("Jo", 0)]
    [InlineData("Jo 9s", 9)]
    [InlineData("Ts Jd Qs Ks Jo", 413)]
    [InlineData("2s 4d 3s 5s 9d 6h 9c", 406)]
    [InlineData("2s 4d 3s 5s 9d 6h 9c 9s", 0)]
    public void AHandHasItsValue(string cards, int value)
    {
        var hand = Deal.Hand(cards);
        Assert.Equal(value, hand.HandRank);
        // Six or seven cards are cut down to the best five. Other counts are kept as they are,
        // even the eight cards that get the value 0.
        Assert.Equal(Deal.Cards(cards).Count is 6 or 7 ? 5 : Deal.Cards(cards).Count, hand.ListCard.Count);
    }

    /// <summary>
    /// The last two rows differ on purpose: an extra card decides between equal pairs of aces, but
    /// not between equal high cards.
    /// </summary>
    [Theory]
    [InlineData("Ah Kh Qh Jh 9h", "As Ks Qs Js 8s", Win)]
    [InlineData("8s 8d As Kd 4s", "8h 8c Ah Qd Jd", Win)]
    [InlineData("Ks Kd 5s 5d 2s", "Kh Kc 5h 5c 3s", Lose)]
    [InlineData("Ks Kd 7s 7d 2s", "Kh Kc 5h 5c As", Win)]
    [InlineData("Ks Kd Kh 2s 2d", "Ks Kd Kh 3s 3d", Lose)]
    [InlineData("As Ks Qs Js Ts", "Ah Kh Qh Jh Th", Draw)]
    [InlineData("As 2d 3s 4s 5s", "2h 3d 4h 5h 6h", Lose)]
    [InlineData("As 2d 3s 4s 5s", "Ah 2c 3h 4h 5h", Draw)]
    [InlineData("As Kd", "Ah Kc 2s", Draw)]
    [InlineData("As Ad", "Ah Ac 2s", Lose)]
    public void CardsOutsideTheValueBreakTies(string first, string second, CardHandCompareResult result)
    {
        var (hand0, hand1) = (Deal.Hand(first), Deal.Hand(second));
        Assert.Equal(result, CardHandComparer.ComparePokerRank(hand0, hand1));
        Assert.Equal(result switch { Win => Lose, Lose => Win, _ => Draw }, CardHandComparer.ComparePokerRank(hand1, hand0));
        // On a draw the first hand is returned, the very same object and no copy.
        Assert.Same(result == Lose ? hand1 : hand0, CardHandComparer.GetHigherHand(hand0, hand1, out _));
    }

    /// <summary>The quick search must choose the hand, and leave its cards, as comparing all hands one after the other does.</summary>
    [Theory]
    [InlineData(6, 0)]
    [InlineData(7, 0)]
    [InlineData(6, 2)]
    [InlineData(7, 2)]
    public void TheBestFiveAreThoseThatWinAgainstAllOthers(int cardCount, int holeCards)
    {
        var chance = new RandomSource(seed: 3);
        for (int round = 0; round < 5000; round++)
        {
            // Few ranks and suits make many ties and repeated cards; the joker is among them.
            int lowest = chance.Number(0, 14), suits = chance.Number(1, 5);
            // Rank index 13 gives at least 52, past the ordinary ids 0 to 51, and Math.Min folds
            // what lies beyond onto the joker.
            List<int> cards = [.. Enumerable.Range(0, cardCount)
                .Select(_ => Math.Min(chance.Number(lowest, 14) * 4 + chance.Number(0, suits), CardValue.JOKER_ID))];
            // The slow way: FiveOf yields 21 choices for seven cards, or 6 for six. With two hole
            // cards only choices that begin with places 0 and 1 remain, 10 or 4. In FiveOf the
            // highest bit stands for place 0 and the numbers run downwards, so 1111100 comes
            // first; this order matters because it settles which of several equal hands is kept.
            var expected = CardHandRanker.FindHighestHandRankInListHandRank(
                from places in FiveOf(cardCount)
                where places.Take(holeCards).SequenceEqual(Enumerable.Range(0, holeCards))
                select CardHandRanker.CalculateHandRank(new CardHand(places.Select(place => cards[place]))));

            var found = holeCards == 0
                ? CardHandRanker.CalculateHandRankFromListCardID(cards)
                : CardHandRanker.CalculateHandRankAucklandVariant(cards);

            Assert.Equal((expected.HandRank, Deal.Text(expected.ListCard)), (found.HandRank, Deal.Text(found.ListCard)));
        }
    }

    /// <summary>All choices of five places, 0 1 2 3 4 first.</summary>
    static IEnumerable<List<int>> FiveOf(int count) =>
        from bits in Enumerable.Range(0, 1 << count).Reverse()
        where int.PopCount(bits) == 5
        select Enumerable.Range(0, count).Where(place => (bits >> count - 1 - place & 1) == 1).ToList();

    [Theory]
    [InlineData("9s Kd 2s 5s 7d", "Kd")]
    [InlineData("9s Kd 2s 9d 7d", "9s 9d")]
    [InlineData("As Kd 2s Ad Ks", "Kd Ks As Ad")]
    [InlineData("As Kd Kh Ad Ks", "Kh Kd Ks Ad As")]
    [InlineData("As 5d 4h 2d 3s", "2d 3s 4h 5d As")]
    [InlineData("7s 7d 7h 7c 3s", "7s 7d 7c 7h")]
    public void TheCardsThatMakeAHandAreKnown(string cards, string making)
    {
        var hand = Deal.Hand(cards);
        Assert.Equal(Deal.Cards(making).Order(), CardHandRanker.GetHighestCards(Deal.Cards(cards), hand).Order());
        // The second overload gets the cards the hand itself holds and must name the same ones.
        // Both sides are sorted, so order does not count here.
        Assert.Equal(Deal.Cards(making).Order(), CardHandRanker.GetHighestCards(hand.ListCard, hand).Select(card => card.ID).Order());
    }

    /// <summary>
    /// With three cards a straight (5xx) ranks above a flush (4xx), the reverse of five cards. A
    /// low ace only breaks the run A K Q: suited it falls from 914 to 414, still counted as 14, and
    /// unsuited from 514 to 14.
    /// </summary>
    [Theory]
    [InlineData("As Ks Qs", 914, 414)]
    [InlineData("Ks Qs Js", 813, 813)]
    [InlineData("As 2s 3s", 803, 803)]
    [InlineData("As 2d 3s", 503, 503)]
    [InlineData("2s 3d 4s", 504, 504)]
    [InlineData("As Kd Qs", 514, 14)]
    [InlineData("7s 7d 7h", 707, 707)]
    [InlineData("Qs 9d Qh", 112, 112)]
    [InlineData("2s 9s 7s", 409, 409)]
    public void AThreeCardHandHasItsValue(string cards, int value, int valueWithLowAce)
    {
        Assert.Equal(value, ThreeCardPokerHandRanker.CalculateHandRank(new CardHand(Deal.Cards(cards))).HandRank);
        Assert.Equal(valueWithLowAce, ThreeCardPokerHandRanker.CalculateHandRank(new CardHand(Deal.Cards(cards)), isAceAlwaysLow: true).HandRank);
    }

    /// <summary>
    /// Four or five cards are searched for the best three; the last row shows that six come back
    /// whole.
    /// </summary>
    [Theory]
    [InlineData("Qs 5d Qh 9c", "Qs Qh 9c")]
    [InlineData("Ks Kd 2h Kh 3s", "Ks Kd Kh")]
    [InlineData("9s 8d 7h 7c 2c", "9s 8d 7h")] // and not the other seven
    [InlineData("9s 8d 7h 7c 2c 3c", "9s 8d 7h 7c 2c 3c")]
    public void TheBestThreeOfMoreCardsAreFound(string cards, string best) => Assert.Equal(
        Deal.Cards(best).Order(),
        ThreeCardPokerHandRanker.CalculateHandRankFromListCardID(Deal.Cards(cards)).GetListCardID().Order());
}
