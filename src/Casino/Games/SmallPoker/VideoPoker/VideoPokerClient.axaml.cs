/*
 * Runs the betting side of the machine: the number of hands, the credits on each, the pay tables
 * and the purchase of credits. The constructor collects the table layouts and wires the events,
 * OnStart restores the saved choice, and OpenTable brings up the buttons and, where credits are
 * bought, the rebuy panel. _currentHandCountIndex picks both a layout from _handSets and a number
 * from VideoPokerServer.HandCounts, so the two lists must match in length and order. ShowHands and
 * ShowBet change the state and redraw, and the click handlers check the credits first and save the
 * choice afterwards.
 */
using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>The Video Poker machine: here the bet is chosen and credits are bought.</summary>
[TableScene(SceneName.VideoPoker)]
public sealed partial class VideoPokerClient : BaseGameScene
{
    const string HandButton = "HAND";
    const double FirstFade = 1.5, ButtonFade = .3;

    readonly UserMoneyPanel _credits = new() { Label = "Credits", Foreground = Palette.Get("GoldLight"), MaxWidth = 160 };
    readonly VideoPokerHandsController[] _handSets;
    /// <summary>
    /// The first is a place in the lists, not a count: 2 stands for five hands.
    /// </summary>
    int _currentHandCountIndex, _currentBetCreditCount;
    bool _isSeeingPays;
    Tween? _buttonFade;

    public VideoPokerClient()
    {
        InitializeComponent();
        _handSets = [.. Furniture.Print.OfType<VideoPokerHandsController>()];
        // Holding is decided on the front hand alone; the others copy it through ToggleHold.
        foreach (var set in _handSets) set.Front.CardTapped += OnClickCard;
        SeePays.Click += (_, _) => OnClickSeePay(!_isSeeingPays);
        Shade.PointerPressed += (_, _) => OnClickSeePay(false);
        Rebuy.Click += (_, _) => OnClickShowRebuyButton();
        FramePanel.SetEdge(Buttons, FrameEdge.Foot);

        // Bought credits count as lying on the table, so Money shows the chips beside them. Where every chip is a credit, it shows the credits.
        Money.OnTable = () => Server.SetAside;
        // Where credits are bought, chips and credits are two sums and need two panels. Otherwise
        // they are the same sum, and the money panel is relabelled.
        if (IsAllInOne()) Furniture.MoneyRow.Children.Add(_credits);
        else (Furniture.MoneyPanel.Label, Furniture.MoneyPanel.Foreground) = (_credits.Label, _credits.Foreground);
    }

    protected override VideoPokerServer Server { get; } = new(IsAllInOne());

    /// <summary>
    /// Looked up on each use, so a scene must be current by then.
    /// </summary>
    static VideoPokerRebuyPanel RebuyPanel => Run.Current.Scenes.Current!.GetPopup<VideoPokerRebuyPanel>();

    VideoPokerHandsController HandSet => _handSets[_currentHandCountIndex];

    int HandCount => VideoPokerServer.HandCounts[_currentHandCountIndex];

    public override bool GoBack()
    {
        // False means there was nothing to close here, and the step back is left to the caller.
        if (!_isSeeingPays) return false;
        OnClickSeePay(false);
        return true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        int index = MyPlayerDataSaver.GetInt(PlayerPrefKey.VideoPokerHandIndex, 0), bet = MyPlayerDataSaver.GetInt(PlayerPrefKey.VideoPokerBetCount, 1);
        // Saved numbers are checked first, since a bad index would throw in HandSet: 7 falls back
        // to 0, and a bet of 9 to 1.
        ShowHands(index >= 0 && index < _handSets.Length ? index : 0);
        ShowBet(bet is >= 1 and <= VideoPokerPayTables.MostCredits ? bet : 1);
        _credits.SetMoney(0);
        FadeIn(FirstFade, [.. _handSets, BetPanel, Amounts, PayTablePlace, SeePays]);
    }

    protected override void OpenTable()
    {
        Furniture.SpeedPanel.Show();
        ShowEntryButton(FirstFade);
        if (!IsAllInOne()) return;
        RebuyPanel.Confirmed += OnClickFinishRebuy;
        RebuyPanel.Show();
    }

    protected override void OnChangeBankroll()
    {
        // The prices on offer and the top of the slider depend on the bankroll, so an open panel
        // is filled again.
        if (IsAllInOne() && RebuyPanel.IsOpen) RebuyPanel.Fill();
    }

    protected override void OnWatchAdsReceiveMoneyClick()
    {
        // The gain is measured around the base call, so the message names what the wallet really
        // received.
        decimal before = Wallet.BankRoll;
        base.OnWatchAdsReceiveMoneyClick();
        DialogManager.Show($"You have received {Wallet.BankRoll - before:0} {(IsAllInOne() ? "chip" : "credits")}");
    }

    static bool IsAllInOne() => Utility.IsAllInOneApp();

    /// <summary>A button in one of the four places of the groove.</summary>
    static TableAction InGroove(int place, string caption, Action act, bool isGold = false) =>
        new(caption, act, IsGold: isGold) { Cell = new Rect(607 + place * 180, 996, 166, 62) };

    void ShowEntryButton(double fade)
    {
        Buttons.ShowDecision(
            InGroove(0, HandButton, OnClickBetHandCount),
            InGroove(1, "Bet One", OnClickBetCreditCount),
            InGroove(2, "Bet Max", OnClickBetMax),
            InGroove(3, "Deal", OnDealClick, isGold: true));
        // Must follow ShowDecision, which creates the button that is looked up here by its plain
        // caption. It then reads, say, "HAND: 5".
        ShowHandCountButton();
        FadeButtonsIn(fade);
        if (IsAllInOne()) Utility.AnimFadeIn(Rebuy);
    }

