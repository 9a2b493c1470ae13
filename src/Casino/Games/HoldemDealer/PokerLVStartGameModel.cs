namespace Casino.Games.HoldemDealer;

/// <summary>A new hand as it was dealt.</summary>
public sealed record PokerLVStartGameModel(
    IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, IReadOnlyList<int> CommunityCards, bool IsHintFold = false);
