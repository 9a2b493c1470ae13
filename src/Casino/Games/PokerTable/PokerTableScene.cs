using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Panels;
using Casino.Games.PokerTable.Seats;
using static Casino.Games.PokerTable.Stud5Constant;

namespace Casino.Games.PokerTable;

/// <summary>
/// The base of the tables with seats. This file is the time between two hands: the set-up, the start, the clearing of
/// the table. The others tell a hand, and ask the user for his action.
/// </summary>
public abstract partial class PokerTableScene : BaseGameScene
{
    /// <summary>Seconds; null without a limit.</summary>
    int? _turnDuration;

    /// <summary>A hand is about to start by itself.</summary>
    bool _isStarting;

    protected abstract override PokerTableServer Server { get; }

    /// <summary>Those of the hand, the user's first.</summary>
    protected IReadOnlyList<Stud5Seat> Seats { get; private set; } = [];

    protected GameSettingPanel SetUp => field ??= Furniture.Texts.OfType<GameSettingPanel>().Single();

    protected Stud5PotController Pot => field ??= Furniture.Texts.OfType<Stud5PotController>().Single();

    protected Stud5RaisePanelController RaisePanel => field ??= Furniture.Texts.OfType<Stud5RaisePanelController>().Single();

    /// <summary>Names the user's hand.</summary>
    protected HandRankItem Caption => field ??= Furniture.Texts.OfType<HandRankItem>().Single();

    protected abstract SetUpOptions Options { get; }

    /// <summary>What the analytics note with the start of a hand.</summary>
    protected virtual string StartNote => "";

    protected static Stats.StatReporter.BaseStatReporter Record => Utility.GetStatReporterFromGameType(Utility.GetCurrentGameType());

    bool RestartsByItself => SettingList.AutoRebet.IsOn && !SetUp.IsOpen;

    protected override void OnStart()
    {
        AddHandler(KeyDownEvent, OnEnter, RoutingStrategies.Tunnel);
        Furniture.LayDuskUnderCards();
        Cards.MakeCard = MakeCard;
        (Cards.TimeCardMove, Cards.SweepPace) = (TimeCardMove, TimeWaitBetweenEachCardDeal / TimeCardMove);
        Cards.HolePos = Cards.TrapPos = new Place { X = 960, Y = -130, Edge = FrameEdge.Top, CardWidth = 104 };
        SetUp.Init(Options);
        SetUp.Confirmed += OnClickOkSetting;
        RaisePanel.Cancelled += ShowButtons;
        base.OnStart();
    }

    protected override void OnEnd()
    {
        SaveSetUp();
        base.OnEnd();
    }

    protected override void OpenTable() => ShowSetUp(isStakeFitting: SetUp.FitStake());

    /// <summary>A running hand goes on with the chips that it began with, at the most.</summary>
    protected override void OnChangeBankroll()
    {
        if (RaisePanel.IsVisible && Server.UserMoneyLeft < Server.User.MoneyLeft) ShowButtons(); // its amounts may not fit any more
        if (IsGamePlaying) Seats[0].UpdateStackLeft(Money.Shown);
        else if (!_isStarting)
        {
            SetUp.FitRange();
            ShowSetUp();
        }
    }

    protected internal override void OnSmallerBankroll() => SetUp.FitStake();

    protected override void OnRefill()
    {
        if (!IsGamePlaying && !_isStarting) SetUp.FitStake();
    }

    /// <summary>Asks the server for a hand with what the set-up shows.</summary>
    protected abstract bool RequestStartGame();

    /// <summary>Where so many players sit.</summary>
    protected abstract IReadOnlyList<Stud5Seat> SeatsFor(int playerCount);

    protected virtual Card MakeCard() => new() { TimeFlipCard = TimeCardShowUp };

    protected virtual void SaveSetUp() => SetUp.SaveData();

    /// <summary>The table is empty again: the hand is ended, and the next one is offered.</summary>
    /// <param name="isStopped">The user has left the hand after his fold.</param>
    protected abstract void CloseHand(bool isStopped);

    /// <summary>With auto restart the next hand starts by itself, but not behind a window or an open set-up. Else the set-up is shown.</summary>
    protected void OfferNextHand(double beforeRestart)
    {
        if (!IsLeaving) Play(Steps());

        IEnumerable<Wait> Steps()
        {
            if (RestartsByItself)
            {
                _isStarting = true;
                yield return Wait.Seconds(beforeRestart);
                yield return Run.Current.Scenes.Current!.UntilUncovered();
                _isStarting = false;
            }
            if (RestartsByItself) OnStartGameClick(); // the window may have been the settings
            else ShowSetUp();
        }
    }

    protected void ShowSetUp(bool isStakeFitting = true)
    {
        if (IsLeaving) return;
        Buttons.HideAll();
        SetUp.Show(IsGamePlaying);
        if (isStakeFitting && Wallet.BankRoll >= SetUp.Stake || DialogManager.GetInstance().Top is not null) return;
        DialogManager.Show("Not Enough Money, watch ads to receive some?", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG, () =>
        {
            AdsManager.GetInstancce().CheckAndShowInterstitialAdsNotEnoughMoney();
            Server.RequestGetMoneyAfterWatchAds(Run.Current.Chance.Number(1, 20));
        });
    }

    void OnClickOkSetting()
    {
        if (!IsGamePlaying)
        {
            OnStartGameClick();
            return;
        }
        DialogManager.Show("Your change will take effect on next hand!", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG);
        SetUp.Dimiss();
    }

    void OnStartGameClick()
    {
        if (IsGamePlaying || _isStarting) return;
        if (!RequestStartGame())
        {
            ShowSetUp(isStakeFitting: false);
            return;
        }

        _turnDuration = SetUp.TurnDuration == GameSettingPanel.NoTimeLimit ? null : SetUp.TurnDuration;
        SaveSetUp();
        BeginHand();
        SetUp.Dimiss();
        Money.ShowStake(Wallet.StartGameMoney - Wallet.BankRoll);
        AnalManager.GetInstance().LogStartGame(StartNote);
        Record.ReportRound(1);
        SoundManager.PlaySoundEffect(AudioName.START_GAME);
        Seats = SeatsFor(Server.Players.Count);
        foreach (var player in Server.Players) Seats[player.ID].SetData(player);
        Play(AnimHand());
    }

    /// <summary>Enter presses the set-up's gold button while it is open.</summary>
    void OnEnter(object? sender, KeyEventArgs e)
    {
        if (e.Key != Key.Enter || !SetUp.IsOpen || e.Source is ComboBoxItem || e.Source is Control control && control.Classes.Contains(":focus-visible")) return;
        e.Handled = true;
        OnClickOkSetting();
    }
}
