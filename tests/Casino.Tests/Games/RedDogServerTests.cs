/*
 * Settles Red Dog hands of named cards and checks the balance, then the chips that a refill
 * brings. After the deal a hand has one of three endings: a push, a third card to a pair, or a
 * third card between two others.
 */
using Casino.Games.OtherCards.RedDog;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.RedDog)]
public sealed class RedDogServerTests : ServerTests
{
    readonly RedDogServer _server = new();

    public RedDogServerTests() => Wallet.BankRoll = 1000;

    /// <summary>An ante of 10. Of the three ways to settle, only the one that fits the cards answers.</summary>
    [Theory]
    [InlineData("Ks Ah", 4, 0)]
    [InlineData("7s 7h 7d", 4, 110)]
    [InlineData("7s 7h 8d", 4, 0)]
    [InlineData("5s 7h 6d", 4, 70)]
    [InlineData("8s 5h 6d", 0, 40)]
    [InlineData("5s 9h 8d", 10, 40)]
    [InlineData("5s Th 6d", 4, 14)]
    [InlineData("As 2h Kd", 4, 14)]
    [InlineData("5s 7h 5d", 4, -14)]
    [InlineData("5s 7h 7d", 4, -14)]
    [InlineData("2s Kh Ad", 0, -10)]
    public void AHandEndsOnTheExactBankroll(string cards, decimal raise, decimal change)
    {
        NextCards(cards);
        _server.RequestStartGame(10);
        Assert.Null(_server.RequestConsecutiveCard(11));
        // The requests run from left to right on the same hand, so the two that do not fit must
        // answer null without disturbing it.
        object?[] answers = [_server.RequestPush(), _server.RequestDuplicateCard(), _server.RequestConsecutiveCard(raise)];
        Assert.Single(answers, answer => answer is not null);
        Assert.Equal(1000 + change, Wallet.BankRoll);
    }

    [Fact]
    public void ARefillBringsTwoAntesMore()
    {
        // The two antes count as 44 each until a hand has been dealt, then as the 10 just staked.
        _server.RequestGetMoneyAfterWatchAds();
        Assert.Equal(1000 + 3109 + 2 * 44, Wallet.BankRoll);
        _server.RequestStartGame(10);
        _server.RequestGetMoneyAfterWatchAds();
        Assert.Equal(4197 - 10 + 3109 + 2 * 10, Wallet.BankRoll);
    }
}
