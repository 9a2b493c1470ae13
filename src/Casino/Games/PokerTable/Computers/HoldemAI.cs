using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.Computers;

/// <summary>What the computer players of Texas Hold'em and Omaha have in common.</summary>
public static class HoldemAI
{
    static readonly decimal[] _streetFactors = [.025m, .15m, .35m, .65m];
    static readonly double[] _hesitations = [-.2, .1, .2, .6];

    /// <summary>Bets grow from street to street.</summary>
    public static decimal StreetFactor(int round) => _streetFactors[round];

    /// <param name="spare">The chips beyond the stake that it would think of betting.</param>
    public static decimal CalculateBetMoney(Stud5Player com, decimal spare, decimal stake, int round) =>
        spare * com.ComCharacterInfo!.IQ / 200 * StreetFactor(round) + stake;

    /// <summary>Seconds that it seems to think: longer after a raise, and on later streets.</summary>
    public static double CalculateTimeComThink(Stud5Action lastAction, Stud5Action currentAction, int round, double speed)
    {
        var chance = Run.Current.Chance;
        double reading = lastAction switch { CHECK or BET => 1, CALL => 1.5, RAISE => 3, _ => 0 };
        double deciding = currentAction switch { CHECK => 1 + .5 * chance.Fraction(), CALL => 1, ALL_IN => 2 + Math.Round(chance.Fraction()), _ => 2 };
        double time = speed * .5 * (reading + deciding), hesitation = _hesitations[round];
        return (time + hesitation * (time + 2 * double.Lerp(.25, .69, chance.Fraction()))) * speed;
    }
}
