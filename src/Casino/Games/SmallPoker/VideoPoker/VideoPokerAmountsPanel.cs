/*
 * Builds one line per row of the pay table, a name with an amount that can count up, and refreshes
 * the amounts when the bet changes. UpdateMultiHand pairs amounts and rows by position, so
 * VideoPokerPayTables.For has to give the same rows in the same order for any credit count.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>The small pay table beside several hands: what each hand pays at the present bet.</summary>
public sealed class VideoPokerAmountsPanel : Decorator
{
    readonly List<MoneyRunAnimation> _amounts = [];

    public VideoPokerAmountsPanel()
    {
        var rows = new StackPanel { Margin = new Thickness(0, 8, 0, 11) };
        foreach (var row in VideoPokerPayTables.For(1))
        {
            _amounts.Add(new() { FontSize = 16.5, FontWeight = FontWeight.SemiBold, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Center });
            rows.Children.Add(new Panel { Children = { new PayoutRow { Text = row.Name }, _amounts[^1] } });
        }
        Child = new SidePanel { Classes = { "fixed" }, Title = "Payouts", Width = 300, Content = rows };
    }

    public void UpdateMultiHand(int creditCount)
    {
        foreach (var (amount, row) in _amounts.Zip(VideoPokerPayTables.For(creditCount)))
        {
            // An amount still at 0 is set at once, so the first figures do not run up from
            // nothing; later changes are animated.
            if (amount.GetCurrentMoneyValue() == 0) amount.UpdateMoneyNoAnim(row.Odds.Back(creditCount));
            else amount.UpdateMoneyValue(row.Odds.Back(creditCount));
        }
    }
}
