/*
 * Checks Omaha on top of the hands that PokerTableTests plays on every table: which cards count,
 * how a pot is shared between high and low, and what pot limit allows. Options are bits that Start
 * turns into the server's two switches, so the numbered hands of the base class run through all
 * their combinations.
 */
using Casino.Games.PokerTable.Omaha;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.OmahaPoker)]
public sealed class OmahaPokerServerTests : PokerTableTests
{
    const int PotLimit = 1, HighLow = 2;
    const string Board = " | 3s 4d 8c Kh Jh", Raised = "0 raise 33, 1 call, 2 call";

    protected override OmahaPokerServer Server { get; } = new();

    protected override bool Start(int playerCount, int options = 0) =>
        Server.RequestStartGame(playerCount, Stake, (options & PotLimit) > 0, (options & HighLow) > 0, maxRaise: 3);

    /// <summary>
    /// Low hands are written as their ranks from the top, with the ace as 1: A-2 with 3-4-5 gives
    /// 54321. Null means that no five different low ranks can be made from two hole cards and three
    /// of the board.
    /// </summary>
    [Theory]
    [InlineData("As 2h Kd Kc", "3s 4d 5c Qh Jh", "Straight", 54321)]
    [InlineData("As Ah Kd Kc", "3s 4d 5c Qh Jh", "Pair of Ace", null)] // only one ace can join a low hand
    [InlineData("As 2h 9d Tc", "2s 4d 6c", "Pair of 2", null)]
    [InlineData("Ah 7s 6d 8c", "2h 3h 5h Kh", "Ace high", 65321)] // one heart makes no flush
    public void TwoHoleCardsAndThreeOfTheBoardCount(string hole, string board, string high, int? low)
    {
        Assert.Equal(high, Utility.GetRankStringFromInt(OmahaPokerHandRanker.GetHand(Deal.Cards(hole), Deal.Cards(board)).HandRank, true));
        Assert.Equal(low, OmahaPokerHandRanker.GetLowHand(Deal.Cards(hole), Deal.Cards(board))?.HandRankLow);
    }

    /// <summary>
    /// Three times 33 make a pot of 99: 50 for the high hand and 49 for the low one. Two equal low
    /// hands take 24 each, and the chip left joins the high half, hence 467 + 50 + 24 + 1 = 542. At
    /// pot limit the raise of 400 is cut to 50.
    /// </summary>
    [Theory]
    [InlineData(HighLow, "Ks Kd 9c 9d | As 2h Qc Td | 9s 9h Qd Tc" + Board, Raised, "517 516 467")] // the odd chip goes to the high hand
    [InlineData(0, "Ks Kd 9c 9d | As 2h Qc Td | 9s 9h Qd Tc" + Board, Raised, "566 467 467")]
    [InlineData(HighLow, "Ks Kd 9c 9d | As Ah Qc Td | 9s 9h Qd Tc" + Board, Raised, "566 467 467")] // no low hand
    [InlineData(HighLow, "Ks Kd Ac 2d | As 2h Qc Td | 7s 6h Qd Tc" + Board, Raised, "542 491 467")] // the low half is shared
    [InlineData(HighLow, "As 2h Qc Td | Ac 2d 9c 9d | Ks Kd Qd Tc" + Board, Raised, "491 491 518")] // what it leaves over goes high too
    [InlineData(PotLimit, "Ks Kd 9c 9d | As 2h Qc Td | 9s 9h Qd Tc" + Board, "0 raise 400, 1 call, 2 call", "600 450 450")]
    [InlineData(PotLimit, "", "0 fold, 1 fold", "500 490 510")] // the big blind is not asked
    public void AHandEndsOnTheExactChips(int options, string cards, string script, string after)
    {
        Seat("500 500 500", cards, options);
        AssertEndsWith(script, after);
    }

    [Fact]
    public void AtPotLimitOnlyAShortStackGoesAllIn()
    {
        Seat("500 40 500", options: PotLimit);
        Assert.Equal("0: FOLD CALL RAISE", Play(""));
        // Seat 1 owns 40 in all, its blind included, and cannot match 50.
        Assert.Equal("1: FOLD ALL_IN", Play("0 raise 50"));
    }
}
