namespace Casino.Cards;

/// <summary>
/// A card as hands hold it. Its identifier is rank index × 4 + suit, with the ace first; 52 is the joker and
/// 999 the null card, which stands for no card and matches nothing, not even another null card.
/// </summary>
public readonly record struct CardValue
{
    public const int JOKER_ID = 52;
    public const int NULL_CARD_ID = 999;

    static readonly string[] _rankNames = ["Ace", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"];

    readonly int _nullRank;

    public CardValue(int id)
    {
        ID = id;
        if (id == NULL_CARD_ID) _nullRank = Run.Current.Get<NullRanks>().Next();
    }

    public int ID { get; }

    public CardSuit Suit => ID == NULL_CARD_ID ? CardSuit.NULL : CardUtils.GetCardSuit(ID);

    /// <summary>Rank index: 0 ace, 1 two … 12 king, 13 joker.</summary>
    public int Rank => ID == NULL_CARD_ID ? _nullRank : ID / 4;

    /// <summary>Two to king 2 to 13, ace 14; 0 for the joker and the null card.</summary>
    public int RankNumber => CardUtils.GetCardRankNumber(ID);

    public string GetRankName() => Rank < _rankNames.Length ? _rankNames[Rank] : "none";

    public static string GetName(int id)
    {
        var card = new CardValue(id);
        return $"{id}_{card.GetRankName()}_{card.Suit}";
    }

    /// <summary>Gives every null card a rank index of its own, above those of all cards.</summary>
    sealed class NullRanks
    {
        int _last = 18;

        public int Next() => ++_last;
    }
}
