/*
 * Plays baccarat hands against the server with chosen cards and checks the bankroll, the third
 * cards, the change of shoe and the refill. A hand is one RequestStartGame followed by one
 * RequestEndgame; a second call of either is refused with null. The stake leaves the bankroll at
 * the start, and winnings come at the end.
 */
using Casino.Games.OtherCards.Baccarat;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Baccarat)]
public sealed class BaccaratServerTests : ServerTests
{
    readonly BaccaratServer _server = new(keepsLastCards: true);

    /// <summary>Cards as in a hand file: the Player's two, the Banker's two, the third cards.</summary>
    BaccaratDeal Start(string cards, bool isTieBet = false)
    {
        NextCards(cards);
        return _server.RequestStartGame(10, isTieBet)!;
    }

    /// <summary>
    /// The stake is 10, and a tie bet puts another 10 on the tie. In the sixth row both sides have
    /// 7: the main stake comes back and the tie bet wins 70.
    /// </summary>
    [Theory]
    [InlineData("9s Ks 7h Kh", false, 10)]
    [InlineData("9s Ks 7h Kh", true, 0)]
    [InlineData("5s Ks 8h Kh", false, -10)]
    [InlineData("5s Ks 8h Kh", true, -20)]
    [InlineData("9s 8s 7h Th", false, 0)]
    [InlineData("9s 8s 7h Th", true, 70)]
    [InlineData("6s Ks 6h Kh As", true, -20)] // the Banker draws on 6 and breaks the tie
    public void AHandEndsOnTheExactBankroll(string cards, bool isTieBet, decimal change)
    {
        decimal before = Wallet.BankRoll;
        Start(cards, isTieBet);
        Assert.Null(_server.RequestStartGame(10, false));
        Assert.NotNull(_server.RequestEndgame());
        Assert.Null(_server.RequestEndgame());
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    /// <summary>
    /// The rows sit on the borders of the rule: a Banker's 4 stands against a third card of ace but
    /// draws against a 2. Where the Banker draws, the row does not name his card, as only the
    /// counts are checked.
    /// </summary>
    [Theory]
    [InlineData("8s Ks 2h Kh", 2, 2)]
    [InlineData("2s Ks 9h Kh", 2, 2)]
    [InlineData("7s Ks 6h Kh", 2, 3)]
    [InlineData("6s Ks 7h Kh", 2, 2)]
    [InlineData("5s Ks 2h Kh 8d", 3, 3)]
    [InlineData("2s Ks 3h Kh 8d", 3, 2)]
    [InlineData("4s Ks 3h Kh Kd", 3, 3)]
    [InlineData("4s Ks 4h Kh Ad", 3, 2)]
    [InlineData("4s Ks 4h Kh 2d", 3, 3)]
    [InlineData("4s Ks 5h Kh 3d", 3, 2)]
    [InlineData("4s Ks 5h Kh 4d", 3, 3)]
    [InlineData("4s Ks 6h Kh 5d", 3, 2)]
    [InlineData("4s Ks 6h Kh 7d", 3, 3)]
    [InlineData("4s Ks 7h Kh 7d", 3, 2)]
    public void ThirdCardsComeByTheRule(string cards, int playerCards, int bankerCards)
    {
        var deal = Start(cards);
        Assert.Equal((playerCards, bankerCards), (deal.UserCards.Count, deal.BankerCards.Count));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheLastCardsOfAShoeAreKeptOrThrownAway(bool keepsLastCards)
    {
        var server = new BaccaratServer(keepsLastCards);
        List<int> shoe = [];
        for (int hand = 0; hand < 400; hand++)
        {
            // Mirrors the server's shoe of six decks, 6 * 52 = 312. With five cards or fewer left
            // a new shoe is begun, and the rest is either carried over or dropped.
            if (shoe.Count <= 5) shoe = [.. keepsLastCards ? shoe : [], .. Enumerable.Range(0, 312).Select(card => card % 52)];
            var deal = server.RequestStartGame(1, isTieBet: false)!;
            // Remove takes out one copy and returns false if none is left, so a card dealt too
            // often fails the test.
            Assert.All(deal.UserCards.Concat(deal.BankerCards), card => Assert.True(shoe.Remove(card)));
            server.RequestEndgame();
        }
    }

    [Fact]
    public void StakesMustFitAndARefillBringsTwoWagersMore()
    {
        Wallet.BankRoll = 19;
        // Both stakes together are 20, one more than the bankroll.
        Assert.Null(_server.RequestStartGame(10, isTieBet: true));
        _server.RequestGetMoneyAfterWatchAds();
        // The refused 10 does not count as a wager, so the refill still reckons with 44: 19 + 3109
        // + 88 = 3216.
        Assert.Equal(19 + 3109 + 2 * 44, Wallet.BankRoll);
        Start("9s Ks 7h Kh");
        _server.RequestGetMoneyAfterWatchAds();
        Assert.Equal(3216 - 10 + 3109 + 2 * 10, Wallet.BankRoll);
    }
}
