namespace Casino.Table.Betting;

/// <summary>
/// The road that every table against the dealer walks before its deal: the main bet, then a question for each side
/// bet that is offered, then the deal. With Last bet, Clear, Rebet and the refill when the chips do not suffice.
/// </summary>
public sealed partial class BettingRoad
{
    readonly BaseGameScene _scene;
    readonly IReadOnlyList<BetPhase> _phases;
    readonly LastBets _lastBets;
    readonly Func<bool, bool> _startHand;
    BetPhase _current;
    Sequence? _nextStep;
    Action? _clearTable;
    bool _isUnderWay, _isChoosing;
    decimal _keptMainBet;

    /// <summary>What the main bet cost when the player confirmed it; 0 while it is open, and in a rebet.</summary>
    decimal _confirmedCost;

    /// <param name="startHand">Told whether the hand starts by itself or by the player's Deal; false when it is refused.</param>
    public BettingRoad(BaseGameScene scene, IReadOnlyList<BetPhase> phases, Func<bool, bool> startHand)
    {
        (_scene, _phases, _startHand, _current) = (scene, phases, startHand, phases[0]);
        _lastBets = new LastBets(phases);
    }

    /// <summary>True while a tapped chip goes to a spot.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>A chip that does not fit is refused with what is missing, not with all that is needed.</summary>
    public bool NamesShortfall { get; set; }

    /// <summary>The main bet outlasts a change of variant; if it was confirmed and costs the same, the new variant's side bets are asked for.</summary>
    public bool KeepsMainBet { get; set; } = true;

    /// <summary>What the player chooses before the main bet, such as a colour; Rebet stands beside it.</summary>
    public IReadOnlyList<TableAction> Choices { get; set; } = [];

    /// <summary>The <see cref="Choices"/> have come up (true) or are answered (false).</summary>
    public event Action<bool>? ChoosingChanged;

    /// <summary>What the deal takes from the bankroll: the stakes with their fees.</summary>
    public decimal Needed => _phases.Sum(phase => phase.CostOf(phase.Amount));

    public decimal Fee => _phases.Sum(phase => phase.FeeOf(phase.Amount));

    static UserController Wallet => UserController.GetInstance();

    Furniture Furniture => _scene.Furniture;

    ButtonBar Buttons => Furniture.ButtonBar;

    BetPhase Main => _phases[0];

    bool IsLastPhase => _current == _phases.Last(phase => phase.Spots.Count > 0);

    /// <summary>Opens the main bet on an empty table, or the choice that comes before it.</summary>
    /// <param name="clearTable">Where the finished hand stays in sight, takes it away as soon as the player bets.</param>
    public void Open(Action? clearTable = null)
    {
        foreach (var phase in _phases) phase.Amount = 0;
        (_isUnderWay, _clearTable) = (true, clearTable);
        if (Choices.Count > 0) Choose();
        else Enter(Main);
    }

    /// <summary>A chip of the tray was tapped.</summary>
    public void AddChip(decimal chip)
    {
        if (IsOpen) Raise(chip, NamesShortfall);
    }

    /// <summary>The settings or the bankroll have changed. When it no longer covers the bets, betting starts again.</summary>
    public void Refresh()
    {
        if (!_isUnderWay) return;
        if (!Wallet.CanStake(Needed)) Restart();
        else if (IsOpen) ShowButtons();
        else if (_isChoosing) Choose();
    }

    /// <summary>Gives all bets back and opens the main bet.</summary>
    public void Restart()
    {
        if (!_isUnderWay) return;
        TakeBack();
        Open();
    }

    /// <summary>Leaves a side bet's question for the main bet, which stays as it lies.</summary>
    public void BackToMainBet()
    {
        if (!_isUnderWay) return;
        _nextStep?.Stop();
        _current.StopsAsking?.Invoke();
        Enter(Main);
    }

    /// <summary>The spots are about to move: all chips leave them.</summary>
    internal void LeaveVariant()
    {
        if (!_isUnderWay) return;
        _keptMainBet = KeepsMainBet ? Main.Amount : 0;
        TakeBack();
    }

    /// <summary>The spots of another variant are in place.</summary>
    internal void EnterVariant()
    {
        if (!_isUnderWay) return;
        decimal confirmed = _confirmedCost, cost = Main.CostOf(_keptMainBet);
        Restart();
        if (cost > 0 && Wallet.CanStake(cost) && Raise(_keptMainBet) && cost == confirmed) GoOn();
    }

    void TakeBack()
    {
        _nextStep?.Stop();
        _current.StopsAsking?.Invoke();
        ClearTable();
        foreach (var phase in _phases) Clear(phase);
    }

    static bool CanPay(decimal amount, bool namesShortfall = false)
    {
        if (Wallet.CanStake(amount)) return true;
        DialogManager.ShowNotEnoughMoney(namesShortfall ? amount - Wallet.BankRoll : amount);
        return false;
    }

    decimal ReserveOf(decimal mainBet) => Main.Reserve?.Invoke(mainBet) ?? 0;

