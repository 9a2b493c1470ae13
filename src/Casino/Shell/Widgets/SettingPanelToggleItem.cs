using Avalonia.Controls;

namespace Casino.Shell.Widgets;

/// <summary>A row of a settings panel that is on or off. Whoever owns it keeps the value.</summary>
public sealed class SettingPanelToggleItem : CheckBox
{
    public SettingPanelToggleItem() => Height = 49;

    /// <summary>The player has switched it.</summary>
    public event Action<bool>? Chosen;

    protected override Type StyleKeyOverride => typeof(CheckBox);

    public bool IsChoosen() => IsChecked == true;

    public void DoChoosen(bool isChoosen) => IsChecked = isChoosen;

    protected override void OnClick()
    {
        base.OnClick();
        Chosen?.Invoke(IsChoosen());
    }
}
