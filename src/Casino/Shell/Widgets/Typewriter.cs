using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Shell.Widgets;

/// <summary>Lets a text come and go letter by letter. The pace is 1 for twenty letters a second.</summary>
public static class Typewriter
{
    const double LettersPerSecond = 20, BetweenTaps = .05;

    /// <summary>Makes the block keep the room of its whole text, so that nothing moves while letters come or go.</summary>
    public static void KeepRoom(TextBlock block, TextAlignment alignment)
    {
        (block.Width, block.TextAlignment) = (double.NaN, alignment);
        block.Measure(Avalonia.Size.Infinity);
        (block.Width, block.Height) = (Math.Ceiling(block.DesiredSize.Width), block.DesiredSize.Height);
    }

    /// <summary>Empties the block and types its text anew, to the sound of keys.</summary>
    public static IEnumerable<Wait> Type(TextBlock block, double pace, Timeline timeline)
    {
        string text = block.Text ?? "";
        block.Text = "";
        double lastTap = timeline.Now;
        for (int count = 1; count <= TextMarks.Strip(text).Length; count++)
        {
            yield return OneLetter(pace);
            block.Text = TextMarks.Cut(text, ..count);
            if (timeline.Now - lastTap <= BetweenTaps) continue;
            lastTap = timeline.Now;
            SoundManager.PlaySoundEffect(AudioName.KEYBOARD_TYPING);
        }
    }

    /// <summary>Takes letters away from both ends.</summary>
    public static IEnumerable<Wait> Shrink(TextBlock block, double pace, Action then)
    {
        string text = block.Text ?? "";
        for (int cut = 1; cut < TextMarks.Strip(text).Length - cut; cut++)
        {
            yield return OneLetter(pace);
            block.Text = TextMarks.Cut(text, cut..^cut);
        }
        yield return OneLetter(pace);
        then();
    }

    static Wait OneLetter(double pace) => Wait.Seconds(1 / (LettersPerSecond * pace));
}
