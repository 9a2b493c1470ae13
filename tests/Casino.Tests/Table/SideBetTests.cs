/*
 * Checks how six-card and three-card side bets are ranked and paid. The nested Server opens the
 * inherited GetResultSixCard and GetResultThreeCard to the tests, which pass cards as text and a
 * Wager that joins a stake to a numbered pay table. Results are compared twice, in the returned
 * record and in the bankroll of the shared UserController. A separate test checks the words and
 * the payback of Odds without dealing cards.
 */
using Casino.Tests.Cards;

namespace Casino.Tests.Table;

/// <summary>A stake of 10 on the side bets that tables share. The stake itself has been taken before.</summary>
public sealed class SideBetTests : IDisposable
{
    readonly Run _run = new(new RunSettings { Seed = 1 });
    readonly Server _server = new();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// The credit holds the stake as well as the win: a flush gives 160 on table 2, which is 10
    /// back and 150 won at 15 to 1, and 210 on table 3. A loss credits 0, not -10.
    /// </summary>
    [Theory]
    [InlineData(2, "9s Ts Js Qs Ks As", SixCardBonusWinType.SuperRoyalFlush, 200_010)]
    [InlineData(3, "9s Ts Js Qs Ks As", SixCardBonusWinType.SuperRoyalFlush, 100_010)]
    [InlineData(2, "9h Ts Js Qs Ks As", SixCardBonusWinType.RoyalFlush, 10_010)]
    [InlineData(1, "2s Ts Js Qs Ks As", SixCardBonusWinType.RoyalFlush, 20_010)]
    [InlineData(2, "9s Ts Js Qs Ks Ad", SixCardBonusWinType.StraightFlush, 2_010)]
    [InlineData(0, "9s 9d 9c 9h Ks Ad", SixCardBonusWinType.FourOfKind, 1_010)]
    [InlineData(2, "9s 9d 9c Kh Ks Ad", SixCardBonusWinType.FullHouse, 260)]
    [InlineData(2, "2s 5s 9s Ts Ks Ad", SixCardBonusWinType.Flush, 160)]
    [InlineData(3, "2s 5s 9s Ts Ks Ad", SixCardBonusWinType.Flush, 210)]
    [InlineData(2, "As 2d 3s 4c 5s Kd", SixCardBonusWinType.Straight, 110)]
    [InlineData(2, "2s 2d 2c 7h 9s Kd", SixCardBonusWinType.ThreeOfKind, 60)]
    [InlineData(0, "2s 2d 9c 9h Ks Kd", SixCardBonusWinType.None, 0)]
    public void SixCardsPayByTheChosenTable(int payTable, string cards, SixCardBonusWinType type, int credit)
    {
        decimal before = UserController.GetInstance().BankRoll;
        var result = _server.SixCard(cards, new Wager(10, PayoutTables.SixCard[payTable]));
        Assert.Equal((type, credit), (result.WinType, result.Back));
        Assert.Equal(before + credit, UserController.GetInstance().BankRoll);
    }

    [Theory]
    [InlineData(2, "Qs Ks As", ThreeCardBonusWinType.MiniRoyal, 500)]
    [InlineData(3, "Qs Ks As", ThreeCardBonusWinType.MiniRoyal, 2000)]
    [InlineData(4, "2s 3s 4s", ThreeCardBonusWinType.StraightFlush, 500)]
    [InlineData(1, "7s 7d 7c", ThreeCardBonusWinType.ThreeOfKind, 300)]
    [InlineData(2, "As 2d 3s", ThreeCardBonusWinType.Straight, 50)]
    [InlineData(2, "2s 7s Ks", ThreeCardBonusWinType.Flush, 40)]
    [InlineData(0, "2s 7s Ks", ThreeCardBonusWinType.Flush, 30)]
    [InlineData(0, "2s 2d Ks", ThreeCardBonusWinType.Pair, 10)]
    [InlineData(0, "2s 7d Ks", ThreeCardBonusWinType.None, -10)]
    public void ThreeCardsPayByTheChosenTable(int payTable, string cards, ThreeCardBonusWinType type, int win)
    {
        // Win is net here, unlike Back in the six-card test, so the stake is added before
        // comparing: a pair wins 10 and credits 20, while a loss of -10 credits nothing.
        decimal before = UserController.GetInstance().BankRoll;
        var result = Server.ThreeCard(cards, new Wager(10, PayoutTables.ThreeCard[payTable]));
        Assert.Equal((type, win), (result.WinType, result.Win));
        Assert.Equal(before + 10 + win, UserController.GetInstance().BankRoll);
    }

    [Fact]
    public void TheSixthCardIsDrawnOnlyForAStake()
    {
        // Two cards are queued, and the staked call must receive 9d, the first of them. Had the
        // call with a stake of 0 drawn a card, 9h would come instead.
        _run.Chance.NextCards(Deal.Cards("9d 9h"));
        Assert.Null(_server.SixCard("2s 5d 9s Tc Ks", new Wager(0, PayoutTables.SixCard[0])).Hand);
        Assert.Equal(Deal.Cards("9d")[0], _server.SixCard("2s 5d 9s Tc Ks", new Wager(10, PayoutTables.SixCard[0])).SixCardId);
    }

    [Fact]
    public void OddsSayWhatTheyPay()
    {
        (Odds Odds, string Words, decimal Back)[] cases =
        [
            (6, "6 to 1", 70), (1.5m, "1.5 to 1", 25), (Odds.To(6, 5), "6 to 5", 22), (Odds.For(9), "9 for 1", 90), (Odds.Push, "push", 10), (0, "lost", 0),
        ];
        // On a stake of 10, "6 to 5" returns 12 won plus the 10 staked, so 22. "9 for 1" returns
        // 90, because the stake is already within the nine.
        Assert.All(cases, row => Assert.Equal((row.Words, row.Back), (row.Odds.ToString(), row.Odds.Back(10))));
    }

    sealed class Server : BaseGameServerPoker
    {
        public static ThreeCardBetResult ThreeCard(string cards, Wager bet) => GetResultThreeCard(Deal.Cards(cards), bet);

        /// <summary>
        /// Five cards ask the game to draw the sixth, while a full six are ranked as given.
        /// </summary>
        public SixCardBonusResult SixCard(string cards, Wager bet) => GetResultSixCard(Deal.Cards(cards), bet, willGetNewCard: Deal.Cards(cards).Count < 6);
    }
}
