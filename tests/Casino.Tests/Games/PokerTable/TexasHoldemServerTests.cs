/*
 * Checks Texas Hold'em: the order of turns, the limit on raises, exact pots, the seating of
 * computers and their decisions. Most tests run scripts through PokerTableTests with seat 0 as
 * dealer; from three seats on, seat 1 posts 10 and seat 2 posts 20. The tests of computer
 * decisions call the AI directly and need no table. There the character sets how far a computer
 * looks: Hacker counts the river from the flop on, Smart one card ahead, Normal what lies open,
 * and Stupid less than that.
 */
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.TexasHoldem;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.TexasHoldem)]
public sealed class TexasHoldemServerTests : PokerTableTests
{
    const string Calls = "0 call, 1 call, 2 check";

    protected override TexasHoldemServer Server { get; } = new();

    /// <summary>
    /// There are six levels, and the option picks one by its remainder. A round takes two raises at
    /// most, which the expected actions below depend on.
    /// </summary>
    protected override bool Start(int playerCount, int options = 0) => Server.RequestStartGame(playerCount, Stake, (TexasHoldemAiLevel)(options % 6), maxRaise: 2);

    /// <summary>
    /// Two raises before the flop leave the next seat fold or call. After the flop a bet is not
    /// counted, so a raise over it still leaves one more. A seat that cannot reach the level of the
    /// bet is offered ALL_IN in place of CALL.
    /// </summary>
    [Theory]
    [InlineData("500 500", "", "1: FOLD CALL RAISE ALL_IN")] // the dealer is the big blind
    [InlineData("500 500", "1 fold", "over")]
    [InlineData("500 500 500", "0 call, 1 call", "2: CHECK RAISE")]
    [InlineData("500 500 500", "0 fold, 1 call", "2: FOLD CALL RAISE ALL_IN")]
    [InlineData("500 500 500", Calls, "1: FOLD CHECK BET")]
    [InlineData("500 500 500", "0 fold, 1 call, 2 call", "2: FOLD CHECK BET")] // the dealer has folded, so the next one speaks last
    [InlineData("500 500 500", "0 raise 40, 1 raise 60", "2: FOLD CALL")]
    [InlineData("500 500 500", Calls + ", 1 bet 10, 2 raise 20", "0: FOLD CALL RAISE ALL_IN")] // a bet is no raise
    [InlineData("500 500 500", Calls + ", 1 check, 2 check, 0 check, 1 check, 2 check, 0 check, 1 bet 10, 2 raise 20, 0 raise 30", "1: FOLD CALL RAISE ALL_IN")]
    [InlineData("500 105 500", "0 raise 100", "1: FOLD ALL_IN")] // it could pay the 90, but holds less than the level
    [InlineData("500 50 500", "0 call, 1 all_in, 2 call, 0 call, 2 check, 0 bet 450", "2: FOLD ALL_IN")] // the turn passes over seat 1
    public void TurnsAndActions(string stacks, string script, string next)
    {
        Seat(stacks);
        Assert.Equal(next, Play(script));
    }

    /// <summary>
    /// Three times 31 make 93, shared as 47 and 46 with the odd chip to the first winner. The pot
    /// of 901.5 gives 450 to each winner, and the 1.5 left over goes to seat 1. A raise of
    /// 9999999999 is cut to the stack of 500, and one of -70 is lifted to 30, the big blind and one
    /// stake.
    /// </summary>
    [Theory]
    [InlineData("500 500 500", "Ks Qh | Kd Jc | 3s 8c | Kh 9s 7d 4c 2h", Calls, "540 480 480")] // the kicker
    [InlineData("500 500 500", "Ks Qh | Kd Qc | 3s 8c | Kh 9s 7d 4c 2h", "0 raise 31, 1 call, 2 call", "516 515 469")] // the odd chip
    [InlineData("500 500 500 500", "Ks Qh | Kd Qc | 3s 8c | 3d 8d | Kh 9s 7d 4c 2h",
        "3 raise 31, 0 call, 1 call, 2 fold, 1 bet 11, 3 call, 0 call, 1 bet 10, 3 fold, 0 call", "531 531 480 458")] // folds make no side pots with odd chips
    [InlineData("30 500 500", "As Ah | Kd Qc | 3s 8c | Kh 9s 7d 4c 2h", "0 all_in, 1 raise 60, 2 call", "90 500 440")] // a side pot
    [InlineData("500 500 500", "", "0 raise 150, 1 fold, 2 fold", "530 490 480")]
    [InlineData("300.5 900 900", "3s 8c | Kd Qc | Ks Qh | Kh 9s 7d 4c 2h", "0 all_in, 1 call, 2 call", "0 1051 1049.5")] // half chips are called, and paid
    [InlineData("500 900 900", "3s 8c | Kd Qc | 5s Qh | Kh 9s 7d 4c 2h", "0 raise 9999999999, 1 call, 2 fold", "0 1420 880")]
    [InlineData("500 500 500", "3s 8c | Kd Qc | 5s Qh | Kh 9s 7d 4c 2h", "0 raise -70, 1 call, 2 call", "470 560 470")]
    [InlineData("500 500 25", "3s 8c | Kd Qc | As Ah | Kh 9s 7d 4c 2h", "0 call, 1 call, 2 raise 30, 0 call, 1 call", "475 475 75")]
    public void AHandEndsOnTheExactChips(string stacks, string cards, string script, string after)
    {
        Seat(stacks, cards);
        AssertEndsWith(script, after);
    }

