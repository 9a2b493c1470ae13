namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The side bets of a hand; those that were not made have an amount of 0.</summary>
public sealed record UltimateSideBets(Wager Trips, Wager BadBeat, Wager SixCard, Wager HoleCard, Wager Bonus88)
{
    public IEnumerable<decimal> Amounts => [Trips.Amount, BadBeat.Amount, SixCard.Amount, HoleCard.Amount, Bonus88.Amount];
}
