/*
 * Plays single hands of Ultimate Texas Hold'em on a server with cards fixed in advance, and
 * compares each bet's net result and the bankroll with known figures. Start fixes the cards and
 * places the stakes; Play then makes the checks that a Play bet of the given size requires, and
 * bets or folds. The hint test reads the advice straight after the deal, and the last test sends
 * requests in the wrong order or beyond the bankroll. Server and wallet are shared by the steps of
 * a test, so their order matters.
 */
using Casino.Games.HoldemDealer.Ultimate;
using static Casino.Games.HoldemDealer.Ultimate.UltimateTexasHoldemAction;
using static Casino.Games.HoldemDealer.Ultimate.UltimateTexasHoldemVariant;

namespace Casino.Tests.Games;

/// <summary>Cards are the player's two, the board, and the dealer's two.</summary>
[Trait("Table", SceneName.UltimateTexasHoldem)]
public sealed class UltimateTexasHoldemServerTests : ServerTests
{
    /// <summary>
    /// xUnit builds a new instance of the class for each case, so a hand left open by one row can't
    /// block the next.
    /// </summary>
    readonly UltimateTexasHoldemServer _server = new();

    /// <summary>
    /// Tells whether the server accepted the game; a refusal is a null answer. The one side amount
    /// is staked on all five side bets, and the pay tables of Trips and Bad Beat depend on the
    /// variant.
    /// </summary>
    bool Start(string cards, UltimateTexasHoldemVariant variant = Standard, decimal ante = 10, decimal side = 0)
    {
        // The cards must be fixed before the request that deals them.
        NextCards(cards);
        return _server.RequestStartGame(ante, new(
            new(side, UltimatePayTables.Trips(variant).PayTable), new(side, UltimatePayTables.BadBeat(variant).PayTable), new(side, PayoutTables.SixCard[0]),
            new(side, UltimatePayTables.HoleCard.PayTable), new(side, UltimatePayTables.Bonus88)), variant) is not null;
    }

    /// <summary>Checks until a Play bet of so many antes can be made; 0 folds.</summary>
    UltimateResult Play(int betCount)
    {
        // Bets of 4 or 3 antes come before any check, 2 after one check and 1 after both. A fold,
        // 0, also needs both checks. The bet goes through RequestBetFlop whatever the stage, and a
        // refused one is null, which fails the caller as soon as it reads the result.
        if (betCount < 3) _server.RequestCheckFlop();
        if (betCount < 2) _server.RequestCheckTurn();
        return betCount == 0 ? _server.RequestFold()! : _server.RequestBetFlop(betCount)!;
    }

