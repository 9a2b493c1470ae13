using Avalonia;
using Avalonia.Controls;

namespace Casino.Shell.Scenes;

/// <summary>
/// The base of everything in a scene that acts by itself. It begins in <see cref="OnStart"/>, where it subscribes,
/// and ends in <see cref="OnEnd"/>; what it has running ends with it, and also when it is hidden.
/// </summary>
public abstract class SceneControl : UserControl
{
    protected SceneControl(TimeBase timeBase = TimeBase.Game) => Timeline = new Timeline(Run.Current.Clock, timeBase);

    public Timeline Timeline { get; }

    /// <summary>True from its start to the end of its scene.</summary>
    public bool IsStarted { get; private set; }

    protected override Type StyleKeyOverride => typeof(UserControl);

    /// <summary>What Escape does: closes what is open here, by its harmless way. False when nothing is.</summary>
    public virtual bool GoBack() => false;

    internal void Start()
    {
        if (IsStarted) return;
        IsStarted = true;
        OnStart();
    }

    internal void End()
    {
        if (IsStarted) OnEnd();
        IsStarted = false;
        Timeline.End();
    }

    /// <summary>The scene is about to end, and all of it still works. Only its content is told.</summary>
    protected internal virtual void OnLeaving()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OnEnd()
    {
    }

    /// <summary>Starts a sequence; it runs up to its first wait before this call returns.</summary>
    protected Sequence Play(IEnumerable<Wait> steps) => Timeline.Play(steps);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty && !IsVisible) Timeline.Stop();
    }
}