    void Choose()
    {
        Close();
        SetChoosing(true);
        Furniture.Trail.Dissmiss();
        Buttons.ShowBetting([.. Choices.Select(choice => choice with { Do = choice.Do + (() => Enter(Main)) }), RebetButton]);
    }

    void SetChoosing(bool isChoosing)
    {
        if (_isChoosing == isChoosing) return;
        _isChoosing = isChoosing;
        ChoosingChanged?.Invoke(isChoosing);
    }

    void Enter(BetPhase phase)
    {
        SetChoosing(false);
        (_current, IsOpen) = (phase, true);
        if (phase == Main) _confirmedCost = 0;
        Mark(phase);
        Furniture.ChipSelector.Show();
        ShowButtons();
    }

    void Ask(BetPhase phase)
    {
        Close();
        _current = phase;
        Mark(phase);
        if (phase.Asks is { } ask)
        {
            ask(Place);
            return;
        }
        Buttons.ShowBetting(
        [
            new($"No {phase.Name}", GoOn),
            new($"Bet on {phase.Name}", () =>
            {
                if (phase.EqualsMainBet?.Invoke() != true) Enter(phase);
                else if (Raise(Main.Amount) || phase.IsDroppedWhenShort) GoOn();
            }, IsGold: true),
        ]);
    }

    /// <summary>A side bet that is made in one go.</summary>
    void Place(decimal amount)
    {
        if (amount > 0 && !Raise(amount)) return;
        _current.StopsAsking?.Invoke();
        GoOn();
    }

    void ShowButtons()
    {
        var phase = _current;
        Action? back = phase != Main ? () => Ask(phase) : Choices.Count > 0 ? Choose : null;
        decimal last = _lastBets.LastBetOf(phase);
        var lastBet = new TableAction("Last bet", () => Raise(last), phase.CostOf(last), IsGold: phase != Main);
        if (phase.Amount > 0)
            Buttons.ShowBetting([new("Clear", OnClickClear), new(phase.Confirm ?? (IsLastPhase ? "Deal" : "OK"), GoOn, IsGold: true)]);
        else if (phase != Main) Buttons.ShowBetting([lastBet], back);
        else if (_clearTable is null) Buttons.ShowBetting([lastBet, RebetButton], back);
        else Buttons.ShowDecision(lastBet, RebetButton);
    }

    /// <summary>Adds to the open bet, if the chips suffice.</summary>
    bool Raise(decimal added, bool namesShortfall = false)
    {
        if (!CanPay(Needed - _current.CostOf(_current.Amount) + _current.CostOf(_current.Amount + added), namesShortfall)) return false;
        Lay(_current, added);
        if (IsOpen) ShowButtons();
        return true;
    }

    void Lay(BetPhase phase, decimal added)
    {
        ClearTable();
        phase.Amount += added;
        foreach (var spot in phase.Spots) Furniture.Croupier.Offer(spot, added);
    }

    void ClearTable()
    {
        var clear = _clearTable;
        _clearTable = null;
        clear?.Invoke();
    }

    void OnClickClear()
    {
        Clear(_current);
        if (_current.IsAskedAgainAfterClear) Ask(_current);
        else ShowButtons();
    }

    void Clear(BetPhase phase)
    {
        phase.Amount = 0;
        foreach (var spot in phase.Spots) Furniture.Croupier.TakeBack(spot);
    }

    /// <summary>The next side bet that is offered, or the deal.</summary>
    void GoOn()
    {
        (IsRebet, _confirmedCost) = (false, Main.CostOf(Main.Amount));
        if (IsLastPhase)
        {
            Deal(isAutomatic: false);
            return;
        }
        Close();
        After(.2, () =>
        {
            if (_phases.SkipWhile(phase => phase != _current).Skip(1).FirstOrDefault(phase => phase.IsAskedFor) is { } next) Ask(next);
            else Deal(isAutomatic: true);
        });
    }

    void Deal(bool isAutomatic)
    {
        Close();
        _isUnderWay = false;
        if (!CanPay(Needed + ReserveOf(Main.Amount)) || !_startHand(isAutomatic))
        {
            // Back to the main bet, which the player may have to lower.
            foreach (var phase in _phases.Skip(1)) Clear(phase);
            _isUnderWay = true;
            Enter(Main);
            return;
        }
        _lastBets.Remember(isAutomatic);
    }

    void Mark(BetPhase phase) => Furniture.Trail.MoveToPos([.. phase.Spots]);

    void Close()
    {
        IsOpen = false;
        SetChoosing(false);
        Buttons.HideAll();
        Furniture.ChipSelector.Dissmiss();
    }

    /// <summary>The road goes on by itself, but never behind a window: a hand dealt there would be lost with the click on another game.</summary>
    void After(double seconds, Action step)
    {
        _nextStep = _scene.Timeline.Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Wait.Seconds(_scene.Speed * seconds);
            yield return Run.Current.Scenes.Current!.UntilUncovered();
            step();
        }
    }
}
