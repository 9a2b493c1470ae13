using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.SlotMachine;

/// <summary>One reel: a long strip of symbols, of which it draws those in the window.</summary>
public sealed class SlotMachineReel : Control
{
    public const double CellWidth = 192, CellHeight = 160;

    /// <summary>The cells that a spin travels.</summary>
    const int Travel = 100;

    const int Rows = SlotMachineServer.Rows, BlurCopies = 6;
    const double SymbolSize = 136, Dimmed = .47, Raised = 150 / SymbolSize;

    /// <summary>From the top: the result to come, fillers, the result before.</summary>
    readonly SlotMachineSlotItemType[] _cells = new SlotMachineSlotItemType[Travel + Rows];

    /// <summary>For each row, from -1 (dimmed) to 1 (raised).</summary>
    readonly double[] _stress = new double[Rows];

    /// <summary>Which cell of the strip is in the top row, and the length of the motion blur in cells.</summary>
    double _top, _blur;

    /// <param name="column">What it shows before the first spin.</param>
    public SlotMachineReel(params SlotMachineSlotItemType[] column)
    {
        (Width, Height, ClipToBounds) = (CellWidth, Rows * CellHeight, true);
        column.CopyTo(_cells, 0);
    }

    /// <summary>Lays the next result at the far end of the strip; the window shows what it showed.</summary>
    public void Load(SlotMachineSlotItemType[] column)
    {
        Array.Copy(_cells, 0, _cells, Travel, Rows);
        column.CopyTo(_cells, 0);
        for (int i = Rows; i < Travel; i++) _cells[i] = Filler();
        Turn(0, 0);
    }

    /// <param name="way">How much of the way to the result lies behind, 0 to 1.</param>
    /// <param name="step">How much of it one frame takes.</param>
    public void Turn(double way, double step)
    {
        (_top, _blur) = (Travel * (1 - way), Math.Min(Travel * step / 2, .5));
        InvalidateVisual();
    }

    /// <summary>Lets a row's symbol stand out (1), step back (-1) or be as the others (0).</summary>
    public void Stress(Timeline timeline, int row, double stress)
    {
        double from = _stress[row];
        if (from != stress) timeline.Tween(.25, p => { _stress[row] = from + (stress - from) * p; InvalidateVisual(); });
    }

    public override void Render(DrawingContext context)
    {
        for (int i = Math.Max(0, (int)_top - 1); i < Math.Min(_cells.Length, _top + Rows + 1); i++)
        {
            double row = i - _top, stress = i < Rows ? _stress[i] : 0;
            var picture = Pictures.Current.Sized(SlotMachineSpriteHolder.GetSpriteOfType(_cells[i]), new Size(SymbolSize, SymbolSize) * (stress > 0 ? Raised : 1));
            double size = SymbolSize * (1 + (Raised - 1) * Math.Max(0, stress));
            int copies = Math.Min(BlurCopies, 1 + (int)(_blur * 24));
            for (int copy = 0; copy < copies; copy++)
            {
                double middle = (row + .5 + _blur * ((copy + .5) / copies - .5)) * CellHeight;
                using var _ = context.PushOpacity((1 + (1 - Dimmed) * Math.Min(0, stress)) / Math.Pow(copies, .75));
                context.DrawImage(picture, new Rect((CellWidth - size) / 2, middle - size / 2, size, size));
            }
        }
    }

    static SlotMachineSlotItemType Filler() =>
        (SlotMachineSlotItemType)Run.Current.Decoration.Number((int)SlotMachineSlotItemType.TWO_STAR, (int)SlotMachineSlotItemType.LOGO);
}
