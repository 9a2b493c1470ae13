namespace Casino.Cards;

public static partial class CardUtils
{
    /// <summary>So many decks, in order: draw by chance, or shuffle.</summary>
    public static List<int> GenerateRandomDeck(int deckCount) => CopiesOf(52, deckCount);

    /// <summary>Decks without the king of hearts, in order. No shoe is made of them.</summary>
    public static List<int> GenerateListCard(int count) => CopiesOf(51, count);

    static List<int> CopiesOf(int cards, int count) => [.. Enumerable.Range(0, cards * count).Select(card => card % cards)];

    /// <summary>Takes a card by chance.</summary>
    public static int GetCardFromList(List<int> listCard) => Run.Current.Chance.DrawCard(listCard);

    /// <summary>The first card of the rank; 12 where there is none, which is also the four of spades.</summary>
    public static int GetFirstCardWithRank(IEnumerable<int> listCard, int rank)
    {
        foreach (int card in listCard)
            if (GetCardRankNumber(card) == rank) return card;
        return 12;
    }

    /// <summary>Takes the card that <see cref="GetFirstCardWithRank"/> finds.</summary>
    public static int GetCardRankFromList(List<int> listCard, int rank)
    {
        int card = GetFirstCardWithRank(listCard, rank);
        listCard.Remove(card);
        return card;
    }

    public static void RemoveCard(List<CardValue> input, int id) => input.RemoveAt(input.FindIndex(card => card.ID == id));

    /// <summary>Takes the cards out of <paramref name="input"/> and empties their list.</summary>
    public static void RemoveCards(List<int> input, List<int> listCardsID)
    {
        Utility.RemoveList(input, listCardsID);
        listCardsID.Clear();
    }

    public static void RemoveCardWithRank(List<int> input, int rank, int count)
    {
        for (int i = 0; i < count; i++) input.RemoveAt(input.FindIndex(card => GetCardRankNumber(card) == rank));
    }
}
