using Avalonia.Controls;

namespace Casino.Table.Settings;

/// <summary>Something the player can switch on and off.</summary>
/// <param name="key">Asked at each use, for many keys hold the name of the table on screen.</param>
public class SettingSwitch(string caption, Func<string> key, bool isOnAtFirst = true) : Setting(caption)
{
    public SettingSwitch(string caption, string key, bool isOnAtFirst = true) : this(caption, () => key, isOnAtFirst)
    {
    }

    public bool IsOn
    {
        get => MyPlayerDataSaver.GetBool(key(), isOnAtFirst);
        set => MyPlayerDataSaver.SetBool(key(), value);
    }

    /// <summary>The same switch under another name.</summary>
    public SettingSwitch Called(string name) => new(name, key, isOnAtFirst);

    public override Control MakeRow(Action changed) => MakeToggle(changed);

    protected SettingPanelToggleItem MakeToggle(Action changed)
    {
        var toggle = new SettingPanelToggleItem { Content = Caption };
        toggle.DoChoosen(IsOn);
        toggle.Chosen += isOn =>
        {
            IsOn = isOn;
            changed();
        };
        return toggle;
    }
}
