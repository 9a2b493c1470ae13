using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.Boards;

/// <summary>A box of a board, tapped to bet on it. Its lettering is part of the felt; over it lies its <see cref="SlotLook"/>.</summary>
public abstract class BoardSlot : BetSpot
{
    static readonly Typeface _sans = new("fonts:Inter#Inter", weight: FontWeight.Medium);

    readonly Border _light = new() { IsVisible = false, UseLayoutRounding = false };
    readonly Border _deleteIcon = new()
    {
        Classes = { "pill" },
        Width = 26,
        Padding = default,
        Margin = new Thickness(-7),
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Top,
        IsVisible = false,
        Child = new Icon { Kind = IconKind.Close, Size = 20 },
    };

    Tween? _fade;

    protected BoardSlot(double radius)
    {
        _light.CornerRadius = new CornerRadius(radius);
        Overlay = new Panel { IsHitTestVisible = false, Children = { _light, _deleteIcon } };
        LogicalChildren.Add(Overlay);
        VisualChildren.Add(Overlay);
        RenderOptions.SetBitmapInterpolationMode(this, Avalonia.Media.Imaging.BitmapInterpolationMode.LowQuality);
    }

    /// <summary>Its last stake is stored under this number.</summary>
    public abstract int Number { get; }

    public Point Corner => Centre - new Vector(Width / 2, Height / 2);

    protected Panel Overlay { get; }

    protected static IBrush Lettering { get; } = new SolidColorBrush(FeltPrint.Ivory, .82);

    /// <summary>Draws what never changes, counted from the slot's corner.</summary>
    public abstract void Print(DrawingContext felt);

    /// <summary>The look while bets are laid.</summary>
    public virtual void ShowMode(BetMode mode) => _deleteIcon.IsVisible = Amount > 0 && mode == BetMode.Delete;

    public void Show(SlotLook? look)
    {
        _fade?.Stop();
        (_light.IsVisible, _light.Opacity) = (look is not null, 1);
        if (look is null) return;
        (_light.Background, _light.BorderBrush, _light.BorderThickness, _light.BoxShadow) = (look.Inside, look.Edge, new Thickness(look.EdgeWidth), look.Glow);
        _light.CacheMode = look.Glow.Count > 0 ? new BitmapCache() : null;
    }

    /// <summary>Lets the look fade: to a strength, then to the next one, and so on, each within so many seconds.</summary>
    public void Fade(Timeline timeline, double seconds, params double[] strengths)
    {
        _fade?.Stop();
        double[] way = [_light.Opacity, .. strengths];
        _fade = timeline.Tween(seconds * strengths.Length, p =>
        {
            int step = Math.Min((int)(p * strengths.Length), strengths.Length - 1);
            _light.Opacity = double.Lerp(way[step], way[step + 1], p * strengths.Length - step);
        }, Eases.Linear);
    }

    /// <param name="anchor">Which part of the text stands on the point: 0 its beginning, 1 its end.</param>
    protected static void PrintOdds(DrawingContext felt, string odds, Point baseline, double size, double anchor = .5, IBrush? ink = null)
    {
        var text = new FormattedText(odds, CultureInfo.InvariantCulture, FlowDirection.LeftToRight, _sans, size, ink ?? Palette.Get("GoldPrint"));
        felt.DrawText(text, baseline - new Vector(text.Width * anchor, text.Baseline));
    }
}
