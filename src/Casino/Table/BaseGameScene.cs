using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.LogicalTree;
using static Platform.Time.Wait;

namespace Casino.Table;

/// <summary>
/// The base of every table's scene: its start, the displays of money, the speed, the jackpot, and what is written down
/// when a hand ends.
/// </summary>
public abstract partial class BaseGameScene : SceneControl
{
    /// <summary>The table on screen; absent in a scene that is none.</summary>
    public static BaseGameScene? Instance => Run.Current.Scenes.Current?.Content as BaseGameScene;

    /// <summary>The money at the start of the hand, with the refills that the displays know of.</summary>
    decimal _shownStartMoney;

    /// <summary>True while a hand is in progress.</summary>
    public bool IsGamePlaying { get; protected set; }

    /// <summary>Hands dealt since the scene started.</summary>
    public int SessionRoundCount { get; private set; }

    /// <summary>True once the table has settled; panels stay silent before.</summary>
    public bool FinishInit { get; private set; }

    /// <summary>Every wait of a table is multiplied by it: above 1 slows the table down.</summary>
    public double Speed { get; private set; } = 1;

    public Furniture Furniture => (Furniture)Content!;

    public BaseTrailController Trail => Furniture.Trail;

    protected static UserController Wallet => UserController.GetInstance();

    protected abstract BaseGameServer Server { get; }

    protected abstract BaseChipController ChipController { get; }

    /// <summary>Absent at tables without a jackpot.</summary>
    protected virtual BaseJackpotPanelController? JackpotPanel => null;

    /// <summary>The road from the first chip to the deal.</summary>
    protected abstract BettingRoad Road { get; }

    /// <summary>What lies on the table.</summary>
    protected decimal GetTotalBetMoney() => Furniture.Spots.Sum(spot => spot.Amount);

    /// <summary>From 1.6 at the slowest level to 0.4 at the fastest; 1 without a speed chooser.</summary>
    public virtual double GetGameSpeed() => Furniture.SpeedPanel.GetSpeedFactor();

    public void OpenChipSelector() => Furniture.ChipSelector.Show();

    /// <summary>The tray stays in sight, but a tap in mid-hand must not reach the betting phase.</summary>
    public void CloseChipSelector() => Furniture.ChipSelector.Dissmiss();

    /// <summary>Shows the bankroll, less what lies on the spots and has not been taken yet.</summary>
    public void ShowMoney(decimal promised = 0)
    {
        decimal left = Wallet.BankRoll - promised;
        Furniture.MoneyPanel.UpdateMoneyValue(left);
        Furniture.BetPanel.UpdateMoneyValue(GetTotalBetMoney());
        Furniture.ChipSelector.UpdateChipBetAvailStatus(left);
    }

    public override bool GoBack() => Furniture.ButtonBar.PressBack();

