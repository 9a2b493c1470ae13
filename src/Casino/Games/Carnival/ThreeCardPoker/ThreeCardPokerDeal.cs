namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>A new hand, with what the player's three cards have won by themselves.</summary>
/// <param name="AnteBonus">It has no stake of its own.</param>
/// <param name="RaiseCountAllow">The highest Play bet, in antes.</param>
public sealed record ThreeCardPokerDeal(
    IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, CardHand UserHand, ThreeCardBetResult PairPlus, BetResult AnteBonus, int RaiseCountAllow);
