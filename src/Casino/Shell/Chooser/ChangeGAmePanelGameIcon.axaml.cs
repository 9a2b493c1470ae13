using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Shell.Chooser;

/// <summary>One game of the chooser: its picture and its name, ringed if it is the one being played.</summary>
public sealed partial class ChangeGAmePanelGameIcon : Button
{
    const int LettersInALine = 17;

    public ChangeGAmePanelGameIcon() => InitializeComponent();

    public GameType Game
    {
        get => GameImage.Game;
        init
        {
            string name = Utility.GetGameNameFromGameType(value);
            GameImage.Game = value;
            GameName.Text = InEvenLines(name);
            AutomationProperties.SetName(this, name);
            PlayingText.IsVisible = value == Utility.GetCurrentGameType();
            Classes.Set("playing", PlayingText.IsVisible);
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>A long name is broken at the space nearest to its middle.</summary>
    static string InEvenLines(string name)
    {
        if (name.Length <= LettersInALine) return name;
        int space = Enumerable.Range(0, name.Length).Where(i => name[i] == ' ').Reverse().MinBy(i => Math.Abs(2 * i + 1 - name.Length));
        return $"{name[..space]}\n{name[(space + 1)..]}";
    }
}
