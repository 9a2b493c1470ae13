namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>A new hand as it was dealt, with Ace Plus settled.</summary>
public sealed record ThreeCardBlackjackDeal(
    IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, ThreeCardBlackjackHandRank UserHandRank, BetResult AcePlus);
