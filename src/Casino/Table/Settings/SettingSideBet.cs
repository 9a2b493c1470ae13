namespace Casino.Table.Settings;

/// <summary>A side bet that is offered or not, with the pay tables the player can choose among.</summary>
public sealed class SettingSideBet(
    string caption, Func<string> key, IReadOnlyList<IReadOnlyList<PayRow>> payTables, Func<string>? payTableKey = null, int firstPayTable = 0)
    : SettingSwitch(caption, key)
{
    /// <summary>A side bet with one pay table.</summary>
    public SettingSideBet(string caption, string key, IReadOnlyList<PayRow> payTable) : this(caption, () => key, [payTable])
    {
    }

    public IReadOnlyList<IReadOnlyList<PayRow>> PayTables => payTables;

    /// <summary>The chosen pay table's place in the list.</summary>
    public int Choice
    {
        get
        {
            int choice = payTableKey is null ? firstPayTable : MyPlayerDataSaver.GetInt(payTableKey(), firstPayTable);
            return choice >= 0 && choice < payTables.Count ? choice : firstPayTable;
        }
        set
        {
            if (payTableKey is not null) MyPlayerDataSaver.SetInt(payTableKey(), value);
        }
    }

    /// <summary>What the bet is settled by, and what the payout panel shows.</summary>
    public IReadOnlyList<PayRow> PayTable => payTables[Choice];
}
