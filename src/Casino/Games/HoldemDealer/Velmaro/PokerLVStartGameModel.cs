namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>A new hand as it was dealt.</summary>
public sealed record PokerLVStartGameModel(
    int UserCard0, int UserCard1, int DealerCard0, int DealerCard1, IReadOnlyList<int> CommunityCards, bool IsHintFold = false);
