using Casino.Games.BlackjackFamily.LuckyLady;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.LuckyLadyBlackjack)]
public sealed class LuckyLadyBlackjackServerTests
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
        using var run = new Run(new RunSettings { Seed = 1 });
        var wallet = UserController.GetInstance();
        decimal before = wallet.BankRoll;
        run.Chance.NextCards(Deal.Cards(cards));
        new LuckyLadyBlackjackServer().RequestDeal(5, 2);
        Assert.Equal(before - 5 + 2 * payout, wallet.BankRoll);
    }
}
