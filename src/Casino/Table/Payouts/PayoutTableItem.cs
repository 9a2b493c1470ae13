/*
 * Draws one pay row and marks it after a hand. The style classes "won" and "lost" are its only
 * state of that: HightLight sets them, IsLit reads them and Reset removes both.
 */
using Avalonia.Controls;

namespace Casino.Table.Payouts;

/// <summary>One row of the payout panel.</summary>
public sealed class PayoutTableItem : Decorator
{
    readonly PayoutRow _row;

    public PayoutTableItem(PayRow row)
    {
        Row = row;
        Child = _row = new PayoutRow { Text = row.Name, Figure = row.Odds.Figure, Unit = row.Odds.Unit };
    }

    public PayRow Row { get; }

    public bool IsLit => _row.Classes.Contains("won") || _row.Classes.Contains("lost");

    /// <summary>
    /// Setting one class clears the other, so a row won before and lost now shows only the loss.
    /// </summary>
    public void HightLight(bool isWin)
    {
        _row.Classes.Set("won", isWin);
        _row.Classes.Set("lost", !isWin);
    }

    public void Reset() => _row.Classes.RemoveAll(["won", "lost"]);
}
