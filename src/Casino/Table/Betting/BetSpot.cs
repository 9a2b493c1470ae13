using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>A place for a bet, printed on the felt: round, or a long oval. Its chips and their amount lie above it.</summary>
public sealed class BetSpot : Control
{
    const double ChipsAbove = 7, AmountBelow = 48, NameBelow = 83;

    static readonly IBrush _ground = new SolidColorBrush(Colors.Black, .13);

    IReadOnlyList<Place>? _stacks;

    public BetSpot() => IsHitTestVisible = false;

    /// <summary>The printed name, in capitals.</summary>
    public string Caption { get; set; } = "";

    /// <summary>Side bets are printed in gold.</summary>
    public bool IsSideBet { get; set; }

    /// <summary>How far the stacks of chips stand from the middle, from left to right.</summary>
    public Points StackOffsets { get; set; } = [default];

    /// <summary>Where the bet's chips lie.</summary>
    public IReadOnlyList<Place> Stacks => _stacks ??=
        [.. StackOffsets.Select(offset => new Place { X = Middle.X + offset.X, Y = Middle.Y + offset.Y - ChipsAbove })];

    /// <summary>Shows what lies here; it stands over the chips, so the table's texts hold it.</summary>
    public BetAmount AmountLabel { get; } = new();

    /// <summary>Chips have come or gone.</summary>
    public event Action<decimal>? AmountChanged;

    /// <summary>What lies here; 0 shows nothing.</summary>
    public decimal Amount
    {
        get => AmountLabel.Amount;
        set
        {
            AmountLabel.Amount = value;
            AmountChanged?.Invoke(value);
        }
    }

    public Point Middle => FramePanel.GetCentre(this) ?? default;

    public override void Render(DrawingContext context)
    {
        var colour = IsSideBet ? FeltPrint.Gold : FeltPrint.Ivory;
        var area = new Rect(Bounds.Size);
        DrawRing(context, area, 0, new Pen(new SolidColorBrush(colour, .65), 2.2), _ground);
        DrawRing(context, area, 5.5, new Pen(new SolidColorBrush(colour, .27), 1), null);
        FeltPrint.DrawCentred(context, Caption, new Point(area.Center.X, area.Center.Y + NameBelow), 17, 2.6, new SolidColorBrush(colour, .78));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        FramePanel.SetCentre(AmountLabel, Middle + new Point(0, AmountBelow));
    }

    static void DrawRing(DrawingContext context, Rect area, double inset, Pen pen, IBrush? ground)
    {
        var ring = area.Deflate(inset + pen.Thickness / 2);
        context.DrawRectangle(ground, pen, ring, ring.Height / 2, ring.Height / 2);
    }
}
