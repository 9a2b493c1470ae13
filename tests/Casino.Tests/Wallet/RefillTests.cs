/*
 * Tests how a player gets chips back: refills when the bankroll runs short, the question once none
 * are left, and the daily award that restores the refills. The constructor opens a run on a clock
 * that can be set, shows an empty table and listens for three messages, whose names are gathered
 * in _events. Tests then work the dialog on top or move the clock, and compare the wallet, the
 * visible lines and the messages.
 */
using Avalonia.Controls;
using Avalonia.LogicalTree;
using Casino.Games.SlotMachine;
using HandPlayer;

namespace Casino.Tests.Wallet;

public sealed class RefillTests : IDisposable
{
    readonly DailyTime _time = new();
    readonly Run _run;
    readonly List<string> _events = [];

    public RefillTests()
    {
        _run = new Run(new RunSettings { HasSound = false, Time = _time });
        // The run needs the time source and the time source needs the run's clock, so the clock is
        // handed over afterwards. Until then GetUtcNow counts 0 seconds.
        _time.Clock = _run.Clock;
        TestScene.Open(_run, SceneName.Velmaro);
        foreach (string name in new[] { MessengerDefine.RequestGetMoneyAfterWatchAds, MessengerDefine.WatchAdsReceiveMoney, MessengerDefine.OnSlotMachineFinishCountReceiveTicket })
            Messenger.AddListener(name, () => _events.Add(name));
    }

    static UserController User => UserController.GetInstance();

    static DialogItem Dialog => DialogManager.GetInstance().Top!;

    public void Dispose() => Headless.Run(_run.Dispose);

    [Fact]
    public void ARefillTellsItsFractionInFull() => Headless.Run(() =>
    {
        (User.LastBet, User.TimeRefillMoney) = (12.50m, 20);
        DialogManager.ShowNotEnoughMoney(50);
        // The amount has a half in it because the last bet was 12.50, and the dialog must not
        // round it away.
        AssertShows("Refill times: 19/20", "You received 9339.50 chips");
    });

    [Fact]
    public void OutOfChipsThePlayerGetsARefillAndThenAQuestion() => Headless.Run(() =>
    {
        User.BankRoll = 3;
        User.LastBet = 50;
        User.TimeRefillMoney = 2;

        DialogManager.ShowNotEnoughMoney(50);
        // 3 chips and a refill of 9377 make 9380. The second refill, asked for from the money
        // panel, adds the same again and gives 18757.
        Assert.Equal((9380, 1), (User.BankRoll, User.TimeRefillMoney));
        AssertShows("Refill times: 1/20", "You received 9377 chips");
        Dialog.OnClickOK();
        DialogManager.ShowDialogClickUserMoneyPanel();
        _run.Clock.Advance(5);
        Assert.Equal(18757, User.BankRoll);
        Assert.Equal([MessengerDefine.RequestGetMoneyAfterWatchAds, MessengerDefine.RequestGetMoneyAfterWatchAds], _events);

        _events.Clear();
        // Both refills are used up, so this shortage brings a question. Cancel sends nothing; OK
        // sends one message, and neither changes the chips.
        DialogManager.ShowNotEnoughMoney(20000);
        AssertShows("Refill times: 0/20", "Do you want to watch an ads for some chip?");
        Dialog.OnClickCancel();
        DialogManager.ShowNotEnoughMoney(20000);
        Dialog.OnClickOK();
        Assert.Equal([MessengerDefine.WatchAdsReceiveMoney], _events);
        Assert.Equal((18757, 0), (User.BankRoll, User.TimeRefillMoney));
    });

    /// <summary>
    /// An award taken at 07:00:03 is due again at midnight, one taken at 06:30 already at 07:00 the
    /// same day. When the last award lies after the present, nothing is due.
    /// </summary>
    [Theory]
    [InlineData("2024-05-17 07:00:03", "2024-05-17 23:59:59", false)]
    [InlineData("2024-05-17 07:00:03", "2024-05-18 00:00:00", true)]
    [InlineData("2024-05-17 06:30:00", "2024-05-17 06:59:59", false)]
    [InlineData("2024-05-17 06:30:00", "2024-05-17 07:00:00", true)]
    [InlineData("2024-05-31 20:00:00", "2024-06-01 07:00:00", true)]
    [InlineData("2024-12-31 20:00:00", "2025-01-01 07:00:00", true)]
    [InlineData("2025-01-02 08:00:00", "2025-01-01 23:00:00", false)]
    public void TheAwardComesOnceADay(string last, string now, bool isDue) =>
        Assert.Equal(isDue, SlotMachineTimeCounter.CheckCanAward(DateTime.Parse(now), DateTime.Parse(last)));

    [Theory]
    [InlineData("2024,12,30,7,0,0", "2024-12-31 06:59:50", "0:10", 10)]
    [InlineData("2024,2,28,3,0,0", "2024-02-28 03:00:00", "28:0:0", 100800)]
    [InlineData("", "2024-05-17 12:00:00", "19:0:0", 0)]
    [InlineData("2024,13,1,7,0,0", "2024-05-17 12:00:00", "19:0:0", 0)]
    [InlineData("2031,1,1,7,0,0", "2024-05-17 12:00:00", "19:0:0", 0)]
    public void TheCountdownEndsWithTheAward(string last, string now, string shown, int seconds) => Headless.Run(() =>
    {
        // The count runs to 07:00 on the day after the last award: from 03:00 on 28 February 2024
        // that is 28 hours, to the 29th. A missing, impossible or future date gives the award at
        // once and then shows the 19 hours from noon to 07:00.
        MyPlayerDataSaver.SetString(PlayerPrefKey.SlotMachineLastTimeReceiveFreeTicket, last);
        _time.Start = DateTime.Parse(now);
        var text = new SlotMachineTimeCounterText();
        _run.Scenes.Current!.Popups.Children.Add(text);
        text.Start();
        Assert.Equal(shown, ((TextBlock)text.Content!).Text);

        if (seconds > 0)
        {
            // Stops half a second early to show that nothing comes too soon, then passes the
            // moment. The hour afterwards must not bring a second award.
            _run.Clock.Advance(seconds - .5);
            Assert.Equal((0, 0), (_events.Count, User.TimeRefillMoney));
            _run.Clock.Advance(2);
        }
        Assert.Equal((1, GameSetting.DEFAULT_REFILL_TIME), (_events.Count, User.TimeRefillMoney));
        _run.Clock.Advance(3600);
        Assert.Single(_events);
    });

    /// <summary>
    /// Compares the visible texts in order and leaves out those of three characters or fewer, such
    /// as an "OK".
    /// </summary>
    static void AssertShows(params string[] lines) =>
        Assert.Equal(lines, Dialog.GetLogicalDescendants().OfType<TextBlock>().Where(x => x.IsVisible && x.Text is { Length: > 3 }).Select(x => x.Text));

    /// <summary>A daily clock that is set and runs on with the program's.</summary>
    sealed class DailyTime : TimeProvider
    {
        public Clock? Clock { get; set; }

        public DateTime Start { get; set; } = new(2024, 1, 1, 12, 0, 0);

        /// <summary>
        /// Start is written in a local time seven hours ahead of UTC, so 07:00 there is midnight in
        /// UTC. The seconds of the run's clock are added to it.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => new(Start.AddHours(-7).AddSeconds(Clock?.RealTime ?? 0), TimeSpan.Zero);
    }
}
