/*
 * Shows one game's page: Show gets the rows and hand flags from CollectionPages, hands the rows to
 * the list, and then draws a bar of wins, pushes and losses straight from the record. It can be
 * called again for another game, as it resets the hands and the bar first.
 */
namespace Casino.Stats.Pages;

/// <summary>One game's statistics in the window of all games.</summary>
public sealed partial class GamePage : SceneControl
{
    const double RoomForRows = 600, RowHeight = 54, CaptionWidth = 186, BarWidth = 488, TimeGrow = 1;

    public GamePage() : base(TimeBase.Real) => InitializeComponent();

    public void Show(GameType game)
    {
        var page = CollectionPages.Of(game);
        // Up to 11 rows keep the full height of 54; 12 rows get 600 / 12 = 50 each.
        Rows.Show(page.Rows, Math.Min(RowHeight, Math.Floor(RoomForRows / page.Rows.Count)), CaptionWidth);
        BestHand.IsVisible = LowHand.IsVisible = false;
        if (page.HasBestHand) BestHand.ShowHighestCards(game);
        if (page.HasLowHand) LowHand.ShowLowestCards(game);
        Outcomes.IsVisible = game != GameType.SICBO;

        var record = Utility.GetStatReporterFromGameType(game);
        int decided = record.GetWin() + record.GetDraw() + record.GetLose();
        // With 100 rounds, 90 decided and 15 folds, 10 hands are only folded. The unit is then 488
        // / 100 = 4.88, so 40 wins grow to 195.2 and the last 48.8 stay empty.
        int onlyFolded = Math.Clamp(record.GetRound() - decided, 0, record.GetFold()); // where a fold is no loss, its share stays empty
        double unit = BarWidth / Math.Max(1, decided + onlyFolded);
        void Grow(double p) =>
            (Wins.Width, Pushes.Width, Losses.Width) = (p * unit * record.GetWin(), p * unit * record.GetDraw(), p * unit * record.GetLose());
        // Stops the growth begun for the previous game before the widths go back to zero.
        Timeline.Stop();
        Grow(0);
        Timeline.Tween(TimeGrow, Grow);
    }
}
