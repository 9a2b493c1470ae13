namespace Casino.Table.Chips;

/// <summary>
/// Turns amounts into chips. A chip is free exactly when it is hidden, so no list may keep one that has left the table.
/// </summary>
public sealed class ChipPool(PieceLayer layer)
{
    readonly List<ChipItem> _listChip = [];
    int _lowest;

    /// <summary>The values of the chips that most tables have, the smallest first.</summary>
    public static IReadOnlyList<long> Usual { get; } =
    [
        1, 5, 10, 25, 100, 1_000, 50_000, 1_000_000, 50_000_000, 1_000_000_000, 50_000_000_000, 1_000_000_000_000, 1_000_000_000_000_000,
    ];

    /// <summary>The values of this table's chips, the smallest first.</summary>
    public IReadOnlyList<long> Values { get; set; } = Usual;

    public int MaxChipPerPos { get; set; } = 6;

    public IEnumerable<ChipItem> Shown => _listChip.Where(chip => chip.IsVisible);

    public static void Hide(IEnumerable<ChipItem> chips)
    {
        foreach (var chip in chips) chip.IsVisible = false;
    }

    /// <summary>An amount as chips, the largest first. What a stack cannot hold is not drawn.</summary>
    public IEnumerable<long> Split(decimal money) => Split(money, Values, MaxChipPerPos);

    /// <summary>An amount as at most so many chips of some values, the largest first.</summary>
    public static IEnumerable<long> Split(decimal money, IReadOnlyList<long> values, int chipLimit)
    {
        decimal rest = Utility.RoundDecial(money, 0);
        for (int i = 0; i < chipLimit && rest >= values[0]; i++)
        {
            long value = values.Last(chip => chip <= rest);
            rest -= value;
            yield return value;
        }
    }

    /// <summary>The stack of an amount. It is out of sight until it is sent somewhere, and then lies behind all others.</summary>
    public List<ChipItem> GetListChipFromMoney(decimal money, double width) => GetStack([.. Split(money)], width);

    /// <summary>The same for given chips, the lowest first.</summary>
    public List<ChipItem> GetStack(long[] values, double width)
    {
        _lowest -= values.Length;
        var chips = new List<ChipItem>();
        foreach (long value in values)
        {
            var chip = GetChip();
            chip.UpdateChip(value, values.Length - 1 - chips.Count, chips.Count == 0, width);
            chip.ZIndex = _lowest + chips.Count;
            chips.Add(chip);
        }
        return chips;
    }

    /// <summary>A piece that lies and moves like a chip, with a picture of its own and no value.</summary>
    public ChipItem GetToken(string picture, double width)
    {
        var token = GetChip();
        token.UpdateToken(picture, width);
        token.ZIndex = --_lowest;
        return token;
    }

    ChipItem GetChip()
    {
        var chip = _listChip.Find(chip => !chip.IsVisible);
        if (chip is null)
        {
            _listChip.Add(chip = new ChipItem());
            layer.Children.Add(chip);
        }
        chip.Park();
        return chip;
    }
}
