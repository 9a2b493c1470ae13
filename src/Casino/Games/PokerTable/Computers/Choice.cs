using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;
using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.Computers;

/// <summary>
/// A computer player before the actions that it is offered. Its rules are chains of wishes: one that is not offered, or
/// not dared, is null, and the next one is tried.
/// </summary>
/// <param name="Confidence">Scales the chance of what takes courage.</param>
public sealed record Choice(Stud5AiCharacter Character, IReadOnlyList<Stud5Action> Offered, double Confidence)
{
    public Stud5Action First => Offered[0];

    public Stud5Action Second => Offered[1];

    public Stud5Action? Take(Stud5Action action) => Offered.Contains(action) ? action : null;

    public Stud5Action? Dare(Stud5Action action, double factor) => Offered.Contains(action) && Character.WillDoPossitiveAction(factor) ? action : null;

    /// <summary>The action of a character that feels behind.</summary>
    public Stud5Action GiveUp() => (Character.Type == ExtremeHacker ? Dare(CHECK, 1) : Take(CHECK)) ?? FOLD;

    /// <summary>Before the flop, seven of ten folds are thought over.</summary>
    public Stud5Action ThinkOver(Stud5Action action) =>
        action == FOLD && Run.Current.Chance.Number(0, 10) < 7 ? Take(CALL) ?? Take(RAISE) ?? FOLD : action;

    /// <summary>The action of a character that feels ahead, at Five Card Stud and Omaha.</summary>
    /// <param name="isSure">Its hand is so good that it does not hesitate.</param>
    public Stud5Action PlayOn(bool isSure) => Character.Type switch
    {
        ExtremeHacker => Press() ?? First,
        Smart => Press() ?? Second,
        Normal => (IsBold(1, isSure) ? Press() : Take(CHECK)) ?? First,
        NormalSeeOnlyFaceUp => (IsBold(Confidence, isSure) ? Press() : Take(CHECK)) ?? First,
        Hacker => (IsBold(Confidence, isSure) ? Raise() ?? Take(BET) ?? Take(CALL) ?? Dare(ALL_IN, Confidence) : Take(CHECK)) ?? Second,
        Stupid => (IsBold(1, isSure) ? Raise() ?? Take(BET) ?? Take(CALL) ?? Take(ALL_IN) : Take(CHECK)) ?? Second,
        _ => Dare(ALL_IN, Confidence) ?? Take(BET) ?? Take(RAISE) ?? Take(CALL) ?? Second,
    };

    public bool IsBold(double factor, bool isSure) => Character.WillDoPossitiveAction(factor) || isSure;

    Stud5Action? Press() => Raise() ?? Take(CALL) ?? Dare(BET, Confidence) ?? Take(ALL_IN);

    Stud5Action? Raise() => Offered.Contains(RAISE) ? Dare(ALL_IN, Confidence) ?? Dare(RAISE, 1) : null;
}
