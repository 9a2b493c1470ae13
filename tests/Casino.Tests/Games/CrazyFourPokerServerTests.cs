/*
 * Plays Crazy 4 Poker hands from the ante to a raise or a fold and checks the winnings of each bet
 * against the bankroll. Request deals known cards and stakes the ante, an equal Super Bonus and
 * the side bets. The raise then settles the ante, the Play bet and the bonus, while Queen Up is
 * known from the deal.
 */
using Casino.Games.FourCard.CrazyFourPoker;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.CrazyFourPoker)]
public sealed class CrazyFourPokerServerTests : ServerTests
{
    /// <summary>
    /// With a queen high the dealer does not qualify and the ante is returned. A king high
    /// qualifies, and four tens beat even the four nines used below.
    /// </summary>
    const string QueenHigh = "Qc Td 7d 3c 2d", KingHigh = "Kc Td 7d 3c 2d", FourTens = "Tc Td Th Ts 2d";

    readonly CrazyFourPokerServer _server = new();

    CrazyFourPokerDeal? Request(string user, string dealer, decimal ante = 5, decimal sixCard = 0)
    {
        // The added 9c is not in the dealer's hand, or king, ten, 7, 3 would not tie below. It
        // serves the six-card bet.
        NextCardsInTurn(user, $"{dealer} 9c");
        return _server.RequestStartGame(ante, new(1, CrazyFourPokerPayTables.QueenUp.PayTables[2]), new(sixCard, PayoutTables.SixCard[2]));
    }

    /// <summary>What an Ante of 5, the highest Play bet, the Super Bonus and a Queen Up of 1 win.</summary>
    [Theory]
    [InlineData("As Ah Ad Ac 4s", KingHigh, 5, 15, 1000, 50)]
    [InlineData("9s 9h 9d 9c 4s", FourTens, -5, -15, 150, 50)]
    [InlineData("4s 5s 6s 7s Ah", KingHigh, 5, 15, 75, 30)]
    [InlineData("4s 4h 4d 7s Ah", QueenHigh, 0, 15, 10, 8)]
    [InlineData("4s 9s Js 7s Ah", KingHigh, 5, 15, 7.5, 4)]
    [InlineData("4s 5h 6s 7s Ah", FourTens, -5, -15, 5, 3)]
    [InlineData("4s 4h 6s 6h Ah", FourTens, -5, -15, -5, 2)]
    [InlineData("As Ah 6s 9h 4d", KingHigh, 5, 15, 0, 1)]
    [InlineData("Ks Kh 6s 9h 4d", KingHigh, 5, 5, 0, 1)]
    [InlineData("Qs Qh 6s 9h 4d", KingHigh, 5, 5, 0, 1)]
    [InlineData("Js Jh 6s 9h 4d", KingHigh, 5, 5, 0, -1)]
    [InlineData("Js 2h 6s 9h 4d", QueenHigh, 0, 5, 0, -1)]
    [InlineData("Js 2h 6s 9h 4d", KingHigh, -5, -5, -5, -1)]
    [InlineData("Ks Th 7s 3h 2s", KingHigh, 0, 0, 0, -1)]
    [InlineData("Ks Th 7s 4h 2s", KingHigh, 5, 5, 0, -1)]
    public void EveryBetIsPaidByItsTable(string user, string dealer, decimal ante, decimal play, decimal superBonus, decimal queenUp)
    {
        decimal before = Wallet.BankRoll;
        var deal = Request(user, dealer)!;
        // MostAntes is 3 with a pair of aces or better and 1 below that, hence Play bets of 15 and
        // 5.
        var result = _server.RequestRaise(_server.MostAntes)!;
        // The Super Bonus pays from a straight up even when the hand loses. Below that it is lost
        // with a losing hand and returned on a win or tie.
        Assert.Equal([ante, play, superBonus, queenUp], [result.Ante.Win, result.Play.Win, result.Bonus.Win, deal.QueenUp.Win]);
        Assert.Equal(before + ante + play + superBonus + queenUp, Wallet.BankRoll);
    }

    [Fact]
    public void AFoldLosesTheSuperBonusAndKeepsTheSideBets()
    {
        decimal before = Wallet.BankRoll;
        Request("9s 9h 9d 7s Ah", QueenHigh, sixCard: 1);
        _server.RequestFold();
        // The ante and Super Bonus cost 5 each. Queen Up pays 8 for three 9s, and the 9c makes
        // four of them for 50 on the six-card bet.
        Assert.Equal(before - 10 + 8 + 50, Wallet.BankRoll);
    }

    [Fact]
    public void ARequestOutOfTurnOrBeyondTheChipsChangesNothing()
    {
        Wallet.BankRoll = 100;
        Assert.Null(_server.RequestRaise(1));
        // This takes 20 + 20 + 1 = 41 and leaves 59. A raise of 2 would be 40 and within reach,
        // but a pair of jacks allows only 1.
        Request("Js Jh 6s 9h 4d", KingHigh, ante: 20);
        Assert.Null(_server.RequestRaise(2));
        Assert.Null(_server.RequestRaise(0));
        _server.RequestFold();
        Assert.Null(_server.RequestFold());
        // An ante of 30 needs 30 + 30 + 1 = 61, more than the 59 left.
        Assert.Null(Request("Js Jh 6s 9h 4d", KingHigh, ante: 30));
        Request("Js Jh 6s 9h 4d", KingHigh, ante: 20);
        // The second deal has left 59 - 41 = 18, which does not cover a raise of 20.
        Assert.Null(_server.RequestRaise(1));
        Assert.Equal(18, Wallet.BankRoll);
    }
}
