/*
 * Checks the Velmaro table, a game against the dealer with an ante, two side bets and three
 * decisions on flop, turn and river. Start fixes the cards and insists on an accepted deal;
 * Request may also be refused. The flop has to be bet or folded, while turn and river may be
 * checked. The river's answer carries the result, and a fold settles the side bets at once.
 */
using Casino.Games.HoldemDealer;
using Casino.Games.HoldemDealer.Velmaro;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Velmaro)]
public sealed class PokerVLServerTests : ServerTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for every row, so each one begins without an open
    /// hand.
    /// </summary>
    readonly PokerVLServer _server = new();

    /// <summary>Cards as in a hand file: the player's two, the dealer's two, the board.</summary>
    void Start(string cards, decimal ante, decimal bonus = 0, decimal c5 = 0)
    {
        NextCards(cards);
        Assert.NotNull(Request(ante, bonus, c5));
    }

    PokerLVStartGameModel? Request(decimal ante, decimal bonus = 0, decimal c5 = 0) =>
        _server.RequestStartGame(ante, new Wager(bonus, VelmaroPayTables.Bonus.PayTable), new Wager(c5, VelmaroPayTables.C5.PayTable));

    /// <summary>
    /// Won beats the dealer with three kings, WonByStraight with a straight. Tied has a straight
    /// from ten to ace on the board, which neither side can improve.
    /// </summary>
    const string Won = "Ks Kd As 9h Kh 7c 2d 9c Ts", WonByStraight = "8s 9d As Ah 7h 6c 5d Kc Ks",
        Lost = "2s 7d As Ah Kh Qc 9d 4c 3s", Tied = "2s 3d 2h 3c Th Jc Qd Kc As";

    /// <summary>What one hand with an ante of 10 changes, by what was bet on turn and river.</summary>
    [Theory]
    [InlineData(Won, true, true, 40)] // every raise pays, the Ante comes back
    [InlineData(Won, false, false, 20)]
    [InlineData(Won, false, true, 30)]
    [InlineData(WonByStraight, true, true, 50)]
    [InlineData(Lost, true, true, -50)]
    [InlineData(Lost, false, false, -30)]
    [InlineData(Tied, true, false, 0)]
    public void AHandEndsOnTheExactBankroll(string cards, bool betsTurn, bool betsRiver, decimal change)
    {
        // The flop bet is twice the ante, turn and river one ante each. Won gains 20 + 10 + 10 =
        // 40, and only the straight also wins the ante, for 50. Lost without further bets costs 10
        // + 20 = 30.
        decimal before = Wallet.BankRoll;
        Start(cards, 10);
        Assert.Null(_server.RequestCheck()); // the flop must be paid for
        Assert.NotNull(_server.RequestBet());
        Assert.NotNull(betsTurn ? _server.RequestBet() : _server.RequestCheck());
        var result = (betsRiver ? _server.RequestBet() : _server.RequestCheck())?.Result;
        Assert.Equal(before + change, Wallet.BankRoll);
        Assert.Equal(change, result!.Ante.Win + result.Flop.Win + result.Turn.Win + result.River.Win);
        Assert.Null(_server.RequestBet()); // the hand is over
        Assert.Null(_server.RequestFold());
    }

    [Theory]
    [InlineData("As Ad Ah Ac 2h 7c 9d Tc Js", PokerLVBonusBetWinType.PlayerAA_DealerAA, 1000)]
    [InlineData("As Ad Ah Kc 2h 7c 9d Tc Js", PokerLVBonusBetWinType.AA, 30)]
    [InlineData("As Ks 3h Kc 2h 7c 9d Tc Js", PokerLVBonusBetWinType.AkSuited, 25)]
    [InlineData("Js As 3h Kc 2h 7c 9d Tc Jd", PokerLVBonusBetWinType.AqAjSuited, 20)]
    [InlineData("As Kd 3h Kc 2h 7c 9d Tc Js", PokerLVBonusBetWinType.AkUnsuited, 15)]
    [InlineData("Js Jd 3h Kc 2h 7c 9d Tc As", PokerLVBonusBetWinType.KKQQJJ, 10)]
    [InlineData("As Qd 3h Kc 2h 7c 9d Tc Js", PokerLVBonusBetWinType.AqAjUnsuited, 5)]
    [InlineData("Ts Td 3h Kc 2h 7c 9d Qc Js", PokerLVBonusBetWinType.Pair221010, 3)]
    [InlineData("As 2s 3h Kc 2h 7c 9d Qc Js", PokerLVBonusBetWinType.Loss, 0)]
    public void TheBonusBetIsPaidByTheHoleCardsAlsoAfterAFold(string cards, PokerLVBonusBetWinType type, int payout)
    {
        Start(cards, 10, bonus: 5);
        // The stakes are already paid here, so a win brings the 5 back and the payout on top: a
        // payout of 3 adds 5 + 15 = 20. A losing bet changes nothing more.
        decimal before = Wallet.BankRoll;
        // The type serves as the index into the pay table, so the order of its rows must follow
        // the enum.
        Assert.Same(VelmaroPayTables.Bonus.PayTable[(int)type], _server.RequestFold()!.Bonus.Row);
        Assert.Null(_server.RequestFold());
        Assert.Equal(payout > 0 ? before + 5 + payout * 5 : before, Wallet.BankRoll);
    }

    /// <summary>
    /// The board counts although the player folds before the flop. The dealer's cards do not: in
    /// the last row his king would make a full house, but the player's two pairs pay nothing.
    /// </summary>
    [Theory]
    [InlineData("As Ks Ah Kc Qs Js Ts 2c 3d", 100)]
    [InlineData("8s 9s Ah Kc 7s 6s 5s 2c 3d", 60)]
    [InlineData("2s 2d Ah Kc 2h 2c 5s 9c 3d", 40)]
    [InlineData("2s 2d Ah Kc 2h 5c 5s 9c 3d", 8)]
    [InlineData("2s 4s Ah Kc 8s Ts Qs 9c 3d", 6)]
    [InlineData("As 2d Ah Kc 3s 4d 5h 9c 9d", 4)]
    [InlineData("2s 2d Ah Kc 2h 5c 7s 9c Jd", 2)]
    [InlineData("As Ad 2h Kc Kh Kd 7s 9c 7d", 0)]
    public void TheC5BetIsPaidByTheBestFiveOfSeven(string cards, int payout)
    {
        Start(cards, 10, c5: 5);
        decimal before = Wallet.BankRoll;
        Assert.Equal(payout, _server.RequestFold()!.C5.Row.Payout);
        Assert.Equal(payout > 0 ? before + 5 + payout * 5 : before, Wallet.BankRoll);
    }

    [Fact]
    public void WhatDoesNotFitChangesNothing()
    {
        Wallet.BankRoll = 50;
        // 40 + 6 + 5 = 51 is one chip more than the wallet holds, so not even the ante is taken.
        Assert.Null(Request(40, 6, 5));
        Assert.Equal((50, VelmaroRound.Entry), (Wallet.BankRoll, _server.GetCurrentRount()));
        Start(Won, 40);
        Assert.Null(Request(1)); // a hand is open
        // An ante of 40 makes the flop bet 80, and 10 chips are left. The refusal keeps the round
        // at the flop.
        Assert.Null(_server.RequestBet());
        Assert.Equal((10, VelmaroRound.Flop), (Wallet.BankRoll, _server.GetCurrentRount()));
        _server.RequestGetMoneyAfterWatchAds();
        // The grant includes the 80 that the open bet needs, so the same request is accepted
        // afterwards.
        Assert.Equal(10 + 80 + 3109, Wallet.BankRoll);
        Assert.NotNull(_server.RequestBet());
    }

    /// <summary>
    /// The fold is hinted for 7-2 and 4-3 in two suits. A better high card, a common suit or a pair
    /// is enough to lose the hint.
    /// </summary>
    [Theory]
    [InlineData("2s 7d", true)]
    [InlineData("4s 3d", true)]
    [InlineData("8s 2d", false)]
    [InlineData("5s 3d", false)]
    [InlineData("7s 2s", false)]
    [InlineData("2s 2d", false)]
    public void OnlyTheWeakestHandsAreHintedToFold(string holeCards, bool isFold)
    {
        NextCards(holeCards);
        Assert.Equal(isFold, Request(1)!.IsHintFold);
    }
}
