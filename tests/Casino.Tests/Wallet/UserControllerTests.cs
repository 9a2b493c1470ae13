/*
 * Tests the rules of the player's chips: large wins that shrink, stakes that come back, the split
 * between table and total, and the repair of damaged amounts. User fetches the shared controller
 * anew whenever it is read, and its amounts live in the preferences of the run. Start writes the
 * total and the chips at the table straight into those preferences, so a test can begin with a
 * fortune that does not count as won. Number reads the amounts that attributes can only hold as
 * text.
 */
namespace Casino.Tests.Wallet;

public sealed class UserControllerTests : IDisposable
{
    readonly Run _run = new(new RunSettings());

    static UserController User => UserController.GetInstance();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// From 1,000,000,000 a win of 5,000,000 loses 5 percent and adds 4,750,000. The loss grows
    /// with the fortune: 7 percent at two trillion, 10 at 2e15 and 12 at 2e18. The rows from three
    /// billion show wins of 1,000,000 and 200,000,000 that stay whole, and 1e28 is cut to a
    /// ceiling.
    /// </summary>
    [Theory]
    [InlineData("2345", "-100", "-100")]
    [InlineData("2345", "-3457", "0")]
    [InlineData("2345", "1e28", "2640938750475477919784798344.5")]
    [InlineData("999000000", "1000000000", "1000000000")]
    [InlineData("1000000000", "1005000000", "1004750000")]
    [InlineData("3000000000", "3001000000", "3001000000")]
    [InlineData("3000000000", "3200000000", "3200000000")]
    [InlineData("2000000000000", "2010000000000", "2009300000000")]
    [InlineData("2000000000000000", "2010000000000000", "2009000000000000")]
    [InlineData("2000000000000000000", "2010000000000000000", "2008800000000000000")]
    public void WinsAboveABillionShrink(string before, string set, string after)
    {
        Start(Number(before));
        User.BankRoll = Number(set);
        Assert.Equal(Number(after), User.BankRoll);
    }

    [Fact]
    public void TheTotalShrinksOnceMore()
    {
        Start(2_000_000_000);
        User.BankRoll += 10_000_000;
        // The bankroll keeps 9,500,000 of the 10,000,000. The total takes that as its own win and
        // shrinks it by 5 percent again, to 9,025,000.
        Assert.Equal((2_009_500_000, 2_009_025_000), (User.BankRoll, User.Money));
        Assert.Equal(2_009_025_000, User.HighestMoney);
    }

    /// <summary>Stakes that come back are no win: a push costs nothing, whatever way it is paid.</summary>
    [Fact]
    public void DebitedChipsComeBackWhole()
    {
        Start(2_000_000_000);
        User.BeginHand();
        Assert.True(User.Stake(20_000_000));
        Assert.True(User.Stake(10_000_000));
        // 30,000,000 were staked and come back in two parts that match neither stake. What counts
        // is the sum still owed, so nothing is treated as won.
        User.BankRoll += 5_000_000;
        User.BankRoll += 25_000_000;
        Assert.Equal((2_000_000_000, 2_000_000_000), (User.BankRoll, User.Money));

        User.BeginHand();
        User.Stake(10_000_000);
        // Half of the 20,000,000 is the returned stake; the other half is a win and adds
        // 9,500,000.
        User.BankRoll += 20_000_000;
        Assert.Equal(2_009_500_000, User.BankRoll);

        User.Stake(10_000_000);
        // A new hand forgets stakes still out. The 10,000,000 paid now is therefore all win:
        // 1,999,500,000 plus 9,500,000.
        User.BeginHand();
        User.BankRoll += 10_000_000;
        Assert.Equal(2_009_000_000, User.BankRoll);
    }

    [Fact]
    public void AStakeThatDoesNotFitChangesNothing()
    {
        Assert.False(User.Stake(2346));
        // The promised chips must fit beside the stake although they are not taken: 2 and 2344
        // make 2346, one more than there is.
        Assert.False(User.Stake(2, promised: 2344));
        Assert.False(User.Stake(-5));
        Assert.Equal(2345, User.BankRoll);
        Assert.True(User.Stake(2345));
        Assert.Equal((0, 0), (User.BankRoll, User.Money));
    }

    [Fact]
    public void ChipsThatWereNotWonDoNotCountForTheHand()
    {
        User.BeginHand();
        User.Stake(100);
        User.Refill(9371);
        // The refill raises the hand's starting amount too, from 2345 to 11716, so the hand still
        // stands at the 100 staked. Choosing a bankroll below must keep that difference as well.
        Assert.Equal((11616, 11616, 11716), (User.BankRoll, User.Money, User.StartGameMoney));
        User.SetBankRoll(5000);
        Assert.Equal(-100, User.BankRoll - User.StartGameMoney);
    }

