namespace Casino.Games.BlackjackFamily;

/// <summary>Counts and compares the hands of all blackjack tables.</summary>
public static class BlackjackHandRanker
{
    /// <summary>An ace counts 1 here.</summary>
    public static int GetPointOfCard(int card) => CardUtils.GetCardRankValue(card);

    public static bool IsAceCard(int card) => GetPointOfCard(card) == 1;

    public static bool IsPairAce(IReadOnlyList<int> listCard) => listCard.Count == 2 && CountAce(listCard) == 2;

    public static int CountAce(IEnumerable<int> listCard) => listCard.Count(IsAceCard);

    /// <param name="isBanLuck">Two aces are a natural too.</param>
    public static BlackjackHandRank GetHandInfo(IReadOnlyList<int> listCard, bool isBanLuck = false)
    {
        int hard = listCard.Sum(GetPointOfCard);
        int point = isBanLuck && IsPairAce(listCard) ? 21 : hard <= 11 && CountAce(listCard) > 0 ? hard + 10 : hard;
        return new BlackjackHandRank([.. listCard], point, listCard.Count == 2 && point == 21);
    }

    /// <summary>Seventeen with an ace that counts 11.</summary>
    public static bool IsSoft17(IReadOnlyList<int> listCard) => listCard.Sum(GetPointOfCard) == 7 && CountAce(listCard) > 0;

    /// <summary>A natural beats any other 21; all busted hands are alike.</summary>
    public static BlackjackResult CompareHand(BlackjackHandRank hand0, BlackjackHandRank hand1) => (Strength(hand0) - Strength(hand1)) switch
    {
        > 0 => BlackjackResult.WIN,
        < 0 => BlackjackResult.LOSE,
        _ => BlackjackResult.DRAW,
    };

    /// <summary>The same result as banner, marks and pay rows know it; the two number their members differently.</summary>
    public static CardHandCompareResult ToCompareResult(this BlackjackResult result) => result switch
    {
        BlackjackResult.WIN => CardHandCompareResult.Win,
        BlackjackResult.LOSE => CardHandCompareResult.Lose,
        _ => CardHandCompareResult.Draw,
    };

    static int Strength(BlackjackHandRank hand) => hand.IsBlackjack ? 22 : hand.IsBust ? -1 : hand.Point;
}
