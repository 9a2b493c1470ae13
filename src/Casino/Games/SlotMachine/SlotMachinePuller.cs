using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Games.SlotMachine;

/// <summary>The lever. It goes with the pointer, and a drag that ends lower than it began pulls it.</summary>
public sealed class SlotMachinePuller : Control
{
    const int LastFrame = 11;
    const double KnobTravel = 445, TimeDown = .25, TimeUp = .4;

    readonly Timeline _timeline = new(Run.Current.Clock, TimeBase.Real);
    double? _startDragPosY;

    /// <summary>From 0, upright, to 1.</summary>
    double _down;

    public SlotMachinePuller() => (Width, Height, Cursor) = (112, 560, new Cursor(StandardCursorType.Hand));

    public event Action? Pulled;

    /// <summary>Goes down from where the hand left it. The reels start at the bottom, while the lever swings back.</summary>
    public IEnumerable<Wait> AnimatePull()
    {
        _startDragPosY = null;
        double time = TimeDown * (1 - _down);
        Swing(1, time, Eases.Linear);
        yield return Seconds(time);
        SoundManager.PlayChipMove();
        Swing(0, TimeUp, Eases.House);
    }

    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Brushes.Transparent, new Rect(Bounds.Size)); // to be grasped beside the thin arm too
        Pictures.Current.Draw(context, $"slot/lever-{Math.Round(_down * LastFrame):0}", new Rect(Bounds.Size));
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        if (e.Properties.IsLeftButtonPressed) _startDragPosY = e.GetPosition(this).Y;
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        if (_startDragPosY is not { } start) return;
        _timeline.Stop();
        // The knob goes round the pivot, so its height follows the cosine of the arm's angle.
        Lean(Math.Acos(1 - 2 * Math.Clamp((e.GetPosition(this).Y - start) / KnobTravel, 0, 1)) / Math.PI);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        bool isPulled = e.GetPosition(this).Y > _startDragPosY;
        LetGo();
        if (isPulled) Pulled?.Invoke();
    }

    protected override void OnPointerCaptureLost(PointerCaptureLostEventArgs e) => LetGo();

    void LetGo()
    {
        if (_startDragPosY is null) return;
        _startDragPosY = null;
        Swing(0, TimeUp, Eases.House);
    }

    void Swing(double to, double seconds, Ease ease)
    {
        double from = _down;
        _timeline.Stop();
        _timeline.Tween(seconds, p => Lean(from + (to - from) * p), ease);
    }

    void Lean(double down)
    {
        _down = down;
        InvalidateVisual();
    }
}