    /// <summary>
    /// Figures are net: -10 is a lost stake, 0 a returned one. With aces against K-Q high the
    /// dealer has no pair, so the ante comes back while a Play bet of three antes wins 30. A
    /// winning flush brings the blind 15 on 10, a full house 30. HeadUp also pays the blind 80 for
    /// a flush beaten by a full house, but not after a fold. In Auckland the flush made with one
    /// hole card loses to a pair of kings.
    /// </summary>
    [Theory]
    [InlineData("As Ah 2c 7d 9h Jc 4s Ks Kh", Standard, 4, 10, 0, 40)]
    [InlineData("As Ah 2c 7d 9h Jc 4s Ks Qh", Standard, 3, 0, 0, 30)]
    [InlineData("Ts 8h 2c 7d 9h Jc 4s Ks Kh", Standard, 2, 10, 10, 20)]
    [InlineData("Ac 8c 2c 7c 9h Jc 4s Ks Qh", Standard, 1, 0, 15, 10)]
    [InlineData("7s 7h 2c 7d 2h Jc 4s Ks Qh", Standard, 4, 10, 30, 40)]
    [InlineData("7s 7h 7c 7d 2h Jc 4s Ks Kh", Standard, 4, 10, 100, 40)]
    [InlineData("5c 6c 7c 8c 9c Jd 2s Ks Kh", Standard, 4, 10, 500, 40)]
    [InlineData("Ac Kc Qc Jc Tc 3d 2s 7s 7h", Standard, 4, 10, 5000, 40)]
    [InlineData("As Kh 2c 7d 9h Jc 4s Ad Kd", Standard, 4, 0, 0, 0)]
    [InlineData("As Kh 2c 7d 9h Jc 4s 3d 3h", Standard, 4, -10, -10, -40)]
    [InlineData("Qs Kh 2c 7d 9h Jc 4s Ad Kd", Standard, 4, 0, -10, -40)]
    [InlineData("As Ah 2c 7d 9h Jc 4s Ks Qh", Standard, 0, -10, -10, 0)]
    [InlineData("Ac 8c 2c 7c 7h Jc 4s Js Jh", Standard, 3, -10, -10, -30)]
    [InlineData("Ac 8c 2c 7c 7h Jc 4s Js Jh", HeadUp, 3, -10, 80, -30)]
    [InlineData("Ac 8c 2c 7c 7h Jc 4s Js Jh", HeadUp, 0, -10, -10, 0)]
    [InlineData("Ad 8c 2c 7c 7h Jc 4s Js Jh", HeadUp, 3, -10, -10, -30)]
    [InlineData("Qs Kh 2c 7d 9h Jc 4s Ad Kd", HeadUp, 3, 0, -10, -30)]
    [InlineData("Ac 3d 2c 7c 9c Jc 4s Ks Kh", Standard, 4, 10, 15, 40)]
    [InlineData("Ac 3d 2c 7c 9c Jc 4s Ks Kh", Auckland, 4, -10, -10, -40)]
    public void TheMainBetsAreSettled(string cards, UltimateTexasHoldemVariant variant, int betCount, int ante, int blind, int play)
    {
        // Read before the deal, because the stakes leave the bankroll there; the difference at the
        // end is then the net of the whole hand.
        decimal before = Wallet.BankRoll;
        Start(cards, variant);
        var result = Play(betCount);
        Assert.Equal([ante, blind, play], [result.Ante.Win, result.Blind.Win, result.Play.Win]);
        Assert.Equal(before + ante + blind + play, Wallet.BankRoll);
    }

    /// <summary>
    /// Net wins on a stake of 1, where -1 is a lost bet. In the third row the fourth eight is the
    /// last board card: Trips pays 30 for four of a kind though the hand was folded, while the
    /// six-card bet pays 7, as for three eights, since it leaves that card out. Three eights beaten
    /// by a straight earn the Bad Beat 9 in Florida, but -1 after a fold.
    /// </summary>
    [Theory]
    [InlineData("Ac Kc Qc Jc Tc 9c 2s 3c 4c", Standard, 1, 50, 30, 10000, 25, -1)]
    [InlineData("8s 8h 8c 8d 2h Jc 4s Js Jh", Holdem88, 1, 30, 50, 100, 3, 200)]
    [InlineData("8s 3h 8c 8d 2h Jc 8h Js Jh", Holdem88, 0, 30, -1, 7, -1, 100)]
    [InlineData("8s 8h 8c 9d Th 2c 3s Js Qh", Holdem88, 1, 3, 9, 7, 3, 30)]
    [InlineData("8s 8h 8c 9d Th 2c 3s Js Qh", HeadUp, 1, 3, -1, 7, 3, 30)]
    [InlineData("8s 8h 8c 9d Th 2c 3s Js Qh", Florida, 1, -1, 9, 7, 3, 30)]
    [InlineData("8s 8h 8c 9d Th 2c 3s Js Qh", Florida, 0, -1, -1, 7, 3, 30)]
    [InlineData("Ac 8c 2c 7c 9h Kd Jc Ks Qh", Florida, 0, 8, -1, -1, -1, 2)]
    [InlineData("As Ah 5c 6d 7h 8c 9s Ad Ac", Standard, 1, 4, -1, -1, 1000, -1)]
    [InlineData("As Qh 8d 8c 2h 5c 9s 3d 4c", Holdem88, 1, -1, -1, -1, 5, 4)]
    [InlineData("8s Qh 8d 8c 2h 5c 9s 3d 4c", Holdem88, 1, 3, -1, 7, -1, 20)]
    public void SideBetsArePaidByTheirTables(
        string cards, UltimateTexasHoldemVariant variant, int betCount, int trips, int badBeat, int sixCard, int holeCard, int bonus88)
    {
        decimal before = Wallet.BankRoll;
        // Without an ante the main bets are zero, so the side bets alone move the bankroll.
        Start(cards, variant, ante: 0, side: 1);
        var result = Play(betCount);
        Assert.Equal([trips, badBeat, sixCard, holeCard, bonus88], [result.Trips.Win, result.BadBeat.Win, result.SixCard.Win, result.HoleCard.Win, result.Bonus88.Win]);
        Assert.Equal(before + trips + badBeat + sixCard + holeCard + bonus88, Wallet.BankRoll);
    }

