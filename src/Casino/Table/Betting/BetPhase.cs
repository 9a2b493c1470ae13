namespace Casino.Table.Betting;

/// <summary>One bet on the road to the deal: the main bet, or a side bet that is asked for.</summary>
public sealed class BetPhase(BetSpot spot)
{
    public BetSpot Spot => spot;

    /// <summary>The bet's name in its question, "No Bonus", "Bet on Bonus": what is printed at its spot, if nothing else is said.</summary>
    public string Name { get; init; } = spot.Caption;

    /// <summary>Whether the settings offer this bet.</summary>
    public Func<bool> IsOffered { get; init; } = () => true;

    /// <summary>Left out once, the next question offers the main bet's amount instead of an older one.</summary>
    public bool FollowsMainBet { get; init; }

    /// <summary>What lies on the spot now.</summary>
    public decimal Amount
    {
        get => spot.Amount;
        set => spot.Amount = value;
    }

    /// <summary>What the button "Last bet" places.</summary>
    public decimal LastAmount { get; set; }

    /// <summary>What was staked when the last hand was dealt; "Rebet" repeats it.</summary>
    public decimal DealtAmount { get; set; }
}
