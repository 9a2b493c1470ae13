/*
 * Carries one hand's stakes from the bet spots to the server, which keeps them until the hand is
 * settled; a stake of 0 means that the bet was not made.
 */
using Casino.Games.PaiGow.SideBets;

namespace Casino.Games.PaiGow;

/// <summary>All that lies on the felt at the deal.</summary>
public sealed record PaiGowBets(decimal Ante)
{
    public Wager Fortune { get; init; } = new(0, PaiGowPayTables.Fortune.PayTables[0]);

    public decimal PushAceHigh { get; init; }

    public decimal LowHand { get; init; }

    public decimal HighHand { get; init; }

    public decimal EmperorChallenge { get; init; }

    public decimal Insurrance { get; init; }

    public decimal Lucky8s { get; init; }

    public decimal Jokolo { get; init; }

    /// <summary>
    /// OpenHand gets this list, so a new bet must be added here too.
    /// </summary>
    public IReadOnlyList<decimal> Stakes => [Ante, Fortune.Amount, PushAceHigh, LowHand, HighHand, EmperorChallenge, Insurrance, Lucky8s, Jokolo];
}
