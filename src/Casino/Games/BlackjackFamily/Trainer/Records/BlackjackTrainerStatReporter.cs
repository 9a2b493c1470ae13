using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer.Records;

/// <summary>How many answers were given and how many were right: by the kind of hand, and by the play that was chosen.</summary>
/// <param name="reporterName">The name of the drill's rules, under which it is stored. A total that is only shown has no name.</param>
public sealed class BlackjackTrainerStatReporter(string reporterName = "")
{
    /// <summary>As they are stored, with the one capital.</summary>
    static readonly string[] _counters =
    [
        "totalHand", "totalSoft", "totalHard", "totalPair", "totalDouble", "totalHit", "totalStand", "totalSplit", "totalSurrender",
        "softCorrect", "pairCorrect", "hardCorrect", "doubleCorrect", "hitCorrect", "standCorrect", "SplitCorrect", "surrenderCorrect",
    ];

    readonly Dictionary<string, long> _counts = _counters.ToDictionary(name => name, _ => 0L, StringComparer.OrdinalIgnoreCase);

    public string ReporterName => reporterName;

    public long TotalHand => _counts["totalHand"];

    public static BlackjackTrainerStatReporter Load(string name)
    {
        var record = new BlackjackTrainerStatReporter(name);
        foreach (string counter in _counters) record._counts[counter] = MyPlayerDataSaver.GetLongCount($"{name}_{counter}");
        return record;
    }

    /// <param name="subject">A kind of hand or a play.</param>
    public long TotalOf(Enum subject) => _counts[$"total{subject}"];

    /// <inheritdoc cref="TotalOf"/>
    public long CorrectOf(Enum subject) => _counts[$"{subject}Correct"];

    public long GetTotalCorrect() => Enum.GetValues<BlackjackTrainerPlayerHandKind>().Sum(kind => CorrectOf(kind));

    public long GetTotalWrong() => TotalHand - GetTotalCorrect();

    public void Report(DrillAnswer answer)
    {
        _counts["totalHand"]++;
        Count(answer.Hand.Kind);
        if (answer.Given != BlackjackAction.None) Count(answer.Given);

        void Count(Enum subject)
        {
            _counts[$"total{subject}"]++;
            if (answer.IsCorrect) _counts[$"{subject}Correct"]++;
        }
    }

    public void AddData(BlackjackTrainerStatReporter newData)
    {
        foreach (string counter in _counters) _counts[counter] += newData._counts[counter];
    }

    public void Save()
    {
        foreach (string counter in _counters) MyPlayerDataSaver.SetLong($"{reporterName}_{counter}", _counts[counter]);
    }
}
