/*
 * Checks a HighCardFlushServer in its normal game and in Flush Rush. Stack arranges seven cards
 * for the player and seven for the dealer, and has to run before the start request. In the normal
 * game the side bets are settled at the deal and one raise or fold ends the hand; in Flush Rush
 * they stay open until RequestEndGameFlushRush. The two modes have their own requests, and one
 * mode refuses those of the other.
 */
using Casino.Games.Flush.HighCard;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.HighCardFlush)]
public sealed class HighCardFlushServerTests : ServerTests
{
    readonly HighCardFlushServer _server = new();

    static Wager Flush(decimal amount, int table = 0) => new(amount, HighCardFlushPayTables.Flush.PayTables[table]);

    static Wager StraightFlush(decimal amount) => new(amount, HighCardFlushPayTables.StraightFlush.PayTable);

    void Stack(string user, string dealer = "2d 3d 4d 2c 3c 2h 3h") =>
        NextCardsInTurn(user, dealer);

    /// <summary>What one chip wins on either Flush table and on Straight Flush, and how high the player may raise.</summary>
    [Theory]
    [InlineData("2s 3s 4s 5s 6s 7s 8s", 300, 300, 8000, 3)]
    [InlineData("As 2s 3s 4s 5s 6s Kh", 75, 100, 1000, 3)]
    [InlineData("Ts Js Qs Ks As 9h 8h", 5, 10, 100, 2)]
    [InlineData("5s 6s 7s 8s Kh Qh Jh", 2, 1, 60, 1)]
    [InlineData("5s 6s 7s Kd Kh Qh Jc", -1, -1, 7, 1)]
    [InlineData("Ks As 2s 9s 9h 9d 9c", 2, 1, -1, 1)]
    public void TheSideBetsArePaidAtTheDeal(string cards, int flush0, int flush1, int straightFlush, int highestRaise)
    {
        // Index pairs each expected win with its position, which is also the number of the Flush
        // table. The fold in the loop closes the first game so that the second can start, and the
        // bankroll is read anew for each.
        foreach (var (table, flush) in new[] { flush0, flush1 }.Index())
        {
            decimal before = Wallet.BankRoll;
            Stack(cards);
            Assert.Equal(highestRaise, _server.RequestStartGame(10, Flush(1, table), StraightFlush(1))!.HighestRaiseCount);
            // The refused raise must leave the hand open, or the fold after it would fail.
            Assert.Null(_server.RequestRaise(highestRaise + 1));
            Assert.True(_server.RequestFold());
            Assert.Equal(before - 10 + flush + straightFlush, Wallet.BankRoll);
        }
    }

    /// <summary>
    /// A dealer with a three-card flush qualifies at nine high but not at eight high, where the
    /// Ante wins 10 and the raise is returned even to a weaker player. A longer flush beats a
    /// higher one, so 5 4 3 2 defeats A K Q. Equal flushes push, and the fifth card can decide: 3
    /// over 2 wins 10 + 20.
    /// </summary>
    [Theory]
    [InlineData("As Ks 9s 4s 2s 3s 5h", "Qd 6d 2d 3c 4c 2h 3h", 3, 40)]
    [InlineData("As Ks 9s 4s 2s 3s 5h", "8c 7c 2c Ad Kd 2h 3h", 3, 10)]
    [InlineData("2s 3s 2d 3d 4h 5h 4c", "8c 7c 2c Ad Kd 2h 3h", 1, 10)]
    [InlineData("2s 3s 2d 3d 4h 5h 4c", "9c 7c 2c Ad Kd 2h 3h", 1, -20)]
    [InlineData("As Ks Qs 2d 3d 4h 5h", "2c 3c 4c 5c Kd 2h 3h", 1, -20)]
    [InlineData("As Ks 9s 4s 2s 3c 5c", "Ah Kh 9h 4h 2h 3d 5d", 2, 0)]
    [InlineData("As Ks 9s 4s 3s 3c 5c", "Ah Kh 9h 4h 2h 3d 5d", 2, 30)]
    public void AnteAndRaiseMeetTheDealer(string user, string dealer, int raise, int change)
    {
        decimal before = Wallet.BankRoll;
        Stack(user, dealer);
        _server.RequestStartGame(10, Flush(0), StraightFlush(0));
        Assert.NotNull(_server.RequestRaise(raise));
        Assert.Null(_server.RequestRaise(raise));
        Assert.False(_server.RequestFold());
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    [Fact]
    public void InFlushRushTheSideBetsWaitForTheEndAndOutlastAFold()
    {
        decimal before = Wallet.BankRoll;
        Stack("2s 4s 6s Kh 8s Ts Qs");
        _server.RequestStartGameFlushRush(10, Flush(5), StraightFlush(5), 5);
        Assert.Null(_server.RequestRaise(1));
        Assert.Null(_server.RequestEndGameFlushRush(isFold: false));
        Assert.Equal(before - 25, Wallet.BankRoll);
        _server.RequestEndGameFlushRush(isFold: true);
        Assert.Null(_server.RequestEndGameFlushRush(isFold: true));
        // Six spades pay 75 on Flush table 0, so that bet returns 5 + 5 * 75 = 380. The other
        // stakes, 20 of the 25, are lost.
        Assert.Equal(before - 25 + 380, Wallet.BankRoll);
    }
}
