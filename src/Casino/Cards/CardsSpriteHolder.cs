using Avalonia;
using Avalonia.Media;

namespace Casino.Cards;

/// <summary>The pictures of cards: which one a card shows, and how it lies against the card's outline.</summary>
public static class CardsSpriteHolder
{
    /// <summary>A card's height for one of its width.</summary>
    public const double Height = 1.4;

    /// <summary>The radius of its corners for one of its width.</summary>
    public const double Corner = .06;

    /// <summary>The width for which shadows and glow were painted.</summary>
    const double PaintedWidth = 160;

    /// <summary>The picture of a face, or of the back that the player chose. A card -1 has a back on both sides.</summary>
    public static string GetCardSprite(int cardID, bool isCardBack) =>
        isCardBack ? GetBackSprite(GetCardBackName()) : cardID == -1 ? GetBackSprite(GameSetting.DEFAULT_CARD_BACK_NAME) : $"cards/{cardID}";

    public static string GetBackSprite(string name) => $"backs/{name}";

    /// <summary>The player's choice; the standard back when this version does not have it.</summary>
    public static string GetCardBackName()
    {
        string chosen = UserController.GetInstance().CustomCardBackName;
        return Pictures.Exists(GetBackSprite(chosen)) ? chosen : GameSetting.DEFAULT_CARD_BACK_NAME;
    }

    /// <summary>Draws the card itself on whole pixels, so that it is as sharp as it was painted.</summary>
    public static void DrawCard(DrawingContext context, string sprite, Rect card)
    {
        double density = Pictures.Current.Density;
        var size = new Size(Math.Round(card.Width * density) / density, Math.Round(card.Height * density) / density);
        Pictures.Current.Draw(context, sprite, new Rect(card.Position, size));
    }

    public static void DrawShadow(DrawingContext context, Rect card) => DrawAround(context, "card-shadow", card, 36);

    public static void DrawLiftedShadow(DrawingContext context, Rect card) => DrawAround(context, "card-shadow-lifted", card, 72);

    /// <summary>The gold outline of a card that counts for the player.</summary>
    public static void DrawGlow(DrawingContext context, Rect card) => DrawAround(context, "glow-card", card, 24);

    static void DrawAround(DrawingContext context, string picture, Rect card, double margin) =>
        Pictures.Current.Draw(context, picture, card.Inflate(margin * card.Width / PaintedWidth));
}
