/*
 * Turns the game records into the slices of one pie, with the type given at construction choosing
 * the count that Caption, Total and CountOf read. Slices takes the most played games from Played,
 * gives each a slice and adds up the others as "Other". Nothing is cached, so each call reads the
 * records anew.
 */
using Avalonia.Media;
using Casino.Stats.StatReporter;

namespace Casino.Stats.Charts;

/// <summary>The figures of one pie: how hands, wins, losses or draws are spread over the games.</summary>
public sealed class StatisticWinLosePieChart(WinLosePieType type)
{
    const int NamedSlices = 7;

    public string Caption => type switch
    {
        WinLosePieType.WIN => "Total win: ",
        WinLosePieType.LOSE => "Total lose: ",
        WinLosePieType.DRAW => "Total draw: ",
        _ => "Total hands: ",
    };

    public int Total => type switch
    {
        WinLosePieType.WIN => StatController.GetTotalWin(),
        WinLosePieType.LOSE => StatController.GetTotalLose(),
        WinLosePieType.DRAW => StatController.GetTotalDraw(),
        _ => StatController.GetTotalRound(GameType.ALL_IN_ONE),
    };

    /// <summary>The games that were played, most hands first. The first seven have a colour and a slice of their own in every pie.</summary>
    public static List<BaseStatReporter> Played() =>
        [.. Utility.GetListReporter().Where(record => record.GetRound() > 0).OrderByDescending(record => record.GetRound())];

    /// <summary>
    /// Places 0 to 6 give Count1 to Count7; place 7 and all later ones share Count8, the colour of
    /// "Other".
    /// </summary>
    public static IBrush ColourOf(int place) => Palette.Get($"Count{Math.Min(place, NamedSlices) + 1}");

    public int CountOf(BaseStatReporter record) => type switch
    {
        WinLosePieType.WIN => record.GetWin(),
        WinLosePieType.LOSE => record.GetLose(),
        WinLosePieType.DRAW => record.GetDraw(),
        _ => record.GetRound(),
    };

    /// <summary>
    /// The divisor is at least 1, so with nothing counted the share is 0 and not NaN. 25 of 200
    /// gives .125.
    /// </summary>
    public float ShareOf(long count) => count / (float)Math.Max(1, Total);

    public List<PieCharDataModel> Slices()
    {
        var named = Played().Take(NamedSlices).ToList();
        int rest = Utility.GetListReporter().Except(named).Sum(CountOf);
        // The colour is fixed by the place in hands before the slices are sorted by value, so a
        // game looks the same in each pie. "Other" stays last however large it is, and empty
        // slices are dropped at the end.
        List<PieCharDataModel> slices =
        [
            .. named.Select((record, place) => Slice(Utility.GetGameNameFromGameType(record.ReporterType), CountOf(record), place))
                .OrderByDescending(slice => slice.Value),
            Slice("Other", rest, NamedSlices),
        ];
        return slices.FindAll(slice => slice.Value > 0);
    }

    PieCharDataModel Slice(string name, int count, int place) => new(name, ShareOf(count), count, ColourOf(place));
}
