/*
 * Draws one box of the Sicbo board and tells where its chips lie, with the whole layout derived
 * from Type. Setting Type looks up a Shape, and size, chip point, odds and dice positions are read
 * from it afterwards. Print puts ground, odds and lettering into the felt, while Render draws the
 * hover light and the dice above it. Type therefore has to be set before anything else is asked of
 * the box.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Media;
using static Casino.Games.Boards.Sicbo.SicboBetSlotType;
using static Casino.Games.Boards.Sicbo.SicboPayTables;

namespace Casino.Games.Boards.Sicbo;

/// <summary>One of the 52 boxes. Its size and its print follow from its type.</summary>
public sealed class SicboBetSlotUIItem() : BoardSlot(Radius)
{
    const double Radius = 8, OddsSize = 16;

    static readonly IPen _edge = new Pen(new SolidColorBrush(FeltPrint.Ivory, .55), 1.8);
    static readonly IBrush _ground = new SolidColorBrush(Colors.Black, .13), _faint = new SolidColorBrush(FeltPrint.Ivory, .62);

    /// <summary>
    /// Null until Type is set; Middle, Print and Render read it without a check.
    /// </summary>
    Shape _shape = null!;

    public SicboBetSlotType Type
    {
        get;
        set
        {
            // Stores the type and picks its shape in one go, so the two cannot drift apart.
            _shape = ShapeOf(field = value);
            (Width, Height, ChipWidth) = (_shape.Size.Width, _shape.Size.Height, 44);
            AutomationProperties.SetAutomationId(this, $"{value}");
        }
    }

    public override int Number => (int)Type;

    public override Point Middle => Corner + _shape.Chips;

    protected override Point AmountAt => Middle + new Point(0, 36);

    /// <summary>Chips lie loosely round the slot's point.</summary>
    public Place GetRandomChipPosInSlot()
    {
        var chance = Run.Current.Decoration;
        return new Place { X = Middle.X + chance.Number(-14, 15), Y = Middle.Y + chance.Number(-4, 5), ChipWidth = ChipWidth };
    }

    public override void ShowMode(BetMode mode)
    {
        base.ShowMode(mode);
        // An empty box gets no light, whatever the mode. A staked one is marked as doubling in
        // double mode and as staked otherwise.
        Show(Amount == 0 ? null : mode == BetMode.Double ? SlotLook.Doubling : SlotLook.Staked);
    }

    public override void Print(DrawingContext felt)
    {
        // The rectangle shrinks by half the pen's width, .9, so that the edge is drawn wholly
        // inside the box.
        felt.DrawRectangle(_ground, _edge, new Rect(_shape.Size).Deflate(_edge.Thickness / 2), Radius - 1, Radius - 1);
        // Boxes for a single die pay by several rows, so they print a small table; their shape has
        // no point for odds.
        if (Type >= DICE_1) PrintSingleDice(felt);
        else PrintOdds(felt, $"{FactorOf(Type)} to 1", _shape.Odds, OddsSize);
        // Triples, doubles and combinations match no case here, as their dice, drawn in Render,
        // tell them apart.
        switch (Type)
        {
            case BIG or SMALL:
                Write($"{Type}", 44, 26);
                // Small ends one below the least big total, so the two ranges cannot overlap.
                PrintOdds(felt, Type == BIG ? $"{LeastBig} – {MostBig}" : $"{LeastSmall} – {LeastBig - 1}", _shape.Odds.WithY(70), 17, ink: _faint);
                break;
            case ODD or EVEN:
                Write($"{Type}", 54, 26);
                break;
            case TRIPLE_ANY:
                Write("Any", 58, 24);
                Write("Triple", 90, 24);
                break;
            case >= TOTAL_4 and <= TOTAL_17:
                Write($"{TotalOf(Type)}", 47, 44);
                break;
        }

        void Write(string text, double baseline, double size) => FeltPrint.DrawCentred(felt, text, _shape.Odds.WithY(baseline), size, 2.6, Lettering);
    }

    /// <summary>The dice are drawn over the felt and not printed into it, so its texture does not show on them.</summary>
    public override void Render(DrawingContext context)
    {
        // The transparent fill is needed even without a hover: Avalonia's hit testing counts what
        // is drawn, and a transparent brush still catches the pointer.
        context.DrawRectangle(IsPointerOver ? Palette.Get("Ivory14") : Brushes.Transparent, null, new Rect(Bounds.Size), Radius, Radius);
        double width = _shape.DieWidth;
        // Pairing stops at the shorter list, so a shape without dice positions draws none.
        // Rounding puts the pictures on whole units.
        foreach (var (face, middle) in FacesOf(Type).Zip(_shape.Dice))
            Pictures.Current.Draw(context, $"die/{face}", new Rect(Math.Round(middle.X - width / 2), Math.Round(middle.Y - width / 2), width, width * SicboDiceShaker.DieHeight));
    }

    static void PrintSingleDice(DrawingContext felt)
    {
        foreach (var (row, factor) in SingleDice.Index())
        {
            // The first row stands at 39 with one square, the second at 64 with two. The odds end
            // at 176, which aligns them on the right.
            double baseline = 39 + 25 * row;
            for (int square = 0; square <= row; square++) felt.DrawRectangle(_faint, null, new Rect(84 + 9 * square, baseline - 9, 7, 7), 1.5, 1.5);
            PrintOdds(felt, $"{factor} to 1", new Point(176, baseline), OddsSize, anchor: 1);
        }
    }

    /// <summary>
    /// Arms are tried from the top, so each upper bound relies on the arms above having taken the
    /// lower numbers. DOUBLE_3 passes TRIPLE_6 and TRIPLE_ANY and stops at DOUBLE_6. Moving an enum
    /// member or an arm can give a box the wrong size.
    /// </summary>
    static Shape ShapeOf(SicboBetSlotType type) => type switch
    {
        BIG or SMALL => new(new(232, 115), Chips: new(184, 50), Odds: new(78, 93)),
        ODD or EVEN => new(new(232, 115), Chips: new(184, 50), Odds: new(78, 80)),
        <= TRIPLE_6 => new(new(200, 74), Chips: new(160, 29), Odds: new(65, 64), DieWidth: 31, new(30, 25), new(65, 25), new(100, 25)),
        TRIPLE_ANY => new(new(152, 238), Chips: new(76, 182), Odds: new(76, 142)),
        <= DOUBLE_6 => new(new(96, 238), Chips: new(48, 182), Odds: new(48, 142), DieWidth: 42, new(48, 36), new(48, 90)),
        <= TOTAL_17 => new(new(112, 148), Chips: new(56, 102), Odds: new(56, 71)),
        <= COMB_5_6 => new(new(104, 148), Chips: new(52, 102), Odds: new(52, 73), DieWidth: 37, new(31, 30), new(73, 30)),
        _ => new(new(272, 118), Chips: new(224, 52), Odds: default, DieWidth: 56, new Point(44, 54)),
    };

    /// <summary>Points count from the slot's corner.</summary>
    sealed record Shape(Size Size, Point Chips, Point Odds, double DieWidth = 0, params Point[] Dice);
}
