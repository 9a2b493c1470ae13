/*
 * Draws one flat chip at a fixed size, its shadow first and the face over it, with the picture
 * that ChipSpriteHolder picks for Money.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Chips;

/// <summary>A chip seen from above, as it lies in the tray.</summary>
public sealed class ChipFace : Control
{
    public const double Size = 78;

    public static readonly StyledProperty<long> MoneyProperty = AvaloniaProperty.Register<ChipFace, long>(nameof(Money));

    /// <summary>
    /// Without this a new Money would leave the old picture standing.
    /// </summary>
    static ChipFace() => AffectsRender<ChipFace>(MoneyProperty);

    public ChipFace()
    {
        Width = Height = Size;
        RenderOptions.SetBitmapInterpolationMode(this, Avalonia.Media.Imaging.BitmapInterpolationMode.HighQuality);
    }

    public long Money
    {
        get => GetValue(MoneyProperty);
        set => SetValue(MoneyProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        // The shadow's measures fit a chip 82 wide: at 78 its 130 shrinks to about 123.7, and it
        // starts some 22.8 left of the control.
        const double scale = Size / 82;
        var shadow = new Size(130 * scale, 130 * scale);
        Pictures.Current.Draw(context, "chip-shadow", new Rect(new Point(Size / 2 - 65 * scale, Size * .35 - 45 * scale), shadow));
        Pictures.Current.Draw(context, $"chips/flat/{ChipSpriteHolder.GetChipSprite(Money)}", new Rect(0, 0, Size, Size));
    }
}
