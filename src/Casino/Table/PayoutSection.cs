using Avalonia.Controls;

namespace Casino.Table;

/// <summary>One bet's part of the payout panel: its name, what is staked, and its pay table.</summary>
public sealed class PayoutSection : StackPanel
{
    readonly SectionHeading _heading = new() { Classes = { "small" } };
    readonly Dictionary<PayRow, PayoutTableItem> _items = [];

    public PayoutSection(string name, IReadOnlyList<PayRow> table)
    {
        _heading.Text = name;
        Show(table);
    }

    /// <summary>What lies on the bet; 0 shows nothing.</summary>
    public decimal Bet
    {
        set => _heading.Remark = value > 0 ? $"bet {Utility.ConvertMoneyNormal(value)}" : null;
    }

    public IReadOnlyList<PayRow> Table { get; private set; } = [];

    public PayoutTableItem this[PayRow row] => _items[row];

    /// <summary>Puts another pay table in place of the present one.</summary>
    public void Show(IReadOnlyList<PayRow> table)
    {
        Table = table;
        _items.Clear();
        foreach (var row in table) _items[row] = new PayoutTableItem(row);
        Children.Clear();
        Children.AddRange([_heading, .. _items.Values]);
    }

    public void Reset()
    {
        foreach (var item in _items.Values) item.Reset();
    }
}
