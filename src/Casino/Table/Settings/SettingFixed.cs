using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Table.Settings;

/// <summary>Stands faintly in the place of a setting that the variant has decided. What the player chose there is kept.</summary>
public sealed class SettingFixed(Setting setting, string value) : Setting(setting.Caption)
{
    public override Control MakeRow(Action changed) =>
        new Panel { Height = 49, Opacity = .5, Children = { Words(Caption, HorizontalAlignment.Left), Words(value, HorizontalAlignment.Right) } };

    static TextBlock Words(string text, HorizontalAlignment side) =>
        new() { Text = text, FontSize = 18, Foreground = Palette.Get("Ivory90"), HorizontalAlignment = side, VerticalAlignment = VerticalAlignment.Center };
}
