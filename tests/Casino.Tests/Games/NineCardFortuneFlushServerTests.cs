/*
 * Plays whole hands of Nine Card Fortune Flush with set cards, and checks the results and the
 * wallet together. NextCards fixes the nine cards, Request stakes an ante with one chip on each of
 * three side bets, and RequestEndGame closes the hand by a raise or a fold. First3 is read from
 * the deal itself, the other two side bets from the result of the ending.
 */
using Casino.Games.Flush.NineCard;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.NineCardFortuneFlush)]
public sealed class NineCardFortuneFlushServerTests : ServerTests
{
    readonly NineCardFortuneFlushServer _server = new();

    NineCardFortuneFlushDeal? Request(decimal ante, bool isRed) => _server.RequestStartGame(ante, new(1, NineCardFortuneFlushPayTables.First3.PayTable),
        new(1, NineCardFortuneFlushPayTables.Player6.PayTable), new(1, NineCardFortuneFlushPayTables.NineCardBonus.PayTable), isRed);

    /// <summary>What one chip wins on each bet. A fold loses the ante, and changes nothing else.</summary>
    [Theory]
    [InlineData("2h 3h 4h 5h 6h 7h 8h 9h Th", true, 1, 5, 3, 5000)]
    [InlineData("2h 3h 4h 5h 6h 7h 8h 9h Th", false, -1, -1, -1, -1)]
    [InlineData("2s 3s 4c 5s 6s 7s 8s 9s Ts", false, 1, 2, 3, 1000)]
    [InlineData("2d 3d 4d 5d 6d 7d 8d 9h Th", true, 1, 5, 3, 100)]
    [InlineData("2h 3h 4h 5h 6h 7h 8c 9c Tc", true, 1, 5, 2, 20)]
    [InlineData("2c 3s 4h 5c 6c 7c 8c 9h Th", false, 1, -1, 3, 10)]
    [InlineData("2h 3h 4d 5h 6h 7d 8d 9c Tc", true, 1, 2, -1, -1)]
    [InlineData("2s 3s 4s 5h 6h 7h 8d 9d Ts", true, 0, -1, 2, -1)]
    [InlineData("2h 3d 4s 5h 6d 7s 8s 9s Ts", true, -1, -1, -1, -1)]
    public void OnlyTheChosenColourCounts(string cards, bool isRed, int main, int first3, int player6, int bonus)
    {
        // Raise and fold end the same cards, so the side bets must come out alike both times. In
        // the rows, six or more cards of the chosen colour win, five push, and four or fewer lose.
        foreach (bool isRaise in new[] { true, false })
        {
            decimal before = Wallet.BankRoll;
            NextCards(cards);
            var deal = Request(10, isRed)!;
            var result = _server.RequestEndGame(isRaise)!;
            Assert.Equal([first3, player6, bonus], [deal.First3.Win, result.Player6.Win, result.NineCardBonus.Win]);
            // The raise equals the ante of 10, so a main bet that is raised moves 20 chips up or
            // down, and 0 when both come back.
            Assert.Equal(before + (isRaise ? 20 * main : -10) + first3 + player6 + bonus, Wallet.BankRoll);
        }
    }

    [Fact]
    public void WhatTheChipsDoNotCoverChangesNothing()
    {
        decimal all = Wallet.BankRoll;
        Assert.Null(Request(all, isRed: true));
        Assert.Null(_server.RequestEndGame(isRaise: false));
        NextCards("2s 3s 4s 5s 6s 7s 8s 9s Ts");
        Request(all - 10, isRed: true);
        // Ante and side bets have left 7 chips, too few for a raise. The refusal must keep the
        // hand open, since the fold after it is accepted.
        Assert.Null(_server.RequestEndGame(isRaise: true));
        Assert.NotNull(_server.RequestEndGame(isRaise: false));
        // Nine spades hold no red card, so the three side bets lose: 10 - 3 = 7.
        Assert.Equal(7, Wallet.BankRoll);
    }
}
