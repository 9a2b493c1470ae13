namespace Casino.Games.FourCard;

/// <summary>
/// The scale of four-card hands, on which three of a kind beats a flush. A rank number is added to the category: that of
/// the cards that are alike, of the higher pair, else of the top card.
/// </summary>
public static class CrazyFourPokerHandRank
{
    public const int HIGH_CARD_RANK = 0;
    public const int ONE_PAIR_RANK = 100;
    public const int TWO_PAIR_RANK = 200;
    public const int STRAIGHT_RANK = 300;
    public const int FLUSH_RANK = 400;
    public const int THREE_OF_KIND_RANK = 500;
    public const int STRAIGHT_FLUSH_RANK = 600;
    public const int FOUR_OF_KIND = 700;

    /// <summary>The rows that pay tables on this scale begin with, from four of a kind down to two pair.</summary>
    public static IReadOnlyList<(string Name, int LeastHandRank)> Rows { get; } =
    [
        ("Four of a kind", FOUR_OF_KIND), ("Straight flush", STRAIGHT_FLUSH_RANK), ("Three of a kind", THREE_OF_KIND_RANK),
        ("Flush", FLUSH_RANK), ("Straight", STRAIGHT_RANK), ("Two pair", TWO_PAIR_RANK),
    ];

    /// <summary>Names a four-card hand.</summary>
    public static void ShowCrazyFourPokerRank(this HandRankItem caption, CardHand hand) => caption.ShowCustom(hand.HandRank switch
    {
        >= FOUR_OF_KIND => "Four of Kind",
        >= STRAIGHT_FLUSH_RANK => "Straight Flush",
        >= THREE_OF_KIND_RANK => "Three of Kind",
        >= FLUSH_RANK => "Flush",
        >= STRAIGHT_RANK => "Straight",
        >= TWO_PAIR_RANK => "Two Pair",
        >= ONE_PAIR_RANK => "One Pair",
        _ => "High card",
    });
}
