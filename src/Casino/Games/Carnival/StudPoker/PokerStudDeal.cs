namespace Casino.Games.Carnival.StudPoker;

/// <summary>The cards of a hand, and the bonus that the six open ones have decided.</summary>
public sealed record PokerStudDeal(IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, CardHand UserHand, SixCardBonusResult SixCard);
