/*
 * Draws a row of card pictures by identifier and asks the layout for exactly the room they take.
 * Setting Cards starts a new measure and a new drawing.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Jackpot;

/// <summary>Small open cards in a row.</summary>
public sealed class JackpotCards : Control
{
    const double HeightByWidth = 1.4;

    IReadOnlyList<int> _cards = [];

    public double CardWidth { get; set; }

    public double Gap { get; set; }

    /// <summary>Identifiers from left to right.</summary>
    public IReadOnlyList<int> Cards
    {
        get => _cards;
        set
        {
            _cards = value;
            InvalidateMeasure();
            InvalidateVisual();
        }
    }

    /// <summary>
    /// No gap follows the last card: five cards 40 wide with a gap of 5 need 5 * 45 - 5 = 220. An
    /// empty row is handled apart, as the formula would give a negative width.
    /// </summary>
    protected override Size MeasureOverride(Size availableSize) =>
        Cards.Count == 0 ? default : new Size(Cards.Count * (CardWidth + Gap) - Gap, CardWidth * HeightByWidth);

    public override void Render(DrawingContext context)
    {
        for (int i = 0; i < Cards.Count; i++)
            Pictures.Current.Draw(context, $"cards/{Cards[i]}", new Rect(i * (CardWidth + Gap), 0, CardWidth, CardWidth * HeightByWidth));
    }
}
