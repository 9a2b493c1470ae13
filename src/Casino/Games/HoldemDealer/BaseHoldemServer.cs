namespace Casino.Games.HoldemDealer;

/// <summary>What the Hold'em games against the dealer share: two hole cards each, and a board that both use.</summary>
public abstract class BaseHoldemServer : BaseGameServerPoker
{
    protected List<int> UserCards { get; set; } = [];

    protected List<int> DealerCards { get; set; } = [];

    protected List<int> CommunityCards { get; set; } = [];

    /// <summary>The jackpot is decided by the hole cards and the flop.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => [.. UserCards, .. CommunityCards.Take(3)];

    /// <summary>The best hand of some hole cards and the first so many cards of the board.</summary>
    protected CardHand BestHand(List<int> holeCards, int boardCards) => Rank([.. holeCards, .. CommunityCards.Take(boardCards)]);

    protected virtual CardHand Rank(int[] cards) => CardHandRanker.CalculateHandRankFromListCardID(cards);
}
