using System.Globalization;
using System.Text.RegularExpressions;

namespace Casino.Look;

/// <summary>Reads texts in which &lt;b&gt;, &lt;color=…&gt; and &lt;size=…&gt; mark words. A mark that is not closed lasts to the end.</summary>
public static partial class TextMarks
{
    /// <summary>The size that counts as the text's own.</summary>
    const double UsualSize = GameSetting.DefaultDialogItemFontSize;

    public static bool AreIn(string text) => Mark().IsMatch(text);

    /// <summary>The text as it is read.</summary>
    public static string Strip(string text) => Mark().Replace(text, "");

    /// <summary>Keeps some of the letters that are read, and all marks: for a text that is typed in or shrinks.</summary>
    public static string Cut(string text, Range letters)
    {
        var (start, length) = letters.GetOffsetAndLength(Strip(text).Length);
        int place = -1;
        return MarkOrLetter().Replace(text, found => found.Length > 1 || ++place >= start && place < start + length ? found.Value : "");
    }

    /// <summary>The text in pieces of one style. A colour is a name of the <see cref="Palette"/>; null is the text's own.</summary>
    internal static IEnumerable<(string Text, bool IsBold, string? Colour, double Scale)> Split(string text)
    {
        (bool isBold, string? colour, double scale) = (false, null, 1);
        foreach (string part in Mark().Split(text).Where(part => part != ""))
        {
            if (!AreIn(part)) yield return (part, isBold, colour, scale);
            else if (part is "<b>" or "</b>") isBold = part == "<b>";
            else if (part == "</color>") colour = null;
            else if (part == "</size>") scale = 1;
            else if (part.StartsWith("<color=", StringComparison.Ordinal)) colour = HouseColour(part[7..^1]);
            else scale = Math.Max(1, int.Parse(part[6..^1], CultureInfo.InvariantCulture)) / UsualSize;
        }
    }

    /// <summary>Losses are marked #FF0000 and shown quietly. Every other colour is the house's one accent, gold.</summary>
    static string HouseColour(string colour) => colour.StartsWith("#FF0000", StringComparison.OrdinalIgnoreCase) ? "IvoryQuiet" : "GoldLight";

    const string AnyMark = "</?b>|<color=[^>]*>|</color>|<size=[0-9]{1,3}>|</size>";

    [GeneratedRegex($"({AnyMark})")]
    private static partial Regex Mark();

    [GeneratedRegex($"{AnyMark}|.", RegexOptions.Singleline)]
    private static partial Regex MarkOrLetter();
}
