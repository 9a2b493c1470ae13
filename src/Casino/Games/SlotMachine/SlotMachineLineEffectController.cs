using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Media;
using static Casino.Games.SlotMachine.SlotMachineLineWinType;
using static Platform.Time.Wait;

namespace Casino.Games.SlotMachine;

/// <summary>
/// Shows a winning line: the greater its prize, the more there is to see. It lies behind the symbols, with the stroke
/// and the flames; sparks and amounts fly in <see cref="Front"/>. Points count from the corner of the reels' window.
/// </summary>
public sealed class SlotMachineLineEffectController : SceneControl
{
    const double TimeFireMove = .25, TimeSplashMove = .25, TimeJump = .35, FlameSize = 190;
    const int SplashEmitCount = 9;

    readonly Canvas _behind = new() { ClipToBounds = true };

    public SlotMachineLineEffectController() : base(TimeBase.Real) => Content = _behind;

    public Canvas Front { get; set; } = null!;

    /// <summary>Takes away what the last spin has left.</summary>
    public void Dismiss()
    {
        Timeline.Stop();
        _behind.Children.Clear();
        Front.Children.Clear();
    }

    /// <summary>Ends when flame and bursts are done; the amount jumps on.</summary>
    public IEnumerable<Wait> AnimLineWin(SlotMachineLineWin win)
    {
        Point[] cells = GetPosFromLineWin(win.Line);
        (bool hasFlame, int bursts, double scale) = win.Prize.Type switch
        {
            TWO_APPLE => (false, 0, 1),
            <= THREE_APPLE => (true, 0, 1.05),
            <= THREE_3_STAR => (true, 0, 1.25),
            <= THREE_3_CLOVER => (true, 1, 1.55),
            _ => (true, 2, 1.75),
        };
        DrawLine(cells);
        if (hasFlame) yield return Until(Play(AnimFire(cells)));
        if (bursts > 0) yield return Until(Play(AnimSplash(cells, isDouble: bursts == 2)));
        Play(AnimWinMoney(cells[^1], scale, win.Money));
    }

    static Point[] GetPosFromLineWin(SlotMachineLineType line) =>
        [.. SlotMachineServer.RowsOf(line).Select((row, reel) => new Point((reel + .5) * SlotMachineReel.CellWidth, (row + .5) * SlotMachineReel.CellHeight))];

    /// <summary>A gold stroke through the cells, from one edge of the window to the other.</summary>
    void DrawLine(Point[] cells)
    {
        Point step = cells[1] - cells[0], start = cells[0] - step / 2;
        foreach (var (brush, thickness) in new[] { ("Gold22", 22), ("Gold", 5.0) })
        {
            var stroke = new Line { StartPoint = start, EndPoint = start, Stroke = Palette.Get(brush), StrokeThickness = thickness, StrokeLineCap = PenLineCap.Round };
            _behind.Children.Insert(0, stroke);
            Timeline.Tween(2 * TimeFireMove, p => stroke.EndPoint = start + step * (cells.Length * p));
        }
    }

    /// <summary>A flame runs along the line and sets each cell alight.</summary>
    IEnumerable<Wait> AnimFire(Point[] cells)
    {
        var runner = AddFlame(cells[0]);
        var pose = PanelPose.Of(runner).Pose;
        Kindle(cells[0]);
        foreach (var cell in cells[1..])
        {
            pose.MoveTo(cell.X - cells[0].X, cell.Y - cells[0].Y, TimeFireMove, Eases.Linear);
            yield return Seconds(TimeFireMove);
            Kindle(cell);
        }
        pose.FadeTo(0, .35);
        yield return Seconds(.35);
        _behind.Children.Remove(runner);
    }

    /// <summary>The flame breathes for a while and goes out, so that the symbols can be read.</summary>
    void Kindle(Point cell)
    {
        const double time = 3, breaths = 4;
        var flame = AddFlame(cell);
        Timeline.Tween(time, p => flame.Opacity = Math.Min(1, 5 * (1 - p)) * (.85 + .15 * Math.Cos(p * breaths * Math.Tau)), Eases.Linear,
            then: () => _behind.Children.Remove(flame));
    }

    SlotMachineSprite AddFlame(Point cell)
    {
        var flame = SlotMachineSprite.At(cell - new Point(0, 10), "slot/flame", FlameSize);
        _behind.Children.Add(flame);
        return flame;
    }

    /// <summary>A burst at each cell in turn; when double, a second one follows a cell behind.</summary>
    IEnumerable<Wait> AnimSplash(Point[] cells, bool isDouble)
    {
        for (int i = 0; i < cells.Length + (isDouble ? 1 : 0); i++)
        {
            if (i > 0) yield return Seconds(TimeSplashMove);
            if (i < cells.Length) Emit(cells[i]);
            if (isDouble && i > 0) Emit(cells[i - 1]);
        }
    }

    void Emit(Point cell)
    {
        var chance = Run.Current.Decoration;
        for (int i = 0; i < SplashEmitCount; i++)
        {
            double angle = (i + chance.Fraction()) * Math.Tau / SplashEmitCount, reach = 90 + 70 * chance.Fraction();
            var spark = SlotMachineSprite.At(cell, "slot/burst", 32);
            Front.Children.Add(spark);
            Timeline.Tween(.5, p =>
            {
                spark.RenderTransform = new MatrixTransform(Matrix.CreateTranslation(0, -30 - reach * Eases.House(p)) * Matrix.CreateRotation(angle));
                spark.Opacity = 1 - p * p * p;
            }, Eases.Linear, then: () => Front.Children.Remove(spark));
        }
    }

    IEnumerable<Wait> AnimWinMoney(Point cell, double scale, int money)
    {
        var pill = new Border { Classes = { "pill", "win" }, Child = new TextBlock { Text = "+" + Utility.ConvertMoneyNormal(money) } };
        var label = new Panel { Width = 200, Height = 60, Children = { pill }, [Canvas.LeftProperty] = cell.X - 100, [Canvas.TopProperty] = cell.Y - 30 };
        Front.Children.Add(label);
        var pose = PanelPose.Of(label).Pose;
        double width = 60 * scale, height = 50 * scale;
        pose.SetScale(0);
        pose.ScaleTo(scale, TimeJump);
        Timeline.Tween(1.5 * TimeJump, p => pose.Place(width * Eases.House(Math.Min(1, 1.5 * p)), -height * Eases.BackOut(p)), Eases.Linear);
        yield return Seconds(1.5 * TimeJump);
        pose.MoveTo(width, 0, 2 * TimeJump, Eases.ElasticOut);
        yield return Seconds(2 * TimeJump);
        pose.FadeTo(0, .5, Eases.Linear, then: () => Front.Children.Remove(label));
    }
}
