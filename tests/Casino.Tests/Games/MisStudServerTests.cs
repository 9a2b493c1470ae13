/*
 * Covers a MisStudServer in its normal game, in Flush Rush and in the advice of its trainer. Start
 * arranges the cards and opens either mode. The normal game needs three street bets before
 * RequestEndGame, while Flush Rush takes up to two raises and ends through
 * RequestEndGameFlushRush, which also handles a fold. Requests of the wrong mode or at the wrong
 * moment are refused and must leave the Wallet alone.
 */
using Casino.Games.Carnival.MisStud;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.MisStud)]
public sealed class MisStudServerTests : ServerTests
{
    readonly MisStudServer _server = new();

    static Wager ThreeCard(decimal amount) => new(amount, MisStudPayTables.ThreeCard.PayTable);

    static Wager SixCard(decimal amount) => new(amount, PayoutTables.SixCard[2]);

    /// <summary>
    /// Both modes have an ante of 10. In Flush Rush the side amount is also staked on All or
    /// Nothing. Asserting the start here keeps a refused game from being mistaken for a wrong
    /// result later.
    /// </summary>
    void Start(string cards, decimal sideBets = 0, bool isFlushRush = false)
    {
        NextCards(cards);
        if (isFlushRush) Assert.NotNull(_server.RequestStartGameFlushRush(10, ThreeCard(sideBets), SixCard(sideBets), sideBets));
        else Assert.NotNull(_server.RequestStartGame(10, ThreeCard(sideBets), SixCard(sideBets)));
    }

    /// <summary>What one chip wins on each bet; the sixth card counts for its bonus alone.</summary>
    [Theory]
    [InlineData("Ts Js As Ks Qs 9s", 500, 50, 20000)]
    [InlineData("5h 6h 7h 8h 9h 2c", 100, 40, 200)]
    [InlineData("9h 5h 5s 5d 5c 2c", 40, 30, 50)]
    [InlineData("5h 5s 9d 5c 9h 2c", 10, 1, 25)]
    [InlineData("2h 5h 9h Jh Kh 2c", 6, 3, 15)]
    [InlineData("Ah 2s 3d 4c 5h Kc", 4, 6, 10)]
    [InlineData("7h 7s Kd 7c 2h 3c", 3, -1, 5)]
    [InlineData("2h 2s 3d 3c 7h Kc", 2, 1, -1)]
    [InlineData("Jh 2s 7d Jc 4h Js", 1, -1, 5)]
    [InlineData("Th 2s 7d Tc Kh 3s", 0, -1, -1)]
    [InlineData("6h 6s 7d 2c Kh 3s", 0, -1, -1)]
    [InlineData("5h 5s 7d Ac Kh 3s", -1, -1, -1)]
    public void EveryBetIsPaidByItsTable(string cards, int main, int three, int six)
    {
        decimal before = Wallet.BankRoll;
        Start(cards, sideBets: 1);
        // The ante of 10 and streets of 10, 20 and 30 put 70 on the main hand. Jacks win that
        // amount, sixes and tens push, and fives lose it.
        Assert.True(_server.RequestBetStreet(1) && _server.RequestBetStreet(2) && _server.RequestBetStreet(3));
        var result = _server.RequestEndGame()!;
        // The three-card bonus goes by the third to fifth cards, not the player's first two: 9h 5h
        // 5s 5d 5c pays 30 for the three fives.
        Assert.Equal([70 * main, three, six], [result.Main.Win, result.Bonuses.ThreeCard.Win, result.Bonuses.SixCard.Win]);
        Assert.Equal(before + 70 * main + three + six, Wallet.BankRoll);
    }

