using static Platform.Time.Wait;

namespace Casino.Table.Betting;

/// <summary>
/// The road that every table against the dealer walks before its deal: the main bet, then a question for each side
/// bet that is offered, then the deal. With Last bet, Clear, Rebet and auto rebet. A table says what differs: its
/// phases, and how a hand starts.
/// </summary>
public sealed class BettingRoad(BaseGameScene scene, BaseChipController chips, IReadOnlyList<BetPhase> phases)
{
    int _current;

    static UserController Wallet => UserController.GetInstance();

    /// <summary>
    /// Starts a hand with the stakes of the phases; told whether it starts by itself or by the player's Deal. False
    /// when it was refused: then nothing has changed.
    /// </summary>
    public required Func<bool, bool> StartHand { get; init; }

    /// <summary>What lies on the spots and has not left the bankroll yet.</summary>
    public decimal Total => phases.Sum(phase => phase.Amount);

    /// <summary>The stakes in the order of the phases.</summary>
    public decimal[] Amounts => [.. phases.Select(phase => phase.Amount)];

    /// <summary>True while a tapped chip goes to a spot.</summary>
    public bool IsOpen { get; private set; }

    ButtonBar Buttons => scene.Furniture.ButtonBar;
    BetPhase Main => phases[0];
    BetPhase Phase => phases[_current];

    /// <summary>Takes the last bets of an earlier visit from the wallet.</summary>
    public void RecallLastBets()
    {
        for (int i = 0; i < phases.Count; i++) phases[i].LastAmount = Wallet.GetLastBet(i);
    }

    /// <summary>Back to the main bet, with an empty table.</summary>
    public void Open()
    {
        foreach (var phase in phases) phase.Amount = 0;
        Enter(0);
    }

    /// <summary>Other bets are offered than before.</summary>
    public void Refresh()
    {
        if (IsOpen) ShowButtons();
    }

    /// <summary>A chip of the tray was tapped.</summary>
    public void AddChip(decimal amount)
    {
        if (IsOpen) Place(amount, Phase.Amount + amount);
    }

    /// <summary>Repeats the bets of the last hand and deals. When they don't fit, the table stays as it is.</summary>
    public void Rebet()
    {
        decimal needed = Main.LastAmount + phases.Skip(1).Sum(LastDealt);
        if (!Wallet.CanStake(needed))
        {
            DialogManager.ShowNotEnoughMoney(needed);
            if (!IsOpen) Open(); // an automatic rebet: there is never a moment in which nothing can be pressed
            return;
        }
        Close();
        foreach (var phase in phases)
        {
            decimal amount = phase == Main ? Main.LastAmount : phase.IsOffered() ? LastDealt(phase) : 0;
            if (amount <= 0) continue;
            phase.Amount = amount;
            chips.AddChipToBet(phase.Spot, amount);
            scene.Trail.MoveToPos(phase.Spot);
        }
        scene.ShowMoney(Total);
        scene.Timeline.Play(DealAfter(.5));
    }

    void Enter(int index)
    {
        _current = index;
        IsOpen = true;
        scene.Trail.MoveToPos(Phase.Spot);
        scene.OpenChipSelector();
        scene.ShowMoney(Total);
        ShowButtons();
    }

    void Ask(int index)
    {
        _current = index;
        scene.Trail.MoveToPos(Phase.Spot);
        Buttons.ShowBetting(
        [
            new TableAction($"No {Phase.Name}", () => GoOn()),
            new TableAction($"Bet on {Phase.Name}", () => Enter(index), IsGold: true),
        ]);
    }

    void ShowButtons()
    {
        Action? back = _current > 0 && Phase.Amount == 0 ? () => { Close(); Ask(_current); } : null;
        if (Phase.Amount == 0 && Phase.LastAmount > 0)
        {
            var lastBet = new TableAction("Last bet", PlaceLastBet, Phase.LastAmount, IsGold: _current > 0);
            decimal rebet = Main.LastAmount + phases.Skip(1).Where(phase => phase.IsOffered()).Sum(LastDealt);
            Buttons.ShowBetting(_current > 0 ? [lastBet] : [lastBet, new TableAction("Rebet", Rebet, rebet, IsGold: true)], back);
            return;
        }
        Buttons.ShowBetting(
        [
            new TableAction("Clear", Clear),
            new TableAction(_current == phases.Count - 1 ? "Deal" : "OK", () => GoOn(), IsGold: true),
        ], back);
    }

    void PlaceLastBet() => Place(Phase.LastAmount, Phase.LastAmount);

    void Place(decimal added, decimal amount)
    {
        if (!Wallet.CanStake(Total + added))
        {
            DialogManager.ShowNotEnoughMoney(Total + added);
            return;
        }
        Phase.Amount = amount;
        chips.AddChipToBet(Phase.Spot, added);
        scene.ShowMoney(Total);
        ShowButtons();
    }

    void Clear()
    {
        Phase.Amount = 0;
        chips.ClearBet(Phase.Spot);
        scene.ShowMoney(Total);
        ShowButtons();
    }

    /// <summary>The next side bet that is offered, or the deal.</summary>
    void GoOn()
    {
        if (Main.Amount == 0) return;
        if (_current == phases.Count - 1)
        {
            Deal(isAutomatic: false);
            return;
        }
        Close();
        scene.Timeline.Play(NextAfter(.2));
    }

    IEnumerable<Wait> NextAfter(double seconds)
    {
        yield return Seconds(scene.Speed * seconds);
        int next = Enumerable.Range(_current + 1, phases.Count - _current - 1).FirstOrDefault(i => phases[i].IsOffered());
        if (next > 0) Ask(next);
        else Deal(isAutomatic: true);
    }

    IEnumerable<Wait> DealAfter(double seconds)
    {
        yield return Seconds(scene.Speed * seconds);
        Deal(isAutomatic: true);
    }

    void Deal(bool isAutomatic)
    {
        decimal total = Total;
        if (!StartHand(isAutomatic))
        {
            DialogManager.ShowNotEnoughMoney(total);
            Enter(_current);
            return;
        }
        IsOpen = false;
        Main.LastAmount = Main.Amount;
        foreach (var phase in phases) phase.DealtAmount = phase.Amount;
        if (isAutomatic) return;
        foreach (var phase in phases)
        {
            if (phase.Amount > 0) phase.LastAmount = phase.Amount;
            else if (phase.FollowsMainBet) phase.LastAmount = Main.Amount;
        }
        AnalManager.GetInstance().LogStartGame("");
    }

    void Close()
    {
        IsOpen = false;
        Buttons.HideAll();
        scene.CloseChipSelector();
    }

    /// <summary>Before the first hand of a visit, the wallet remembers.</summary>
    decimal LastDealt(BetPhase phase) => scene.SessionRoundCount == 0 ? phase.LastAmount : phase.DealtAmount;
}
