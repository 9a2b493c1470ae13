/*
 * Draws one selectable card back as a button that paints its whole face itself. The owner sets
 * CardBackItemName, which picks the picture and the automation identifier, and calls DoHightLight
 * to turn the outline on or off; Render combines both with the pointer state.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Media.Immutable;

namespace Casino.Cards;

/// <summary>A card back to choose. The chosen one is outlined like a card that counts.</summary>
public sealed class CustomCardPanelScrollviewItem : Button
{
    static readonly IBrush _hovered = new ImmutableSolidColorBrush(Colors.White, .1), _pressed = new ImmutableSolidColorBrush(Colors.Black, .18);

    string _cardBackItemName = GameSetting.DEFAULT_CARD_BACK_NAME;

    /// <summary>
    /// Render reads these two properties, so a change in either must cause a redraw.
    /// </summary>
    static CustomCardPanelScrollviewItem() => AffectsRender<CustomCardPanelScrollviewItem>(IsPointerOverProperty, IsPressedProperty);

    public CustomCardPanelScrollviewItem()
    {
        (Width, Height) = (94, 94 * CardsSpriteHolder.Height);
        RenderOptions.SetBitmapInterpolationMode(this, BitmapInterpolationMode.HighQuality);
    }

    public string CardBackItemName
    {
        get => _cardBackItemName;
        set
        {
            _cardBackItemName = value;
            AutomationProperties.SetAutomationId(this, $"back-{value}");
        }
    }

    public bool IsHightLighted { get; private set; }

    // It draws itself: no theme gives it a face.
    protected override Type StyleKeyOverride => typeof(CustomCardPanelScrollviewItem);

    public void DoHightLight(bool isHightLight)
    {
        // The flag is a plain property that Avalonia does not watch, so the redraw is requested by
        // hand.
        IsHightLighted = isHightLight;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        var card = new Rect(Bounds.Size);
        CardsSpriteHolder.DrawCard(context, CardsSpriteHolder.GetBackSprite(CardBackItemName), card);
        double corner = card.Width * CardsSpriteHolder.Corner;
        // Pressed is tested first, since the pointer is usually still over the button then.
        if (IsPressed) context.DrawRectangle(_pressed, null, card, corner, corner);
        else if (IsPointerOver) context.DrawRectangle(_hovered, null, card, corner, corner);
        // Drawn last, over the tint. It reaches 24 × 94 / 160 = 14.1 beyond each edge, so a parent
        // that clips closely would cut it off.
        if (IsHightLighted) CardsSpriteHolder.DrawGlow(context, card);
    }
}
