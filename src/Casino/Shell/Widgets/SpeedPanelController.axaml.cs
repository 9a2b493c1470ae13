using Avalonia.Interactivity;

namespace Casino.Shell.Widgets;

/// <summary>How fast the table plays, in bars. Each game keeps its own speed.</summary>
public sealed partial class SpeedPanelController : SceneControl
{
    const int Normal = 2;

    int? _currentSpeedLevel;

    public SpeedPanelController() => InitializeComponent();

    /// <summary>The player has chosen another speed, and it holds already.</summary>
    public event Action? Changed;

    static string Key => PlayerPrefKey.SpeedPanelCurrentSpeed + Utility.GetGameName();

    /// <summary>Lit bars, from none (slowest) to all.</summary>
    public int GetCurrentSpeed() => _currentSpeedLevel ??= Math.Clamp(MyPlayerDataSaver.GetInt(Key, Normal), 0, Bars.Children.Count);

    /// <summary>What durations are multiplied by: 1.6 without a bar, 1 with two, 0.4 with all four.</summary>
    public double GetSpeedFactor() => 1 + ((Normal - GetCurrentSpeed()) * .3);

    /// <summary>Shows the chooser, with another level if one is given.</summary>
    public void Show(int speed = -1)
    {
        if (speed >= 0) _currentSpeedLevel = speed;
        IsVisible = true;
        Redraw();
    }

    public void Dissmiss() => IsVisible = false;

    protected override void OnStart() => Redraw();

    void OnClickChangeSpeed(object? sender, RoutedEventArgs e)
    {
        _currentSpeedLevel = (GetCurrentSpeed() + 1) % (Bars.Children.Count + 1);
        MyPlayerDataSaver.SetInt(Key, GetCurrentSpeed());
        Redraw();
        Changed?.Invoke();
    }

    void Redraw()
    {
        for (int i = 0; i < Bars.Children.Count; i++) Bars.Children[i].Classes.Set("lit", i < GetCurrentSpeed());
    }
}
