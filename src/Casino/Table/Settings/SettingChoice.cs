/*
 * Offers a stored number as a drop-down of names. The row starts from the stored value, and each
 * selection is written back before the table is told.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Table.Settings;

/// <summary>One of a few numbers, each with its words, chosen from a drop-down.</summary>
public sealed class SettingChoice(string caption, Func<string> key, IReadOnlyList<(int Value, string Name)> choices, int atFirst) : Setting(caption)
{
    /// <summary>A stored number that is none of the choices counts as the first setting.</summary>
    public int Value
    {
        // With choices 10 and 25 and atFirst 10, a stored 15 reads as 10; the store itself is left
        // as it was.
        get => MyPlayerDataSaver.GetInt(key(), atFirst) is var value && choices.Any(choice => choice.Value == value) ? value : atFirst;
        set => MyPlayerDataSaver.SetInt(key(), value);
    }

    public override Control MakeRow(Action changed)
    {
        // The search for the selected index throws unless atFirst is itself among the choices,
        // since Value falls back to it.
        var list = new ComboBox
        {
            MinWidth = 164,
            Height = 36,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = choices.Select(choice => choice.Name).ToArray(),
            SelectedIndex = choices.Index().First(choice => choice.Item.Value == Value).Index,
        };
        AutomationProperties.SetName(list, Caption);
        // Attached after the index is set, so building the row neither plays a sound nor stores
        // anything.
        list.SelectionChanged += (_, _) =>
        {
            SoundManager.PlayButtonTapSound();
            Value = choices[list.SelectedIndex].Value;
            changed();
        };
        var name = new TextBlock { Text = Caption, FontSize = 18, Foreground = Palette.Get("Ivory90"), VerticalAlignment = VerticalAlignment.Center };
        return new Panel { Height = 49, Children = { name, list } };
    }
}
