/*
 * Turns hand values and hand types into captions. GetRankStringFromInt is the entry for numeric
 * values: it hands three-card values to their own converter, names the card for high cards, pairs,
 * threes and fours of the five-card scale, and leaves the other hands to ConvertRankIntToString,
 * which gives the category alone. GetHandTypeString stands apart and works from the PokerHandType,
 * not from a number.
 */
namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>The caption of a hand value on the five-card or the three-card scale.</summary>
    public static string GetRankStringFromInt(int rank, bool is5Card)
    {
        // The flag must fit the scale that the value was made on; the number itself is not checked
        // against it.
        if (!is5Card) return ConverThreeCardtRankIntToString(rank);
        // The arms are tried from the top, so 150 misses the first and becomes a pair. The bounds
        // leave out 300 and 700 themselves: 350 names its card, while 300 falls to the last arm
        // and gets only a category. Five Aces must stay before Super Royal Flush, whose open-ended
        // range would take it in.
        return rank switch
        {
            <= 99 => $"{CardUtils.GetCardNameFromRank(rank)} high",
            <= 199 => $"Pair of {RankIn(rank)}",
            > 300 and <= 399 => $"Three of {RankIn(rank)}",
            > 700 and <= 799 => $"Four of {RankIn(rank)}",
            >= CardHandRank.FIVE_ACES_RANK => "Five Aces",
            >= CardHandRank.SUPER_ROYAL_FLUSH_RANK => "Super Royal Flush",
            _ => ConvertRankIntToString(rank),
        };
    }

    /// <summary>The category of a five-card hand value.</summary>
    public static string ConvertRankIntToString(int rank) => CardUtils.GetBareRank(rank) switch
    {
        CardHandRank.HIGH_CARD_RANK => "High card",
        CardHandRank.ONE_PAIR_RANK => "One pair",
        CardHandRank.TWO_PAIR_RANK => "Two pair",
        CardHandRank.THREE_OF_KIND_RANK => "Three of kind",
        CardHandRank.STRAIGHT_RANK => "Straight",
        CardHandRank.FLUSH_RANK => "Flush",
        CardHandRank.FULL_HOUSE_RANK => "Full house",
        CardHandRank.FOUR_OF_KIND_RANK => "Four of kind",
        CardHandRank.STRAIGHT_FLUSH_RANK => "Straight Flush",
        CardHandRank.ROYAL_FLUSH_RANK => "Royal Flush",
        _ => "high card",
    };

    /// <summary>The caption of a three-card hand value.</summary>
    public static string ConverThreeCardtRankIntToString(int rank) => CardUtils.GetBareRank(rank) switch
    {
        ThreeCardHandRank.HIGH_CARD_RANK => $"{CardUtils.GetCardNameFromRank(rank)} high",
        ThreeCardHandRank.ONE_PAIR_RANK => $"Pair of {RankIn(rank)}",
        CardHandRank.THREE_OF_KIND_RANK => "Three of kind",
        ThreeCardHandRank.FLUSH_RANK => "Flush",
        ThreeCardHandRank.STRAIGHT_RANK => "Straight",
        ThreeCardHandRank.THREE_OF_KIND_RANK => $"Three of {RankIn(rank)}",
        ThreeCardHandRank.STRAIGHT_FLUSH_RANK => "Straight flush",
        ThreeCardHandRank.ROYAL_FLUSH_RANK => "Mini Royal",
        _ => "High card",
    };

    /// <summary>
    /// Takes the sub-rank out of the value before asking for the card's name; the high-card
    /// captions pass the value whole instead.
    /// </summary>
    static string RankIn(int rank) => CardUtils.GetCardNameFromRank(CardUtils.GetSubRank(rank));

    /// <summary>
    /// The game matters for one pair alone, which video poker calls "Jacks or Better". A super
    /// royal shares the caption of the royal flush here, unlike in GetRankStringFromInt.
    /// </summary>
    public static string GetHandTypeString(PokerHandType handType, GameType gameType) => handType switch
    {
        PokerHandType.RoyalFlush or PokerHandType.SuperRoyal => "Royal Flush",
        PokerHandType.StraightFlush => "Straight Flush",
        PokerHandType.FourOfKind => "Four of Kind",
        PokerHandType.FullHouse => "Full House",
        PokerHandType.Flush => "Flush",
        PokerHandType.Straight => "Straight",
        PokerHandType.ThreeOfKind => "Three of Kind",
        PokerHandType.TwoPair => "Two Pair",
        PokerHandType.OnePair => gameType == GameType.VIDEO_POKER ? "Jacks or Better" : "One Pair",
        _ => "High Card",
    };

    /// <param name="text">The text to colour.</param>
    /// <param name="colorCode">Six hexadecimal digits.</param>
    public static string InsertColorToText(string text, string colorCode) => $"<color=#{colorCode}>{text}</color>";
}
