using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.LogicalTree;
using static Platform.Time.Wait;

namespace Casino.Table;

/// <summary>
/// The base of every table's scene: its start, money, speed and settings, the beginning and end of a hand, and leaving.
/// Tables whose bets are laid one after another before a deal stand on <see cref="BaseDealerScene"/>.
/// </summary>
public abstract class BaseGameScene : SceneControl
{
    /// <summary>No hand takes longer than this to be shown, in seconds of the table's time.</summary>
    const double LongestShow = 900;

    /// <summary>The table on screen; absent in a scene that is none.</summary>
    public static BaseGameScene? Instance => Run.Current.Scenes.Current?.Content as BaseGameScene;

    /// <summary>True while a hand is in progress.</summary>
    public bool IsGamePlaying { get; private set; }

    /// <summary>Hands dealt since the scene started.</summary>
    public int SessionRoundCount { get; private set; }

    /// <summary>True once the table has settled; panels stay silent before.</summary>
    public bool FinishInit { get; private set; }

    /// <summary>Every wait of a table is multiplied by it: above 1 slows the table down.</summary>
    public double Speed { get; private set; } = 1;

    public Furniture Furniture => (Furniture)Content!;

    public TableMoney Money => Furniture.Money;

    public BaseSettingPanel Settings => Furniture.Settings;

    protected static UserController Wallet => UserController.GetInstance();

    /// <summary>The player is leaving, and the rest of the hand runs by unseen.</summary>
    protected static bool IsLeaving => Run.Current.Clock.IsHurrying;

    /// <summary>Absent at a table without chips.</summary>
    protected abstract BaseGameServer? Server { get; }

    /// <summary>A hand that is left stops here, and all that is at stake is lost: at a decision that has no way out.</summary>
    protected virtual bool IsWaitingForPlayer => Buttons is { IsAsking: true, WayOut: null };

    protected BaseCardControllerPoker Cards => Furniture.Cards;

    protected Croupier Croupier => Furniture.Croupier;

    protected ButtonBar Buttons => Furniture.ButtonBar;

    protected BaseTrailController Trail => Furniture.Trail;

    protected BaseMiscController Misc => Furniture.Misc;

    protected GameResultPanel ResultPanel => Furniture.ResultPanel;

    protected PayoutPanelController Payouts => Furniture.Payouts;

    /// <summary>From 1.6 at the slowest level to 0.4 at the fastest; 1 without a speed chooser.</summary>
    public virtual double GetGameSpeed() => Furniture.HasSpeed ? Furniture.SpeedPanel.GetSpeedFactor() : 1;

    public override bool GoBack() => Buttons.PressBack();

    /// <summary>
    /// What the cards have decided is paid and recorded however the table is left: the hand is shown to its end in no
    /// time. A decision that comes up gives the main bets up, and is answered by its <see cref="TableAction.IsWayOut"/>.
    /// </summary>
    protected internal override void OnLeaving()
    {
        Play(TakeWaysOut());
        Run.Current.Clock.Hurry(() => !IsGamePlaying || IsWaitingForPlayer, LongestShow);
    }

    protected override void OnStart()
    {
        AnalManager.GetInstance().LogSessionStart();
        AddCommonListeners();
        Timeline.AfterReal(.3, () => Play(RemoteConfig.CheckVersion()));
        Timeline.AfterReal(.71, FinishStart);
        Timeline.AfterReal(3, Pictures.Current.UnloadUnused);
        AddHandler(KeyDownEvent, OnPreviewKeyDown, RoutingStrategies.Tunnel);
        AddHandler(PointerMovedEvent, (_, _) => Trail.Wake(), RoutingStrategies.Tunnel, handledEventsToo: true);
        AddHandler(PointerPressedEvent, (_, _) => Trail.Wake(), RoutingStrategies.Tunnel, handledEventsToo: true);
        Furniture.Lay();
        Furniture.SpeedPanel.Changed += OnSpeedPanelValueChanged;
        Settings.IsGamePlaying = () => IsGamePlaying;
        Settings.Changed += OnSettingsChanged;
        Settings.VariantChanged += LayVariant;
        Settings.Init();
        LayVariant();
        OnSpeedPanelValueChanged();
        Play(AnimateFirstStart());
    }

    protected override void OnEnd()
    {
        Money.End();
        AnalManager.GetInstance().LogSessionEnd();
    }

