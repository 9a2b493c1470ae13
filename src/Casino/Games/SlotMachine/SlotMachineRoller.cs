/*
 * Spins three reels side by side and later marks the winning cells. AnimSpin loads and turns the
 * reels one after another with short random pauses, and its caller steps through the waits. Reel
 * turns, arrow rattles, whirs and highlights share one Timeline. Arrows must be set before
 * AnimSpin runs, because their default is null.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using static Casino.Games.SlotMachine.SlotMachineSlotItemType;
using static Platform.Time.Wait;

namespace Casino.Games.SlotMachine;

/// <summary>The three reels: they start and stop from left to right.</summary>
public sealed class SlotMachineRoller : SceneControl
{
    /// <summary>
    /// Frame is the share of a spin that one frame takes at 60 a second, about .0048.
    /// </summary>
    const double TimeSpin = 3.5, Frame = 1 / 60.0 / TimeSpin, BetweenWhirs = 1.25;

    readonly SlotMachineReel[] _reels = [new(BELL, SEVEN, MONEY), new(CLOVER, SEVEN, TWO_STAR), new(ONE_STAR, DIAMOND, BELL)];

    public SlotMachineRoller() : base(TimeBase.Real) =>
        Content = new StackPanel { Orientation = Orientation.Horizontal, Children = { _reels[0], _reels[1], _reels[2] } };

    /// <summary>The pointers beside the reels, which rattle while they turn.</summary>
    public (Control Left, Control Right) Arrows { get; set; }

    /// <summary>Ends when the last reel stands.</summary>
    public IEnumerable<Wait> AnimSpin(IReadOnlyList<SlotMachineSlotItemType[]> window)
    {
        for (int i = 0; i < 3; i++) Timeline.After(i * BetweenWhirs, () => SoundManager.PlaySoundEffect(AudioName.SLOT_MACHINE_SPIN));
        Turn(_reels[0], window[0]);
        Shake(Arrows.Left);
        yield return Pause();
        Turn(_reels[1], window[1]);
        yield return Pause();
        Turn(_reels[2], window[2]);
        Shake(Arrows.Right);
        // The last reel has only just started, so one full TimeSpin covers it; the pauses had
        // already delayed it.
        yield return Seconds(TimeSpin);
    }

    /// <summary>Raises the symbols of these cells and dims the others. Without cells all look alike.</summary>
    public void Highlight(IReadOnlyCollection<(int Reel, int Row)> cells)
    {
        for (int reel = 0; reel < _reels.Length; reel++)
            for (int row = 0; row < SlotMachineServer.Rows; row++)
                _reels[reel].Stress(Timeline, row, cells.Count == 0 ? 0 : cells.Contains((reel, row)) ? 1 : -1);
    }

    static Wait Pause() => Seconds(.15 + .4 * Run.Current.Decoration.Fraction());

    void Turn(SlotMachineReel reel, SlotMachineSlotItemType[] column)
    {
        var way = Eases.CircleInOut;
        reel.Load(column);
        // Progress stays linear here because the curve is applied by hand, which also gives the
        // distance of one frame for the blur. The clamp at 1 makes that distance zero at the end,
        // so the reel stops sharp.
        Timeline.Tween(TimeSpin, p => reel.Turn(way(p), way(Math.Min(1, p + Frame)) - way(p)), Eases.Linear, then: SoundManager.PlayChipMove);
    }

    void Shake(Control arrow)
    {
        const double degrees = 50, swings = 25;
        var turn = new RotateTransform();
        arrow.RenderTransform = turn;
        // The swing shrinks to zero with p, leaving the arrow upright.
        Timeline.Tween(TimeSpin, p => turn.Angle = degrees * (1 - p) * Math.Sin(p * swings * Math.Tau), Eases.CircleInOut, delay: .2);
    }
}
