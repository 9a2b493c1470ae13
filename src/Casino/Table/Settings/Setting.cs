using Avalonia.Controls;

namespace Casino.Table.Settings;

/// <summary>Something that the player can choose at a table. It holds and is stored at once, and brings its own row of the settings.</summary>
public abstract class Setting(string caption)
{
    public string Caption => caption;

    /// <param name="changed">To be called after each change.</param>
    public abstract Control MakeRow(Action changed);
}
