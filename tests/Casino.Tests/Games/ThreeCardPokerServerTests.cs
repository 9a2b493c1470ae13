/*
 * Settles the three variants of Three Card Poker and checks each bet as well as the balance. Start
 * queues six cards and deals, and RequestPlay then ends the hand with a number of raises, where 0
 * folds. Ante Bonus and Pair Plus are known from the deal; the other bets are read from the
 * result.
 */
using Casino.Games.Carnival.ThreeCardPoker;
using static Casino.Cards.CardHandCompareResult;
using static Casino.Games.Carnival.ThreeCardPoker.ThreeCardPokerVariant;

namespace Casino.Tests.Games;

/// <summary>Cards are the player's three, then the dealer's.</summary>
[Trait("Table", SceneName.ThreeCardPoker)]
public sealed class ThreeCardPokerServerTests : ServerTests
{
    readonly ThreeCardPokerServer _server = new();

    ThreeCardPokerDeal? Start(string cards, ThreeCardPokerVariant variant, decimal ante = 10, decimal side = 0)
    {
        NextCards(cards);
        return _server.RequestStartGame(ante, new(side, PayoutTables.ThreeCard[2]), new(side, PayoutTables.SixCard[2]), variant);
    }

    /// <summary>
    /// The dealer needs a queen. Below that, Standard pays the ante even to a weaker hand, FaceUp
    /// calls the weaker hand a draw, and Ultimate returns the ante but takes play and blind. The
    /// Ultimate blind is lost on a tie too, and wins only from a flush upwards.
    /// </summary>
    [Theory]
    [InlineData("Ks 7h 2d Qc 8d 3s", Standard, 1, 10, 10, 0, Win)]
    [InlineData("Js 7h 2d Qc 8d 3s", Standard, 1, -10, -10, 0, Lose)]
    [InlineData("Qs 8h 3d Qc 8d 3s", Standard, 1, 0, 0, 0, Draw)]
    [InlineData("9s 7h 2d Jc 8d 3s", Standard, 1, 10, 0, 0, Win)]
    [InlineData("Ks 7h 2d Jc 8d 3s", Standard, 0, -10, 0, 0, Lose)]
    [InlineData("Ks 7h 2d Jc 8d 3s", FaceUp, 1, 10, 0, 0, Win)]
    [InlineData("9s 7h 2d Jc 8d 3s", FaceUp, 1, 0, 0, 0, Draw)]
    [InlineData("2s 2h 7d Qc 8d 3s", Ultimate, 3, 10, 30, 0, Win)]
    [InlineData("2s 9s Ks Jc 8d 3s", Ultimate, 2, 0, 20, 10, Win)]
    [InlineData("As 2h 3d Qc 8c 3c", Ultimate, 3, 10, 30, 20, Win)]
    [InlineData("5s 5h 5d Qc 8d 3s", Ultimate, 3, 10, 30, 100, Win)]
    [InlineData("5s 6s 7s Qc 8d 3s", Ultimate, 3, 10, 30, 200, Win)]
    [InlineData("As Ks Qs Qc 8d 3s", Ultimate, 3, 10, 30, 1000, Win)]
    [InlineData("9s 7h 2d Jc 8d 3s", Ultimate, 1, 0, -10, -10, Lose)]
    [InlineData("Qs 8h 3d Qc 8d 3s", Ultimate, 1, 0, 0, -10, Draw)]
    [InlineData("As Ks Qs Jc 8d 3s", Ultimate, 0, -10, 0, -10, Lose)]
    public void TheMainBetsAreSettled(string cards, ThreeCardPokerVariant variant, int raiseCount, int ante, int play, int blind, CardHandCompareResult outcome)
    {
        decimal before = Wallet.BankRoll;
        Start(cards, variant);
        var result = _server.RequestPlay(raiseCount)!;
        Assert.Equal((ante, play, blind, outcome), (result.Ante.Win, result.Play.Win, result.Blind.Win, result.Outcome));
        Assert.Equal(before + ante + play + blind, Wallet.BankRoll);
    }

    /// <summary>
    /// The ante bonus is reckoned on 10 chips and the other two on 1: three fives bring 4 * 10 and
    /// 25 * 1. FaceUp pays no ante bonus for the same straight that earns 10 in Standard.
    /// </summary>
    [Theory]
    [InlineData("As Ks Qs Js Ts 2d", Standard, 50, 50, 1000)]
    [InlineData("5s 5h 5d Qc Qd 3s", Standard, 40, 25, 25)]
    [InlineData("4s 5h 6d Qc Qd 9s", Standard, 10, 5, -1)]
    [InlineData("4s 5h 6d Qc Qd 9s", FaceUp, 0, 5, -1)]
    [InlineData("4s 9s Ks Qc Qd Qh", Standard, 0, 4, 5)]
    public void BonusesAreKeptAfterAFold(string cards, ThreeCardPokerVariant variant, int anteBonus, int pairPlus, int sixCard)
    {
        decimal before = Wallet.BankRoll;
        var deal = Start(cards, variant, side: 1)!;
        // The fold happens inside this assertion, and the balance below relies on it.
        Assert.Equal([anteBonus, pairPlus, sixCard], [deal.AnteBonus.Win, deal.PairPlus.Win, _server.RequestPlay(0)!.SixCard.Win]);
        Assert.Equal(before - 10 + anteBonus + pairPlus + sixCard, Wallet.BankRoll);
    }

    [Theory]
    [InlineData(50, 0)]
    [InlineData(150, 2)]
    [InlineData(250, 2)]
    public void FaceUpTakesAFeeThatMustBeThere(int ante, int fee)
    {
        // One chip less than ante and fee must refuse the deal; the exact sum is accepted and
        // leaves nothing.
        Wallet.BankRoll = ante + fee - 1;
        Assert.Null(Start("Ks 7h 2d Qc 8d 3s", FaceUp, ante));
        Wallet.BankRoll++;
        Assert.NotNull(_server.RequestStartGame(ante, new(0, []), new(0, []), FaceUp));
        Assert.Equal(0, Wallet.BankRoll);
    }

    [Fact]
    public void OnlyAPairMayRaiseMoreAndAHandIsSettledOnce()
    {
        Assert.Equal(1, Start("As 7h 2d Qc 8d 3s", Ultimate)!.RaiseCountAllow);
        // An ace-high hand without a pair allows one raise. Asking for two is refused but must not
        // use up the hand.
        Assert.Null(_server.RequestPlay(2));
        Assert.NotNull(_server.RequestPlay(1));
        Assert.Null(_server.RequestPlay(1));
    }
}
