using Casino.Games.OtherCards.HiLo;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.HiLo)]
public sealed class HiLoServerTests : ServerTests
{
    readonly HiLoServer _server = new();

    public HiLoServerTests() => Wallet.BankRoll = 1000;

    /// <summary>A stake of 100; the calls are H for higher and L for lower.</summary>
    [Theory]
    [InlineData("7s 9h", "H", 170)]
    [InlineData("7s 9h 4d", "HL", 221)]
    [InlineData("8s 9h", "H", 210)]
    [InlineData("3s 5h Qd Kc 7c", "HHH", 1599)] // the half of 149.5 is multiplied too
    [InlineData("Ks Ah 7s 7h 6d", "L", 170)] // no ace or king to begin with, and an equal card does not decide
    [InlineData("Qs Kh Qd Ad 7c 8c", "HH", 1819)] // the king wins, and is replaced by neither queen nor ace
    [InlineData("2s Ah 5d", "L", 1070)]
    [InlineData("2s Ah 5d", "H", 0)]
    [InlineData("7s 9h Td", "HL", 0)]
    public void CollectPaysTheRunningAmountRoundedDown(string cards, string calls, decimal back)
    {
        NextCards(cards);
        _server.RequestDeal(100);
        Assert.Null(_server.RequestCollect());
        foreach (char call in calls) Assert.NotNull(_server.RequestHiLo(call == 'H'));
        _server.RequestCollect();
        Assert.Null(_server.RequestCollect());
        Assert.Null(_server.RequestHiLo(true));
        Assert.Equal(900 + back, Wallet.BankRoll);
    }

    [Fact]
    public void ARefillBringsTwiceWhatWasLost()
    {
        NextCards("7s 9h Td");
        _server.RequestDeal(100);
        Assert.Equal(70, _server.RequestHiLo(true)!.WinMoney);
        _server.RequestHiLo(false);
        _server.RequestGetMoneyAfterWatchAds();
        Assert.Equal(900 + 3109 + 2 * 170, Wallet.BankRoll);
    }

    [Theory]
    [InlineData(560, "100 100 100 100 100 25 25 10")]
    [InlineData(2001, "1000 1000 1")]
    public void APileTakesLargeChipsOnlyWhenSmallOnesDoNotFit(decimal money, string chips) =>
        Assert.Equal(chips, string.Join(' ', HiLoChipController.GetListHiLoChipFromMoney(money, stacks: 3)));
}
