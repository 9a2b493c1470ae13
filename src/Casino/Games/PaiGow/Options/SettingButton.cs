using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.PaiGow.Options;

/// <summary>A row of the settings that opens a page.</summary>
public sealed class SettingButton(string caption, Action open) : Setting(caption)
{
    public override Control MakeRow(Action changed)
    {
        var button = new Button { Content = Caption, Margin = new Thickness(0, 8, 0, 0) };
        button.Click += (_, _) => open();
        return button;
    }
}
