/*
 * Shows one music track as a row with a toggle, a play button and a progress ring. A click starts
 * a sequence on the timeline passed in, which starts the music and then moves the ring until the
 * track's length has passed. The running sequence is the only record of whether this row plays,
 * and one method sets the whole look for both states.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Shell;

/// <summary>A track of the music: whether it is played in turn, and a button to hear it now.</summary>
public sealed class BackgroundSoundChooserItem : Panel
{
    /// <summary>
    /// Seconds between two moves of the ring.
    /// </summary>
    const double BetweenSteps = .25;

    readonly Timeline _timeline;
    readonly Arc _progress = new()
    {
        Width = 36,
        Height = 36,
        Margin = new Thickness(0, 0, -3, 0),
        HorizontalAlignment = HorizontalAlignment.Right,
    };

    Sequence? _playing;

    public BackgroundSoundChooserItem(Timeline timeline, int index, string name, bool isChosen)
    {
        (_timeline, Index) = (timeline, index);
        Toggle = new SettingPanelToggleItem { Content = name, Classes = { "quiet" } };
        Toggle.DoChoosen(isChosen);
        PlayPause = new IconButton { Icon = IconKind.Play, HorizontalAlignment = HorizontalAlignment.Right };
        // Later children are drawn on top, so the button lies above the ring.
        Children.AddRange([Toggle, _progress, PlayPause]);
    }

    public int Index { get; }

    public SettingPanelToggleItem Toggle { get; }

    public IconButton PlayPause { get; }

    public void OnClickPlayPause()
    {
        if (_playing is { IsRunning: true }) StopPlaying();
        else _playing = _timeline.Play(Play());
    }

    public void StopPlaying()
    {
        // Without this check, an idle row would silence music that it did not start.
        if (_playing is not { IsRunning: true }) return;
        _playing.Stop();
        SoundManager.GetInstance().StopBackgroundMusic();
        // Stopping cuts the sequence short, so the look is reset here and not left to its last
        // line.
        Show(isPlaying: false);
    }

    /// <summary>
    /// An iterator: nothing in it runs until the timeline steps it.
    /// </summary>
    IEnumerable<Wait> Play()
    {
        SoundManager.GetInstance().StopBackgroundMusic();
        double length = SoundManager.GetInstance().PlayBackgroundMusic(Index), start = _timeline.Now;
        Show(isPlaying: true);
        // A length of zero skips the loop, and the row returns to idle at once. In a track of 100
        // seconds, the ring stands at .25 after 25.
        while (_timeline.Now - start < length)
        {
            _progress.Part = (_timeline.Now - start) / length;
            yield return Wait.Seconds(BetweenSteps);
        }
        Show(isPlaying: false);
    }

    void Show(bool isPlaying)
    {
        _progress.Part = 0;
        PlayPause.Icon = isPlaying ? IconKind.Pause : IconKind.Play;
        PlayPause.Classes.Set("selected", isPlaying);
        Toggle.Classes.Set("lit", isPlaying);
    }

    /// <summary>How much of the track has been played, as a line round the button.</summary>
    sealed class Arc : Control
    {
        static readonly Pen _pen = new(new SolidColorBrush(Color.Parse("#E9CF96")), 2, lineCap: PenLineCap.Round);

        double _part;

        public double Part
        {
            set
            {
                _part = value;
                InvalidateVisual();
            }
        }

        public override void Render(DrawingContext context)
        {
            if (_part <= 0) return;
            // At a width of 36 the radius is 17; the 1 taken off is half the pen's width and keeps
            // the line inside the bounds.
            double radius = Bounds.Width / 2 - 1, angle = 2 * Math.PI * _part;
            var middle = new Point(Bounds.Width / 2, Bounds.Height / 2);
            var shape = new StreamGeometry();
            using (var pen = shape.Open())
            {
                pen.BeginFigure(middle - new Point(0, radius), isFilled: false);
                // Y grows downwards, hence the minus. A part of .25 gives a quarter turn, sine 1
                // and cosine 0, so the arc ends at three o'clock.
                var end = middle + new Point(radius * Math.Sin(angle), -radius * Math.Cos(angle));
                // Two arcs of this radius join the points; past half, the longer one is needed.
                pen.ArcTo(end, new Size(radius, radius), 0, isLargeArc: _part > .5, SweepDirection.Clockwise);
                pen.EndFigure(isClosed: false);
            }
            context.DrawGeometry(null, _pen, shape);
        }
    }
}
