using static Casino.Cards.CardRankNumber;
using static Casino.Cards.CardUtils;
using static Casino.Games.Carnival.MisStud.MisStudAction;

namespace Casino.Games.Carnival.MisStud;

/// <summary>The trainer's advice, from the cards that the player has seen.</summary>
public static class MisStudHints
{
    /// <summary>The highest hand value that still loses.</summary>
    const int PairOfFives = CardHandRank.ONE_PAIR_RANK + Five;

    /// <summary>A five goes on with a higher card of its suit only when it was dealt first.</summary>
    public static MisStudAction GetHint2Card(IReadOnlyList<int> cards)
    {
        var (first, second) = (GetCardRankNumber(cards[0]), GetCardRankNumber(cards[1]));
        if (first == second) return Raise3X;
        return RaiseIf(GetHintTotalPointOfCard(cards) >= 2 || (first >= Five && second > Five && IsSameSuit(cards)));
    }

    public static MisStudAction GetHint3Card(IReadOnlyList<int> cards)
    {
        int value = ValueOf(cards), gap = FindStraightGap([.. cards], aceHigh: true), points = GetHintTotalPointOfCard(cards), low = GetMinRank(cards);
        if (value > PairOfFives) return Raise3X;
        if (IsSameSuit(cards))
            return (gap == 0 && low >= Five) || (gap == 1 && GetMaxRank(cards) >= Jack) || (gap == 2 && points >= 5) ? Raise3X : Raise;
        return RaiseIf(points >= 3 || value > CardHandRank.ONE_PAIR_RANK || (gap == 1 && points >= 2) || (gap == 0 && low >= Four));
    }

    /// <param name="hasRaised3X">An earlier street was raised by three antes.</param>
    public static MisStudAction GetHint4Card(IReadOnlyList<int> cards, bool hasRaised3X)
    {
        int value = ValueOf(cards);
        if (value > PairOfFives || IsSameSuit(cards)) return Raise3X;
        if (CheckIsStraight([.. cards])) return GetMinRank(cards) < Eight ? Raise : Raise3X;
        return RaiseIf(value > CardHandRank.ONE_PAIR_RANK || GetHintTotalPointOfCard(cards) >= (hasRaised3X ? 3 : 4));
    }

    public static MisStudAction GetHintFlushRush4Card(IReadOnlyList<int> cards) => RaiseIf(FindListHighestFlush(cards).Count >= 2);

    public static MisStudAction GetHintFlushRush6Card(IReadOnlyList<int> cards) => RaiseIf(FindListHighestFlush(cards).Count >= 3);

    /// <summary>By what a pair of the card would do: win, push or lose.</summary>
    static int GetHintPointOfCard(int cardID) => GetCardRankNumber(cardID) switch { >= Jack => 2, >= Six => 1, _ => 0 };

    static int GetHintTotalPointOfCard(IEnumerable<int> listCard) => listCard.Sum(GetHintPointOfCard);

    static int ValueOf(IReadOnlyList<int> cards) => CardHandRanker.CalculateHandRankFromListCardID(cards).HandRank;

    static MisStudAction RaiseIf(bool isWorthIt) => isWorthIt ? Raise : Fold;
}
