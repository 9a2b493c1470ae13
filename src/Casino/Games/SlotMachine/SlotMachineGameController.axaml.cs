/*
 * Runs the slot machine window: it takes a pull, gets the finished spin from the server and plays
 * it back. Lever, button and Enter all lead to OnClickSpin, which starts AnimSpin or, without
 * tickets, offers an ad. AnimWins then pays the wins one by one as their lines are shown. Two busy
 * flags, changed through SetBusy, keep a second pull out, and the window cannot be closed during a
 * spin.
 */
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using static Platform.Time.Wait;

namespace Casino.Games.SlotMachine;

/// <summary>The slot machine over a table: it takes the pull and shows the spin that the server has decided.</summary>
public sealed partial class SlotMachineGameController : TableWindow
{
    bool _isSpinning, _isWatchingAd, _areRulesOpen;
    /// <summary>
    /// The running swell of the total, kept so that a new win or a reset can stop it.
    /// </summary>
    Sequence? _swelling;

    public SlotMachineGameController()
    {
        InitializeComponent();
        Roller.Arrows = (LeftArrow, RightArrow);
        LineEffect.Front = Sparks;
        Puller.Pulled += OnClickSpin;
        Pull.Click += (_, _) => OnClickSpin();
        RulesButton.Click += (_, _) => ShowRules(!_areRulesOpen);
        RulePanel.Page.CloseRequested += (_, _) => ShowRules(false);
        CloseButton.Click += (_, _) => Close();
        // Tunnelling lets the window see Enter before the focused button does.
        AddHandler(KeyDownEvent, OnPreviewKeyDown, RoutingStrategies.Tunnel);
    }

    /// <summary>
    /// Looked up at each use, as it belongs to the current scene; there must be one.
    /// </summary>
    public static SlotMachineGameController Instance => Run.Current.Scenes.Current!.GetPopup<SlotMachineGameController>();

    protected override bool CanClose => !_isSpinning;

    public static void Show()
    {
        var machine = Instance;
        // Clears lines, lights and total of the last spin before the window is seen again.
        machine.InitBeforeSpin();
        machine.Lights.Invite();
        machine.Open();
    }

    public override bool GoBack()
    {
        // The first step back closes only the rules; the next one goes to the window itself.
        if (!IsOpen || !_areRulesOpen) return base.GoBack();
        ShowRules(false);
        return true;
    }

    protected override void OnStart() => Messenger.AddListener(MessengerDefine.OnSlotMachineFinishCountReceiveTicket, UpdateSpinLeft);

    protected override void OnClosed()
    {
        Lights.Timeline.Stop();
        SlotMachineServer.PayRest(); // the table or the program may be left in mid-spin
    }

    void OnClickSpin()
    {
        // Disabled controls are not enough of a guard, since Enter and the dialog after an ad call
        // this method directly.
        if (!IsOpen || _isSpinning || _isWatchingAd) return;
        Machine.Focus(); // Pull is about to be disabled, and would take the keyboard with it
        // The spin is settled before the lever moves; the animation only receives its result.
        if (SlotMachineServer.GetTicketCount() > 0) Play(AnimSpin(SlotMachineServer.RequestStartGame(SlotMachineServer.BetMoney)));
        else DialogManager.Show("Not enough spin, watch ads to receive some?", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG, () => Play(WatchAd()));
    }

    IEnumerable<Wait> AnimSpin(SlotMachineSpin spin)
    {
        // Reads the ticket count again, so the display shows what is left after the server took
        // the request.
        InitBeforeSpin();
        SetBusy(ref _isSpinning, true);
        AdsManager.GetInstancce().InitAdsStartTime();
        yield return Until(Play(Puller.AnimatePull()));
        Lights.Chase();
        yield return Until(Play(Roller.AnimSpin(spin.Window)));
        yield return Seconds(.25);
        if (spin.Wins.Count > 0) yield return Until(Play(AnimWins(spin)));
        SetBusy(ref _isSpinning, false);
    }

