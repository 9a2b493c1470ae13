/*
 * Plays Casino War hands with fixed cards and checks the ending and the exact bankroll. A hand
 * runs from the deal through the settling of the tie bet to the end, with a war or a surrender in
 * between when the cards tie. Each step is accepted once, so the tests repeat requests and expect
 * null.
 */
using Casino.Games.OtherCards.CasinoWar;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.CasinoWar)]
public sealed class WarServerTests : ServerTests
{
    readonly WarServer _server = new();

    public WarServerTests() => Wallet.BankRoll = 1000;

    /// <summary>The player's card, then the dealer's; an ante of 25 and a tie bet of 10.</summary>
    [Theory]
    [InlineData("As Kh", WarEndGameType.USER_WIN, 25 - 10)]
    [InlineData("2s 3h", WarEndGameType.DEALER_WIN, -25 - 10)]
    [InlineData("As As 9h 8h", WarEndGameType.WIN_AFTER_WAR, 25 + 100)]
    [InlineData("As Ah 9h 9d", WarEndGameType.TIE_AFTER_WAR, 25 + 100)]
    [InlineData("As Ah 8h 9d", WarEndGameType.DEALER_WIN, -50 + 100)]
    public void AHandEndsOnTheExactBankroll(string cards, WarEndGameType type, decimal change)
    {
        NextCards(cards);
        var deal = _server.RequestStartGame(25, 10)!;
        _server.RequestTie();
        Assert.Null(_server.RequestTie());
        // War is open to tied cards alone, and going to war rules out a surrender.
        Assert.Equal(deal.IsTie, _server.RequestWar() is not null);
        Assert.Null(_server.RequestWar());
        Assert.Null(_server.RequestSurrender());
        Assert.Equal(type, _server.RequestEndGame()!.EndGameType);
        Assert.Null(_server.RequestEndGame());
        Assert.Equal(1000 + change, Wallet.BankRoll);
    }

    [Fact]
    public void WithoutASecondAnteOnlySurrenderIsLeft()
    {
        // One chip short of 25 + 25. With an ante of 25 alone, 24 remain, too few for the second
        // ante of a war.
        Wallet.BankRoll = 49;
        Assert.Null(_server.RequestStartGame(25, 25));
        NextCards("7s 7h");
        _server.RequestStartGame(25, 0);
        _server.RequestTie();
        // A tie can't be ended before it is decided by war or surrender.
        Assert.Null(_server.RequestEndGame());
        Assert.Null(_server.RequestWar());
        _server.RequestSurrender();
        // Surrender costs half the ante: 49 - 12.5.
        Assert.Equal(36.5m, Wallet.BankRoll);
    }
}
