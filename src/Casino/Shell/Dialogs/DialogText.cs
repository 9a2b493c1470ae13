/*
 * Turns a marked message into styled runs of a TextBlock. Write splits it at the marks: words
 * become runs in the current weight, colour and size, and marks change that state for the words
 * after them. A message without marks goes straight into Text.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using TextRun = Avalonia.Controls.Documents.Run;

namespace Casino.Shell.Dialogs;

/// <summary>
/// Messages in which &lt;b&gt;, &lt;color=…&gt; and &lt;size=…&gt; mark words. The program has one accent: whatever
/// colour a mark names, it is gold.
/// </summary>
static partial class DialogText
{
    public static bool HasMarks(string message) => Marks().IsMatch(message);

    public static void Write(TextBlock block, string message)
    {
        block.Inlines = [];
        block.Text = HasMarks(message) ? null : message;
        if (block.Text is not null) return;
        // Flags, not a stack: a closing mark returns to the block's own look, even inside another
        // mark of its kind.
        bool isBold = false, isGold = false;
        // Sizes build on block.FontSize, so set that before the call. A mark of half
        // DefaultDialogItemFontSize halves it.
        double size = block.FontSize;
        // The pattern's capturing group makes Split return the marks along with the words.
        foreach (string part in Marks().Split(message))
        {
            if (!HasMarks(part))
            {
                var run = new TextRun(part) { FontSize = size, FontWeight = isBold ? FontWeight.SemiBold : block.FontWeight };
                if (isGold) run.Foreground = Palette.Get("GoldLight");
                block.Inlines.Add(run);
            }
            else if (part.EndsWith("b>", StringComparison.Ordinal)) isBold = part[1] != '/';
            else if (part.Contains("color", StringComparison.Ordinal)) isGold = part[1] != '/';
            else size = part[1] == '/' ? block.FontSize : block.FontSize * int.Parse(part[6..^1], CultureInfo.InvariantCulture) / GameSetting.DefaultDialogItemFontSize;
        }
        AutomationProperties.SetName(block, block.Inlines.Text);
    }

    [GeneratedRegex(@"(</?b>|<color=[^>]*>|</color>|<size=\d{1,3}>|</size>)")]
    private static partial Regex Marks();
}
