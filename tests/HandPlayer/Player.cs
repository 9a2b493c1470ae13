using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Casino;

namespace HandPlayer;

/// <summary>
/// Somebody at the program: sees, presses, waits. Time leaps from one due wait to the next, and a frame is drawn
/// only where a press or a look needs it. Lives on the toolkit's thread.
/// </summary>
public sealed class Player : IDisposable
{
    /// <summary>Seconds on the program's clock that a player waits for something.</summary>
    public const double Patience = 60;

    /// <summary>Seconds after which a fault of the layout is looked at again.</summary>
    public const double SecondLook = 1;

    /// <summary>Frames are drawn this much smaller than the player's window, for speed. The program's units stay what they are.</summary>
    const double Distance = 4;

    readonly RunSettings _settings;
    readonly HandTime _time = new();
    Shutter _shutter = null!;
    Size _size = new(FrameHost.FrameWidth, FrameHost.FrameHeight);
    string? _scene;

    public Player(RunSettings settings)
    {
        _settings = settings with { Time = _time, OpensLinks = false };
        Start();
    }

    public Run Run { get; private set; } = null!;

    public MainWindow Window { get; private set; } = null!;

    public Screen Screen { get; private set; } = null!;

    /// <summary>What has been heard: each sound with its volume.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The time of day.</summary>
    public HandTime Time => _time;

    /// <summary>Opens the window on a table.</summary>
    /// <param name="scene">Its name.</param>
    /// <param name="make">Makes a table that the program does not know.</param>
    public void Open(string scene, Func<SceneControl>? make = null)
    {
        _scene = scene;
        var left = Run.Scenes.Current;
        if (make is not null) Run.Scenes.Load(scene, make); // of two scenes that are asked for, the first one comes
        Run.Open(_settings.SingleGame is null ? scene : null);
        Headless.Show(Window, Window.Width, Window.Height);
        if (!WaitUntil(() => Run.Scenes.Current is { } current && current != left && current.Name == scene)) throw new HandFailure($"There is no table {scene}.");
    }

    /// <summary>Closes the window and starts the program again on the same store.</summary>
    public void Restart()
    {
        Dispose();
        Start();
        if (_scene is { } scene) Open(scene);
    }

    /// <summary>Where several copies of the program are played, each needs its turn.</summary>
    public void TakeTurn() => Run.Current = Run;

    public void Dispose()
    {
        TakeTurn();
        Window.Close();
        Run.Dispose();
    }

    public void Wait(double seconds)
    {
        for (double end = Run.Clock.RealTime + seconds; Run.Clock.RealTime < end - 1e-6;) Leap(end - Run.Clock.RealTime);
    }

    /// <summary>Waits for something to be so; false when it is not within the player's patience.</summary>
    public bool WaitUntil(Func<bool> isSo, double seconds = Patience)
    {
        for (double end = Run.Clock.RealTime + seconds; ;)
        {
            if (isSo()) return true;
            if (Run.Clock.RealTime >= end - 1e-6) return false;
            Leap(end - Run.Clock.RealTime);
        }
    }

    /// <summary>Waits until a control can be pressed, then clicks it.</summary>
    public void Tap(string name)
    {
        var control = WaitFor(name);
        Click(CheckLayout() ? control : WaitFor(name));
    }

    /// <summary>Waits until a control can be pressed and tells where its middle lies, as parts of the window's width and height.</summary>
    public Point Find(string name)
    {
        var middle = Screen.AreaOf(WaitFor(name)).Center;
        return new Point(middle.X / Window.ClientSize.Width, middle.Y / Window.ClientSize.Height);
    }

    public void Click(Control control) => Click(Screen.PointOn(control));

    /// <param name="point">In the window's units.</param>
    public void Click(Point point)
    {
        MoveTo(point);
        Window.MouseDown(point, MouseButton.Left);
        Window.MouseUp(point, MouseButton.Left);
        Settle();
    }

    public void Drag(string name, string to)
    {
        if (!WaitUntil(() => Screen.Find(to).Any())) throw new HandFailure($"There is no {to} to drag to.");
        Drag(Screen.PointOn(WaitFor(name)), Screen.PointOn(Screen.Find(to).First()));
    }

    public void Drag(Point from, Point end)
    {
        MoveTo(from);
        Window.MouseDown(from, MouseButton.Left);
        foreach (double part in (ReadOnlySpan<double>)[.25, .5, .75, 1])
        {
            Window.MouseMove(from + (end - from) * part, RawInputModifiers.LeftMouseButton);
            Settle();
        }
        Window.MouseUp(end, MouseButton.Left);
        Settle();
    }

