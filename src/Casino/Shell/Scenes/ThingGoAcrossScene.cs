namespace Casino.Shell.Scenes;

/// <summary>Lives as long as the run: writes changed preferences to disk, a burst at a time.</summary>
public sealed class ThingGoAcrossScene
{
    const double BetweenSaves = 7.5;

    readonly Timeline _timeline = new(Run.Current.Clock);
    double _lastTimeSave;
    bool _isDue;

    /// <summary>Something is to be written: soon, but no more often than every few seconds.</summary>
    public void SaveSoon()
    {
        if (_isDue) return;
        _isDue = true;
        _timeline.After(Math.Max(0, _lastTimeSave + BetweenSaves - _timeline.Now), () =>
        {
            _isDue = false;
            if (!MyPlayerDataSaver.DidChange) return;
            MyPlayerDataSaver.Save();
            _lastTimeSave = _timeline.Now;
        });
    }
}