    [Fact]
    public void TheUserPutsInNoMoreThanTheWalletHoldsNow()
    {
        Seat("500 500 500");
        // Brings the hand to seat 0's turn without an action.
        Play("");
        // The wallet changes while the hand is open. The raise must go by its 120 chips, not by
        // the 500 at the start, and so becomes an all-in.
        Wallet.SetBankRoll(120);
        Assert.Equal(new ActionResponse(0, Stud5Action.ALL_IN, 120, 120), Server.RequestAction(0, Stud5Action.RAISE, 400));
        Assert.Equal(0, Wallet.BankRoll);
    }

    [Fact]
    public void TheButtonMovesOnAndOnlyShortStacksAreRefilled()
    {
        // After the blinds seat 1 holds 1000 and seat 2 holds 980.
        Seat("500 1010 1000");
        Play("0 fold");
        Assert.True(Server.RequestStopGame());
        Start(3);
        // Seat 1 now has the button and posts nothing, so its 1000 shows that it was not refilled.
        Assert.Equal((1, 1000m), (Server.DealerSeat, Server.Players[1].MoneyLeft));
        // Seat 2 was refilled from 980. It has posted the small blind again, which is added back
        // before the range is checked.
        Assert.InRange(Server.Players[2].MoneyLeft + Stake, 2000, 4990);
    }

    [Fact]
    public void TheWeakestLevelSeatsNoStrongPlayer()
    {
        // Computers are seated by chance, so one table would prove little. The wallet is set anew
        // since each start takes a blind from it.
        for (int hand = 0; hand < 50; hand++)
        {
            var server = new TexasHoldemServer();
            Wallet.BankRoll = 500;
            Assert.True(server.RequestStartGame(5, Stake, TexasHoldemAiLevel.EXTREME_STUPID, maxRaise: 2));
            Assert.All(server.Players.Skip(1), com => Assert.Contains(com.ComCharacterInfo!.Type, CharacterPool.Holdem.TrashTier));
        }
    }

    /// <summary>Its sevens lose to the aces until the river.</summary>
    [Theory]
    [InlineData(Stud5AiCharacterType.Hacker, 1, Stud5Action.CALL)]
    [InlineData(Stud5AiCharacterType.Smart, 1, Stud5Action.FOLD)]
    [InlineData(Stud5AiCharacterType.Smart, 2, Stud5Action.CALL)]
    [InlineData(Stud5AiCharacterType.Normal, 2, Stud5Action.FOLD)]
    [InlineData(Stud5AiCharacterType.Normal, 3, Stud5Action.CALL)]
    [InlineData(Stud5AiCharacterType.Stupid, 3, Stud5Action.FOLD)]
    public void CharactersSeeMoreOrLessOfTheBoard(Stud5AiCharacterType type, int round, Stud5Action action) => Assert.Equal(action, TexasHoldemAI.CalculateAction(
        new Stud5Player(0) { Cards = Deal.Cards("As Ah") }, new Stud5Player(1) { Cards = Deal.Cards("7s 7h"), ComCharacterInfo = new(type, 100) },
        Deal.Cards("2d 9c Jd 4h 7c"), [Stud5Action.FOLD, Stud5Action.CALL], round));

    [Fact]
    public void ComputersSizeTheirBetsByIqAndStreet()
    {
        // The raise comes out in whole chips, while the bet below keeps its fraction.
        Assert.Equal(592, TexasHoldemAI.CalculateRaiseMoney(new Stud5Player(1) { MoneyLeft = 1000, ComCharacterInfo = new(default, 80) }, 150, 3));
        Assert.Equal(32.05m, HoldemAI.CalculateBetMoney(new Stud5Player(1) { ComCharacterInfo = new(default, 60) }, 490, 10, 1));
    }
}
