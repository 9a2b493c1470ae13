using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>
/// A place for a bet, printed on the felt: round, or a long oval. Its chips and their amount lie above it. A spot with
/// a pay table gives the payout panel a section, one with a side bet also gives the settings a row.
/// </summary>
public class BetSpot : Control
{
    const double ChipsAbove = 7, BetweenLines = 22;

    static readonly IBrush _ground = new SolidColorBrush(Colors.Black, .13);

    Action? _tapped;

    public BetSpot()
    {
        IsHitTestVisible = false;
        Width = Height = 108;
    }

    /// <summary>Chips have come or gone.</summary>
    public event Action? AmountChanged;

    /// <summary>A spot that somebody listens to can be tapped; hand files call it by its name.</summary>
    public event Action? Clicked
    {
        add
        {
            _tapped += value;
            IsHitTestVisible = true;
            Cursor = new Cursor(StandardCursorType.Hand);
            AutomationProperties.SetAutomationId(this, AutomationProperties.GetAutomationId(this) ?? Name ?? Caption);
        }
        remove => _tapped -= value;
    }

    /// <summary>The printed name, in capitals; it may have two lines.</summary>
    public string Caption
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    } = "";

    /// <summary>What the bet is called in the payout panel, where that is neither its side bet's name nor the printed one.</summary>
    public string BetName
    {
        get => field ?? SideBet?.Caption ?? Caption.Replace('\n', ' ');
        set;
    }

    public Point Centre
    {
        get => FramePanel.GetCentre(this) ?? default;
        set => FramePanel.SetCentre(this, value);
    }

    /// <summary>Side bets are printed in gold, and a little smaller.</summary>
    public bool IsSideBet
    {
        get;
        set
        {
            field = value;
            if (value && (Width, Height) == (108, 108)) Width = Height = 100;
        }
    }

    /// <summary>The side bet that lies here, with its switch and its pay tables.</summary>
    public SettingSideBet? SideBet
    {
        get;
        set
        {
            field = value;
            IsSideBet |= value is not null;
        }
    }

    /// <summary>What the bet is settled by. That of a side bet is the chosen one, taken over between hands only.</summary>
    public IReadOnlyList<PayRow> PayTable { get; set; } = [];

    /// <summary>What a server is given for this bet.</summary>
    public Wager Wager => new(Amount, PayTable);

    /// <summary>How far the stacks of chips stand from the middle, from left to right.</summary>
    public Points StackOffsets { get; set; } = [default];

    public double ChipWidth { get; set; } = ChipItem.UsualWidth;

    /// <summary>Where the bet's chips lie.</summary>
    public IReadOnlyList<Place> Stacks =>
        [.. StackOffsets.Select(offset => new Place { X = Middle.X + offset.X, Y = Middle.Y + offset.Y - ChipsAbove, ChipWidth = ChipWidth })];

    /// <summary>Shows the amount. It is no child of the spot: the furniture lays it over the chips.</summary>
    public BetAmount AmountLabel { get; } = new();

    /// <summary>What lies here; 0 shows nothing. The <see cref="Croupier"/> keeps it.</summary>
    public decimal Amount
    {
        get => AmountLabel.Amount;
        set
        {
            AmountLabel.Amount = value;
            AmountChanged?.Invoke();
        }
    }

    /// <summary>The middle of the ring on which chips and marker sit.</summary>
    public virtual Point Middle => Centre;

    /// <summary>The size of that ring.</summary>
    public virtual Size Ring => new(Width, Height);

    /// <summary>Where the amount stands.</summary>
    protected virtual Point AmountAt => Middle + new Point(0, Math.Min(Height, 108) < 100 ? Height / 2 - 6 : 48);

    protected Color Ink => IsSideBet ? FeltPrint.Gold : FeltPrint.Ivory;

    /// <summary>Takes over what the player has chosen: a side bet that is switched off is printed faintly.</summary>
    public void ReadSettings()
    {
        if (SideBet is null) return;
        PayTable = SideBet.PayTable;
        Opacity = SideBet.IsOn ? 1 : .5;
    }

    public override void Render(DrawingContext context)
    {
        var area = new Rect(Bounds.Size);
        DrawOutline(context, area, area.Height / 2);
        foreach (var (line, text) in Caption.Split('\n', StringSplitOptions.RemoveEmptyEntries).Index())
        {
            var baseline = new Point(area.Center.X, area.Center.Y + Math.Min(83, area.Height / 2 + 33) + line * BetweenLines);
            FeltPrint.DrawCentred(context, text, baseline, 17, 2.6, new SolidColorBrush(Ink, .78));
        }
    }

    /// <summary>The ground and the two lines of every spot and box.</summary>
    protected void DrawOutline(DrawingContext context, Rect area, double radius)
    {
        Draw(0, new Pen(new SolidColorBrush(Ink, IsPointerOver ? .95 : .65), 2.2), IsPointerOver ? new SolidColorBrush(FeltPrint.Ivory, .12) : _ground);
        Draw(5.5, new Pen(new SolidColorBrush(Ink, .27), 1), null);

        void Draw(double inset, Pen pen, IBrush? ground)
        {
            double inside = inset + pen.Thickness / 2;
            context.DrawRectangle(ground, pen, area.Deflate(inside), radius - inside, radius - inside);
        }
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        if (e.Properties.IsLeftButtonPressed) _tapped?.Invoke();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsPointerOverProperty) InvalidateVisual();
        if (change.Property == FramePanel.CentreProperty || change.Property == BoundsProperty) FramePanel.SetCentre(AmountLabel, AmountAt);
    }
}
