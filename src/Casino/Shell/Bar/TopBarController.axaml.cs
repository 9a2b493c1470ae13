using Avalonia.Interactivity;

namespace Casino.Shell.Bar;

/// <summary>The bar over every table: its name, the time to the next free tickets, and the buttons of what it can open.</summary>
public sealed partial class TopBarController : SceneControl
{
    Action? _showOwnStatistics;

    public TopBarController() => InitializeComponent();

    /// <summary>The player wants the table's settings.</summary>
    public event Action? SettingsRequested;

    /// <summary>Takes the name of a variant that has one of its own.</summary>
    public PlayingPanel PlayingPanel => Playing;

    /// <summary>The button of an open window is lit.</summary>
    public void MarkSettings(bool isOpen) => Settings.Classes.Set("selected", isOpen);

    /// <summary>For a table whose statistics and settings are pages of its own.</summary>
    public void LeadTo(Action statistics, Action settings) => (_showOwnStatistics, SettingsRequested) = (statistics, settings);

    /// <summary>A single game has its statistics in the side menu; the button shows its rules.</summary>
    void OnClickStatPanel(object? sender, RoutedEventArgs e)
    {
        if (_showOwnStatistics is not null) _showOwnStatistics();
        else if (Utility.IsAllInOneApp()) StatPanelController.OnClickShow(Statistics);
        else TextPanelWithToggleTabItem.ShowRule();
    }

    void OnClickSettingPanel(object? sender, RoutedEventArgs e) => SettingsRequested?.Invoke();
}
