namespace Casino.Shell.Scenes;

/// <summary>A control whose motions follow the speed of the table. The table sets it for all of them at once.</summary>
public abstract class BaseUiController(TimeBase timeBase = TimeBase.Game) : SceneControl(timeBase)
{
    /// <summary>What every duration is multiplied by: above 1 the table is slower.</summary>
    protected double Speed { get; private set; } = 1;

    public virtual void SetSpeed(double speed) => Speed = speed;
}
