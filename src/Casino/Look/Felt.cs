/*
 * Paints the table's background once into a bitmap and then copies that to the screen. Render
 * compares the control's size in screen pixels with the size last drawn and starts anew when they
 * differ: ground and print first, then grain, then light and rail. A change to one of the
 * control's own properties clears the remembered size, so the next Render redraws everything. The
 * print goes by the middle of the frame and the rail by the foot of the control, so they move
 * apart in a window taller than the frame's shape.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Casino.Look;

/// <summary>The table's ground: felt with its printed rule line, the lamp's light, and the rail. One bitmap per window size.</summary>
public sealed class Felt : Control
{
    public static readonly StyledProperty<FeltColour> ColourProperty = AvaloniaProperty.Register<Felt, FeltColour>(nameof(Colour));
    public static readonly StyledProperty<double> HueProperty = AvaloniaProperty.Register<Felt, double>(nameof(Hue));
    /// <summary>
    /// The default has no text and prints nothing. A FeltArc altered in place raises no property
    /// change and leaves the bitmap as it is; assign a different one to have it printed.
    /// </summary>
    public static readonly StyledProperty<FeltArc> RuleLineProperty = AvaloniaProperty.Register<Felt, FeltArc>(nameof(RuleLine), new FeltArc());
    public static readonly StyledProperty<FeltArc?> GoldArcProperty = AvaloniaProperty.Register<Felt, FeltArc?>(nameof(GoldArc));
    public static readonly StyledProperty<Action<DrawingContext>?> OwnPrintProperty = AvaloniaProperty.Register<Felt, Action<DrawingContext>?>(nameof(OwnPrint));

    /// <summary>
    /// The number of the FeltColour picks the row, so both must keep the same order: Midnight is 4
    /// and takes the fifth row. Within a row, each colour belongs to the entry of _stops at the
    /// same index, from the middle outwards.
    /// </summary>
    static readonly string[][] _gradients =
    [
        ["#2E774D", "#1B5B39", "#0E3A25", "#06190F"],
        ["#2C6E77", "#1A5159", "#0E3439", "#06171A"],
        ["#88353F", "#68212C", "#42131C", "#1D080C"],
        ["#69406C", "#4E2B53", "#321A36", "#160B18"],
        ["#365A8C", "#23426D", "#152946", "#09121F"],
        ["#52626B", "#394750", "#232D34", "#0F1417"],
    ];

    static readonly double[] _stops = [0, .38, .78, 1];

    RenderTargetBitmap? _drawn;
    /// <summary>
    /// Kept apart from the bitmap so that 0 × 0 can mark it as stale; Render turns back below 1 ×
    /// 1, so that value never matches.
    /// </summary>
    PixelSize _drawnSize;

    static Felt() => AffectsRender<Felt>(ColourProperty, HueProperty, RuleLineProperty, GoldArcProperty, OwnPrintProperty);

    public FeltColour Colour
    {
        get => GetValue(ColourProperty);
        set => SetValue(ColourProperty, value);
    }

    /// <summary>Degrees by which the colour is turned.</summary>
    public double Hue
    {
        get => GetValue(HueProperty);
        set => SetValue(HueProperty, value);
    }

    /// <summary>Large golden words above the rule line.</summary>
    public FeltArc? GoldArc
    {
        get => GetValue(GoldArcProperty);
        set => SetValue(GoldArcProperty, value);
    }

    /// <summary>The table's main rule, printed on an arc between dealer and board.</summary>
    public FeltArc RuleLine
    {
        get => GetValue(RuleLineProperty);
        set => SetValue(RuleLineProperty, value);
    }

    /// <summary>Draws, in units of the frame, what else is printed and never changes. As part of the bitmap it costs a frame nothing.</summary>
    public Action<DrawingContext>? OwnPrint
    {
        get => GetValue(OwnPrintProperty);
        set => SetValue(OwnPrintProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        double density = Pictures.Current.Density;
        // With 1920 × 1080 units and a density of 4/3 this gives 2560 × 1440.
        var pixels = new PixelSize((int)Math.Round(Bounds.Width * density), (int)Math.Round(Bounds.Height * density));
        if (pixels.Width < 1 || pixels.Height < 1) return;
        if (_drawn is null || _drawnSize != pixels)
        {
            _drawn?.Dispose();
            _drawn = new RenderTargetBitmap(pixels);
            _drawnSize = pixels;
            // Disposed at the end of this block, so the drawing is complete before the bitmap is
            // copied below.
            using var canvas = _drawn.CreateDrawingContext();
            // The scale lets the ground be drawn in units of the frame; the grain between the two
            // scaled steps goes by pixels and covers the print as well.
            using (canvas.PushTransform(Matrix.CreateScale(density, density))) DrawGround(canvas, Bounds.Size);
            DrawGrain(canvas, pixels);
            using (canvas.PushTransform(Matrix.CreateScale(density, density))) DrawLightAndRail(canvas, Bounds.Size);
        }
        context.DrawImage(_drawn, new Rect(_drawn.Size), new Rect(Bounds.Size));
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // AffectsRender only asks for another Render, which would copy the old bitmap again if the
        // size were not cleared here.
        if (change.Property.OwnerType == typeof(Felt)) _drawnSize = default;
    }

    void DrawGround(DrawingContext canvas, Size size)
    {
        var ground = new RadialGradientBrush
        {
            Center = new RelativePoint(.5, .4, RelativeUnit.Relative),
            GradientOrigin = new RelativePoint(.5, .4, RelativeUnit.Relative),
            RadiusX = new RelativeScalar(.62, RelativeUnit.Relative),
            RadiusY = new RelativeScalar(.8, RelativeUnit.Relative),
        };
        for (int i = 0; i < _stops.Length; i++)
            ground.GradientStops.Add(new GradientStop(Turned(Color.Parse(_gradients[(int)Colour][i])), _stops[i]));
        canvas.FillRectangle(ground, new Rect(size));
        using (canvas.PushTransform(Matrix.CreateTranslation(FramePanel.MiddleOf(size))))
        {
            if (GoldArc is not null) FeltPrint.DrawGoldArc(canvas, GoldArc);
            // Empty text must not get through: DrawRuleLine measures the words by their last
            // letter.
            if (RuleLine.Text.Length > 0) FeltPrint.DrawRuleLine(canvas, RuleLine);
            OwnPrint?.Invoke(canvas);
        }
    }

    Color Turned(Color colour)
    {
        var hsl = colour.ToHsl();
        // Since % keeps the sign in C#, 360 is added first: 10 turned by -30 gives 340, not -20.
        // This holds for turns down to -360.
        return HslColor.ToRgb((hsl.H + Hue + 360) % 360, hsl.S, hsl.L);
    }

    /// <summary>One pixel of the wool is one pixel of the screen, never stretched.</summary>
    static void DrawGrain(DrawingContext canvas, PixelSize pixels)
    {
        var grain = Pictures.Current.Get("felt/grain");
        for (int x = 0; x < pixels.Width; x += grain.PixelSize.Width)
            for (int y = 0; y < pixels.Height; y += grain.PixelSize.Height)
                canvas.DrawImage(grain, new Rect(grain.Size), new Rect(new Point(x, y), grain.Size));
    }

    static void DrawLightAndRail(DrawingContext canvas, Size size)
    {
        void Stretch(string name, Rect place)
        {
            var picture = Pictures.Current.Get(name);
            canvas.DrawImage(picture, new Rect(picture.Size), place);
        }
        Stretch("felt/light", new Rect(size));
        // Zero in a frame of 1080, 120 in a panel 1200 high. The shadow ends where the rail begins
        // (928 + 34 = 962), and the rail ends at the lower edge (962 + 118 = 1080).
        double foot = size.Height - FrameHost.FrameHeight;
        Stretch("rail-shadow", new Rect(0, foot + 928, size.Width, 34));
        Stretch("rail", new Rect(0, foot + 962, size.Width, 118));
    }
}
