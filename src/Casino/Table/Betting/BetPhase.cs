namespace Casino.Table.Betting;

/// <summary>One bet on the road to the deal: the main bet, or a side bet that is asked for.</summary>
/// <param name="spots">Each of their stacks takes the bet's amount: Ante and Blind, three equal bets.</param>
public sealed class BetPhase(params IReadOnlyList<BetSpot> spots)
{
    /// <summary>The spots that this variant has.</summary>
    public IReadOnlyList<BetSpot> Spots => [.. spots.Where(spot => spot.IsVisible)];

    /// <summary>The bet's name in its question, "No Bonus", "Bet on Bonus": that of its spot, if nothing else is said.</summary>
    public string Name
    {
        get => field ?? Spots[0].Caption.Replace('\n', ' ');
        init;
    }

    public BetMemory Memory { get; init; } = BetMemory.Usual;

    /// <summary>While true, its question is left out; a rebet still repeats the bet.</summary>
    public Func<bool>? IsPassedOver { get; init; }

    /// <summary>While true, "Bet on" places as much as the main bet at once.</summary>
    public Func<bool>? EqualsMainBet { get; init; }

    /// <summary>When the chips do not suffice for <see cref="EqualsMainBet"/>, the road goes on without this bet, where the question otherwise stays.</summary>
    public bool IsDroppedWhenShort { get; init; }

    /// <summary>Clear leads back to the question for this side bet, where it otherwise stays open for other chips.</summary>
    public bool IsAskedAgainAfterClear { get; init; }

    /// <summary>Asks in the table's own way, a slider for one, and calls back with the amount; 0 is no bet.</summary>
    public Action<Action<decimal>>? Asks { get; init; }

    /// <summary>Takes the table's own question away, once it is answered or betting starts again.</summary>
    public Action? StopsAsking { get; init; }

    /// <summary>What the house takes for an amount on top of it. The server debits it with the stakes.</summary>
    public Func<decimal, decimal>? Fee { get; init; }

    /// <summary>What the player must keep, for an amount, to be dealt a hand.</summary>
    public Func<decimal, decimal>? Reserve { get; init; }

    /// <summary>The words of the gold button that closes this bet, where they are not "OK", or "Deal" for the last one.</summary>
    public string? Confirm { get; init; }

    public bool IsOffered => Spots is [var spot, ..] && spot.SideBet is not { IsOn: false };

    public bool IsAskedFor => IsOffered && IsPassedOver?.Invoke() != true;

    /// <summary>What each of its stacks holds now.</summary>
    public decimal Amount { get; internal set; }

    /// <summary>All that an amount takes from the bankroll.</summary>
    public decimal CostOf(decimal amount) => amount * Spots.Sum(spot => spot.Stacks.Count) + FeeOf(amount);

    public decimal FeeOf(decimal amount) => amount > 0 ? Fee?.Invoke(amount) ?? 0 : 0;
}