    /// <summary>
    /// Rows stop after the board, because no hint may depend on the dealer's cards. The first two
    /// rows mark a limit: on the same board a pair of twos checks and a pair of threes raises.
    /// </summary>
    [Theory]
    [InlineData("2s 2h 5c 9d Kh Jc 7s", Check, Check, Call)]
    [InlineData("3s 3h 5c 9d Kh Jc 7s", Raise, Raise, Call)]
    [InlineData("2s Ah Ac 9d Kh Jc 7s", Raise, Check, Call)]
    [InlineData("Ks 4h 9c 9d 2h Jc 7s", Check, Check, Fold)]
    [InlineData("Ks 2s 9c 9d 9h Jc 7s", Raise, Raise, Fold)]
    [InlineData("Qs 8h 2c 3d 4h 5c 6s", Check, Check, Fold)]
    [InlineData("Qs 6s 2c 3c 9c Jc Kc", Raise, Check, Call)]
    [InlineData("Js Tc 2c 4c 7c 9d Kh", Raise, Raise, Fold)]
    [InlineData("Kc Ah 2c 4c 7c 9d Jh", Raise, Check, Fold)]
    [InlineData("Kc 9h 2c 4c 7c 3d Jh", Raise, Raise, Fold)]
    [InlineData("Js 7s 2c 4c 9d 3d Jh", Check, Check, Call)]
    public void EachDecisionHasItsHint(string cards, UltimateTexasHoldemAction first, UltimateTexasHoldemAction second, UltimateTexasHoldemAction third)
    {
        Start(cards);
        // No check is made in between: all three hints can be read as soon as the cards are dealt.
        Assert.Equal([first, second, third], [_server.GetHintFlop(), _server.GetHintTurn(), _server.GetHintRiver()]);
    }

    [Fact]
    public void ARequestOutOfTurnOrBeyondTheChipsChangesNothing()
    {
        // Ante and blind take 20 of the 55 chips and leave 35, which covers a Play bet of 30 but
        // not one of 40.
        Wallet.BankRoll = 55;
        // No hand has been dealt yet.
        Assert.Null(_server.RequestBetFlop(4));
        Assert.True(Start("As Ah 2c 7d 9h Jc 4s Ks Kh"));
        Assert.Null(_server.RequestBetFlop(4));
        // The 20 chips are there, but a bet of two antes needs the first check.
        Assert.Null(_server.RequestBetFlop(2));
        Assert.Null(_server.RequestCheckTurn());
        Assert.Null(_server.RequestFold());
        // Still accepted, so the refusals above have left the hand as it was.
        Assert.NotNull(_server.RequestBetFlop(3));
        Assert.Null(_server.RequestBetFlop(3));
        // The aces win 10 on the ante and 30 on the Play bet, and the blind is returned: 55 + 40 =
        // 95.
        Assert.Equal(95, Wallet.BankRoll);
    }
}
