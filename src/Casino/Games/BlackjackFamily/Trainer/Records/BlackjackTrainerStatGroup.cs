namespace Casino.Games.BlackjackFamily.Trainer.Records;

/// <summary>Finished drills, in one record for each set of rules.</summary>
public sealed class BlackjackTrainerStatGroup
{
    readonly List<BlackjackTrainerStatReporter> _listStat = [];

    public static BlackjackTrainerStatGroup Load()
    {
        var group = new BlackjackTrainerStatGroup();
        string[] names = MyPlayerDataSaver.GetString(PlayerPrefKey.BlackjackTrainerStatIndex, "").Split(';');
        group._listStat.AddRange(names.SkipLast(1).Distinct().Select(BlackjackTrainerStatReporter.Load));
        return group;
    }

    public void AddData(BlackjackTrainerStatReporter drill)
    {
        var record = _listStat.Find(record => record.ReporterName == drill.ReporterName);
        if (record is null) _listStat.Add(record = new BlackjackTrainerStatReporter(drill.ReporterName));
        record.AddData(drill);
    }

    /// <summary>Stores the record of a drill's rules as it is with that drill. The group itself does not take it in yet.</summary>
    public void SaveCurrentData(BlackjackTrainerStatReporter drill)
    {
        Sum(drill.ReporterName, _listStat.Where(record => record.ReporterName == drill.ReporterName).Append(drill)).Save();
        var names = _listStat.Append(drill).Select(record => record.ReporterName + ";").Distinct();
        MyPlayerDataSaver.SetString(PlayerPrefKey.BlackjackTrainerStatIndex, string.Concat(names));
    }

    /// <summary>All its records together, with the drill in progress if there is one.</summary>
    public BlackjackTrainerStatReporter Total(BlackjackTrainerStatReporter? drill) => Sum("", drill is null ? _listStat : _listStat.Append(drill));

    static BlackjackTrainerStatReporter Sum(string name, IEnumerable<BlackjackTrainerStatReporter> records)
    {
        var sum = new BlackjackTrainerStatReporter(name);
        foreach (var record in records) sum.AddData(record);
        return sum;
    }
}
