namespace Casino.Games.HorseRace;

/// <summary>The bet on one horse, settled.</summary>
public sealed record HorseRaceResult(CardSuit SuitCard, BetResult Bet)
{
    /// <summary>The horse's odds if it has won, else 0.</summary>
    public int PayoutRate => (int)Bet.Row.Payout;

    /// <summary>The winnings without the stake; 0 for a lost bet.</summary>
    public decimal WinMoney => Math.Max(0, Bet.Win);
}
