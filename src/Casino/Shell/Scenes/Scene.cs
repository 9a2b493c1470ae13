using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Casino.Shell.Scenes;

/// <summary>One scene: what the window shows, with everything that ends when it is left.</summary>
public sealed class Scene
{
    readonly Dictionary<Type, Control> _popups = [];

    internal Scene(string name, SceneControl content)
    {
        Name = name;
        Content = content;
        Root.Children.Add(content);
        Root.Children.Add(Popups);
    }

    public string Name { get; }

    public SceneControl Content { get; }

    /// <summary>Lies over the content: panels, dialogs and other popups, the latest on top.</summary>
    public Panel Popups { get; } = new();

    public Panel Root { get; } = new();

    /// <summary>The motions of its panels, in real time.</summary>
    public Timeline Timeline { get; } = new(Run.Current.Clock, TimeBase.Real);

    /// <summary>A window or a dialog lies over the content.</summary>
    public bool IsCovered => Popups.Children.Any(popup => popup is DialogWindow { IsOpen: true } or TableWindow { IsOpen: true } or DialogManager { Top: not null });

    /// <summary>
    /// For what must not happen behind a window: ends at once where nothing covers the content, else when the last
    /// window has faded. It runs in real time, so it never ends while the table is being left.
    /// </summary>
    public Sequence UntilUncovered()
    {
        const double Glance = .1;
        return Timeline.Play(Steps());

        IEnumerable<Wait> Steps()
        {
            while (IsCovered)
            {
                while (IsCovered) yield return Wait.Seconds(Glance);
                yield return Wait.Seconds(Utility.FadeOut);
            }
        }
    }

    /// <summary>The scene's one control of a kind; absent when it has none.</summary>
    public T? Find<T>() where T : class => Objects().OfType<T>().FirstOrDefault();

    /// <summary>The scene's one popup of a kind, made on first use.</summary>
    public T GetPopup<T>() where T : Control, new()
    {
        if (_popups.TryGetValue(typeof(T), out var known)) return (T)known;
        var popup = new T();
        _popups[typeof(T)] = popup;
        Popups.Children.Add(popup);
        foreach (var part in WithParts(popup).OfType<SceneControl>().ToArray()) part.Start();
        return popup;
    }

    /// <summary>Escape closes what lies on top; the table's own step back comes last.</summary>
    public bool GoBack() =>
        Popups.Children.OfType<SceneControl>().Reverse().OrderByDescending(popup => popup.ZIndex).Append(Content).Any(control => control.GoBack());

    internal void Start()
    {
        foreach (var control in Objects().OfType<SceneControl>().ToArray()) control.Start();
    }

    internal void End()
    {
        if (Content.IsStarted) Content.OnLeaving();
        foreach (var control in Objects().OfType<SceneControl>().ToArray()) control.End();
        Timeline.End();
    }

    IEnumerable<ILogical> Objects() => WithParts(Root);

    static IEnumerable<ILogical> WithParts(ILogical control) => [control, .. control.GetLogicalDescendants()];
}
