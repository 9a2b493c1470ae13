namespace Casino.Table;

/// <summary>
/// Keeps the two displays of money. A server pays at once, the table tells of it later: the display leaves out what
/// the player has not been shown yet. When a hand ends, the two must agree.
/// </summary>
public sealed class TableMoney
{
    readonly Furniture _furniture;
    readonly Timeline _timeline = new(Run.Current.Clock, TimeBase.Real);

    /// <summary>The wallet's <see cref="UserController.Played"/> as far as it has been shown.</summary>
    decimal _shown;
    decimal _withheld;
    bool _isInHand, _isRefreshDue;
    string? _fault;

    public TableMoney(Furniture furniture)
    {
        _furniture = furniture;
        OnTable = () => furniture.Spots.Sum(spot => spot.Amount);
        CatchUp();
    }

    /// <summary>What the second display tells; the chips on all spots, unless the table says otherwise.</summary>
    public Func<decimal> OnTable { get; set; }

    /// <summary>True where a stake leaves the bankroll as it is laid, not at the deal.</summary>
    public bool IsDebitedWhileBetting { get; set; }

    /// <summary>What lies on the felt before the deal and has not left the bankroll yet.</summary>
    public decimal Promised => _isInHand || IsDebitedWhileBetting ? 0 : OnTable();

    /// <summary>Chips have left the bankroll that may come back to it.</summary>
    public bool HasChipsAtStake => _isInHand || IsDebitedWhileBetting && OnTable() > 0;

    /// <summary>The player has chosen a smaller bankroll while chips were at stake.</summary>
    public bool IsBankrollWaiting { get; set; }

    /// <summary>The player's chips as the display has them.</summary>
    public decimal Shown => Wallet.BankRoll - Math.Max(0, Unshown) - Promised;

    /// <summary>Tells how a hand's payments differed from what it showed; null while none has.</summary>
    public string? Fault => _fault ?? (_isInHand ? null : Difference("Between two hands"));

    static UserController Wallet => UserController.GetInstance();

    decimal Unshown => Wallet.Played - _shown;

    /// <summary>The player sees chips leave: a raise, a fee.</summary>
    public void ShowStake(decimal amount) => ShowReturn(-amount);

    /// <summary>The player sees chips arrive: stake and win of a bet, a prize.</summary>
    public void ShowReturn(decimal amount)
    {
        _shown += amount;
        Refresh();
    }

    /// <summary>The displays follow as soon as all that happens in this moment has happened.</summary>
    public void Refresh()
    {
        if (_isRefreshDue) return;
        _isRefreshDue = true;
        _timeline.After(0, () =>
        {
            _isRefreshDue = false;
            _furniture.ShowMoney(Shown, OnTable());
        });
    }

    /// <summary>What was promised has been taken.</summary>
    internal void BeginHand()
    {
        ShowStake(Promised);
        _isInHand = true;
    }

    internal void EndHand()
    {
        if (Difference("In a hand") is { } fault) Log.Write(_fault = fault);
        _isInHand = false;
        CatchUp();
        Refresh();
    }

    internal void End() => _timeline.End();

    string? Difference(string when) => Unshown + Wallet.Withheld - _withheld is var extra && Math.Abs(extra) > .000001m
        ? $"{when} the bankroll moved by {extra:0.######} more than the table showed."
        : null;

    void CatchUp() => (_shown, _withheld) = (Wallet.Played, Wallet.Withheld);
}
