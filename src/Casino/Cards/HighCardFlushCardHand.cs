namespace Casino.Cards;

/// <summary>A hand that counts by its longest flush.</summary>
public sealed class HighCardFlushCardHand : CardHand
{
    public new const int HAND_LIMIT = 7;

    public HighCardFlushCardHand() { }

    public HighCardFlushCardHand(IEnumerable<CardValue> cards) : base(cards.Take(HAND_LIMIT)) { }

    public HighCardFlushCardHand(IEnumerable<int> cardsID, bool checkHandLimit)
        : base(checkHandLimit ? cardsID.Take(HAND_LIMIT) : cardsID) { }

    public HighCardFlushCardHand(CardHand copy, int cardCount = 0, int startIndex = 0) : base(copy, cardCount, startIndex) { }

    /// <summary>The cards of the longest flush, once the hand is ranked.</summary>
    public List<CardValue> HighestFlush { get; set; } = [];

    public CardValue GetCarFlushdAtIndex(int index) => HighestFlush[index];
}
