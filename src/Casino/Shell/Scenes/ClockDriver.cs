/*
 * Keeps a clock in step with real time on behalf of a window. Input, a timer tick, a frame, a
 * woken clock or an arrived answer leads to CatchUp, which advances the clock, drains the answers
 * and lets Sleep arrange the next wake-up. Sleep picks a frame, a timer or nothing, and
 * _awaitsFrame keeps it from asking for a second frame while one is due.
 */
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
    readonly DecorationPace _pace = new();
    long _last = Stopwatch.GetTimestamp();
    bool _awaitsFrame, _isEnded, _wasOnlyDecorating;

    public ClockDriver(Clock clock, AnswerQueue answers, TopLevel window)
    {
        (_clock, _answers, _window) = (clock, answers, window);
        _timer.Tick += (_, _) => CatchUp();
        _clock.Woken += OnWoken;
        _answers.Arrived += OnAnswer;
        // Tunnelling runs from the window down, so the clock has caught up before the control
        // under the pointer handles the input.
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

    /// <summary>
    /// The input handlers stay attached and a requested frame may still come; _isEnded makes
    /// CatchUp ignore both.
    /// </summary>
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

    /// <summary>
    /// Measuring starts at the first pass with nothing but decorations, so the cost of other motion
    /// stays out. A pause of one frame becomes 0, which makes Sleep ask for frames instead of
    /// setting a timer.
    /// </summary>
    void PaceDecorations()
    {
        bool isOnlyDecorating = !_clock.IsMoving && _clock.UntilNextDecoration is not null;
        if (isOnlyDecorating && _wasOnlyDecorating) _pace.Adjust();
        else if (isOnlyDecorating) _pace.Restart();
        _wasOnlyDecorating = isOnlyDecorating;
        _clock.DecorationPause = _pace.Pause > DecorationPace.EveryFrame ? _pace.Pause : 0;
    }

    void Sleep()
    {
        _timer.Stop();
        if (_isEnded || _awaitsFrame) return;
        PaceDecorations();
        if (_clock.IsMoving || _clock is { DecorationPause: 0, UntilNextDecoration: not null })
        {
            _awaitsFrame = true;
            _window.RequestAnimationFrame(_ =>
            {
                _awaitsFrame = false;
                CatchUp();
            });
        }
        else if (new[] { _clock.UntilNextDue, _clock.UntilNextDecoration }.Min() is { } seconds)
        {
            // An overdue wait becomes 1 ms, and one of two hours is cut to 3600 s, after which
            // CatchUp sleeps again for the rest.
            _timer.Interval = TimeSpan.FromSeconds(Math.Clamp(seconds, .001, 3600));
            _timer.Start();
        }
    }
}
