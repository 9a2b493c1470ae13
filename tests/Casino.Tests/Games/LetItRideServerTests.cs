/*
 * Checks the three equal main bets and the side bets of a LetItRideServer. Request stakes three
 * times the bet at once, then the first and second bets are decided in that order, by
 * RequestContinue or RequestWithdraw. HandleEndGame settles what still rides and refuses while a
 * decision is open. The three-card bonus is read from the deal, the five- and six-card ones from
 * the end result.
 */
using Casino.Games.Carnival.LetItRide;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.LetItRide)]
public sealed class LetItRideServerTests : ServerTests
{
    readonly LetItRideServer _server = new();

    /// <summary>
    /// The same amount goes on all three side bets, and zero leaves them out. A refused start gives
    /// null, which the tests of wrong requests rely on.
    /// </summary>
    LetItRideDeal? Request(decimal bet, decimal sideBets = 0) => _server.HandleStartGame(bet,
        new(sideBets, PayoutTables.ThreeCard[2]), new(sideBets, PayoutTables.SixCard[2]), new(sideBets, LetItRidePayTables.FiveCard.PayTable));

    /// <summary>What one chip wins on each bet; the sixth card counts for its bonus alone.</summary>
    [Theory]
    [InlineData("As Ks Qs Js Ts 9s", 1000, 50, 20000, 20000)]
    [InlineData("As Ks Qs Js Ts 9h", 1000, 50, 20000, 1000)]
    [InlineData("5h 6h 7h 8h 9h 2c", 200, 40, 2000, 200)]
    [InlineData("5h 5s 5d 5c 9h 2c", 50, 25, 100, 50)]
    [InlineData("5h 5s 9d 5c 9h 2c", 11, 1, 75, 25)]
    [InlineData("2h 5h 9h Jh Kh 2c", 8, 4, 50, 15)]
    [InlineData("Ah 2s 3d 4c 5h Kc", 5, 5, 25, 10)]
    [InlineData("2h 7s Kd 7c 7h 3c", 3, -1, 9, 5)]
    [InlineData("2h 2s 3d 3c 7h Kc", 2, 1, 6, -1)]
    [InlineData("Th 2s 7d Tc Kh Ts", 1, -1, -1, 5)]
    [InlineData("Ah As 7d 2c Kh 3s", 1, 1, -1, -1)]
    [InlineData("9h 9s 7d Ac Kh 3s", -1, 1, -1, -1)]
    public void EveryBetIsPaidByItsTable(string cards, int main, int three, int five, int six)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        var deal = Request(10, sideBets: 1)!;
        Assert.True(_server.RequestContinue(isPos1: true) && _server.RequestContinue(isPos1: false));
        var result = _server.HandleEndGame()!;
        // With both bets continued, 30 rides. A pair of tens wins that amount and a pair of nines
        // loses it. The sixth card can lift a pair of tens to three of a kind for its bonus
        // without changing the main win.
        Assert.Equal([30 * main, three, five, six], [result.Riding.Win, deal.ThreeCard.Win, result.FiveCard.Win, result.SixCard.Win]);
        Assert.Equal(before + 30 * main + three + five + six, Wallet.BankRoll);
    }

    [Theory]
    [InlineData("2h 2s 3d 3c 7h", true, false, 40)]
    [InlineData("2h 2s 3d 3c 7h", true, true, 20)]
    [InlineData("2h 9s 3d Kc 7h", false, true, -20)]
    public void OnlyWhatRidesWinsOrLoses(string cards, bool withdraws1, bool withdraws2, decimal change)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        Request(10);
        foreach (var (isPos1, withdraws) in new[] { (true, withdraws1), (false, withdraws2) })
            Assert.True(withdraws ? _server.RequestWithdraw(isPos1) is not null : _server.RequestContinue(isPos1));
        Assert.Null(_server.HandleEndGame()!.SixCard.SixCardId);
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    [Fact]
    public void ARequestOutOfTurnChangesNothing()
    {
        decimal before = Wallet.BankRoll;
        Assert.Null(_server.RequestWithdraw(isPos1: true));
        // Half the bankroll is too much because three such bets are needed, one and a half times
        // what is there.
        Assert.Null(Request(before / 2));
        NextCards("Th Ts 3d Kc 7h");
        Request(10);
        Assert.Null(Request(10));
        // The second bet cannot be taken back before the first is decided.
        Assert.Null(_server.RequestWithdraw(isPos1: false));
        _server.RequestWithdraw(isPos1: true);
        Assert.Null(_server.RequestWithdraw(isPos1: true));
        Assert.Null(_server.HandleEndGame());
        _server.RequestContinue(isPos1: false);
        _server.HandleEndGame();
        Assert.Null(_server.HandleEndGame());
        // The first bet was withdrawn, so two bets of 10 ride and the tens pay even money.
        Assert.Equal(before + 20, Wallet.BankRoll);
    }
}
