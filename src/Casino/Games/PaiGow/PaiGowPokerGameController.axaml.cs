/*
 * Runs one hand of Pai Gow Poker at the table, from the bets to the player's finished setting.
 * StartHand asks the server for a deal and AnimStartGame shows it; then either the player sets the
 * cards and presses Finish, or unequal hand wagers force the house way. Both paths meet in Finish,
 * which has the server settle and plays AnimEndGame. _isSetting is the gate for whatever the
 * player may do, and animations that move the player's cards close it first. _deal and _isTraining
 * stay as they were at the deal, even if the settings change during the hand.
 */
using Avalonia;
using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.Options;
using Casino.Games.PaiGow.Training;
using Casino.Games.PaiGow.Views;

namespace Casino.Games.PaiGow;

/// <summary>The Pai Gow Poker table: here the deal and the setting of the hand; side bets and showdown have files of their own.</summary>
[TableScene(SceneName.PaiGowPoker)]
public sealed partial class PaiGowPokerGameController : BaseDealerScene
{
    const GameType Game = GameType.PAI_GOW_POKER;
    const double BetweenCards = .04, BetweenDealerMoves = .69;

    readonly PaigowSettingPanel _options;
    readonly PaiGowPokerStatsController _stats = new();
    readonly PaiGowPokerCardController _user, _dealer;
    PaiGowDeal _deal = null!;
    /// <summary>
    /// The first is set only in Face Up, where AnimEndGame waits for it; the second is the house
    /// way demonstration that the next step has to stop.
    /// </summary>
    Sequence? _dealerSetting, _afterStep;

    /// <summary>The player may move cards and finish.</summary>
    bool _isSetting;

    /// <summary>Train mode as it was at the deal.</summary>
    bool _isTraining;

    /// <summary>The settings as the table has last seen them, to tell which one has changed.</summary>
    (PaiGowAiType HouseWay, bool Tips, bool TrainMode) _chosen;

    public PaiGowPokerGameController()
    {
        // Must come first: the card controllers below are built from named parts of the scene,
        // which do not exist before this call.
        InitializeComponent();
        _options = new PaigowSettingPanel(OnHouseWayStepped, () => PaiGowPokerStatPanel.Show(_stats));
        (_user, _dealer) = (new(Low, High), new(DealerLow, DealerHigh));
        _user.Changed += OnPaigowCardChangePosition;
        Settings.Variants = PaigowSettingPanel.Variants;
        Buttons.ColumnCell = new Size(194, 62);
        Cards.SweepPace = .06;
    }

