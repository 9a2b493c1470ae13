using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;

namespace Casino.Games.PokerTable.Computers;

/// <summary>The characters that come to a table. A type that is listed twice comes twice as often.</summary>
/// <param name="GodTier">The strong ones.</param>
/// <param name="TrashTier">The weak ones.</param>
/// <param name="LeastNormalIq">The least IQ of a normal character.</param>
/// <param name="RecklessIqBelow">The reckless ones stay below this IQ.</param>
public sealed record CharacterPool(
    IReadOnlyList<Stud5AiCharacterType> Common, IReadOnlyList<Stud5AiCharacterType> GodTier, IReadOnlyList<Stud5AiCharacterType> TrashTier,
    int LeastNormalIq, int RecklessIqBelow)
{
    /// <summary>Those of the tables with a board.</summary>
    public static CharacterPool Holdem { get; } = new(
        [
            ExtremeHacker, Hacker, Smart, Hacker, Normal, Normal, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp,
            NormalSeeOnlyFaceUp, Reckless, Stupid, Normal, Stupid, Stupid, Smart,
        ],
        [ExtremeHacker, Hacker, Smart], [NormalSeeOnlyFaceUp, Reckless, Stupid, Stupid], LeastNormalIq: 40, RecklessIqBelow: 70);

    /// <summary>True so often in a hundred.</summary>
    public static bool Happens(int percent) => Run.Current.Chance.Number(0, 100) < percent;

    /// <summary>One of some types, with an IQ that fits it.</summary>
    public Stud5AiCharacter Draw(IReadOnlyList<Stud5AiCharacterType> types)
    {
        var type = types[Run.Current.Chance.Number(0, types.Count)];
        return new Stud5AiCharacter(type, CalculateIq(type));
    }

    /// <summary>The characters from seat 1 on. From four players on, the first seats may go to a strong and to a weak one.</summary>
    /// <param name="tries">How often these two chances, each in a hundred, are tried.</param>
    /// <param name="drawOther">Fills the other seats; from the common types, if null.</param>
    public List<Stud5AiCharacter> LineUp(int playerCount, int godChance, int trashChance, int tries = 1, Func<Stud5AiCharacter>? drawOther = null)
    {
        List<Stud5AiCharacter> lineUp = [];
        for (int i = 0; i < tries && playerCount >= 4; i++)
        {
            if (Happens(godChance)) lineUp.Add(Draw(GodTier));
            if (Happens(trashChance)) lineUp.Add(Draw(TrashTier));
        }
        while (lineUp.Count < playerCount - 1) lineUp.Add(drawOther?.Invoke() ?? Draw(Common));
        return lineUp;
    }

    int CalculateIq(Stud5AiCharacterType type)
    {
        var (least, below) = type switch
        {
            ExtremeHacker or Smart => (69, 96),
            Hacker => (50, 80),
            Normal => (LeastNormalIq, 80),
            NormalSeeOnlyFaceUp => (20, 80),
            Stupid => (10, 40),
            _ => (30, RecklessIqBelow),
        };
        return Run.Current.Chance.Number(least, below);
    }
}
