namespace Casino.Tests.Shell;

public class UtilityTests
{
    [Theory]
    [InlineData("99999", "99999")]
    [InlineData("99998.5", "99998")]
    [InlineData("99999.5", "100.0K")]
    [InlineData("100000", "100K")]
    [InlineData("12.5", "12")]
    [InlineData("13.5", "14")]
    [InlineData("-0.4", "0")]
    [InlineData("-250", "-250")]
    [InlineData("-150000000", "150000000")]
    public void PlainAmounts(string money, string text) => Assert.Equal(text, Utility.ConvertMoneyNormal(decimal.Parse(money)));

    [Theory]
    [InlineData("9999", false, "9999")]
    [InlineData("10000", true, "10K")]
    [InlineData("12345", false, "12.3K")]
    [InlineData("12345", true, "12.345K")]
    [InlineData("99950", false, "100.0K")]
    [InlineData("99999999", false, "100000.0K")]
    [InlineData("250000000", false, "250M")]
    [InlineData("5000000000", false, "5000M")]
    [InlineData("100000000000000000000", false, "100 Quin")]
    [InlineData("-50000", false, "-50000")]
    [InlineData("-150000000", false, "150M")]
    public void ShortAmounts(string money, bool showDecimal, string text) =>
        Assert.Equal(text, Utility.ConvertToKM(decimal.Parse(money), showDecimal));

    [Fact]
    public void ValuesOfAnyTypeAreRead()
    {
        Assert.Equal([true, false, true, false], new object[] { "TRUE", "yes", true, 1 }.Select(Utility.ParseBool));
        Assert.Equal([0, 0, 12, -7], new object?[] { null, "12.5", "12", -7L }.Select(Utility.ParseInt));
        Assert.Equal((0, 3109, 0.5m), (Utility.ParseLong("abc"), Utility.ParseDecimal(3109), Utility.ParseDecimal(.5)));
    }

    [Fact]
    public void PercentagesAreCutNotRounded() =>
        Assert.Equal((33.3f, 66.6f), (Utility.ConvertToPercentString(1, 3), Utility.ConvertToPercentString(2, 3)));

    [Fact]
    public void EveryTableIsKnownByItsScene()
    {
        using var run = new Run(new RunSettings());
        Assert.Equal((GameType.CARIBEAN_POKER, "Caribbean Stud"), (Utility.GetCurrentGameType(), Utility.GetGameName()));
        var scenes = typeof(SceneName).GetFields().Select(field => (string)field.GetValue(null)!).ToList();
        Assert.Equal(35, scenes.Distinct().Count());
        Assert.All(scenes, scene =>
        {
            TestScene.Open(run, scene);
            Assert.Equal(scene, Utility.GetGameSceneNameFromGameType(Utility.GetCurrentGameType()));
        });
        Assert.Equal(SceneName.TexasHoldem, Utility.GetGameSceneNameFromGameType(GameType.ALL_IN_ONE));
        Assert.Equal("TexasHoldem", Utility.GetGameNameFromGameType((GameType)99));
    }

    [Fact]
    public void AReceivedAdIntervalHoldsOverTheGamesOwn()
    {
        using var run = new Run(new RunSettings());
        TestScene.Open(run, SceneName.Sicbo);
        Assert.Equal(130, GameSetting.GetShowAdsInterval());
        MyPlayerDataSaver.SetInt("SicboAdsInterval", 200);
        Assert.Equal(200, GameSetting.GetShowAdsInterval());
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("mailto:someone@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/true", false)]
    [InlineData("", false)]
    public void OnlyPagesAndMailsAreOpened(string address, bool opens) => Assert.Equal(opens, Utility.CanOpen(address));
}
