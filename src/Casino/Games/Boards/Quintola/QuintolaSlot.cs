/*
 * Lays out one box of the Quintola board and shows its win. Print draws the caption, the odds and
 * either a suit picture or little cards into the felt, choosing by whether Sample is empty. The
 * chip positions are offsets from the middle of the box's top edge, so they follow the box
 * wherever it is placed. After a win UpdateMoneyWin brings up the label, and Reset must run before
 * the next round to hide it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.Boards.Quintola;

/// <summary>One of the nine boxes, with the places of its win and the label that tells it.</summary>
public sealed class QuintolaSlot : BoardSlot
{
    const double Radius = 14, CardStep = 39;

    /// <summary>From the middle of the box's top.</summary>
    static readonly Vector[] _winPlaces = [new(-70, 176), new(70, 176), new(-36, 142), new(36, 142), new(0, 126)];

    readonly TextBlock _winText = new() { FontWeight = FontWeight.Bold };
    readonly Border _winLabel;

    public QuintolaSlot() : base(Radius)
    {
        (Width, Height, ChipWidth) = (228, 236, 60);
        _winLabel = new Border { Classes = { "pill", "gold" }, Child = _winText, IsVisible = false, Margin = new Thickness(0, -11) };
        (_winLabel.HorizontalAlignment, _winLabel.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Top);
        Overlay.Children.Add(_winLabel);
    }

    public QuintolaBetSlot Type { get; set; }

    /// <summary>The ranks on the little cards of a hand's box. A box without them shows its suit.</summary>
    public string Sample { get; set; } = "";

    public override int Number => (int)Type;

    public override Point Middle => Top + new Vector(0, 183);

    public IReadOnlyList<Place> WinPlaces => [.. _winPlaces.Select(offset => new Place { X = Top.X + offset.X, Y = Top.Y + offset.Y, ChipWidth = ChipWidth })];

    protected override Point AmountAt => Top + new Vector(0, 214);

    Point Top => Centre - new Vector(0, Height / 2);

    /// <summary>The label counts up to a win; the higher the odds, the larger it is.</summary>
    public void UpdateMoneyWin(BetResult result, Timeline timeline, double seconds)
    {
        // The first arm that fits decides: a payout of 20 gives 1.3, one of 25 gives 1.5.
        double size = result.Row.Payout switch { <= 1 => 1, <= 2 => 1.1, <= 5 => 1.2, < 21 => 1.3, _ => 1.5 };
        (_winLabel.IsVisible, _winLabel.RenderTransform) = (true, new ScaleTransform(size, size));
        // The same progress drives opacity and figure, so a win of 40 reads as 10 at a quarter of
        // the time, when the label is still faint.
        timeline.Tween(seconds, p => (_winLabel.Opacity, _winText.Text) = (p, "+" + Utility.ConvertMoneyNormal(result.Win * (decimal)p)), Eases.Linear);
    }

    public void Reset()
    {
        _winLabel.IsVisible = false;
        // This also stops a blink that is still running, which could otherwise go on changing the
        // light.
        Show(null);
    }

    public override void Print(DrawingContext felt)
    {
        bool isSuit = Sample.Length == 0;
        decimal[] odds = [.. QuintolaPayTables.Of(Type).Select(row => row.Payout).Order()];
        // With the payouts in rising order a suit reads "1, 2, 5 or 50", Straight Up reads "25 –
        // 500", and a box with a single row shows just its number.
        string figures = isSuit ? $"{string.Join(", ", odds[..^1])} or {odds[^1]}" : odds.Length > 1 ? $"{odds[0]} – {odds[^1]}" : $"{odds[0]}";
        FeltPrint.DrawCentred(felt, Caption, new Point(Width / 2, 44), isSuit ? 22 : 19, isSuit ? 2.6 : 1.2, Lettering);
        PrintOdds(felt, $"{figures} to 1", new Point(Width / 2, 70), 17);
        // The picture is found by the caption in lower case, so a suit box's caption has to match
        // a picture's name.
        if (isSuit)
            using (felt.PushOpacity(.8))
                Pictures.Current.Draw(felt, $"suit/on-dark/{Caption.ToLowerInvariant()}", new Rect(Width / 2 - 52, 98, 104, 104));
        foreach (var (index, rank) in Sample.Index())
        {
            // Centres the row whatever its length: with five ranks the first card stands two
            // steps, 78, left of the middle.
            double x = Width / 2 + (index - (Sample.Length - 1) / 2.0) * CardStep;
            felt.DrawRectangle(null, new Pen(Palette.Get("Ivory42"), 1.4), new Rect(x - 17, 125, 34, 50), 4, 4);
            FeltPrint.DrawCentred(felt, $"{rank}", new Point(x, 158), 22, 0, Palette.Get("Ivory60"));
        }
    }

    public override void Render(DrawingContext context) => DrawOutline(context, new Rect(Bounds.Size), Radius);
}