    void FadeButtonsIn(double seconds)
    {
        // Two running fades would both write the opacity of the buttons.
        _buttonFade?.Stop();
        _buttonFade = FadeIn(seconds, [Buttons]);
    }

    Tween FadeIn(double seconds, Control[] controls)
    {
        // Hides the controls before the tween takes its first step.
        Show(0);
        return Timeline.Tween(seconds, Show);

        void Show(double opacity) => Array.ForEach(controls, control => control.Opacity = opacity);
    }

    void ShowHandCountButton() => Buttons.ButtonOf(HandButton).Caption = $"{HandButton}: {HandCount}";

    void ShowHands(int index)
    {
        // Set first, because HandSet and HandCount read it in all that follows.
        _currentHandCountIndex = index;
        foreach (var set in _handSets) set.IsVisible = set == HandSet;
        HandSet.Reset();
        (Furniture.RuleLineAt, Furniture.RuleLineRadius) = (HandSet.RuleLineAt, HandSet.RuleLineRadius);
        FramePanel.SetCentre(BetPanel, HandSet.BetAt);
        FramePanel.SetCentre(WinPanel, HandSet.WinAt);
        WinPanel.IsVisible = false;
        SeePays.IsVisible = Amounts.IsVisible = HandCount > 1;
        OnClickSeePay(false);
    }

    void ShowBet(int credits)
    {
        _currentBetCreditCount = credits;
        BetText.Text = $"{credits}";
        PayTable.UpdateSingleHand(credits);
        Amounts.UpdateMultiHand(credits);
        OnClickSeePay(false);
    }

    bool Fits(int credits, int hands) => credits * hands <= Server.GetTotalCredit();

    void OnClickBetHandCount()
    {
        int next = (_currentHandCountIndex + 1) % _handSets.Length;
        // If the next layout is too dear, the click is refused while the present stake still fits:
        // 5 credits on one hand with 12 left cannot go to three hands, which need 15. If the
        // present stake no longer fits either, as with 1 credit on five hands and 4 left, it goes
        // back to one hand.
        if (!Fits(_currentBetCreditCount, VideoPokerServer.HandCounts[next]))
        {
            if (HandCount == 1 || Fits(_currentBetCreditCount, HandCount))
            {
                Refuse();
                return;
            }
            next = 0; // a stake that has become too high can always be lowered
        }
        ShowHands(next);
        ShowHandCountButton();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.VideoPokerHandIndex, next);
    }

    void OnClickBetCreditCount()
    {
        int bet = _currentBetCreditCount;
        // Goes round from 5 to 1, and also drops to 1 when the present bet has become too high. On
        // three hands with 7 credits, a bet of 3 needs 9 and falls to 1, while a bet of 2 fits and
        // the raise to 3 is refused.
        if (bet == VideoPokerPayTables.MostCredits || bet > 1 && !Fits(bet, HandCount)) SetBet(1);
        else RaiseBet(bet + 1);
    }

    void OnClickBetMax() => RaiseBet(VideoPokerPayTables.MostCredits);

    void RaiseBet(int credits)
    {
        if (Fits(credits, HandCount)) SetBet(credits);
        else Refuse();
    }

    void SetBet(int credits)
    {
        // ShowBet alone does not save, which is why OnStart can use it for a fallback without
        // overwriting the stored bet.
        ShowBet(credits);
        MyPlayerDataSaver.SetInt(PlayerPrefKey.VideoPokerBetCount, credits);
    }

    void Refuse()
    {
        if (IsAllInOne()) DialogManager.Show("Not enough credit, please rebuy!", callback: OnClickShowRebuyButton, isTwoButton: true);
        else DialogManager.ShowNotEnoughMoneyIsolateVideoPoker();
    }

    /// <summary>Beside one hand the large pay table is always in sight; beside more it is laid over them.</summary>
    void OnClickSeePay(bool isActive)
    {
        // Many callers pass false merely to bring the table up to date, so a fade out is played
        // only if the pay table was really open.
        bool wasActive = _isSeeingPays;
        _isSeeingPays = isActive;
        SeePays.Classes.Set("selected", isActive);
        // Cards can be held only during a hand and while the pay table does not cover them. Call
        // this again whenever either changes.
        HandSet.Front.SetEnableTouch(Server.IsInHand && !isActive);
        if (isActive) Utility.AnimFadeIn(Shade);
        else if (wasActive) Utility.AnimHide(Shade);

        // With one hand the table is shown even when isActive is false. With more, it fades out if
        // it was open and otherwise vanishes at once, as after a change from one hand to three.
        if (isActive || HandCount == 1) Utility.AnimFadeIn(PayTable);
        else if (wasActive) Utility.AnimHide(PayTable);
        else PayTable.IsVisible = false;
        PayTable.IsHitTestVisible = false;
    }

    void OnClickShowRebuyButton()
    {
        if (!IsGamePlaying) RebuyPanel.Show();
    }

    void OnClickFinishRebuy()
    {
        // RequestRebuy replaces credits and price when it succeeds, so the displays are refreshed
        // after it. On a refusal the panel stays open.
        if (IsGamePlaying || !Server.RequestRebuy(RebuyPanel.GetCreditPrice(), RebuyPanel.GetCreditCount())) return;
        RebuyPanel.Close();
        Money.Refresh();
        ShowCredits();
    }

    void ShowCredits(bool isWin = false) => _credits.UpdateMoneyValue(Server.GetTotalCredit(), isWin);
}
