using Avalonia.Controls;
using Avalonia.Interactivity;
using Casino.Stats.Pages;

namespace Casino.Stats;

/// <summary>The statistics in the side menu of a single-game edition. It scrolls where it is given too little height.</summary>
public sealed partial class StatPanelIsolateController : UserControl
{
    const double RowHeight = 40, CaptionWidth = 230;

    readonly GameType _myGameType = Utility.GetCurrentGameType();

    public StatPanelIsolateController() => InitializeComponent();

    /// <summary>Puts the page of the game being played into a place about 556 wide.</summary>
    public static void Show(ContentControl place)
    {
        var game = Utility.GetCurrentGameType();
        StatController.CheckStats(game);
        if (game is GameType.VELMARO or GameType.HIGH_CARD_FLUSH or GameType.CRAZY_FOUR or GameType.LET_IT_RIDE) PageEvents.Log(game);
        var panel = new StatPanelIsolateController();
        place.Content = panel;
        panel.Fill();
    }

    void Fill()
    {
        var page = SingleGamePages.Of(_myGameType);
        BestHand.IsVisible = LowHand.IsVisible = false;
        if (page.HasBestHand) BestHand.ShowHighestCards(_myGameType);
        if (page.HasLowHand) LowHand.ShowLowestCards(_myGameType);
        Hands.IsVisible = BestHand.IsVisible || LowHand.IsVisible;
        Rows.Show(page.Rows, RowHeight, Hands.IsVisible ? 0 : CaptionWidth);
        Reset.IsVisible = _myGameType is GameType.BLACKJACK or GameType.SPANISH21;
    }

    void OnClickReset(object? sender, RoutedEventArgs e)
    {
        Utility.GetStatReporterFromGameType(_myGameType).Reset();
        Fill();
    }
}
