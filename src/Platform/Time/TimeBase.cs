namespace Platform.Time;

/// <summary>Game time belongs to the table, real time to panels, dialogs and popups.</summary>
public enum TimeBase
{
    Game,
    Real,
}