    /// <summary>The table is laid and the tray filled: betting can begin.</summary>
    protected abstract void OpenTable();

    /// <summary>A chip of the tray was tapped.</summary>
    protected virtual void OnChipBetClick(long chip)
    {
    }

    /// <summary>The player has agreed to watch an ad for some chips.</summary>
    protected virtual void OnWatchAdsReceiveMoneyClick()
    {
        AdsManager.GetInstancce().CheckAndShowInterstitialAdsNotEnoughMoney();
        Server?.RequestGetMoneyAfterWatchAds();
    }

    /// <summary>The player has more or fewer chips, and not by playing. The displays follow by themselves; a chosen amount stays where it fits.</summary>
    protected virtual void OnChangeBankroll()
    {
    }

    /// <summary>The new chips are a refill, which alone prepares a slider anew. <see cref="OnChangeBankroll"/> follows.</summary>
    protected virtual void OnRefill()
    {
    }

    /// <summary>The player has just taken chips off the table, never in a hand. <see cref="OnChangeBankroll"/> follows, maybe after the next deal.</summary>
    protected internal virtual void OnSmallerBankroll()
    {
    }

    /// <summary>
    /// Called at the start and whenever another variant begins, never in a hand. What the markup gives to variants is
    /// in place by then; a table adds its names and its rule line.
    /// </summary>
    protected virtual void ExecuteChangeVariant()
    {
    }

    /// <summary>A setting was changed. Pay tables stay as they were dealt until the hand is over.</summary>
    protected virtual void OnSettingsChanged()
    {
        if (!IsGamePlaying) ShowPayTables();
    }

    /// <summary>What the payout panel shows: the pay tables of the spots, those of the main bets first. Spots of one bet share theirs.</summary>
    protected virtual IEnumerable<PayoutSection> MakePayoutSections() =>
        from spot in Furniture.Spots
        where spot.IsVisible && spot.PayTable.Count > 0
        orderby spot.IsSideBet
        group spot by (spot.BetName, spot.PayTable) into bet
        select new PayoutSection(bet.Key.BetName, bet.Key.PayTable, [.. bet]);

    /// <summary>Takes on the speed that was chosen.</summary>
    protected virtual void OnSpeedPanelValueChanged()
    {
        Speed = GetGameSpeed();
        foreach (var controller in this.GetLogicalDescendants().OfType<BaseUiController>()) controller.SetSpeed(Speed);
        ResultPanel.SetSpeed(Speed);
    }

    /// <summary>So many seconds at normal speed.</summary>
    protected Wait Pause(double seconds) => Seconds(Speed * seconds);

    /// <summary>Puts a decision to the player.</summary>
    protected void Ask(params IReadOnlyList<TableAction> actions) => Buttons.ShowDecision(actions);

    /// <summary>The player has decided: the buttons go, and the table shows what follows.</summary>
    protected void Answer(IEnumerable<Wait> show)
    {
        Buttons.HideAll();
        Play(show);
    }

    /// <summary>Takes the jackpot bet, when the table has a jackpot, the option is on and the chips are there.</summary>
    /// <param name="promised">Stakes that are still to be taken.</param>
    protected void BetJackPot(decimal promised = 0) => Furniture.JackpotBet.Place(promised);

    /// <summary>Pays the jackpot that the server's hand has won, when its bet was taken.</summary>
    protected Sequence AnimWinJackpotPoker() => Furniture.JackpotBet.AnimWin(Server!.GetPokerJackpotType(), Server.GetJackpotCards());

    /// <summary>The server has dealt and taken what lies on the spots. Nothing can be pressed.</summary>
    protected void BeginHand()
    {
        IsGamePlaying = true;
        SessionRoundCount++;
        Money.BeginHand();
        Buttons.HideAll();
        Furniture.ChipSelector.Dissmiss();
        if (Furniture.HasSpeed) Furniture.SpeedPanel.Show();
        MyPlayerDataSaver.Save();
    }

