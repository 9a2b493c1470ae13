namespace Casino.Games.BlackjackFamily;

/// <summary>What some cards are worth at blackjack.</summary>
/// <param name="Point">Their total, with one ace as 11 where that does not bust them.</param>
/// <param name="IsBlackjack">A natural: an ace and a card worth ten, as they were dealt.</param>
public record BlackjackHandRank(IReadOnlyList<int> Cards, int Point, bool IsBlackjack)
{
    public BJHandRank HandRank => Point switch { > 21 => BJHandRank.Burst, < 16 => BJHandRank.none, _ => BJHandRank.License };

    public bool IsBust => HandRank == BJHandRank.Burst;
}
