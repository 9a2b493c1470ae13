namespace Casino.Cards;

/// <summary>
/// The scale of five-card hands. A rank number is added to the category: that of the pair, of the higher pair, of the
/// three or four alike, else of the top card.
/// </summary>
public static class CardHandRank
{
    public const int HIGH_CARD_RANK = 0;
    public const int ONE_PAIR_RANK = 100;
    public const int TWO_PAIR_RANK = 200;
    public const int THREE_OF_KIND_RANK = 300;
    public const int STRAIGHT_RANK = 400;
    public const int FLUSH_RANK = 500;
    public const int FULL_HOUSE_RANK = 600;
    public const int FOUR_OF_KIND_RANK = 700;
    public const int STRAIGHT_FLUSH_RANK = 800;
    public const int ROYAL_FLUSH_RANK = 900;

    /// <summary>A royal flush with the nine of its suit as sixth card; only the six-card bonus knows it.</summary>
    public const int SUPER_ROYAL_FLUSH_RANK = 1900;

    /// <summary>Only a shoe of several decks holds five aces.</summary>
    public const int FIVE_ACES_RANK = 10000;

    /// <summary>The category of a hand from one pair to the royal flushes, else 0.</summary>
    public static int SimplifiedHandRank(CardHand hand) => CardUtils.GetBareHandRank(hand) switch
    {
        var category and (>= ONE_PAIR_RANK and <= ROYAL_FLUSH_RANK or SUPER_ROYAL_FLUSH_RANK) => category,
        _ => HIGH_CARD_RANK,
    };
}
