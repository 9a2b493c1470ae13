using Avalonia.Automation;

namespace Casino.Shell.Bar;

/// <summary>Tells which game is on the table: by the name it has in the chooser, and the variant behind it.</summary>
public sealed class PlayingPanel : SceneControl
{
    readonly SerifText _playingText = new() { FontSize = 25 };
    bool _useDefaultName = true;

    public PlayingPanel() => Content = _playingText;

    /// <param name="name">The variant's. One that holds the game's name stands alone.</param>
    public void SetNewGameName(string name)
    {
        string game = Utility.GetGameName();
        _useDefaultName = false;
        _playingText.Text = name.Contains(game, StringComparison.Ordinal) ? name : $"{game} · {name}";
        AutomationProperties.SetName(this, $"You're playing: {_playingText.Text}");
    }

    protected override void OnStart()
    {
        if (_useDefaultName) SetNewGameName(Utility.GetGameName());
    }
}
