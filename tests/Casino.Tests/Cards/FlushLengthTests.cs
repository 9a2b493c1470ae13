/*
 * Checks how the High Card Flush ranker picks the longest flush and the longest suited run from a
 * hand. Cards go in as text through Deal and the answer is compared as text, so the order of the
 * returned cards is part of what is checked.
 */
namespace Casino.Tests.Cards;

public class FlushLengthTests
{
    [Theory]
    [InlineData("2h 5h 9h Kh 3s 4s As", 0, "2h 5h 9h Kh")]
    [InlineData("2h 5h 9h Kh 3s 4s As", 1, "2h 5h 9h Kh")]
    [InlineData("2h 5h 9h Kh 3s 4s As", 2, "3s 4s As")]
    [InlineData("2h 5h 9h Kh 3d 4d Ad", 2, "")]
    [InlineData("Kc 9c 2c Ks 9s 5s 4d", 0, "Ks 9s 5s")]
    [InlineData("2d Kd 9d 2c 9c Kc 4s", 0, "Kc 9c 2c")]
    public void TheLongestFlushIsFoundThenTheHighest(string cards, int color, string flush) =>
        Assert.Equal(flush, Deal.Text(HighCardFlushHandRanker.CalculateHandRank(new(Deal.Cards(cards), true), color).HighestFlush));

    /// <summary>
    /// The first row holds two runs of three, and the one with the low ace is expected, not A K Q.
    /// The fourth has equal runs in two suits, and the lower one in spades is expected.
    /// </summary>
    [Theory]
    [InlineData("As Ks Qs 3s 2s", "3s 2s As")]
    [InlineData("Ks Qs 5s", "Ks Qs")]
    [InlineData("As Ks Qs Js 2h 3h 4h", "As Ks Qs Js")]
    [InlineData("2s 3s 4s 7h 8h 9h", "4s 3s 2s")]
    [InlineData("Ks Qh Jd Tc", "")]
    public void TheLongestRunInASuitIsFound(string cards, string run)
    {
        Assert.Equal(run, Deal.Text(HighCardFlushHandRanker.CalculateStraightFlushHand(new HighCardFlushCardHand(Deal.Cards(cards), true))));
        Assert.Equal(run, Deal.Text(HighCardFlushHandRanker.CalculateStraightFlushHand(Deal.Cards(cards))));
    }

    [Fact]
    public void ASecondCardOfARankIsPassedOverInShoesOfSeveralDecks()
    {
        var cards = Deal.Cards("Js Qs Ks Qs");
        Assert.Equal("Ks Qs Js", Deal.Text(HighCardFlushHandRanker.FindHighestStraight(cards, isMultiDeck: true)));
        // With a single deck the repeated queen ends the run after Ks Qs.
        Assert.Equal("Ks Qs", Deal.Text(HighCardFlushHandRanker.FindHighestStraight(cards, isMultiDeck: false)));
    }
}
