/*
 * Spins an arc over the current scene from Show to Hide; with no scene, both do nothing. Turn
 * plays one round and calls itself again when it ends.
 */
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Shell.Dialogs;

/// <summary>Turns above everything while the player waits for an answer from outside.</summary>
public sealed class LoadingSpinner : SceneControl
{
    /// <summary>
    /// Round is the seconds of one full turn: 360 / 296, about 1.22.
    /// </summary>
    const double DegreesPerSecond = 296, Round = 360 / DegreesPerSecond;

    readonly RotateTransform _turn = new();

    public LoadingSpinner() : base(TimeBase.Real)
    {
        // Clicks pass through to what lies beneath.
        IsVisible = IsHitTestVisible = false;
        ZIndex = 9999;
        Content = new Arc
        {
            Width = 72,
            Height = 72,
            Thickness = 5,
            Part = .72,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            RenderTransform = _turn,
        };
    }

    public static void Show() => Run.Current.Scenes.Current?.GetPopup<LoadingSpinner>().Turn();

    public static void Hide() => Run.Current.Scenes.Current?.GetPopup<LoadingSpinner>().IsVisible = false;

    void Turn()
    {
        // Ends a round still running, so a repeated Show does not leave two turning the same arc.
        Timeline.Stop();
        IsVisible = true;
        Timeline.Tween(Round, p => _turn.Angle = 360 * p, Eases.Linear, then: Turn);
    }
}
