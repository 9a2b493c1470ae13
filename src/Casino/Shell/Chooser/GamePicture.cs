/*
 * Draws the picture found under the scene name of Game into the control's full bounds.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Shell.Chooser;

/// <summary>The picture of a game, as large as its place.</summary>
public sealed class GamePicture : Control
{
    public static readonly StyledProperty<GameType> GameProperty = AvaloniaProperty.Register<GamePicture, GameType>(nameof(Game));

    /// <summary>
    /// Without this, a changed Game would leave the old picture standing until something else
    /// caused a redraw.
    /// </summary>
    static GamePicture() => AffectsRender<GamePicture>(GameProperty);

    public GameType Game
    {
        get => GetValue(GameProperty);
        set => SetValue(GameProperty, value);
    }

    public override void Render(DrawingContext context) =>
        Pictures.Current.Draw(context, $"games/{Utility.GetGameSceneNameFromGameType(Game)}", new Rect(Bounds.Size));
}
