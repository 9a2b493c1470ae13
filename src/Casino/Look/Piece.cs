using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>
/// A thing that moves over the felt: a card, a chip. It is placed by its pose alone, never by layout; hidden, it
/// drops all that it was doing and is free for its next use.
/// </summary>
public abstract class Piece : Control, IFrameListener
{
    readonly MatrixTransform _transform = new();

    protected Piece()
    {
        Timeline = new Timeline(Run.Current.Clock);
        Pose = new Pose(Timeline, this);
        RenderTransform = _transform;
        IsHitTestVisible = false;
        // Pictures come in the screen's pixels. Smoothing more than between neighbours would cost a third of each frame.
        RenderOptions.SetBitmapInterpolationMode(this, Avalonia.Media.Imaging.BitmapInterpolationMode.LowQuality);
    }

    public Pose Pose { get; }

    public Timeline Timeline { get; }

    /// <summary>Writes the pose to the screen.</summary>
    public void OnFrame()
    {
        if (Parent is not PieceLayer layer) return;
        var corner = layer.Middle + new Vector(Pose.X - Width / 2, Pose.Y - Height / 2);
        if (!Pose.IsMoving) corner = OnWholePixels(corner);
        _transform.Matrix = Matrix.CreateScale(Pose.Scale * Pose.Flip, Pose.Scale)
            * Matrix.CreateRotation(Pose.Turn * Math.PI / 180)
            * Matrix.CreateTranslation(corner);
        Opacity = Pose.Opacity;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty && !IsVisible) Timeline.Stop();
    }

    static Vector OnWholePixels(Vector corner)
    {
        double density = Pictures.Current.Density;
        return new Vector(Math.Round(corner.X * density) / density, Math.Round(corner.Y * density) / density);
    }
}
