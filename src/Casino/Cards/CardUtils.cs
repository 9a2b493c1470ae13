namespace Casino.Cards;

/// <summary>
/// What tables ask of card identifiers: here their numbers and names, in the other files decks, questions about lists of
/// cards, and the patterns in them. Where nothing else is said the ace is 14, the joker 0, and lists are left as they are.
/// </summary>
public static partial class CardUtils
{
    static readonly string[] _shortRankNames = ["A", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"];

    /// <summary>Two to king 2 to 13, the ace 14 or 1, the joker 14 or 0; 0 for the null card.</summary>
    public static int GetCardRankNumber(int cardID, bool aceHigh = true, bool convertJoker = false) => (cardID / 4) switch
    {
        0 => aceHigh ? CardRankNumber.Ace : 1,
        >= 1 and <= 12 and var rank => rank + 1,
        _ => convertJoker && cardID == CardValue.JOKER_ID ? CardRankNumber.Ace : 0,
    };

    /// <summary>The blackjack value: ace 1, two to nine their face, ten to king 10.</summary>
    public static int GetCardRankValue(int cardID) => Math.Min(GetCardRankNumber(cardID, aceHigh: false), 10);

    public static CardSuit GetCardSuit(int cardID) => (CardSuit)Math.Max(GetCardSuitInt(cardID), 0);

    public static int GetCardSuitInt(int cardID) => cardID % 4;

    public static int GetCardIdFromName(CardName name) => name.Rank switch
    {
        CardRankNumber.Joker => CardValue.JOKER_ID,
        CardRankNumber.Ace => (int)name.Suit,
        _ => (int)name.Suit + name.Rank * 4 - 4,
    };

    public static List<int> GetListCardIdFromName(IEnumerable<CardName> listCardName) => [.. listCardName.Select(GetCardIdFromName)];

    public static List<int> GetListCardIdFromCard(IEnumerable<CardValue> listCard) => [.. listCard.Select(card => card.ID)];

    public static List<int> GetListIdFromListCard(IEnumerable<CardValue> listCard) => GetListCardIdFromCard(listCard);

    /// <summary>The category of a hand value.</summary>
    public static int GetBareRank(int rank) => rank / 100 * 100;

    /// <summary>The rank number in a hand value.</summary>
    public static int GetSubRank(int rank) => rank % 100;

    public static int GetBareHandRank(CardHand hand) => GetBareRank(hand.HandRank);

    public static string GetCardRankName(int cardID) => (cardID / 4) switch
    {
        >= 0 and <= 12 and var rank => _shortRankNames[rank],
        _ => cardID == CardValue.JOKER_ID ? "Joker" : "",
    };

    public static string GetCardSuitString(int cardID) => GetCardSuitInt(cardID) switch
    {
        0 => "Spades",
        1 => "Club",
        2 => "Diamond",
        3 => "Heart",
        _ => "s",
    };

    public static string GetCardRankNameAndSuit(int cardID) => $"{GetCardRankName(cardID)}_{GetCardSuitString(cardID)}";

    public static string GetSuitAndRankString(int cardID) => GetCardRankName(cardID) + GetCardSuitString(cardID);

    /// <summary>The name of a rank number, or of the category of a five-card hand value.</summary>
    public static string GetCardNameFromRank(int rank) => rank switch
    {
        0 or CardRankNumber.Ace => "Ace",
        >= 2 and <= 10 => $"{rank}",
        CardRankNumber.Jack => "Jack",
        CardRankNumber.Queen => "Queen",
        CardRankNumber.King => "King",
        CardRankNumber.Joker => "Joker",
        _ => GetBareRank(rank) switch
        {
            CardHandRank.ONE_PAIR_RANK => "Pair",
            CardHandRank.TWO_PAIR_RANK => "Two Pair",
            CardHandRank.THREE_OF_KIND_RANK => "Three of Kind",
            CardHandRank.STRAIGHT_RANK => "Straight",
            CardHandRank.FLUSH_RANK => "Flush",
            CardHandRank.FULL_HOUSE_RANK => "Full House",
            CardHandRank.FOUR_OF_KIND_RANK => "Four of Kind",
            CardHandRank.STRAIGHT_FLUSH_RANK => "Straight Flush",
            CardHandRank.ROYAL_FLUSH_RANK => "Royal Flush",
            _ => "",
        },
    };
}
