using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>
/// Marks the open bet spot: it glows, and a spark with a fading tail runs round it. Both come to rest when nobody
/// does anything, so that a waiting table draws no frames.
/// </summary>
public sealed class BaseTrailController : SceneControl
{
    const double RoundSeconds = 2.4, BreathSeconds = 1.6, RestAfter = 30, TailDegrees = 170;
    const int Breaths = 3, TailPieces = 34;

    readonly TrailSpark _spark = new();
    readonly Image _glow = new() { Stretch = Stretch.Fill };
    Tween? _running;
    double _angle;

    public BaseTrailController()
    {
        IsVisible = IsHitTestVisible = false;
        Content = new Panel { Children = { _glow, _spark } };
    }

    /// <summary>Opens a spot. The spark keeps its angle and goes on round the new ring.</summary>
    public void MoveToPos(BetSpot spot)
    {
        bool isWide = spot.Ring.AspectRatio > 1.5;
        string glow = isWide ? "glow-spot-wide" : "glow-spot";
        double scale = spot.Ring.Height / 108;
        Width = (isWide ? 272 : 164) * scale;
        Height = 164 * scale;
        _glow.Source = Pictures.Current.Get(glow);
        _spark.Radii = spot.Ring / 2;
        FramePanel.SetCentre(this, spot.Middle);
        Timeline.Stop();
        _running = null;
        IsVisible = true;
        Breathe(Breaths);
        Run();
    }

    public void Dissmiss() => IsVisible = false;

    /// <summary>Somebody is there: the spark runs on.</summary>
    public void Wake()
    {
        if (IsVisible && _running is not { IsRunning: true }) Run();
    }

    void Run()
    {
        double from = _angle;
        _running = Timeline.Tween(RestAfter, p => _spark.Show(_angle = from - p * RestAfter / RoundSeconds * 360), Eases.Linear);
    }

    void Breathe(int times)
    {
        if (times == 0) return;
        Timeline.Tween(BreathSeconds, p => _glow.Opacity = .8 - .2 * Math.Cos(2 * Math.PI * p + Math.PI), Eases.Linear, then: () => Breathe(times - 1));
    }

    /// <summary>The spark and its tail, drawn anew for each angle.</summary>
    sealed class TrailSpark : Control
    {
        static readonly Color _light = Color.Parse("#FFFCF2"), _glowColour = Color.Parse("#F5DA9E");
        static readonly IPen[] _tail =
        [
            .. Enumerable.Range(0, TailPieces).Select(i => (double)i / TailPieces)
                .Select(p => new Pen(new SolidColorBrush(_glowColour, Math.Pow(1 - p, 1.6)), 7 - 4 * p, lineCap: PenLineCap.Flat)),
        ];

        double _degrees;

        public Size Radii { get; set; }

        public void Show(double degrees)
        {
            _degrees = degrees;
            InvalidateVisual();
        }

        public override void Render(DrawingContext context)
        {
            for (int i = TailPieces - 1; i >= 0; i--)
                context.DrawLine(_tail[i], At(_degrees + i * TailDegrees / TailPieces), At(_degrees + (i + 1.15) * TailDegrees / TailPieces));
            context.DrawEllipse(new SolidColorBrush(_glowColour, .35), null, At(_degrees), 9, 9);
            context.DrawEllipse(new SolidColorBrush(_light), null, At(_degrees), 5, 5);
        }

        Point At(double degrees)
        {
            double angle = degrees * Math.PI / 180;
            return Bounds.Center + new Vector(Radii.Width * Math.Cos(angle), Radii.Height * Math.Sin(angle));
        }
    }
}
