/*
 * Turns a text in a small markup into controls stacked in one panel. Setting Text clears the old
 * controls, cuts the new text into blocks of lines, and makes a control from each block by how its
 * first line begins. Top headings are also kept in a list, so that a caller can find a section by
 * its index. Paragraph handles the bold marks for list items and table cells too, while
 * FirstSentence uses the same cutting without making controls.
 */
using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Span = Avalonia.Controls.Documents.Run;

namespace Casino.Shell.Rules;

/// <summary>
/// A text to read, in a small part of Markdown: <c># Heading</c>, <c>## Subheading</c>, paragraphs, <c>- bullets</c>,
/// <c>1. steps</c>, <c>**bold**</c>, and tables of two columns whose first row is their head.
/// </summary>
public sealed partial class RuleText : StackPanel
{
    readonly List<TextBlock> _headings = [];

    public RuleText() => Spacing = 14;

    public string Text
    {
        get;
        set
        {
            field = value;
            _headings.Clear();
            Children.Clear();
            foreach (var block in Blocks(value)) Children.Add(Make(block));
        }
    } = "";

    /// <summary>The top headings, in their order.</summary>
    public IReadOnlyList<TextBlock> Headings => _headings;

    /// <summary>The sentence that a text begins with, without its marks and its full stop.</summary>
    public static string FirstSentence(string text) =>
        string.Join(' ', Blocks(text).FirstOrDefault(block => block[0][0] != '#') ?? []).Replace("**", "").Split(". ")[0].TrimEnd('.');

    /// <summary>A block ends at an empty line; a heading is one of its own.</summary>
    static IEnumerable<List<string>> Blocks(string text)
    {
        List<string> block = [];
        // The added empty line flushes the last block. Trimming drops indentation and a carriage
        // return, so an indented line still continues its bullet.
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries).Append(""))
        {
            if (block.Count > 0 && (line == "" || line[0] == '#' || block[0][0] == '#' || BeginsOtherKind(line, block[0])))
            {
                yield return block;
                block = [];
            }
            if (line != "") block.Add(line);
        }
    }

    /// <summary>
    /// True when just one of the two is a table row, or when a list starts after something else. "-
    /// a" after a sentence begins a block; "- b" or a plain line after "- a" does not.
    /// </summary>
    static bool BeginsOtherKind(string line, string first) =>
        line[0] == '|' != (first[0] == '|') || ListMark().IsMatch(line) && !ListMark().IsMatch(first);

    Control Make(List<string> block) => block[0][0] switch
    {
        '#' => Heading(block[0].TrimStart('#', ' '), isTop: !block[0].StartsWith("##", StringComparison.Ordinal)),
        '|' => PayTable(block),
        _ when ListMark().IsMatch(block[0]) => List(block),
        _ => Paragraph(string.Join(' ', block)),
    };

    /// <summary>
    /// Children does not hold the new heading yet, so a count of 0 means that it opens the text and
    /// needs no gap above. Elsewhere its margins add to the spacing of 14: 14 + 18 = 32 above a top
    /// heading, 14 - 6 = 8 below.
    /// </summary>
    SerifText Heading(string text, bool isTop)
    {
        var heading = new SerifText
        {
            Text = text,
            FontSize = isTop ? 21 : 18.5,
            TextWrapping = TextWrapping.Wrap,
            Foreground = Palette.Get(isTop ? "Heading" : "Ivory"),
            Margin = new Thickness(0, Children.Count == 0 ? 0 : isTop ? 18 : 6, 0, -6),
        };
        if (isTop) _headings.Add(heading);
        return heading;
    }

    static TextBlock Paragraph(string text)
    {
        var paragraph = new TextBlock { Classes = { "reading" } };
        // Splitting at the double stars puts the bold parts at odd indexes: "a **b** c" has b at
        // 1. A text that begins bold yields an empty part 0, so the count still holds.
        foreach (var (index, part) in text.Split("**").Index())
        {
            paragraph.Inlines!.Add(index % 2 == 0
                ? new Span(part)
                : new Span(part) { FontWeight = FontWeight.SemiBold, Foreground = Palette.Get("Ivory") });
        }
        return paragraph;
    }

    static StackPanel List(List<string> lines)
    {
        var list = new StackPanel { Spacing = 6 };
        List<string> items = [];
        foreach (string line in lines)
        {
            // The block's first line carries a mark, as Make has checked, so a line without one
            // finds an item to join.
            if (ListMark().IsMatch(line)) items.Add(line);
            else items[^1] += " " + line;
        }
        foreach (string item in items)
        {
            string mark = ListMark().Match(item).Value;
            var text = Paragraph(item[mark.Length..]);
            text.Margin = new Thickness(28, 0, 0, 0);
            list.Children.Add(new Panel { Children = { char.IsDigit(mark[0]) ? Number(mark.TrimEnd('.', ' ')) : Bullet(), text } });
        }
        return list;
    }

    static Control Number(string number) => new TextBlock
    {
        Text = number,
        Classes = { "reading" },
        Margin = new Thickness(3, 0, 0, 0),
        FontWeight = FontWeight.SemiBold,
        Foreground = Palette.Get("GoldPrint"),
    };

    static Control Bullet() => new Polygon
    {
        Points = [new(4, 0), new(8, 4), new(4, 8), new(0, 4)],
        Margin = new Thickness(4, 10, 0, 0),
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
        Fill = Palette.Get("Gold"),
    };

    static Border PayTable(List<string> lines)
    {
        var rows = new StackPanel();
        // The line of dashes trims to nothing and is dropped before the counting, so 0 is the head
        // and 1 the first row below it.
        foreach (var (index, line) in lines.Where(line => line.Trim('|', '-', ':', ' ') != "").Index())
        {
            string[] cells = line.Trim('|').Split('|', 2, StringSplitOptions.TrimEntries);
            TextBlock name = Paragraph(cells[0]), pays = Paragraph(cells.ElementAtOrDefault(1) ?? "");
            pays.MaxWidth = 330;
            pays.Margin = new Thickness(24, 0, 0, 0);
            pays.TextAlignment = TextAlignment.Right;
            pays.FontWeight = FontWeight.Medium;
            pays.Foreground = Palette.Get("GoldLight");
            // The last child of a DockPanel fills what is left, so pays is docked and stands
            // before name among the children.
            DockPanel.SetDock(pays, Dock.Right);
            if (index == 0)
            {
                name.FontSize = pays.FontSize = 15;
                name.FontWeight = FontWeight.Medium;
                name.Foreground = pays.Foreground = Palette.Get("Ivory55");
            }
            rows.Children.Add(new Border
            {
                Padding = new Thickness(0, 4),
                BorderThickness = new Thickness(0, index == 0 ? 0 : 1, 0, 0),
                BorderBrush = Palette.Get(index == 1 ? "Hairline" : "Ivory7"),
                Child = new DockPanel { Children = { pays, name } },
            });
        }
        return new Border
        {
            MinWidth = 480,
            Margin = new Thickness(0, 2),
            Padding = new Thickness(20, 6),
            CornerRadius = new CornerRadius(10),
            HorizontalAlignment = HorizontalAlignment.Left,
            Background = Palette.Get("Ivory3"),
            Child = rows,
        };
    }

    /// <summary>
    /// The space is required, so "-5" begins no list, and neither does a number of three digits.
    /// </summary>
    [GeneratedRegex(@"^(-|[0-9]{1,2}\.) +")]
    private static partial Regex ListMark();
}
