/*
 * Checks Five Card Stud at the table: the actions offered, the chips after side pots and folds,
 * and the size of a computer's bet. The scripts run through the helpers of PokerTableTests, where
 * every seat pays the stake of 10 before the first action. The stacks in the rows include that
 * stake.
 */
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Stud5;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Stud5)]
public sealed class Stud5ServerTests : PokerTableTests
{
    /// <summary>
    /// One round for two seats. The comma at the end lets a script go on behind it.
    /// </summary>
    const string Checks = "0 check, 1 check, ";

    protected override Stud5Server Server { get; } = new();

    protected override int MostSeats => 5;

    /// <summary>
    /// The variant changes with every second option, so that in the thousand hands each one meets
    /// both small and large wallets.
    /// </summary>
    protected override bool Start(int playerCount, int options = 0) => Server.RequestStartGame(playerCount, Stake, (Stud5Variants)(options / 2 % 2));

    /// <summary>
    /// After a bet and a raise, the first round leaves only fold or call, while the fourth still
    /// allows another raise.
    /// </summary>
    [Theory]
    [InlineData("500 500", "0 bet 10, 1 raise 20", "0: FOLD CALL")]
    [InlineData("500 500", Checks + Checks + Checks + "0 bet 10, 1 raise 20", "0: FOLD CALL RAISE ALL_IN")]
    [InlineData("500 500 500", "0 fold, 1 check, 2 check", "1: FOLD CHECK BET")]
    [InlineData("500 500", "0 fold", "over")]
    [InlineData("500 30 900", "0 bet 20, 1 all_in, 2 call, 0 bet 470", "2: FOLD CALL")] // the last one with chips must answer
    public void TurnsAndActions(string stacks, string script, string next)
    {
        Seat(stacks);
        Assert.Equal(next, Play(script));
    }

    /// <summary>
    /// A bet is cut to the stack: of 14.5 chips 4.5 are left to bet, and the 10 won from the other
    /// seat makes 24.5. With stacks of 50 and 35, the 15 that seat 1 cannot match go back. In the
    /// last row the side pot of 40 joins the main pot of 80, and seat 2 takes 120.
    /// </summary>
    [Theory]
    [InlineData("500 500", "Ks Kh 2d 3c 5s | Kd Kc 2h 3d As", "", "490 510")] // the kicker
    [InlineData("500 500", "Ks Kh 2d 3c 5s | Kd Kc 2h 3d 5h", "0 bet 25, 1 call", "500 500")]
    [InlineData("50 35", "Ks Kh 2d 3c 5s | Kd Kc 2h 3d As", "0 bet 40, 1 all_in", "15 70")]
    [InlineData("14.5 500", "", "0 bet 10, 1 fold", "24.5 490")] // a stack below the stake
    [InlineData("500 15 500 500", "Ks Kh 2d 3c 5s | As Ah 2h 3d 6s | Qs Qh 2c 3h 7s", "0 bet 10, 1 all_in, 2 call, 3 fold", "490 55 480 490")]
    [InlineData("500 500 20 20", "2s 3s 4s 5s 7h | 2h 3h 4h 5h 7s | As Ah 9c 9d Jc | Ks Kh 8c 8d Jd",
        "0 bet 30, 1 call, 2 all_in, 3 all_in, 0 fold, 1 fold", "460 460 120 0")] // all who paid into the side pot have folded
    public void AHandEndsOnTheExactChips(string stacks, string cards, string script, string after)
    {
        Seat(stacks, cards);
        AssertEndsWith(script, after);
    }

    [Fact]
    public void ComputersSizeTheirBetsByIq() =>
        Assert.Equal(133.75m, Stud5AI.CalculateActionMoney(new Stud5Player(1) { MoneyLeft = 1000, ComCharacterInfo = new(default, 50) }, Stud5Action.BET, 10, 0));
}
