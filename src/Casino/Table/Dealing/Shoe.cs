using Avalonia;
using Avalonia.Media;

namespace Casino.Table.Dealing;

/// <summary>The shoe with its next card, which has the player's back. Dealt cards come out from under it.</summary>
public sealed class Shoe : SceneControl
{
    const double Degrees = 24;

    public Shoe()
    {
        (Width, Height) = (160, 246);
        IsHitTestVisible = false;
        RenderOptions.SetBitmapInterpolationMode(this, Avalonia.Media.Imaging.BitmapInterpolationMode.HighQuality);
    }

    /// <summary>Where the next card lies when the shoe stands at its place of the frame.</summary>
    public static Place NextCard() => new() { X = 1692, Y = 303, CardWidth = 116, Turn = Degrees };

    public override void Render(DrawingContext context)
    {
        var middle = new Rect(Bounds.Size).Center;
        Pictures.Current.Draw(context, "shoe-shadow", new Rect(middle - new Vector(174, 182), new Size(340, 400)));
        using (context.PushTransform(Matrix.CreateTranslation(-middle) * Matrix.CreateRotation(Degrees * Math.PI / 180) * Matrix.CreateTranslation(middle)))
            Pictures.Current.Draw(context, CardsSpriteHolder.GetCardSprite(-1, isCardBack: true), new Rect(middle + new Vector(-58, 12), new Size(116, 162)));
        Pictures.Current.Draw(context, "shoe-open", new Rect(middle - new Vector(125, 150), new Size(250, 334)));
    }

    protected override void OnStart() => Messenger.AddListener(MessengerDefine.OnChangeCardBack, InvalidateVisual);
}