    IEnumerable<Wait> AnimWins(SlotMachineSpin spin)
    {
        List<(int Reel, int Row)> cells = [];
        List<SlotMachinePrize> prizes = [];
        int total = 0;
        foreach (var win in spin.Wins)
        {
            // RowsOf gives one row per reel. With rows 1, 1, 1 and another symbol on the third
            // reel, only (0, 1) and (1, 1) light up. The list grows from win to win, so earlier
            // lines stay lit.
            cells.AddRange(SlotMachineServer.RowsOf(win.Line).Index().Where(cell => spin.Window[cell.Index][cell.Item] == win.Prize.Symbol));
            prizes.Add(win.Prize);
            Roller.Highlight(cells);
            RulePanel.Light(prizes);
            Lights.Cheer();
            yield return Until(Play(LineEffect.AnimLineWin(win)));
            // Paid only once its line has been shown, in step with the total: wins of 50 and 70
            // show 50, then 120.
            SlotMachineServer.Pay(win.Money);
            MoneyWinText.UpdateMoneyValue(total += win.Money, playSound: true);
            // An older swell still waiting to shrink the text would otherwise cut into the new
            // one.
            _swelling?.Stop();
            _swelling = Play(SwellTotal());
        }
        AnalManager.GetInstance().LogSpinSlotMachine(total);
        Messenger.Broadcast(MessengerDefine.OnChangeBankroll);
    }

    IEnumerable<Wait> SwellTotal()
    {
        var pose = PanelPose.Of(MoneyWinText).Pose;
        pose.ScaleTo(2, 1, Eases.BackOut);
        // Slightly longer than the growth of one second, so that shrinking starts from full size.
        yield return Seconds(1.05);
        pose.ScaleTo(1, .3);
    }

    /// <summary>The tickets come whether an ad could be shown or not.</summary>
    IEnumerable<Wait> WatchAd()
    {
        SetBusy(ref _isWatchingAd, true);
        AdsManager.GetInstancce().ForceShowInterstitialAds(AdProvider.AUTO);
        yield return Seconds(1);
        AnalManager.GetInstance().LogWatchAdsReceiveSpinSlotMachine();
        SlotMachineServer.IncreaseTicket(GameSetting.SLOT_MACHINE_ADS_TICKET, false);
        UpdateSpinLeft();
        // Must come before the dialog: its callback is OnClickSpin, which does nothing while this
        // flag is set.
        SetBusy(ref _isWatchingAd, false);
        DialogManager.Show($"Received {GameSetting.SLOT_MACHINE_ADS_TICKET} spin!", callback: OnClickSpin);
    }

    void InitBeforeSpin()
    {
        LineEffect.Dismiss();
        Roller.Highlight([]);
        RulePanel.Light([]);
        // Stopped before the scale is reset, or its later steps would change the size again.
        _swelling?.Stop();
        PanelPose.Of(MoneyWinText).Pose.SetScale(1);
        MoneyWinText.UpdateMoneyNoAnim(0);
        UpdateSpinLeft();
    }

    /// <summary>From a hundred tickets on, the left cell holds more than one digit.</summary>
    void UpdateSpinLeft()
    {
        // 7 tickets show as 0 and 7, 123 as 12 and 3.
        int count = SlotMachineServer.GetTicketCount();
        (SpinLeftDigit.Text, SpinRightDigit.Text) = ($"{count / 10}", $"{count % 10}");
    }

    void SetBusy(ref bool reason, bool isBusy)
    {
        // Written through the reference first, because the lines below read the fields. Pulling
        // needs both flags down; closing depends on the spin alone.
        reason = isBusy;
        Pull.IsEnabled = Puller.IsEnabled = !_isSpinning && !_isWatchingAd;
        CloseButton.IsEnabled = !_isSpinning;
        Guard.IsVisible = _isSpinning;
    }

    void ShowRules(bool isOpen)
    {
        _areRulesOpen = isOpen;
        RulesButton.Classes.Set("selected", isOpen);
        // Moves the keyboard out of the panel, so that it is not left on a hidden control.
        if (RulePanel.IsKeyboardFocusWithin) Machine.Focus();
        if (isOpen) Utility.AnimShow(RulePanel);
        else Utility.AnimHide(RulePanel);
    }

    /// <summary>Enter pulls, whatever was clicked last; a button reached by keyboard answers itself.</summary>
    void OnPreviewKeyDown(object? sender, KeyEventArgs e)
    {
        // The && binds first: other keys pass, and so does Enter on a button that shows keyboard
        // focus. Any other Enter is marked as handled, even if no spin can start, so a button last
        // clicked with the mouse does not react as well.
        if (e.Key != Key.Enter || e.Source is Button button && button.Classes.Contains(":focus-visible")) return;
        e.Handled = true;
        OnClickSpin();
    }
}
