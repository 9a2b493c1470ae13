#pragma warning disable RS0030 // the one timer of the program
using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Platform.Threads;

namespace Casino.Shell.Scenes;

/// <summary>
/// Drives the clock from a window: a frame at a time while something moves, else one timer for the next due wait.
/// At rest no frame is drawn. Every input and every answer from another thread finds the clock up to date.
/// </summary>
public sealed class ClockDriver
{
    static readonly RoutedEvent[] _inputs =
    [
        InputElement.PointerPressedEvent, InputElement.PointerReleasedEvent, InputElement.PointerMovedEvent,
        InputElement.PointerWheelChangedEvent, InputElement.KeyDownEvent, InputElement.TextInputEvent,
    ];

    readonly Clock _clock;
    readonly AnswerQueue _answers;
    readonly TopLevel _window;
    readonly DispatcherTimer _timer = new();
    long _last = Stopwatch.GetTimestamp();
    bool _awaitsFrame, _isEnded;

    public ClockDriver(Clock clock, AnswerQueue answers, TopLevel window)
    {
        (_clock, _answers, _window) = (clock, answers, window);
        _timer.Tick += (_, _) => CatchUp();
        _clock.Woken += OnWoken;
        _answers.Arrived += OnAnswer;
        foreach (var input in _inputs)
            _window.AddHandler(input, new EventHandler<RoutedEventArgs>((_, _) => CatchUp()), RoutingStrategies.Tunnel, handledEventsToo: true);
        Sleep();
    }

    /// <summary>Lets the time pass that has passed.</summary>
    public void CatchUp()
    {
        if (_isEnded) return;
        long now = Stopwatch.GetTimestamp();
        double seconds = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        _clock.Advance(seconds);
        _answers.Drain();
        Sleep();
    }

    public void End()
    {
        _isEnded = true;
        _timer.Stop();
        _clock.Woken -= OnWoken;
        _answers.Arrived -= OnAnswer;
    }

    void OnAnswer() => Dispatcher.UIThread.Post(CatchUp, DispatcherPriority.Input);

    void OnWoken()
    {
        if (!_awaitsFrame) Dispatcher.UIThread.Post(CatchUp, DispatcherPriority.Input);
    }

    void Sleep()
    {
        _timer.Stop();
        if (_isEnded || _awaitsFrame) return;
        if (_clock.IsMoving)
        {
            _awaitsFrame = true;
            _window.RequestAnimationFrame(_ =>
            {
                _awaitsFrame = false;
                CatchUp();
            });
        }
        else if (_clock.UntilNextDue is { } seconds)
        {
            _timer.Interval = TimeSpan.FromSeconds(Math.Clamp(seconds, .001, 3600));
            _timer.Start();
        }
    }
}
