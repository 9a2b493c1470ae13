/*
 * Fits the news to the game being played each time Show opens the popup. At the newest game's own
 * table the news stays, but the button leading there is hidden.
 */
using Avalonia.Interactivity;

namespace Casino.Shell.News;

/// <summary>Tells what is new in this version, and leads to the newest game.</summary>
public sealed partial class ChangeLogPanel : DialogWindow
{
    public ChangeLogPanel() => InitializeComponent();

    public void Show()
    {
        NewGameNews.IsVisible = GameShelves.IsOffered(GameShelves.Newest);
        NewGameButton.IsVisible = NewGameNews.IsVisible && Utility.GetCurrentGameType() != GameShelves.Newest;
        // OK turns gold when no other button is there to stand out.
        OkButton.Classes.Set("gold", !NewGameButton.IsVisible);
        Open();
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => Close();

    void OnClickCheckoutNewGame(object? sender, RoutedEventArgs e)
    {
        if (IsOpen) LeaveTable(Box, GameShelves.Newest);
    }
}
