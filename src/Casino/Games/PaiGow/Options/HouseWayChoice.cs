using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Options;

/// <summary>One of the house ways. Its row opens the page where they can be read and chosen.</summary>
public sealed class HouseWayChoice(string caption, string key, HouseWayNames names) : Setting(caption)
{
    /// <summary>The arrows go round the casinos and leave the simple strategy out.</summary>
    const int LastCasino = (int)PaiGowAiType.FlamingoHilton;

    /// <summary>Gives the row arrows to the next and the previous house way, and is told when one was used.</summary>
    public Action? Stepped { get; init; }

    public PaiGowAiType Value
    {
        get => (PaiGowAiType)MyPlayerDataSaver.GetInt(key + Utility.GetGameName(), 0) is var stored && Enum.IsDefined(stored) ? stored : default;
        private set => MyPlayerDataSaver.SetInt(key + Utility.GetGameName(), (int)value);
    }

    public override Control MakeRow(Action changed)
    {
        var name = new Button { Content = names.GetHouseWayName(Value), MinWidth = 190, Height = 36, FontSize = 17 };
        AutomationProperties.SetAutomationId(name, key);
        name.Click += (_, _) => PaigowPokerHouseWaySelectionPanel.Show(Caption, names, Value, Choose);
        var choice = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Center };
        if (Stepped is not null)
        {
            choice.Children.Add(Arrow(IconKind.Left, "Previous house way", way => way == 0 ? LastCasino : way - 1));
            choice.Children.Add(Arrow(IconKind.Right, "Next house way", way => way >= LastCasino ? 0 : way + 1));
        }
        choice.Children.Add(name);
        var label = new TextBlock { Text = Caption, FontSize = 18, Foreground = Palette.Get("Ivory90"), VerticalAlignment = VerticalAlignment.Center };
        return new Panel { Height = 49, Children = { label, choice } };

        void Choose(PaiGowAiType way)
        {
            name.Content = names.GetHouseWayName(Value = way);
            changed();
        }

        IconButton Arrow(IconKind icon, string words, Func<int, int> step)
        {
            var arrow = new IconButton { Icon = icon };
            AutomationProperties.SetName(arrow, words);
            arrow.Click += (_, _) =>
            {
                Choose((PaiGowAiType)step((int)Value));
                Stepped();
            };
            return arrow;
        }
    }
}
