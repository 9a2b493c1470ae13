namespace Casino.Table.Chips;

/// <summary>Where the stacks of won side bets and jackpots lie: right of board and hand, clear of cards, bets and buttons.</summary>
static class ChipWinPlaces
{
    const double Step = 84;

    /// <summary>In the order in which they fill up; every stack lies behind the earlier ones.</summary>
    public static IReadOnlyList<Place> All() =>
    [
        .. Row(400, 1382, 3), .. Row(356, 1424, 2), .. Row(312, 1382, 3), .. Row(268, 1424, 2), .. Row(224, 1550, 5, -Step),
        .. Row(900, 1569, 4), .. Row(856, 1611, 4), .. Row(812, 1569, 4), .. Row(768, 1611, 4),
        .. Row(724, 1569, 4), .. Row(680, 1527, 5), .. Row(636, 1485, 5), .. Row(592, 1527, 5),
    ];

    static IEnumerable<Place> Row(double y, double x, int count, double step = Step) =>
        Enumerable.Range(0, count).Select(i => new Place { X = x + i * step, Y = y });
}
