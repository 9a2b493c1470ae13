/*
 * Checks the Lucky Lady side bet, which is paid as soon as the cards are dealt.
 */
using Casino.Games.BlackjackFamily.LuckyLady;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.LuckyLadyBlackjack)]
public sealed class LuckyLadyBlackjackServerTests : ServerTests
{
    [Theory]
    [InlineData("Qh Qh As Kd", 1000)]
    [InlineData("Qh Qh As 9d", 125)]
    [InlineData("Qd Qd As Kd", 19)]
    [InlineData("Kh Kh 5s Kd", 19)]
    [InlineData("Th Qh 5s Kd", 9)]
    [InlineData("Qh Qd As Kd", 4)]
    [InlineData("Ah 9h 5s Kd", -1)]
    public void TheSideBetIsPaidAtTheDeal(string cards, int payout)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        new LuckyLadyBlackjackServer().RequestDeal(5, 2);
        // The main 5 has left the bankroll. At 125 the 2 on the side win 250, a change of 245.
        Assert.Equal(before - 5 + 2 * payout, Wallet.BankRoll);
    }
}
