using System.Collections.ObjectModel;
using System.Globalization;

namespace Casino.Table.Chips;

/// <summary>Where the stacks of won side bets and jackpots lie, in the order in which they fill up: clear of cards, bets and buttons.</summary>
public sealed class WinPlaces(IEnumerable<Place> places) : ReadOnlyCollection<Place>([.. places])
{
    const double Step = 84;
    const string BesideBoard = "1382,400,3 1424,356,2 1382,312,3 1424,268,2 1550,224,-5 1569,900,4 1611,856,4 1569,812,4 1611,768,4 1569,724,4";

    public static WinPlaces Flagship => Parse($"{BesideBoard} 1527,680,5 1485,636,5 1527,592,5");

    /// <summary>For a board with a wider row of bets than the flagship's.</summary>
    public static WinPlaces Board => Parse(BesideBoard);

    public static WinPlaces Rows => Parse("1611,648,4 1653,604,3 1611,560,4 1611,900,4 1653,856,3 1611,812,4 1653,768,3");

    public static WinPlaces Blackjack => Parse("1569,900,4 1611,856,4 1569,812,4 1611,768,4 1569,724,4 1611,680,4");

    /// <summary>Rows of places as markup has them: "x,y,count" for each; a count below zero runs leftwards.</summary>
    public static WinPlaces Parse(string rows) => new(
        from row in rows.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        let numbers = row.Split(',').Select(number => int.Parse(number, CultureInfo.InvariantCulture)).ToArray()
        from i in Enumerable.Range(0, Math.Abs(numbers[2]))
        select new Place { X = numbers[0] + i * Step * Math.Sign(numbers[2]), Y = numbers[1] });
}
