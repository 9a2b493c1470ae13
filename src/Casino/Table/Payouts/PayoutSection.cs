using Avalonia.Controls;

namespace Casino.Table.Payouts;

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

    public IReadOnlyList<PayRow> Table { get; private set; } = [];

    public PayoutTableItem this[PayRow row] => _items[row];

    /// <summary>Shows beside the name what lies on the bet's spot.</summary>
    public void Follow(BetSpot spot) =>
        spot.AmountChanged += amount => _heading.Remark = amount > 0 ? $"bet {Utility.ConvertMoneyNormal(amount)}" : null;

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
