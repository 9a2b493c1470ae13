/*
 * Builds the test scene's buttons in its constructor, in three groups: database, services and
 * samples. A click either calls a tool directly, plays a sequence on the scene's timeline, or puts
 * a sample on the stage. The scene keeps the subscriptions and the pushed total for as long as it
 * runs; OnStart notes the time that later log lines count from, and OnEnd disposes the
 * subscriptions and logs the final total.
 */
using Avalonia.Controls;
using Casino.Table.ExtraCard;
using Casino.Wallet.Accounts;
using Tool = Casino.Tools.RealtimeDatabaseTestTool;

namespace Casino.Tools;

/// <summary>The developers' scene, which no player meets: a button for everything that no table uses.</summary>
public sealed partial class TestScene : SceneControl
{
    public const string SceneName = "Tools";

    /// <summary>
    /// Filled by Tool.Test2 when "Follow abc" is clicked, one entry a click, and emptied of effect
    /// in OnEnd.
    /// </summary>
    readonly List<IDisposable> _subscriptions = [];
    double _startTime;
    long _pushedMoney;

    public TestScene()
    {
        // The panels and the stage come from the markup, so this has to run before a button is
        // added.
        InitializeComponent();
        Place.Text = $"Root {RealtimeDataConnector.rootRef}, {(Run.Current.Settings.Database is { } server ? $"on {server.Host}" : "on this machine")}";

        AddFill("Ad chances", Tool.AdConfig);
        AddFill("House ways", Tool.PaigowPokerConfig);
        AddFill("Reset jackpots", Tool.InitDataJackpot);
        AddFill("Live jackpots", Tool.InitDataGameIsolate);
        AddSwitch(Database, "Push jackpots", PushMoneyJackpot);
        AddSwitch(Database, "Flood jackpots", Tool.Test);
        Add(Database, "Read probe", Tool.TestExist);
        Add(Database, "Follow abc", () => Play(Tool.Test2(_subscriptions)));
        Add(Database, "Log lines", () => Play(Tool.Test22()));

        // The tool settings must be present here. The tool shares the scene's timeline, on which
        // its requests are played.
        var accounts = new AccountTestTool(Run.Current.Settings.Tools!, Timeline);
        Add(Services, "Test account", accounts.InitUserConfig);
        Add(Services, "Read account", accounts.ReadUser);
        Add(Services, "Change account", accounts.TestUserAPI);
        Add(Services, "Reset account", accounts.ResetUser);
        Add(Services, "Guest account", accounts.CreateGuest);
        Add(Services, "New account", () => CreateUserPanelController.GetInstance().Show(true));
        Add(Services, "Show an ad", OnShowAdsButtonClick);
        Add(Services, "Extra card", OfferExtraCard);
        Add(Services, "Open a table", () => MySceneManager.LoadVelmaro(false));

        Add(Samples, "Bar chart", () => Stage.Show(SampleCharts.TestBarChart()));
        Add(Samples, "Pie chart", () => Stage.Show(SampleCharts.TestPieChart()));
        Add(Samples, "Card faces", Stage.ShowCardFaces);
        Add(Samples, "Letter wave", Stage.ShowLetterWave);
        Add(Samples, "There and back", () => Stage.ShowMotion(-300, 0, pose => ObjectTweenUtils.LinearMoveTo(pose, 300, 0, 1, true)));
        Add(Samples, "Turn", () => Stage.ShowMotion(0, 0, pose => ObjectTweenUtils.RotateTo(pose, 0, 180, 1, true)));
        Add(Samples, "Curve", () => Stage.ShowMotion(-300, 0, pose => ObjectTweenUtils.CurveMoveTo(pose, 300, 0, -.8, 0, .045, 2)));
        Add(Samples, "Wiggle", () => Stage.ShowMotion(0, 110, pose => ObjectTweenUtils.MoveBySin(pose, 220, 2, 1, 60, 110)));
        Add(Samples, "Round trip", () => Stage.ShowMotion(0, 0, pose => ObjectTweenUtils.MoveCurveRect(pose, 300, 110, 45, 8, 1, 0)));
    }

    public static void Open()
    {
        // The log viewer is installed first, so that it already listens for scene changes when
        // this scene loads and can move into it.
        MyConsoleLog.Install();
        Run.Current.Scenes.Load(SceneName, () => new TestScene());
    }

    protected override void OnStart() => _startTime = Timeline.Now;

    protected override void OnEnd()
    {
        // A followed node would otherwise go on calling back after the scene has ended.
        _subscriptions.ForEach(subscription => subscription.Dispose());
        LogPushedMoney();
    }

    static Button Add(Panel group, string caption, Action action)
    {
        var button = new Button { Content = caption };
        button.Click += (_, _) => action();
        group.Children.Add(button);
        return button;
    }

    static void OnShowAdsButtonClick()
    {
        var ads = AdsManager.GetInstancce();
        if (ads.CanShowInterstitial())
        {
            ads.ForceShowInterstitialAds(AdProvider.AUTO);
            return;
        }
        // This click only asks for an ad to be loaded; a later click can show it.
        Log.Write("No ad is loaded.");
        ads.LoadInterstitialAds(true, AdProvider.AUTO);
    }

    /// <summary>Three kings and four spades: one card short of a flush, of a full house and of four of a kind.</summary>
    static void OfferExtraCard()
    {
        // Divided by 4, the ids 48, 49 and 51 all give 12, the kings; 48, 32, 24 and 12 leave no
        // remainder, the four spades. The first king counts for both.
        int[] hand = [48, 49, 51, 32, 24, 12, 6];
        // The hand is taken out of the deck, so that no card already held can be offered.
        HigherHandRankPanel.ShowCanHaveHigherHandPanel(hand, [.. CardUtils.GenerateRandomDeck(1).Except(hand)], 250, 40);
    }

    void AddFill(string caption, Action fill) => Add(Database, caption, () =>
    {
        // The fill only sends its writes, so the log line says "sent" and not that they arrived.
        fill();
        Log.Write($"{caption}: sent");
    });

    /// <summary>A button that starts a sequence without end, and stops it again.</summary>
    void AddSwitch(Panel group, string caption, Func<IEnumerable<Wait>> steps)
    {
        // Null means off. The variable lives on in the click handler, so each switch remembers its
        // own sequence.
        Sequence? running = null;
        Button? button = null;
        button = Add(group, caption, () =>
        {
            running?.Stop();
            // The first click finds null and starts a new sequence; the second stops it and sets
            // null again, so a third starts afresh.
            running = running is null ? Play(steps()) : null;
            button!.Classes.Set("selected", running is not null);
        });
    }

    /// <summary>Bets into the jackpots as other players would.</summary>
    IEnumerable<Wait> PushMoneyJackpot()
    {
        var chance = Run.Current.Decoration;
        while (true)
        {
            int amount = 2 * chance.Number(1, 3);
            foreach (string pot in (string[])[ServerDataKey.Overall, ServerDataKey.Velmaro])
                ServerDataManager.IncreaseBy(amount, ServerDataKey.Jackpot, ServerDataKey.Current, pot);
            // The amount goes into two pots but is counted once: a push of 4 raises both pots by 4
            // and the total by 4.
            _pushedMoney += amount;
            LogPushedMoney();
            // The pause lies between 1.3 and 7.2 seconds; a fraction of .5 gives 4.25.
            yield return Wait.Seconds(double.Lerp(1.3, 7.2, chance.Fraction()));
        }
    }

    void LogPushedMoney() => Log.Write($"total: {_pushedMoney} Time passed {Timeline.Now - _startTime:0.0}");
}
