/*
 * Turns the rows of a page into controls, a SectionHeading for a heading and a StatInfoItem for
 * the others. Each Show replaces the whole list.
 */
using Avalonia.Controls;

namespace Casino.Stats.Pages;

/// <summary>Rows of statistics, one below the other.</summary>
public sealed class StatRowList : StackPanel
{
    public StatRowList() => Grid.SetIsSharedSizeScope(this, true);

    public void Show(IEnumerable<StatRow> rows, double rowHeight, double captionWidth)
    {
        // Must come before Clear, after which the old items can no longer be reached here to stop
        // their counting.
        foreach (var old in Children.OfType<StatInfoItem>()) old.Timeline.Stop();
        Children.Clear();
        foreach (var row in rows)
        {
            if (row is StatRow.Heading)
            {
                Children.Add(new SectionHeading { Text = row.Caption, Classes = { "small" }, Height = 50 });
                continue;
            }
            var item = new StatInfoItem { Height = rowHeight, CaptionWidth = captionWidth };
            Children.Add(item);
            // Whole is passed, not Total, so 5 out of a recorded 4 reads 5/5.
            if (row is StatRow.Counted counted) item.SetInfo(row.Caption, counted.Count, counted.Whole, counted.Percent);
            if (row is StatRow.Amount amount) item.ShowBasic(row.Caption, amount.Value, amount.IsMoney);
            if (row is StatRow.Amount { IsGold: true }) item.Foreground = Palette.Get("GoldLight");
        }
    }
}
