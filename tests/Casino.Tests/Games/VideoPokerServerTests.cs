/*
 * Plays video poker hands on a server that keeps credits beside the chips of the bankroll. A rebuy
 * sets the price and number of credits, a start deals five cards and takes the bet for every hand,
 * and a draw names the positions to hold and settles. The tests check that credits and chips move
 * in step, that the deck carries on from game to game, and that untimely requests are refused.
 */
using Casino.Games.SmallPoker.VideoPoker;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.VideoPoker)]
public sealed class VideoPokerServerTests : ServerTests
{
    /// <summary>
    /// Positions to hold; with all five held, the dealt cards are the final hand.
    /// </summary>
    static readonly int[] _all = [0, 1, 2, 3, 4];

    readonly VideoPokerServer _server = new(isAllInOne: true);

    [Theory]
    [InlineData("As Ks Qs Js Ts", 5, 4000)]
    [InlineData("As Ks Qs Js Ts", 4, 1000)]
    [InlineData("5h 6h 7h 8h 9h", 5, 250)]
    [InlineData("5h 5s 5d 5c 9h", 1, 25)]
    [InlineData("5h 5s 9d 5c 9h", 2, 18)]
    [InlineData("2h 5h 9h Jh Kh", 1, 6)]
    [InlineData("Ah 2s 3d 4c 5h", 1, 4)]
    [InlineData("2h 7s Kd 7c 7h", 1, 3)]
    [InlineData("2h 2s 3d 3c 7h", 1, 2)]
    [InlineData("Jh Js 3d Kc 7h", 3, 3)]
    [InlineData("Th Ts 3d Kc 7h", 3, 0)]
    public void EveryHandMovesTheCreditsAndTheChipsAlike(string cards, int bet, int back)
    {
        // The rebuy itself moves no chips; they follow the bets and wins at the price of a credit.
        decimal before = Wallet.BankRoll;
        _server.RequestRebuy(price: 10, credits: 15);
        NextCards(cards);
        _server.RequestStartGame(bet, handCount: 3);
        // Chips that arrive in mid-hand must survive the settlement.
        Wallet.Refill(7);
        Assert.Equal([back, back, back], _server.RequestDraw(_all)!.Select(hand => hand.WinCredit));
        Assert.Equal(15 + 3 * (back - bet), _server.GetTotalCredit());
        // Three hands at 10 chips a credit make the 30. A flush at bet 1 returns 6, so credits go
        // from 15 to 30 and chips rise by 150, besides the 7.
        Assert.Equal(before + 7 + 30 * (back - bet), Wallet.BankRoll);
    }

    [Fact]
    public void TheDeckRunsOnAndNoHandSeesACardTwice()
    {
        _server.RequestRebuy(1, 1000);
        // A lazy query: the ten games are played when the next line counts. Fifty different cards
        // from ten games show that the deck isn't reshuffled between them.
        var first = Enumerable.Range(0, 10).SelectMany(_ => _server.RequestStartGame(1, 1) is null ? [] : _server.RequestDraw(_all)![0].Cards);
        Assert.Equal(50, first.Distinct().Count());
        for (int game = 0; game < 60; game++)
        {
            var dealt = _server.RequestStartGame(1, 10)!;
            int[] held = _all[..(game % 3)];
            // With two cards held, a hand shares two with the deal and brings three new ones: 8
            // different cards, or 10 - 2.
            Assert.All(_server.RequestDraw(held)!, hand => Assert.Equal(10 - held.Length, hand.Cards.Union(dealt).Count()));
        }
    }

    [Fact]
    public void ARequestOutOfTurnOrBeyondTheChipsChangesNothing()
    {
        decimal before = Wallet.BankRoll;
        Assert.False(_server.RequestRebuy(1, before + 1) || _server.RequestRebuy(1, 0));
        // Of 14 credits, three hands at 5 would need 15 and are refused; at 4 they take 12 and
        // leave 2.
        _server.RequestRebuy(1, 14);
        Assert.Null(_server.RequestDraw([]));
        Assert.Null(_server.RequestStartGame(5, 3));
        Assert.Null(_server.RequestStartGame(-1, 3));
        _server.RequestStartGame(4, 3);
        // Until the draw, neither another game nor a rebuy is accepted.
        Assert.Null(_server.RequestStartGame(1, 1));
        Assert.False(_server.RequestRebuy(100, 5));
        Assert.Equal((2, before - 12), (_server.GetTotalCredit(), Wallet.BankRoll));
    }

    /// <summary>
    /// The all-in-one edition pays 6218 even to a player with chips. The single game pays half of
    /// it, 3109, unless the bankroll is empty.
    /// </summary>
    [Theory]
    [InlineData(true, 50, 6218)]
    [InlineData(false, 50, 3109)]
    [InlineData(false, 0, 6218)]
    public void AnAdBringsHalfAsMuchToWhoHasCreditsInTheSingleGame(bool isAllInOne, int chips, int refill)
    {
        Wallet.BankRoll = chips;
        new VideoPokerServer(isAllInOne).RequestGetMoneyAfterWatchAds();
        Assert.Equal(chips + refill, Wallet.BankRoll);
    }
}
