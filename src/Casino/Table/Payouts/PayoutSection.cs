using Avalonia.Controls;

namespace Casino.Table.Payouts;

/// <summary>One bet's part of the payout panel: its name, what is staked, and its pay table.</summary>
public sealed class PayoutSection : StackPanel
{
    readonly SectionHeading _heading = new() { Classes = { "small" } };

    public PayoutSection(string name, IReadOnlyList<PayRow> table, params IReadOnlyList<BetSpot> spots)
    {
        (_heading.Text, Table, Spots) = (name, table, spots);
        _heading.IsVisible = name.Length > 0;
        Children.AddRange([_heading, .. table.Select(row => new PayoutTableItem(row))]);
        ShowStake();
    }

    public string Title => _heading.Text ?? "";

    /// <summary>A short name, with which the section gets a button below the panel's title that brings it into sight.</summary>
    public string? Tab { get; init; }

    public IReadOnlyList<PayRow> Table { get; }

    /// <summary>Where the bet lies, if it has spots of its own.</summary>
    public IReadOnlyList<BetSpot> Spots { get; }

    public IEnumerable<PayoutTableItem> Items => Children.OfType<PayoutTableItem>();

    /// <summary>Shows beside the name what lies on the bet's spots.</summary>
    public void ShowStake() => _heading.Remark = Spots.Sum(spot => spot.Amount) is > 0 and var stake ? $"bet {Utility.ConvertMoneyNormal(stake)}" : null;
}