    protected override PaiGowPokerServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante), new(Fortune), new(PushAceHigh),
        new(LowWager) { Memory = BetMemory.InSlot(1) }, new(HighWager) { Memory = BetMemory.InSlot(2) },
        new(Emperor) { Memory = BetMemory.InSlot(4) }, new(Insurrance) { Memory = BetMemory.InSlot(5) },
        new(Lucky8s) { Memory = BetMemory.InSlot(6) }, new(Jokolo) { Memory = BetMemory.InSlot(7) },
    ];

    /// <summary>
    /// The setting is an index into PaigowSettingPanel.Variants, so the names there must keep the
    /// order of the enum's numbers.
    /// </summary>
    PaiGowPokerVariant GameVariant => (PaiGowPokerVariant)Settings.GameVariant;

    bool IsFaceUp => GameVariant == PaiGowPokerVariant.FaceUp;

    /// <summary>
    /// Looks at train mode as it was at the deal, so switching it during a hand neither brings tips
    /// nor takes them away.
    /// </summary>
    bool GivesTips => _options.HouseWayTips.IsOn && !_isTraining;

    IEnumerable<PaigowPokerCardPanel> HandPanels => Furniture.Texts.OfType<PaigowPokerCardPanel>();

    /// <summary>
    /// Calculated anew at each reading from the cards as they now lie; empty when they already
    /// follow the house way.
    /// </summary>
    IReadOnlyList<PaiGowMove> MovesToHouseWay => PaigowAi.CalculateMove(_options.HouseWay.Value, _user.Hand).ListMove;

    (PaiGowAiType, bool, bool) Chosen => (_options.HouseWay.Value, _options.HouseWayTips.IsOn, _options.TrainMode.IsOn);

    protected override void OnStart()
    {
        base.OnStart();
        Play(_options.Names.GetConfigHousewayName());
    }

    protected override IEnumerable<PayoutSection> MakePayoutSections() => [];

    protected override bool LogsStart(bool isAutomatic) => false;

    protected override void ExecuteChangeVariant()
    {
        ClearTable();
        Furniture.PlayingPanel.SetNewGameName(PaigowSettingPanel.Variants.Names[Settings.GameVariant]);
        Settings.Options = _options.OptionsOf(GameVariant);
        Furniture.ButtonsAt = new Point(GameVariant == PaiGowPokerVariant.NoPush ? 1694 : 1530, 823);
    }

    protected override void OnSettingsChanged()
    {
        base.OnSettingsChanged();
        // The old values are kept for the comparisons below, while _chosen is renewed at once, so
        // that each change is noticed only once.
        var before = _chosen;
        _chosen = Chosen;
        if (IsGamePlaying && _chosen.TrainMode != before.TrainMode) DialogManager.Show("Your change will take effect on next hand!", 5);
        // A change of train mode alone ends here, since it does not touch the running hand. The
        // rest goes on only for a new house way or tips switch while the player is setting.
        if (!_isSetting || (_chosen.HouseWay, _chosen.Tips) == (before.HouseWay, before.Tips)) return;
        if (GivesTips) ShowTip();
        else HouseWayPanel.Dismiss();
        // The buttons are built again because the House Way button comes and goes with the tips.
        LetPlayerSet(offersHouseWay: true);
    }

    protected override IEnumerable<Wait>? StartHand()
    {
        var bets = new PaiGowBets(Ante.Amount)
        {
            Fortune = Fortune.Wager,
            PushAceHigh = PushAceHigh.Amount,
            LowHand = LowWager.Amount,
            HighHand = HighWager.Amount,
            EmperorChallenge = Emperor.Amount,
            Insurrance = Insurrance.Amount,
            Lucky8s = Lucky8s.Amount,
            Jokolo = Jokolo.Amount,
        };
        // A refusal by the server leaves the fields below as they were, and no hand begins.
        if (Server.RequestStartGame(bets, GameVariant, _options.HouseWay.Value, _options.Commission.Value) is not { } deal) return null;
        (_deal, _chosen, _isTraining, _currentWinMoney, _dealerSetting) = (deal, Chosen, _options.TrainMode.IsOn, 0, null);
        return AnimStartGame();
    }

    IEnumerable<Wait> AnimStartGame()
    {
        Trail.Dissmiss();
        yield return Pause(.5);
        yield return Play(AnimDeal());
        yield return Pause(.5 + Cards.TimeCardMove);
        yield return Play(AnimDealSideBets());

        ShowUserHand();
        // A forced hand gets the explanation even with tips switched off, as the player is about
        // to see the house way applied.
        if (GivesTips || _deal.MustUseHouseWay) ShowTip();
        // Not waited for: the dealer's cards move while the player sets. The sequence is kept so
        // that the end of the hand can wait for it.
        if (IsFaceUp) _dealerSetting = Play(AnimDealerSets(delay: 1));
        // The sequence ends here for a free hand, which goes on when the player presses Finish. A
        // forced hand never opens the setting.
        if (!_deal.MustUseHouseWay)
        {
            LetPlayerSet(offersHouseWay: true);
            yield break;
        }
        yield return Play(Tell(
            "You must set your hand by the house way because you bet unequal amounts on the High Hand and Low Hand wagers.\nTrain mode will be disable in this hand."));
        yield return Play(AnimUseHouseWay());
        // Called directly, because OnClickFinish would do nothing while _isSetting is false.
        Finish();
    }

    IEnumerable<Wait> AnimDeal()
    {
        yield return Low.Deal(_deal.User.Low, BetweenCards, isFaceUp: true);
        yield return High.Deal(_deal.User.High, BetweenCards, isFaceUp: true);
        if (_deal.NoPushCards is { } mine) yield return Extra.Deal([mine.User], BetweenCards, isFaceUp: true);
        // The dealer's cards are laid as given, not as set, so that AnimDealerSets can show the
        // moves from one to the other.
        yield return DealerLow.Deal(_deal.Dealer.Given.Low, BetweenCards, IsFaceUp);
        yield return Pause(Cards.TimeCardMove);
        yield return DealerHigh.Deal(_deal.Dealer.Given.High, BetweenCards, IsFaceUp);
        if (_deal.NoPushCards is { } theirs) yield return DealerExtra.Deal([theirs.Dealer], BetweenCards);
    }

    /// <summary>The dealer's cards move into the house way, and both hands are named.</summary>
    IEnumerable<Wait> AnimDealerSets(double delay)
    {
        yield return Wait.Seconds(delay);
        foreach (var move in _deal.Dealer.ListMove)
        {
            yield return Play(_dealer.Switch(move, Speed * Cards.TimeCardMove));
            // Varies the pause from .8 to about 1.5 times its length. With a factor of 1.2 in Face
            // Up it is .69 * 1.2 * 1.5, about 1.24.
            double hesitation = Run.Current.Chance.Number(80, 151) / 100.0;
            yield return Pause(BetweenDealerMoves * hesitation * (IsFaceUp ? 1.5 : 1));
        }
        // Ranks are named only after the last move, when the cards on the table match the set
        // hand.
        DealerLowPanel.ShowHandRank(_deal.Dealer.Set.LowRank);
        DealerHighPanel.ShowHandRank(_deal.Dealer.Set.HighRank);
    }

    /// <summary>
    /// Also called while the setting is already open, to renew the buttons. House Way appears only
    /// if the caller offers it and tips are given; Finish is there in both cases.
    /// </summary>
    void LetPlayerSet(bool offersHouseWay)
    {
        _user.SetInteraction(_isSetting = true);
        var finish = new TableAction("Finish", OnClickFinish, IsGold: true) { IsWayOut = true };
        Ask(offersHouseWay && GivesTips ? [new("House Way", OnClickHouseWay), finish] : [finish]);
    }

    /// <summary>
    /// Locks cards and buttons together. It must run before an animation moves the cards, or the
    /// player could move them at the same time.
    /// </summary>
    void StopSetting()
    {
        _user.SetInteraction(_isSetting = false);
        Buttons.HideAll();
    }

    void OnPaigowCardChangePosition()
    {
        ShowUserHand();
        LetPlayerSet(offersHouseWay: true);
    }

    /// <summary>Names both hands and shows a foul; in train mode only once the hand is finished.</summary>
    void ShowUserHand(bool isFinished = false)
    {
        if (_isTraining && !isFinished) return;
        var hand = _user.Hand;
        LowPanel.ShowHandRank(hand.LowRank, hand.IsQualified);
        HighPanel.ShowHandRank(hand.HighRank, hand.IsQualified);
        // The foul mark is a warning during the setting. A finished foul loses the mark, though
        // its names are still shown as not qualified.
        _user.ShowFoul(!hand.IsQualified && !isFinished);
    }

    void HideUserHand()
    {
        LowPanel.HideHandRank();
        HighPanel.HideHandRank();
    }

    /// <summary>
    /// Works from the hand as dealt, so the explanation stays the same however the player has moved
    /// the cards since.
    /// </summary>
    void ShowTip() => Explain(PaigowAi.CalculateMove(_options.HouseWay.Value, _deal.User), isDealer: false);

    void Explain(HouseWaySetting setting, bool isDealer) => HouseWayPanel.UpdateInfo(setting, _options.Names.GetHouseWayName(setting.AiType), isDealer);

    /// <summary>Shows the house way at work: the cards are mixed, then set by the one at which the player stops stepping.</summary>
    void OnHouseWayStepped()
    {
        // Quick steps through the house ways each cancel the demonstration before, so only the
        // last one reaches the end of its wait.
        _afterStep?.Stop();
        if (_isSetting) _afterStep = Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Wait.Seconds(.15);
            // Asked again after the wait, since the player may have finished meanwhile.
            // OnClickHouseWay makes the same check for itself.
            if (_isSetting) _user.SwitchRandomCard(Speed * Cards.TimeCardMove);
            yield return Wait.Seconds(1);
            OnClickHouseWay();
        }
    }

    void OnClickHouseWay()
    {
        if (!_isSetting) return;
        if (MovesToHouseWay.Count == 0) DialogManager.Show("Already using house way!", 5);
        else Play(Steps());

        IEnumerable<Wait> Steps()
        {
            StopSetting();
            yield return Play(AnimUseHouseWay());
            // The cards now follow the house way, so only Finish is offered.
            LetPlayerSet(offersHouseWay: false);
        }
    }

    IEnumerable<Wait> AnimUseHouseWay()
    {
        // With no moves to make, the hand is left as it is, names included. Otherwise the list is
        // taken once, before the first card moves and changes what the property would return.
        if (MovesToHouseWay is not [_, ..] moves) yield break;
        HideUserHand();
        yield return Pause(.25);
        foreach (var move in moves)
        {
            SoundManager.PlaySoundEffect(AudioName.CARD_SLIDE);
            yield return Play(_user.Switch(move, Speed * Cards.TimeCardMove));
        }
        yield return Pause(.25);
        ShowUserHand();
    }

    /// <summary>
    /// A foul is held back with a message, except in train mode, where it is graded, and when the
    /// player is leaving, so that the hand can still end. The server then lets it lose.
    /// </summary>
    void OnClickFinish()
    {
        if (!_isSetting) return;
        if (_isTraining || _user.Hand.IsQualified || IsLeaving) Finish();
        else DialogManager.Show("Your 5 cards hand must outrank your 2 cards hand!", 5);
    }

    void Finish()
    {
        // Closing the setting first makes a second press of Finish harmless, as OnClickFinish
        // looks at _isSetting. If the server refuses the hand, nothing more is played.
        StopSetting();
        if (Server.RequestEndGame(_user.Hand) is { } result) Play(AnimEndGame(result));
    }

    /// <summary>The table waits until the player has closed a message.</summary>
    static IEnumerable<Wait> Tell(string message)
    {
        // A player who is leaving will not close the message. This check and the one in the loop
        // let the hand run to its end without an answer.
        if (IsLeaving) yield break;
        var dialog = DialogManager.GetInstance().GetItem(message);
        while (dialog.IsOpen && !IsLeaving) yield return Wait.Seconds(.25);
    }

    /// <summary>Takes the finished hand away.</summary>
    void ClearTable()
    {
        Furniture.HideResult();
        VerdictPanel.Dismiss();
        HouseWayPanel.Dismiss();
        foreach (var panel in HandPanels) panel.Reset();
        Cards.AnimMoveAllCardToPot();
    }
}
