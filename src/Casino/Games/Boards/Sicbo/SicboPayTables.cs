using static Casino.Games.Boards.Sicbo.SicboBetSlotType;

namespace Casino.Games.Boards.Sicbo;

/// <summary>What each slot asks of the dice and what it pays to 1. Settlement and the print on the felt both read it here.</summary>
public static class SicboPayTables
{
    public const int LeastSmall = 4, LeastBig = 11, MostBig = 17;

    static readonly int[] _totals = [62, 31, 18, 12, 8, 7, 6, 6, 7, 8, 12, 18, 31, 62];
    static readonly int[][] _combinations = [.. from low in Enumerable.Range(1, 5) from high in Enumerable.Range(low + 1, 6 - low) select new[] { low, high }];

    /// <summary>A single face on one, two or three dice.</summary>
    public static IReadOnlyList<int> SingleDice { get; } = [1, 2, 12];

    /// <summary>The faces that a throw must hold; none for a slot that asks for something else.</summary>
    public static IReadOnlyList<int> FacesOf(SicboBetSlotType slot) => slot switch
    {
        >= TRIPLE_1 and <= TRIPLE_6 => [.. Enumerable.Repeat(slot - TRIPLE_1 + 1, 3)],
        >= DOUBLE_1 and <= DOUBLE_6 => [.. Enumerable.Repeat(slot - DOUBLE_1 + 1, 2)],
        >= COMB_1_2 and <= COMB_5_6 => _combinations[slot - COMB_1_2],
        >= DICE_1 and <= DICE_6 => [slot - DICE_1 + 1],
        _ => [],
    };

    /// <summary>The sum that a slot asks for, if it asks for one.</summary>
    public static int? TotalOf(SicboBetSlotType slot) => slot is >= TOTAL_4 and <= TOTAL_17 ? slot - TOTAL_4 + 4 : null;

    /// <summary>A single face pays more when it shows more than once: see <see cref="SingleDice"/>.</summary>
    public static int FactorOf(SicboBetSlotType slot) => slot switch
    {
        >= TRIPLE_1 and <= TRIPLE_6 => 180,
        TRIPLE_ANY => 31,
        >= DOUBLE_1 and <= DOUBLE_6 => 11,
        >= TOTAL_4 and <= TOTAL_17 => _totals[slot - TOTAL_4],
        >= COMB_1_2 and <= COMB_5_6 => 6,
        _ => 1,
    };
}
