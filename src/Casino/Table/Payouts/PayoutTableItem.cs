using Avalonia.Controls;

namespace Casino.Table.Payouts;

/// <summary>One row of the payout panel.</summary>
public sealed class PayoutTableItem : Decorator
{
    readonly PayoutRow _row;

    public PayoutTableItem(PayRow row)
    {
        Child = _row = new PayoutRow { Text = row.Name };
        UpdateTextPayout(row.Payout);
    }

    public void UpdateTextPayout(int value) => (_row.Figure, _row.Unit) = value > 0 ? ($"{value}", "to 1") : (null, "lost");

    public void HightLight(bool isWin)
    {
        _row.Classes.Set("won", isWin);
        _row.Classes.Set("lost", !isWin);
    }

    public void Reset() => _row.Classes.RemoveAll(["won", "lost"]);
}
