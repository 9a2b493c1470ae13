using static Casino.Cards.CardHandRank;

namespace Casino.Games.Boards.Quintola;

public static class QuintolaPayTables
{
    /// <summary>Its hand value is that of four of a kind, but for five aces: the cards tell it apart.</summary>
    public static PayRow FiveOfKind { get; } = new("Five of a kind", 300, FIVE_ACES_RANK);

    /// <summary>From five cards of the suit down to two.</summary>
    public static IReadOnlyList<PayRow> Suits { get; } = [new("5 cards", 50), new("4 cards", 5), new("3 cards", 2), new("2 cards", 1)];

    public static IReadOnlyList<PayRow> StraightUp { get; } =
    [
        new("Royal flush", 500, ROYAL_FLUSH_RANK),
        new("Straight flush", 400, STRAIGHT_FLUSH_RANK),
        FiveOfKind,
        new("Four of a kind", 150, FOUR_OF_KIND_RANK),
        new("Full house", 100, FULL_HOUSE_RANK),
        new("Flush", 50, FLUSH_RANK),
        new("Straight", 25, STRAIGHT_RANK),
    ];

    /// <summary>Each has a slot of its own.</summary>
    public static IReadOnlyList<PayRow> OtherHands { get; } =
    [
        new("Three of a kind", 20, THREE_OF_KIND_RANK),
        new("Two pair", 13, TWO_PAIR_RANK),
        new("Pair", 1, ONE_PAIR_RANK),
        new("High card", 1, HIGH_CARD_RANK),
    ];

    /// <summary>The rows by which a slot can win, the highest first.</summary>
    public static IReadOnlyList<PayRow> Of(QuintolaBetSlot slot) => slot switch
    {
        <= QuintolaBetSlot.Heart => Suits,
        QuintolaBetSlot.StraightUp => StraightUp,
        _ => [OtherHands[QuintolaBetSlot.ThreeOfKind - slot]],
    };
}
