namespace Casino.Table.Settings;

/// <summary>Something the player can switch on and off, kept in the preferences.</summary>
/// <param name="key">Asked at each use, for many keys hold the name of the table on screen.</param>
public class SettingSwitch(string caption, Func<string> key, bool isOnAtFirst = true)
{
    public string Caption => caption;

    public bool IsOn
    {
        get => MyPlayerDataSaver.GetBool(key(), isOnAtFirst);
        set => MyPlayerDataSaver.SetBool(key(), value);
    }
}