    /// <summary>Choosing a bankroll moves chips, it neither makes nor takes any.</summary>
    [Fact]
    public void AChosenBankrollLeavesTheTotal()
    {
        Start(4_000_000_000);
        User.SetBankRoll(3_950_000_000);
        // Bringing 50,000,000 back to the table would shrink if it were taken for a win.
        User.SetBankRoll(4_000_000_000);
        User.SetBankRoll(1_000);
        Assert.Equal((1_000, 4_000_000_000, 1_000), (User.BankRoll, User.Money, User.StartBankroll));
        User.Stake(400);
        Assert.Equal(3_999_999_600, User.Money);
    }

    [Fact]
    public void LastBetsAreNeverNothing()
    {
        Assert.Equal((44, 44), (User.LastBet, User.LastBet9));
        User.LastBet = -5;
        User.LastBet3 = 0;
        // A negative bet reads as 1, while a bet of 0 reads as the default of 44.
        Assert.Equal((1, 44), (User.LastBet, User.LastBet3));
    }

    [Fact]
    public void AnEarlierVersionsChipsAreTakenOver()
    {
        // Stored as a number rather than as text, and it has to be readable as both.
        _run.Preferences.Set(PlayerPrefKey.UserMoney, 5000);
        Assert.Equal(5000, User.Money);
        Assert.Equal("5000", MyPlayerDataSaver.GetString(PlayerPrefKey.UserMoney, ""));
    }

    [Fact]
    public void DamagedAmountsReadAsDefault()
    {
        _run.Preferences.Set(PlayerPrefKey.UserMoney, "23x45");
        Assert.Equal((2345, 2345), (User.Money, User.BankRoll));
    }

    /// <summary>The total, the chips at the table and those off it, as they are stored; then a stake of 1.</summary>
    [Theory]
    [InlineData(false, "47166", "NaN", "0", 47165, 47165)]
    [InlineData(false, "47166", "", "", 47165, 47165)]
    [InlineData(false, "NaN", "47166", "0", 47165, 47165)]
    [InlineData(true, "47166", "NaN", "40000", 47165, 47165)]
    [InlineData(true, "47166", "-7", "40000", 47165, 47165)]
    [InlineData(true, "47166", "NaN", "NaN", 47165, 47165)]
    [InlineData(true, "NaN", "7166", "40000", 47165, 7165)]
    [InlineData(true, "-7", "7166", "40000", 47165, 7165)]
    [InlineData(true, "47166", "7166", "NaN", 47165, 7165)]
    [InlineData(true, "47166", "7166", "-7", 47165, 7165)]
    [InlineData(true, "47166", "79228162514264337593543950335", "40000", 47165, 47165)]
    [InlineData(true, "NaN", "NaN", "40000", 39999, 39999)]
    [InlineData(true, "0", "0", "0", 2344, 2344)]
    public void ADamagedAmountFollowsFromTheOthers(bool isSingle, string total, string atTable, string offTable, int money, int bankRoll)
    {
        // In the single-game rows the total is the sum of the other two, 7166 and 40000, and can
        // be rebuilt from them. An amount at the table that is damaged, negative or above the
        // total becomes the whole total. Outside a single game the table holds the total, so
        // either can replace the other. With all three at 0 the player has 2345 again.
        using var run = new Run(new RunSettings { SingleGame = isSingle ? GameType.VELMARO : null });
        run.Preferences.Set(PlayerPrefKey.UserMoney, total);
        run.Preferences.Set(PlayerPrefKey.UserBankRoll, atTable);
        run.Preferences.Set(PlayerPrefKey.UserMoneyOffTable, offTable);
        Assert.Equal(money + 1, User.Money);
        // The stake follows the first reading, to show that the repaired amounts can be played
        // with and are not just displayed.
        User.Stake(1);
        Assert.Equal((money, bankRoll), (User.Money, User.BankRoll));
    }

    [Fact]
    public void OnlyABetterHandReplacesTheBest()
    {
        User.LogHighestHand([0, 13], 114, GameType.VELMARO);
        // An equal rank does not replace the earlier hand, so card 13 stays. Among the lowest
        // hands 78 is no improvement on 77, and card 3 stays.
        User.LogHighestHand([1, 14], 114, GameType.VELMARO);
        User.LogLowestHand([3], 77, GameType.VELMARO);
        User.LogLowestHand([4], 78, GameType.VELMARO);
        Assert.Equal(114, MyPlayerDataSaver.GetInt("Texas Hold'em BonusPokerHighestHandRank", 0));
        Assert.Equal(13, MyPlayerDataSaver.GetInt("Texas Hold'em BonusPokerHighestHandCard1", 0));
        Assert.Equal(3, MyPlayerDataSaver.GetInt("Texas Hold'em BonusPokerLowestHandCard0", 0));
    }

    /// <summary>
    /// The Float style is needed for "1e28", since the default style of decimal.Parse refuses
    /// exponents.
    /// </summary>
    static decimal Number(string text) => decimal.Parse(text, System.Globalization.NumberStyles.Float);

    static void Start(decimal chips)
    {
        // Both amounts are written past the controller, because setting BankRoll would shrink the
        // amount like a win.
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserMoney, chips);
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserBankRoll, chips);
    }
}