    /// <summary>Sets a slider to an amount, more exactly than a pointer could.</summary>
    public void Slide(string name, decimal amount)
    {
        var slider = WaitFor(name) as Slider ?? throw new HandFailure($"{name} is no slider.");
        var wager = slider.FindAncestorOfType<CustomSlider>();
        var (least, most) = wager is null ? ((decimal)slider.Minimum, (decimal)slider.Maximum) : (wager.Minimum, wager.Maximum);
        if (amount < least || amount > most) throw new HandFailure($"{name} goes from {least} to {most}.");
        if (wager is null) slider.SetCurrentValue(Slider.ValueProperty, (double)amount);
        else wager.Choose(amount);
        Settle();
    }

    public void Resize(double width, double height)
    {
        _size = new Size(width, height);
        StepBack(Distance);
        Settle();
    }

    public void Press(PhysicalKey key)
    {
        Window.KeyPressQwerty(key, RawInputModifiers.None);
        Window.KeyReleaseQwerty(key, RawInputModifiers.None);
        Settle();
    }

    /// <summary>Writes into the field that has the keyboard.</summary>
    public void Type(string text)
    {
        Window.KeyTextInput(text);
        Settle();
    }

    public void Draw() => Headless.Render(Window);

    public void SavePicture(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        StepBack(1);
        Settle();
        _shutter.IsOpen = true;
        Headless.Save(Window, file);
        _shutter.IsOpen = false;
        StepBack(Distance);
        Settle();
    }

    /// <summary>The pointer comes from elsewhere, so that two taps at one place, or close to it, are no double click.</summary>
    void MoveTo(Point point)
    {
        Window.MouseMove(point + new Vector(0, point.Y < Window.ClientSize.Height / 2 ? 20 : -20)); // a move outside the window is not heard
        Window.MouseMove(point);
    }

    /// <summary>The further away, the smaller the window.</summary>
    void StepBack(double distance) => (Window.Width, Window.Height) = (_size.Width / distance, _size.Height / distance);

    /// <summary>
    /// Fails when the last drawn frame has a fault that is still there, at the same place, a second later. False when
    /// that second had to pass.
    /// </summary>
    public bool CheckLayout()
    {
        var check = new LayoutCheck(Window, Screen);
        if (check.FindFaults() is not { Count: > 0 } faults) return true;
        Wait(SecondLook);
        Draw();
        if (faults.Intersect(check.FindFaults()).ToArray() is { Length: > 0 } lasting) throw new HandFailure(string.Join('\n', lasting));
        return false;
    }

    /// <summary>What there is to press, to see and to drag to at a table.</summary>
    public static IReadOnlyList<string> NamesIn(string scene) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        player.Open(scene);
        player.Wait(3);
        return player.Screen.Shown().OfType<Control>().Select(control => Screen.NamesOf(control).FirstOrDefault()).OfType<string>().Distinct().ToArray();
    });

    void Start()
    {
        Run = new Run(_settings);
        _time.Follow(Run.Clock);
        Run.Sound.Played += (name, volume) => { if (volume > 0) Heard.Add(string.Create(CultureInfo.InvariantCulture, $"{name} {volume:0.##}")); };
        Window = new MainWindow { MinWidth = 0, MinHeight = 0 };
        _shutter = new Shutter(Window);
        StepBack(Distance);
        Screen = new Screen(Window);
    }

    Control WaitFor(string name)
    {
        Control? found = null;
        string obstacle = "";
        bool IsReady(Control control)
        {
            if (!control.IsEffectivelyEnabled) return Fail($"{name} is disabled");
            if (control.GetSelfAndVisualAncestors().Any(at => at is InputElement { IsHitTestVisible: false })) return Fail($"{name} takes no clicks");
            if (Screen.AreaOf(control) is not { Width: > 1, Height: > 1 })
            {
                control.BringIntoView();
                Settle();
            }
            Draw();
            if (Screen.ObstacleOf(control) is { } other) return Fail($"{name} is covered by {Screen.Describe(other)}");
            found = control;
            return true;
        }
        bool Fail(string reason)
        {
            obstacle = reason;
            return false;
        }
        return WaitUntil(() => Screen.Find(name).Any(IsReady))
            ? found!
            : throw new HandFailure(obstacle == "" ? $"There is no {name}." : $"{obstacle}.");
    }

    /// <summary>Lets time pass up to the next thing that happens.</summary>
    void Leap(double most)
    {
        Run.Clock.Advance(Math.Min(most, Run.Clock.UntilNextDue ?? most));
        Settle();
    }

    /// <summary>Lets the program finish what it has begun.</summary>
    void Settle()
    {
        Run.Tree.Settle();
        Run.Answers.Drain();
        Dispatcher.UIThread.RunJobs();
        Window.UpdateLayout();
    }
}
