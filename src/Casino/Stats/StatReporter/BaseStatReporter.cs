namespace Casino.Stats.StatReporter;

/// <summary>
/// What the player did in one game, kept between runs. Each value lies under the record's name followed by its
/// suffix; both are stored and never change.
/// </summary>
public abstract class BaseStatReporter
{
    readonly Dictionary<string, int> _counts = [];
    readonly Dictionary<string, decimal> _amounts = [];
    readonly HashSet<string> _late = [];

    protected BaseStatReporter(string name, GameType game)
    {
        ReporterName = name;
        ReporterType = game;
        DeclareCounters("_totalRound", "_totalWin", "_totalLose", "_totalFold", "_totalDraw");
        DeclareAmount("_biggestWin");
        _amounts["_biggestLose"] = Math.Min(0, MyPlayerDataSaver.GetDecimal(name + "_biggestLose", 0));
    }

    public string ReporterName { get; }

    public GameType ReporterType { get; }

    protected virtual bool IsStored => true;

    public void ReportRound(int count) => Count("_totalRound", count);

    public void ReportWin(int count) => Count("_totalWin", count);

    public void ReportLose(int count) => Count("_totalLose", count);

    public void ReportFold() => Count("_totalFold");

    /// <summary>A round that ends in a fold. Some games count it among the lost ones too.</summary>
    public void ReportFoldedRound(bool isLoss)
    {
        ReportRound(1);
        ReportFold();
        if (isLoss) ReportLose(1);
    }

    public void ReportDraw() => Count("_totalDraw");

    public void ReportBiggestWin(decimal winAmount) => KeepLarger("_biggestWin", winAmount);

    /// <param name="loseAmount">The change of the bankroll over the hand, below zero.</param>
    public void ReportBiggestLose(decimal loseAmount)
    {
        if (loseAmount < GetBiggestLose()) Keep("_biggestLose", loseAmount);
    }

    public int GetRound() => GetCount("_totalRound");

    /// <summary>What wins, losses, draws and folds are a share of.</summary>
    public virtual int GetContests() => GetRound();

    public int GetWin() => GetCount("_totalWin");

    public int GetLose() => GetCount("_totalLose");

    public int GetFold() => GetCount("_totalFold");

    public int GetDraw() => GetCount("_totalDraw");

    public decimal GetBiggestWin() => GetAmount("_biggestWin");

    public decimal GetBiggestLose() => GetAmount("_biggestLose");

    public void Save()
    {
        if (!IsStored) return;
        foreach ((string suffix, int count) in _counts) MyPlayerDataSaver.SetInt(ReporterName + suffix, count);
        foreach ((string suffix, decimal amount) in _amounts) MyPlayerDataSaver.SetDecimal(ReporterName + suffix, amount);
    }

    public void Reset()
    {
        foreach (string suffix in _counts.Keys) _counts[suffix] = 0;
        foreach (string suffix in _amounts.Keys) _amounts[suffix] = 0;
        Save();
    }

    /// <summary>Adds counters that are stored the moment they change.</summary>
    protected void DeclareCounters(params ReadOnlySpan<string> suffixes)
    {
        foreach (string suffix in suffixes) _counts[suffix] = MyPlayerDataSaver.GetCount(ReporterName + suffix);
    }

    /// <summary>Adds counters that are stored with <see cref="Save"/> only.</summary>
    protected void DeclareLateCounters(params ReadOnlySpan<string> suffixes)
    {
        DeclareCounters(suffixes);
        foreach (string suffix in suffixes) _late.Add(suffix);
    }

    /// <summary>Adds a counter of the hands that other counters are a share of. Earlier versions did not keep it.</summary>
    /// <param name="estimate">Where their records go on from.</param>
    protected void DeclareWhole(string suffix, int estimate, bool isLate = false)
    {
        _counts[suffix] = MyPlayerDataSaver.GetCount(ReporterName + suffix, estimate);
        if (isLate) _late.Add(suffix);
    }

    protected void DeclareAmount(string suffix, bool isLate = false)
    {
        _amounts[suffix] = Math.Max(0, MyPlayerDataSaver.GetDecimal(ReporterName + suffix, 0));
        if (isLate) _late.Add(suffix);
    }

    protected void Count(string suffix, int count = 1)
    {
        _counts[suffix] += count;
        if (IsStored && !_late.Contains(suffix)) MyPlayerDataSaver.SetInt(ReporterName + suffix, _counts[suffix]);
    }

    protected void KeepLarger(string suffix, decimal amount)
    {
        if (amount > _amounts[suffix]) Keep(suffix, amount);
    }

    protected int GetCount(string suffix) => _counts[suffix];

    protected decimal GetAmount(string suffix) => _amounts[suffix];

    void Keep(string suffix, decimal amount)
    {
        _amounts[suffix] = amount;
        if (IsStored && !_late.Contains(suffix)) MyPlayerDataSaver.SetDecimal(ReporterName + suffix, amount);
    }
}
