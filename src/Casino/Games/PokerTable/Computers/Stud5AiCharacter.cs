using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;

namespace Casino.Games.PokerTable.Computers;

/// <summary>A computer player's character for one hand.</summary>
/// <param name="IQ">Its chance in a hundred to dare something, and the measure of its bets.</param>
public sealed record Stud5AiCharacter(Stud5AiCharacterType Type, int IQ)
{
    /// <summary>A chance of the IQ times a factor, in a hundred.</summary>
    public bool WillDoPossitiveAction(double confidentFactor) => IQ * confidentFactor > Run.Current.Chance.Number(0, 100);

    /// <summary>
    /// Whether it plays on with a hand value against the opponent's. A flush is always good enough; below it the foolish
    /// characters play on when they are behind.
    /// </summary>
    public bool FeelsAhead(int own, int other) => own > CardHandRank.FLUSH_RANK || Type switch
    {
        ExtremeHacker or Smart => own > other,
        Stupid or RecklessOnlyCurrentRound => own < other,
        Reckless => true,
        _ => own >= other,
    };
}
