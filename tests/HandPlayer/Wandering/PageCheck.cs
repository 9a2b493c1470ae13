using Casino.Stats.Pages;

namespace HandPlayer.Wandering;

/// <summary>Reads a game's statistics between two hands, as either edition shows them.</summary>
static class PageCheck
{
    /// <summary>Null when no row counts more hands than it is a share of, and no hand has ended twice.</summary>
    public static string? FaultOf(GameType game)
    {
        var rows = CollectionPages.Of(game).Rows.Concat(SingleGamePages.Of(game).Rows).OfType<StatRow.Counted>();
        if (rows.FirstOrDefault(row => row.Count > row.Total) is { } wrong) return $"The statistics say {wrong.Caption} {wrong.Count}/{wrong.Total}.";
        var record = Utility.GetStatReporterFromGameType(game);
        int ended = record.GetWin() + record.GetLose() + record.GetDraw();
        return ended > record.GetContests() ? $"The statistics have {ended} wins, losses and pushes of {record.GetContests()}." : null;
    }
}
