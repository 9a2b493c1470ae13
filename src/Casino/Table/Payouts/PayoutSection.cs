using Avalonia.Controls;

namespace Casino.Table.Payouts;

/// <summary>One bet's part of the payout panel: its name, what is staked, and its pay table.</summary>
public sealed class PayoutSection : StackPanel
{
    readonly SectionHeading _heading = new() { Classes = { "small" } };

    public PayoutSection(string name, IReadOnlyList<PayRow> table, BetSpot? spot = null)
    {
        (_heading.Text, Table, Spot) = (name, table, spot);
        Children.AddRange([_heading, .. table.Select(row => new PayoutTableItem(row))]);
        ShowStake();
    }

    public string Title => _heading.Text ?? "";

    public IReadOnlyList<PayRow> Table { get; }

    /// <summary>Where the bet lies, if it has a spot of its own.</summary>
    public BetSpot? Spot { get; }

    public IEnumerable<PayoutTableItem> Items => Children.OfType<PayoutTableItem>();

    /// <summary>Shows beside the name what lies on the bet's spot.</summary>
    public void ShowStake() => _heading.Remark = Spot?.Amount > 0 ? $"bet {Utility.ConvertMoneyNormal(Spot.Amount)}" : null;
}