    /// <summary>What comes back for three bets of 10, and what a chip wins on All or Nothing.</summary>
    [Theory]
    [InlineData("2s 3s 4s 5s 6s 7s 8s", 10050, 30)]
    [InlineData("2s 3s 4s 5s 6s 7s Ks", 5050, 30)]
    [InlineData("2s 3s 4s 5s 6s 9s Ks", 3050, 30)]
    [InlineData("Kh Ts Js Qs Ks As 2s", 1050, -1)]
    [InlineData("2s 4s 6s 8s Ts Qs Kh", 250, 30)]
    [InlineData("As 2s 9h 9d 3s 4s 9s", 200, -1)]
    [InlineData("2s 4s 6s Kh 8s Ts Kd", 140, -1)]
    [InlineData("Qs 7h 7d 7c Ks As 2s", 100, 5)]
    [InlineData("2s 3h 4d 5c 3s 4s 9h", 0, 5)]
    public void FlushRushPaysTheBestLineOnly(string cards, int back, int allOrNothing)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        _server.RequestStartGameFlushRush(10, ThreeCard(0), SixCard(0), 1);
        // All or Nothing is settled at the start on the first four cards. Four of one suit pay 30,
        // a straight or three of a kind 5, and A 2 9 9 loses the chip.
        Assert.Equal(before - 10 + allOrNothing, Wallet.BankRoll);
        Assert.True(_server.RequestRaiseFlushRush() && _server.RequestRaiseFlushRush());
        // Back includes the stakes, unlike Win. The ante and two raises cost 30, so 250 back is a
        // gain of 220 before All or Nothing.
        Assert.Equal(back, _server.RequestEndGameFlushRush(isFold: false)!.Value.Main.Back);
        Assert.Equal(before - 30 + back + allOrNothing, Wallet.BankRoll);
    }

    [Fact]
    public void AFoldedFlushRushKeepsItsBonusesAndItsJackpotHand()
    {
        decimal before = Wallet.BankRoll;
        Start("2h 4h 6h 8h Kh Ks Kd", sideBets: 1, isFlushRush: true);
        _server.RequestRaiseFlushRush();
        var (_, bonuses) = _server.RequestEndGameFlushRush(isFold: true)!.Value;
        Assert.Null(bonuses.SixCard.SixCardId);
        // The ante and one raise lose 20. All or Nothing wins 30 for four hearts, the three kings
        // win 30, and the flush wins 15 on the six-card bonus, a net gain of 55.
        Assert.Equal(before - 20 + 30 + 30 + 15, Wallet.BankRoll);
        Assert.Equal(PokerJackpotType.Flush, _server.GetPokerJackpotType());
    }

    /// <summary>The hand is raised by so many antes until all the named cards are seen.</summary>
    [Theory]
    [InlineData("2h 2c", MisStudAction.Raise3X)]
    [InlineData("Kc 2d", MisStudAction.Raise)]
    [InlineData("9c 2d", MisStudAction.Fold)]
    [InlineData("Ts 2h", MisStudAction.Fold)] // a ten counts as a nine does, on every street
    [InlineData("Ts 6h 2d", MisStudAction.Fold)]
    [InlineData("8s Ts Qs", MisStudAction.Raise)]
    [InlineData("Kc Th 2s 3d", MisStudAction.Fold)]
    [InlineData("5h 7h", MisStudAction.Raise)]
    [InlineData("7h 5h", MisStudAction.Fold)]
    [InlineData("6h 6c 2d", MisStudAction.Raise3X)]
    [InlineData("5s 6s 7s", MisStudAction.Raise3X)]
    [InlineData("As 2s 3s", MisStudAction.Raise)]
    [InlineData("7s 8s Ts", MisStudAction.Raise)]
    [InlineData("8s 9s Js", MisStudAction.Raise3X)]
    [InlineData("9s Js Ks", MisStudAction.Raise3X)]
    [InlineData("4d 5c 6h", MisStudAction.Raise)]
    [InlineData("2d 3c 4h", MisStudAction.Fold)]
    [InlineData("5d 5c 2h 3s", MisStudAction.Raise)]
    [InlineData("2d 5d 7d 9d", MisStudAction.Raise3X)]
    [InlineData("7d 8c 9h Ts", MisStudAction.Raise)]
    [InlineData("8c 9h Ts Jd", MisStudAction.Raise3X)]
    [InlineData("Kc 7h 2s 3d", MisStudAction.Fold)]
    [InlineData("Kc 7h 2s 3d", MisStudAction.Raise, 3)]
    [InlineData("2s 3h 4d 5c", MisStudAction.Fold, 1, true)]
    [InlineData("2s 3s 4d 5c", MisStudAction.Raise, 1, true)]
    [InlineData("2s 3s 4d 5c 6d 7c", MisStudAction.Fold, 1, true)]
    [InlineData("2s 3s 4d 5c 6d 7s", MisStudAction.Raise, 1, true)]
    public void TheTrainerAdvises(string seen, MisStudAction advice, int raise = 1, bool isFlushRush = false)
    {
        int count = seen.Split(' ').Length;
        Start(seen, isFlushRush: isFlushRush);
        // Flush Rush shows four cards at the start, and one raise brings the view to six.
        if (count == 6) _server.RequestRaiseFlushRush();
        // The normal game starts with two cards seen and shows one more for each street bet, so
        // four named cards need two bets.
        for (int card = 2; card < count && !isFlushRush; card++) _server.RequestBetStreet(raise);
        Assert.Equal(advice, _server.GetHintAction());
    }

    [Fact]
    public void ARequestOutOfTurnChangesNothing()
    {
        decimal before = Wallet.BankRoll;
        Assert.False(_server.RequestBetStreet(1));
        Start("Jh Js 3d Kc 7h");
        // Neither request may succeed: a street bet goes no higher than three antes, and the raise
        // belongs to Flush Rush.
        Assert.False(_server.RequestBetStreet(4) || _server.RequestRaiseFlushRush());
        Assert.Null(_server.RequestEndGame());
        Assert.Null(_server.RequestEndGameFlushRush(isFold: true));
        // Three streets are accepted and the fourth is refused. After the third, folding is no
        // longer possible either.
        for (int street = 0; street < 4; street++) Assert.Equal(street < 3, _server.RequestBetStreet(1));
        Assert.Null(_server.RequestEndGameFold());
        _server.RequestEndGame();
        Assert.Null(_server.RequestEndGame());
        // The ante and three street bets of 10 make 40, which the jacks win at even money.
        Assert.Equal(before + 40, Wallet.BankRoll);
    }
}
