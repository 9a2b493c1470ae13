/*
 * Checks the ranking of four-card poker hands in two ways: by counting all possible hands, and by
 * picking the best four out of five. A rank is the category times 100 plus the value of the
 * deciding card, so 714 is four aces and 209 is two pairs led by 9s.
 */
using Casino.Games.FourCard;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.CrazyFourPoker)]
public sealed class CrazyFourPokerHandRankerTests
{
    [Fact]
    public void AllHandsFallIntoTheirCategoriesInTheKnownNumbers()
    {
        int[] counts = new int[8];
        // Each index stays below the one before, so every set of four cards comes up just once:
        // 270,725 in all.
        for (int a = 0; a < 52; a++)
            for (int b = 0; b < a; b++)
                for (int c = 0; c < b; c++)
                    for (int d = 0; d < c; d++)
                        counts[CrazyFourPokerHandRanker.CalculateHandRank4Card(new CardHand([c, a, d, b])).HandRank / 100]++;
        // The counts run from high card through pair, two pairs, straight, flush, three and
        // straight flush to four of a kind. Here a flush beats a straight, though there are fewer
        // flushes than straights by only 44.
        Assert.Equal([177_408, 82_368, 2_808, 2_772, 2_816, 2_496, 44, 13], counts);
    }

    /// <summary>
    /// An ace may be low, as in ace to 4, but 2 to 5 is preferred as the higher straight. Where
    /// both a straight and a flush are there, the flush is taken.
    /// </summary>
    [Theory]
    [InlineData("As Ah Kd Ad Ac", 714, "As Ah Ad Ac")]
    [InlineData("Ah 2h 3h 3s 4h", 604, "Ah 2h 3h 4h")]
    [InlineData("Ks 2d Kh Kd Ac", 513, "Ks Kh Kd Ac")]
    [InlineData("Ah 2h 3h 4s 5h", 414, "Ah 2h 3h 5h")]
    [InlineData("As 2h 3d 4c 5h", 305, "2h 3d 4c 5h")]
    [InlineData("As Kh Qd Jc 2h", 314, "As Kh Qd Jc")]
    [InlineData("5s 6h 7d 8c 8h", 308, "5s 6h 7d 8c")]
    [InlineData("3s 3h 9d Ac 9h", 209, "3s 3h 9d 9h")]
    [InlineData("2s 2h 9d 4c Kh", 102, "2s 2h 9d Kh")]
    [InlineData("Qs Kh Ad 2c 3h", 14, "Qs Kh Ad 3h")]
    public void TheBestFourOfFiveAreFound(string cards, int value, string best)
    {
        var hand = CrazyFourPokerHandRanker.CalculateHand5Card(Deal.Cards(cards));
        Assert.Equal(value, hand.HandRank);
        // Both sides are sorted, since only the choice of cards matters and not their order.
        Assert.Equal(Deal.Cards(best).Order(), hand.GetListCardID().Order());
    }
}