    /// <summary>All is settled and shown. Chips that still lie on a spot are lost.</summary>
    /// <param name="hasPrompts">The hand counts towards the question for a rating, and may bring it up.</param>
    /// <param name="isWin">Only a won hand brings the question up; if null, a hand is won when the bankroll has grown.</param>
    protected void EndHand(bool hasPrompts = true, bool? isWin = null)
    {
        Croupier.Forfeit([.. Furniture.Spots]);
        IsGamePlaying = false;
        Money.EndHand();
        BankrollChoice.ApplyWaiting(this);
        Furniture.JackpotBet.EndHand();
        Furniture.SpeedPanel.Dissmiss();
        AdsManager.GetInstancce().HideBannerAds(AdProvider.AUTO);
        AnalManager.GetInstance().LogRoundEnd(Utility.GetCurrentGameType());
        Settings.CheckChangeGameVariant();
        ShowPayTables();
        if (hasPrompts && !IsLeaving) Prompts.AfterHand(isWin ?? Wallet.BankRoll > Wallet.StartGameMoney);
    }

    /// <summary>The hand's gain, or below zero its loss; the game's record keeps it if it is the biggest so far.</summary>
    protected static decimal CalculateWinLoseMoney()
    {
        decimal change = Wallet.BankRoll - Wallet.StartGameMoney;
        var reporter = Utility.GetStatReporterFromGameType(Utility.GetCurrentGameType());
        if (change > 0) reporter.ReportBiggestWin(change);
        else reporter.ReportBiggestLose(change);
        return change;
    }

    /// <summary>An ad may be shown between two hands.</summary>
    /// <param name="change">What the hand has won; below zero for a loss.</param>
    protected static void ShowAds(decimal change)
    {
        if (!IsLeaving) AdsManager.GetInstancce().CheckAndShowInterstitialAds(change < 0);
    }

    /// <summary>The table is laid: chips come into the tray, then the first bet is open.</summary>
    IEnumerable<Wait> AnimateFirstStart()
    {
        yield return Seconds(.25);
        if (Furniture.HasTray)
        {
            Furniture.ChipSelector.InitListChipBet();
            yield return Seconds(1.45);
        }
        OpenTable();
        AdsManager.GetInstancce().LoadInterstitialAds(true, AdProvider.AUTO);
        AnalManager.GetInstance().LogRoundStart();
    }

    /// <summary>It waits first, so that no answer is given before the hurry has begun.</summary>
    IEnumerable<Wait> TakeWaysOut()
    {
        while (IsGamePlaying)
        {
            yield return OneFrame;
            if (Buttons.WayOut is not { } wayOut) continue;
            Server?.GiveUp();
            wayOut.Do();
        }
    }

    void LayVariant()
    {
        Furniture.LayVariant(Settings.GameVariant);
        ExecuteChangeVariant();
        Settings.SideBets = [.. Furniture.Spots.Where(spot => spot.IsVisible).Select(spot => spot.SideBet).OfType<SettingSideBet>().Distinct()];
        ShowPayTables();
    }

    void ShowPayTables()
    {
        foreach (var spot in Furniture.Spots) spot.ReadSettings();
        Payouts.Show([.. MakePayoutSections()]);
    }

    /// <summary>Enter presses the gold button, whatever was clicked last; a button reached by keyboard answers itself.</summary>
    void OnPreviewKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Enter && e.Source is Control control && !control.Classes.Contains(":focus-visible")) e.Handled = Buttons.PressGold();
    }

    void OnUserMoneyChange()
    {
        Money.Refresh();
        OnChangeBankroll();
    }

    /// <summary>They need no removing: a change of scene clears all listeners.</summary>
    void AddCommonListeners()
    {
        Messenger.AddListener<long>(MessengerDefine.ChipBetClick, OnChipBetClick);
        Messenger.AddListener(MessengerDefine.WatchAdsReceiveMoney, OnWatchAdsReceiveMoneyClick);
        Messenger.AddListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnRefill);
        Messenger.AddListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnUserMoneyChange);
        Messenger.AddListener(MessengerDefine.OnUserMoneyChange, OnUserMoneyChange);
        Messenger.AddListener(MessengerDefine.OnChangeBankroll, OnUserMoneyChange);
    }

    void FinishStart()
    {
        if (Utility.IsAllInOneApp())
        {
            MyPlayerDataSaver.SetInt(PlayerPrefKey.BankrollUserOption, GameSetting.DEFAULT_BANKROLL_OPTION);
            MyPlayerDataSaver.SetBool(PlayerPrefKey.AskBankrollGameStartOption, false);
        }
        BankrollSettingPanel.CheckAndShow();
        SoundManager.PlayStartGameSound();
        if (Utility.IsAllInOneApp() && Utility.GetCurrentGameType() != GameType.VELMARO) Wallet.SetDidPlayOtherGame();
        FinishInit = true;
        Prompts.AtTableStart();
    }
}
