using Avalonia.Automation;

namespace Casino.Shell.Bar;

/// <summary>Tells which game is on the table: its own name, until a variant gives it another.</summary>
public sealed class PlayingPanel : SceneControl
{
    readonly SerifText _playingText = new() { FontSize = 25 };
    bool _useDefaultName = true;

    public PlayingPanel() => Content = _playingText;

    public void SetNewGameName(string name)
    {
        _useDefaultName = false;
        _playingText.Text = name;
        AutomationProperties.SetName(this, $"You're playing: {name}");
    }

    protected override void OnStart()
    {
        if (_useDefaultName) SetNewGameName(Utility.GetGameName());
    }
}
