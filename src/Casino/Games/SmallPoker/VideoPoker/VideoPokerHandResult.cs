namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>One hand of a draw, paid.</summary>
/// <param name="Cards">In the order in which they lie.</param>
/// <param name="WinCredit">The credits that come back, the stake included.</param>
public sealed record VideoPokerHandResult(IReadOnlyList<int> Cards, CardHand Hand, PayRow Row, int WinCredit)
{
    /// <summary>None for a hand that pays nothing.</summary>
    public PokerHandType HandType => WinCredit > 0 ? CardHandRanker.FindHandTypeFromHand(Hand) : PokerHandType.None;
}
