namespace Casino.Table.Payouts;

/// <summary>What a bet pays. A plain number is so much to 1; 0 is lost.</summary>
public readonly record struct Odds
{
    readonly decimal _wins, _per;
    readonly bool _holdsStake;

    Odds(decimal wins, decimal per, bool holdsStake) => (_wins, _per, _holdsStake) = (wins, per, holdsStake);

    public static Odds Lost => default;

    /// <summary>The stake comes back, and nothing else.</summary>
    public static Odds Push => new(0, 1, false);

    /// <summary>What one chip wins beside coming back itself.</summary>
    public decimal Payout => this == Lost ? 0 : Back(1) - 1;

    /// <summary>The number of "3 to 2"; a push and a loss have none.</summary>
    public string? Figure => _wins > 0 ? $"{_wins:0.##}" : null;

    /// <summary>The words after the figure, or instead of it.</summary>
    public string Unit => this == Lost ? "lost" : this == Push ? "push" : $"{(_holdsStake ? "for" : "to")} {_per}";

    /// <summary>3 to 2: the stake comes back with the win.</summary>
    public static Odds To(decimal wins, decimal per) => new(wins, per, false);

    /// <summary>9 for 1: nine come back in all.</summary>
    public static Odds For(decimal back) => new(back, 1, true);

    public static implicit operator Odds(decimal toOne) => toOne > 0 ? To(toOne, 1) : Lost;

    /// <summary>All that comes back for a stake.</summary>
    public decimal Back(decimal stake) => this == Lost ? 0 : stake * _wins / _per + (_holdsStake ? 0 : stake);

    public override string ToString() => $"{Figure} {Unit}".TrimStart();
}
