namespace Casino.Shell.Scenes;

/// <summary>Changes scenes: the old one ends whole before the new one starts.</summary>
public sealed class SceneHost
{
    bool _isChanging;

    public event Action? Changed;

    /// <summary>The scene on screen; absent before the first one.</summary>
    public Scene? Current { get; private set; }

    /// <summary>Opens a scene in place of the current one. While one is being left, no other is asked for.</summary>
    public void Load(string name, Func<SceneControl> make)
    {
        if (_isChanging) return;
        _isChanging = true;
        new Timeline(Run.Current.Clock, TimeBase.Real).After(0, () => Change(name, make));
    }

    /// <summary>Ends the scene on screen, with all that runs in it.</summary>
    public void Leave()
    {
        Current?.End();
        Current = null;
    }

    void Change(string name, Func<SceneControl> make)
    {
        Leave();
        Current = new Scene(name, make());
        Messenger.Clear();
        _isChanging = false;
        Changed?.Invoke();
        Current.Start();
    }
}