    protected override void OnStart()
    {
        AnalManager.GetInstance().LogSessionStart();
        AddCommonListeners();
        Timeline.AfterReal(.3, () => Play(CheckConfigVersion()));
        Timeline.AfterReal(.71, FinishStart);
        Timeline.AfterReal(3, Pictures.Current.UnloadUnused);
        Play(AnimateFirstStart());
        AddHandler(KeyDownEvent, OnPreviewKeyDown, RoutingStrategies.Tunnel);
        AddHandler(PointerMovedEvent, (_, _) => Trail.Wake(), RoutingStrategies.Tunnel, handledEventsToo: true);
        AddHandler(PointerPressedEvent, (_, _) => Trail.Wake(), RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    protected override void OnEnd()
    {
        if (IsGamePlaying) Server.SettleRest();
        RemoveCommonListeners();
    }

    /// <summary>The table is laid: chips come into the tray, then the first bet is open.</summary>
    IEnumerable<Wait> AnimateFirstStart()
    {
        ChipController.Layer = Furniture.Chips;
        foreach (var cards in Furniture.Controllers.OfType<BaseCardController>()) cards.Layer = Furniture.Cards;
        Furniture.SpeedPanel.Changed += OnSpeedPanelValueChanged;
        if (BaseSettingPanel.Instance is { } settings)
        {
            Furniture.TopBar.SettingsRequested += settings.Toggle;
            settings.IsGamePlaying = () => IsGamePlaying;
            settings.Changed += Road.Refresh;
        }
        OnSpeedPanelValueChanged();
        Road.RecallLastBets();
        Furniture.MoneyPanel.SetMoney(Wallet.BankRoll);
        Furniture.BetPanel.SetMoney(0);
        yield return Seconds(.25);
        Furniture.ChipSelector.InitListChipBet();
        yield return Seconds(1.45);
        Road.Open();
        AdsManager.GetInstancce().LoadInterstitialAds(true, AdProvider.AUTO);
        AnalManager.GetInstance().LogRoundStart();
    }

    /// <summary>Takes on the speed that was chosen.</summary>
    protected virtual void OnSpeedPanelValueChanged()
    {
        Speed = GetGameSpeed();
        foreach (var controller in this.GetLogicalDescendants().OfType<BaseUiController>()) controller.SetSpeed(Speed);
        Furniture.ResultPanel.SetSpeed(Speed);
    }

    /// <summary>A stake has left the bankroll in mid-hand. What the server has already settled stays unseen.</summary>
    protected void ShowStake(decimal money)
    {
        Furniture.MoneyPanel.Inc(-money);
        Furniture.BetPanel.UpdateMoneyValue(GetTotalBetMoney());
    }

    /// <summary>The chips of some spots are taken up; what they were worth is told.</summary>
    protected decimal TakeUp(params IReadOnlyList<BetSpot> spots)
    {
        decimal money = spots.Sum(spot => spot.Amount);
        foreach (var spot in spots) spot.Amount = 0;
        Furniture.BetPanel.UpdateMoneyValue(GetTotalBetMoney());
        return money;
    }

    /// <summary>Runs a sequence and waits for its end.</summary>
    protected Wait Finished(IEnumerable<Wait> steps) => Until(Play(steps));

    /// <summary>The server has dealt: the bets are counted and nothing can be pressed.</summary>
    protected void BeginHand()
    {
        IsGamePlaying = true;
        InitStartGame(Road.Amounts);
        Furniture.ButtonBar.HideAll();
        CloseChipSelector();
        Furniture.SpeedPanel.Show(-1);
        _shownStartMoney = Wallet.StartGameMoney;
        ShowMoney();
    }

    /// <summary>All is settled and shown.</summary>
    protected void EndHand()
    {
        IsGamePlaying = false;
        Furniture.SpeedPanel.Dissmiss();
        ChipController.ResetBet();
        BaseSettingPanel.Instance?.CheckChangeGameVariant();
        AdsManager.GetInstancce().HideBannerAds(AdProvider.AUTO);
        AnalManager.GetInstance().LogRoundEnd(Utility.GetCurrentGameType());
        Prompts.AfterHand(isWin: Wallet.BankRoll > Wallet.StartGameMoney);
    }

    /// <summary>Counts the hand and remembers its bets: element 0 as the last bet, the next ones as 1 to 9.</summary>
    protected void InitStartGame(params ReadOnlySpan<decimal> bets)
    {
        SessionRoundCount++;
        for (int i = 0; i < bets.Length && i <= 9; i++)
            if (bets[i] > 0) Wallet.SetLastBet(i, bets[i]);
        MyPlayerDataSaver.Save();
    }

    /// <summary>Writes the hand's gain or loss down.</summary>
    protected decimal CalculateWinLoseMoney()
    {
        decimal change = Wallet.BankRoll - Wallet.StartGameMoney;
        var reporter = Utility.GetStatReporterFromGameType(Utility.GetCurrentGameType());
        if (change > 0) reporter.ReportBiggestWin(change);
        else reporter.ReportBiggestLose(change);
        return change;
    }

    /// <summary>The end of a hand: its result, and whatever may be shown between hands.</summary>
    protected void ShowAds() => AdsManager.GetInstancce().CheckAndShowInterstitialAds(CalculateWinLoseMoney() < 0);

    /// <summary>Whatever the player does about chips, the displays follow. In a hand, what is settled stays unseen.</summary>
    protected virtual void OnChangeBankroll()
    {
        if (!IsGamePlaying)
        {
            ShowMoney(GetTotalBetMoney());
            return;
        }
        Furniture.MoneyPanel.Inc(Wallet.StartGameMoney - _shownStartMoney);
        _shownStartMoney = Wallet.StartGameMoney;
    }

    /// <summary>Enter presses the gold button, whatever was clicked last; a button reached by keyboard answers itself.</summary>
    void OnPreviewKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Enter && e.Source is Control control && !control.Classes.Contains(":focus-visible")) e.Handled = Furniture.ButtonBar.PressGold();
    }

    void OnChipBetClick(long chip) => Road.AddChip(chip);

    void OnWatchAdsReceiveMoneyClick()
    {
        AdsManager.GetInstancce().CheckAndShowInterstitialAdsNotEnoughMoney();
        Server.RequestGetMoneyAfterWatchAds();
    }

    void AddCommonListeners()
    {
        Messenger.AddListener<long>(MessengerDefine.ChipBetClick, OnChipBetClick);
        Messenger.AddListener(MessengerDefine.WatchAdsReceiveMoney, OnWatchAdsReceiveMoneyClick);
        Messenger.AddListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnChangeBankroll);
        Messenger.AddListener(MessengerDefine.OnUserMoneyChange, OnChangeBankroll);
        Messenger.AddListener(MessengerDefine.OnChangeBankroll, OnChangeBankroll);
    }

    void RemoveCommonListeners()
    {
        AnalManager.GetInstance().LogSessionEnd();
        Messenger.RemoveListener<long>(MessengerDefine.ChipBetClick, OnChipBetClick);
        Messenger.RemoveListener(MessengerDefine.WatchAdsReceiveMoney, OnWatchAdsReceiveMoneyClick);
        Messenger.RemoveListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnChangeBankroll);
        Messenger.RemoveListener(MessengerDefine.OnUserMoneyChange, OnChangeBankroll);
        Messenger.RemoveListener(MessengerDefine.OnChangeBankroll, OnChangeBankroll);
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

    /// <summary>Asks whether the shared configuration has changed since this copy last looked.</summary>
    IEnumerable<Wait> CheckConfigVersion()
    {
        int known = MyPlayerDataSaver.GetInt(PlayerPrefKey.ConfigVersion, 1);
        long request = ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.ConfigVersion);
        while (!ServerDataManager.IsFinish(request)) yield return Seconds(.3);
        long current = ServerDataManager.GetLong(request, true);
        GameSetting.HaveNewConfig = known != current;
        if (!GameSetting.HaveNewConfig) yield break;
        MyPlayerDataSaver.SetInt(PlayerPrefKey.ConfigVersion, (int)current);
        MyPlayerDataSaver.Save();
        AdsManager.GetInstancce().CheckConfig();
    }
}
