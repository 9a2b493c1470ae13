using Avalonia.Controls;

namespace Casino.Table.Captions;

/// <summary>
/// The dark line between dealer and board. Whoever has something to say says it here, one thing at a time: the
/// latest covers what was there before.
/// </summary>
public sealed class Band : SceneControl
{
    const double GiveWay = .12;

    readonly Panel _lines = new();
    BandLine? _current;

    public Band()
    {
        IsHitTestVisible = false;
        Content = _lines;
    }

    /// <summary>Says something within so many seconds.</summary>
    public BandLine Show(string text, double seconds, bool isWin)
    {
        // The surfaces cross-fade, the words do not: the old ones are gone before the new ones come.
        double handOver = _lines.Children.Count > 0 ? Math.Min(GiveWay, seconds / 3) : 0;
        foreach (var line in _lines.Children.OfType<BandLine>()) line.Silence(handOver);
        _current?.FadeTo(0, GiveWay, delay: seconds, then: Remove(_current));
        _current = new BandLine { Timeline = Timeline, Text = text, IsWin = isWin, Opacity = 0 };
        _lines.Children.Add(_current);
        _current.FadeTo(1, seconds);
        if (handOver > 0) _current.SpeakAfter(handOver);
        return _current;
    }

    /// <summary>True while a line is the one that is shown.</summary>
    public bool Carries(BandLine line) => line == _current;

    /// <summary>Takes back what was said; nothing happens when the band has gone on to something else.</summary>
    public void Hide(BandLine? line, double seconds)
    {
        if (line is null || !Carries(line)) return;
        _current = null;
        line.FadeTo(0, seconds, then: Remove(line));
    }

    Action Remove(BandLine line) => () => _lines.Children.Remove(line);
}
