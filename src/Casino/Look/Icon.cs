/*
 * Draws one of the outlines of IconOutlines, scaled to Size and set in the middle of the control.
 * Stroked shapes get a round pen and filled ones only the brush, both in Foreground.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>An icon in the colour of the text round it.</summary>
public sealed class Icon : Control
{
    public static readonly StyledProperty<IconKind> KindProperty = AvaloniaProperty.Register<Icon, IconKind>(nameof(Kind));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<Icon, double>(nameof(Size), 24);
    /// <summary>
    /// Shares the inherited property of text, so an icon without its own brush takes that of its
    /// surroundings.
    /// </summary>
    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<Icon>();

    static Icon()
    {
        AffectsRender<Icon>(KindProperty, ForegroundProperty);
        // Size decides the room asked for, so it needs a new layout; the kind and the brush only
        // need a new drawing.
        AffectsMeasure<Icon>(SizeProperty);
    }

    public IconKind Kind
    {
        get => GetValue(KindProperty);
        set => SetValue(KindProperty, value);
    }

    /// <summary>Width and height; 24 draws the outline as it was designed.</summary>
    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    protected override Size MeasureOverride(Size availableSize) => new(Size, Size);

    public override void Render(DrawingContext context)
    {
        var pen = new Pen(Foreground, 1.7, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round);
        // Scales first, then moves 0,0 to the middle. The pen is scaled too: at Size 48 its 1.7
        // becomes 3.4.
        using (context.PushTransform(Matrix.CreateScale(Size / 24, Size / 24) * Matrix.CreateTranslation(Bounds.Width / 2, Bounds.Height / 2)))
        {
            foreach (var (shape, isFilled) in IconOutlines.Of(Kind))
                context.DrawGeometry(isFilled ? Foreground : null, isFilled ? null : pen, shape);
        }
    }
}
