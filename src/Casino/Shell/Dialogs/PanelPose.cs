/*
 * Ties a control's opacity and render transform to a Pose on the current scene's timeline. Of
 * keeps one instance per control in an attached property, so repeated calls drive the same Pose,
 * and OnFrame copies its values to the control.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Shell.Dialogs;

/// <summary>Where a panel stands while it comes or goes. Its motions end with the scene.</summary>
sealed class PanelPose : IFrameListener
{
    static readonly AttachedProperty<PanelPose?> _poseProperty = AvaloniaProperty.RegisterAttached<PanelPose, Control, PanelPose?>("Pose");

    readonly Control _panel;

    PanelPose(Control panel)
    {
        _panel = panel;
        Pose = new Pose(Run.Current.Scenes.Current!.Timeline, this);
    }

    public Pose Pose { get; }

    public static PanelPose Of(Control panel)
    {
        if (panel.GetValue(_poseProperty) is { } known) return known;
        var pose = new PanelPose(panel);
        panel.SetValue(_poseProperty, pose);
        return pose;
    }

    public void OnFrame()
    {
        _panel.Opacity = Pose.Opacity;
        // The scale is applied before the shift, so the shift stays whole: X = 10 moves the panel
        // by 10 even at Scale 0.5.
        var matrix = Matrix.CreateScale(Pose.Scale, Pose.Scale) * Matrix.CreateTranslation(Pose.X, Pose.Y);
        _panel.RenderTransform = matrix.IsIdentity ? null : new MatrixTransform(matrix);
    }
}
