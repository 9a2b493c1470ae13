/*
 * Shows the train mode figures in two columns, for this session or for all time as the period box
 * says. The static Show fetches the popup from the current scene and hands it the controller,
 * which must be stored before any figures are drawn. The rows are read afresh on each update.
 */
namespace Casino.Games.PaiGow.Training;

/// <summary>The page with the records of train mode.</summary>
public sealed partial class PaiGowPokerStatPanel : PageWindow
{
    /// <summary>
    /// Half of the 26 rows that the reporter gives: two at the top, two for each of its eleven
    /// categories and two at the end.
    /// </summary>
    const int RowsAtTheLeft = 13;
    const double RowHeight = 38, CaptionWidth = 290;

    PaiGowPokerStatsController _stats = null!;
    bool _hasShownSession;

    public PaiGowPokerStatPanel()
    {
        InitializeComponent();
        SetFoot(back: Close);
        // Attached after the markup is loaded, so a selection made during loading does not reach
        // UpdateData while _stats is still null.
        Period.SelectionChanged += (_, _) => UpdateData();
    }

    public static void Show(PaiGowPokerStatsController stats) => Run.Current.Scenes.Current!.GetPopup<PaiGowPokerStatPanel>().Open(stats);

    /// <summary>Opens on this session's figures the first time that there are any.</summary>
    void Open(PaiGowPokerStatsController stats)
    {
        _stats = stats;
        Open();
        if (!_hasShownSession && stats.CurrentSession.TotalHand > 0) (Period.SelectedIndex, _hasShownSession) = (0, true);
        UpdateData();
    }

    void UpdateData()
    {
        var rows = (Period.SelectedIndex == 0 ? _stats.CurrentSession : _stats.AllTime).Rows;
        Left.Show(rows.Take(RowsAtTheLeft), RowHeight, CaptionWidth);
        Right.Show(rows.Skip(RowsAtTheLeft), RowHeight, CaptionWidth);
    }
}
