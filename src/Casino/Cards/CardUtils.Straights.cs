namespace Casino.Cards;

/// <summary>Runs of consecutive ranks, and what is missing in them.</summary>
public static partial class CardUtils
{
    /// <summary>The runs of two or more ranks, lowest card first, with one card a rank; of one suit each when asked, suit after suit.</summary>
    public static List<List<int>> FindListStraight(IReadOnlyCollection<int> listCard, bool isAceHigh, bool requireSameSuit)
    {
        var cards = Sorted(listCard, isAceHigh);
        return requireSameSuit
            ? [.. SuitsOf(cards).SelectMany(suit => FindListStraight(suit, isAceHigh, requireSameSuit: false))]
            : FindRuns(cards, isAceHigh, gapsAllowed: 0, passRepeats: true);
    }

    /// <summary>The runs with the ace low, then those with the ace high, without those that another one contains.</summary>
    public static List<List<int>> FindListStraight(IReadOnlyCollection<int> listCard, bool requireSameSuit) => Utility.RemoveDuplicateList([
        .. HasAce(listCard) ? FindListStraight(listCard, isAceHigh: false, requireSameSuit) : [],
        .. FindListStraight(listCard, isAceHigh: true, requireSameSuit)]);

    /// <summary>The longest run, of equals the one with the highest card; an ace counts 14 even where it begins the run.</summary>
    public static List<int> FindListHighestStraight(IReadOnlyCollection<int> listCard, bool requireSameSuit)
    {
        var runs = FindListStraight(listCard, isAceHigh: true, requireSameSuit);
        if (HasAce(listCard)) runs.AddRange(FindListStraight(listCard, isAceHigh: false, requireSameSuit));
        return runs.MaxBy(run => (run.Count, GetMaxRank(run))) ?? [];
    }

    /// <summary>
    /// Runs that may step over single missing ranks, so many in all the cards together (in each suit one, when one suit is
    /// asked for). A second card of a rank ends a run here.
    /// </summary>
    public static List<List<int>> FindListPossibleStraight(
        IReadOnlyCollection<int> listCardOrigin, int straightGapAllow, bool isAceHigh, bool requireSameSuit)
    {
        var cards = Sorted(listCardOrigin, isAceHigh);
        if (requireSameSuit)
            return [.. SuitsOf(cards).SelectMany(suit => FindListPossibleStraight(suit, 1, isAceHigh, requireSameSuit: false))];

        var runs = FindRuns(cards, isAceHigh, straightGapAllow, passRepeats: false);
        return isAceHigh && HasAce(cards)
            ? [.. FindListPossibleStraight(cards, straightGapAllow, isAceHigh: false, requireSameSuit: false), .. runs]
            : runs;
    }

    static List<List<int>> FindRuns(List<int> cards, bool isAceHigh, int gapsAllowed, bool passRepeats)
    {
        List<List<int>> runs = [];
        List<int> run = [];
        for (int i = 1; i < cards.Count; i++)
        {
            if (cards[i - 1] == CardValue.JOKER_ID) continue;
            int step = GetCardRankNumber(cards[i], isAceHigh) - GetCardRankNumber(cards[i - 1], isAceHigh);
            if (step == 0 && passRepeats) continue;
            if (step == 1 || step == 2 && gapsAllowed-- > 0)
            {
                if (run.Count == 0) run.Add(cards[i - 1]);
                run.Add(cards[i]);
            }
            else EndRun();
        }
        EndRun();
        return runs;

        void EndRun()
        {
            if (run.Count > 0) runs.Add(run);
            run = [];
        }
    }

    /// <summary>How many ranks are missing between the lowest and the highest card. Sorts the list it is given.</summary>
    public static int FindStraightGap(List<int> listCardOrigin, bool aceHigh)
    {
        CardHandRanker.SortHandRank(listCardOrigin, aceHigh);
        return listCardOrigin.Zip(listCardOrigin.Skip(1))
            .Sum(pair => Math.Max(GetCardRankNumber(pair.Second, aceHigh) - GetCardRankNumber(pair.First, aceHigh) - 1, 0));
    }

    /// <summary>Whether the cards, however many, are a straight. Leaves the list sorted with the ace low.</summary>
    public static bool CheckIsStraight(List<int> listCard)
    {
        int gapHigh = FindStraightGap(listCard, aceHigh: true);
        int gapLow = FindStraightGap(listCard, aceHigh: false);
        return !HasPair(listCard) && !IsSameRank(listCard) && (gapHigh == 0 || gapLow == 0);
    }

    /// <summary>
    /// The card below the first single missing rank, with the ace high, then low; 5 where none is missing, which is also
    /// the two of clubs.
    /// </summary>
    public static int FindGapItem(IReadOnlyCollection<int> listCardOrigin)
    {
        return Find(aceHigh: true) ?? (HasAce(listCardOrigin) ? Find(aceHigh: false) : null) ?? 5;

        int? Find(bool aceHigh)
        {
            var cards = Sorted(listCardOrigin.Where(card => card != CardValue.JOKER_ID), aceHigh);
            for (int i = 1; i < cards.Count; i++)
                if (GetCardRankNumber(cards[i], aceHigh) - GetCardRankNumber(cards[i - 1], aceHigh) == 2) return cards[i - 1];
            return null;
        }
    }

    /// <summary>The first single missing rank; -1 where none is missing. Sorts the list it is given when asked.</summary>
    public static int FindStraightGapItemRank(List<int> listCard, bool willSort)
    {
        if (willSort) CardHandRanker.SortHandRank(listCard, aceHigh: true);
        foreach (var (rank, next) in Ranks(listCard).Zip(Ranks(listCard).Skip(1)))
            if (next - rank == 2) return next - 1;
        return -1;
    }
}
