using Casino.Tests.Cards;

namespace Casino.Tests.Table;

/// <summary>A stake of 10 on the side bets that tables share. The stake itself has been taken before.</summary>
public sealed class SideBetTests : IDisposable
{
    readonly Run _run = new(new RunSettings { Seed = 1 });
    readonly Server _server = new();

    public void Dispose() => _run.Dispose();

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
        SettingList.SixCard.Choice = payTable;
        decimal before = UserController.GetInstance().BankRoll;
        var result = _server.GetResultSixCard(Deal.Cards(cards), 10, willGetNewCard: false);
        Assert.Equal((type, credit, credit > 0 ? 10 : 0), (result.WinType, result.WinMoney, result.LoseMoney));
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
    [InlineData(0, "2s 7d Ks", ThreeCardBonusWinType.None, 0)]
    public void ThreeCardsPayByTheChosenTable(int payTable, string cards, ThreeCardBonusWinType type, int win)
    {
        SettingList.ThreeCard.Choice = payTable;
        decimal before = UserController.GetInstance().BankRoll;
        var result = _server.GetResultThreeCard(Deal.Cards(cards), 10);
        Assert.Equal((type, win, win > 0 ? 10 : 0), (result.WinType, result.WinMoney, result.LoseMoney));
        Assert.Equal(before + win + result.LoseMoney, UserController.GetInstance().BankRoll);
    }

    [Fact]
    public void TheSixthCardIsDrawnOnceAHandAndOnlyForAStake()
    {
        var five = Deal.Cards("2s 5d 9s Tc Ks");
        _run.Chance.NextCards(Deal.Cards("9d 9h"));
        _server.ResetStartGame();
        Assert.Null(_server.GetResultSixCard(five, 0, willGetNewCard: true).Hand);
        int[] sixth = [.. Enumerable.Range(0, 3).Select(hand =>
        {
            if (hand == 2) _server.ResetStartGame();
            return _server.GetResultSixCard(five, 10, willGetNewCard: true).SixCardId;
        })];
        Assert.Equal("9d 9d 9h", Deal.Text(sixth));
    }

    sealed class Server : BaseGameServerPoker
    {
        public override void RequestGetMoneyAfterWatchAds() => GrantRefill(1);
    }
}
