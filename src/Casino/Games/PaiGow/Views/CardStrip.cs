/*
 * Lays out face-up cards from left to right, Step apart, in place of those shown before, and sizes
 * itself to fit them.
 */
using Avalonia.Controls;

namespace Casino.Games.PaiGow.Views;

/// <summary>Small cards in a panel, each lying on the one before.</summary>
public sealed class CardStrip : Canvas
{
    public double CardWidth { get; set; }

    public double Step { get; set; }

    /// <summary>
    /// Needs at least one id, as the height comes from the first card. With a width of 60 and a
    /// step of 20, seven cards take 60 + 6 * 20 = 180. The cards are returned so that the caller
    /// can animate them.
    /// </summary>
    public IReadOnlyList<Card> Show(IReadOnlyList<int> ids)
    {
        Card[] cards = [.. ids.Select(id => Card.FaceUp(id, CardWidth))];
        foreach (var (place, card) in cards.Index()) SetLeft(card, place * Step);
        Children.Clear();
        Children.AddRange(cards);
        (Width, Height) = (CardWidth + (cards.Length - 1) * Step, cards[0].Height);
        return cards;
    }
}
