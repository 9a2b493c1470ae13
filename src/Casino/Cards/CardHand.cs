namespace Casino.Cards;

/// <summary>Some cards and the value that a ranker gave them.</summary>
public class CardHand
{
    /// <summary>The size of a poker hand.</summary>
    public const int HAND_LIMIT = 5;

    public const int THREE_CARD_HAND_LIMIT = 3;

    public CardHand() { }

    public CardHand(IEnumerable<CardValue> cards) => ListCard = [.. cards];

    public CardHand(IEnumerable<int> cardsID) => ListCard = [.. cardsID.Select(id => new CardValue(id))];

    /// <summary>The cards of another hand from <paramref name="startIndex"/> up to <paramref name="cardCount"/> (0: all), with its value.</summary>
    public CardHand(CardHand copy, int cardCount = 0, int startIndex = 0)
    {
        ListCard = [.. copy.ListCard.Take(startIndex..(cardCount == 0 ? copy.ListCard.Count : cardCount))];
        HandRank = copy.HandRank;
    }

    public List<CardValue> ListCard { get; set; } = [];

    /// <summary>Category × 100 + rank number, on the scale of the ranker that wrote it; 0 until then.</summary>
    public int HandRank { get; set; }

    /// <summary>The value as a low hand, where a table plays for low hands.</summary>
    public int HandRankLow { get; set; }

    public CardValue GetCardAtIndex(int index) => ListCard[index];

    public void SetCardAtIndex(int index, CardValue newCard) => ListCard[index] = newCard;

    public bool HaveCard(int cardID) => CardUtils.ContainCardID(cardID, ListCard);

    public List<int> GetListCardID() => CardUtils.GetListCardIdFromCard(ListCard);

    /// <summary>Whether the hand holds all these cards, each as often as it is listed.</summary>
    public bool IsSameHand(IEnumerable<int> listCard)
    {
        var left = GetListCardID();
        return listCard.All(left.Remove);
    }
}
