using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer.Records;

/// <summary>The trainer's own statistics: of the drill, of this visit, and of all time. Only the last is stored.</summary>
public sealed class BlackjackTrainerStatsController
{
    readonly BlackjackTrainerStatGroup _currentSessionGroup = new(), _allTimeGroup = BlackjackTrainerStatGroup.Load();

    /// <summary>The drill that the groups do not hold yet.</summary>
    BlackjackTrainerStatReporter? _currentDrillReporter;

    /// <summary>The drill in progress, or the one just finished.</summary>
    public BlackjackTrainerStatReporter Drill { get; private set; } = new();

    public BlackjackTrainerStatReporter GetCurrentSession() => _currentSessionGroup.Total(_currentDrillReporter);

    public BlackjackTrainerStatReporter GetAllTimeStat() => _allTimeGroup.Total(_currentDrillReporter);

    /// <summary>Finishes a drill that is still open, and begins the next.</summary>
    public void SetDrillReporter(BlackjackTrainerRules rules)
    {
        SaveStats();
        Drill = _currentDrillReporter = new BlackjackTrainerStatReporter(rules.Name);
    }

    /// <summary>Stores the drill so far, and leaves it open.</summary>
    public void SaveCurrentStat()
    {
        if (_currentDrillReporter is { } drill) _allTimeGroup.SaveCurrentData(drill);
    }

    /// <summary>Finishes the drill: it is counted once, however often this is called.</summary>
    public void SaveStats()
    {
        if (_currentDrillReporter is not { } drill) return;
        SaveCurrentStat();
        _currentSessionGroup.AddData(drill);
        _allTimeGroup.AddData(drill);
        _currentDrillReporter = null;
    }
}
