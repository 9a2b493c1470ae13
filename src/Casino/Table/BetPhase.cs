namespace Casino.Table;

/// <summary>One bet on the road to the deal: the main bet, or a side bet that is asked for.</summary>
public sealed class BetPhase
{
    /// <summary>The bet's name in its question: "No Bonus", "Bet on Bonus".</summary>
    public required string Name { get; init; }

    public required BetSpot Spot { get; init; }

    /// <summary>Brings chips to the spot: the amount that is added, and what lies there afterwards.</summary>
    public required Action<decimal, decimal> AddChips { get; init; }

    /// <summary>Returns the spot's chips to the player.</summary>
    public required Action ClearChips { get; init; }

    /// <summary>Whether the settings offer this bet.</summary>
    public Func<bool> IsOffered { get; init; } = () => true;

    /// <summary>Left out once, the next question offers the main bet's amount instead of an older one.</summary>
    public bool FollowsMainBet { get; init; }

    /// <summary>What lies on the spot now.</summary>
    public decimal Amount
    {
        get => Spot.Amount;
        set => Spot.Amount = value;
    }

    /// <summary>What the button "Last bet" places.</summary>
    public decimal LastAmount { get; set; }

    /// <summary>What was staked when the last hand was dealt; "Rebet" repeats it.</summary>
    public decimal DealtAmount { get; set; }
}
