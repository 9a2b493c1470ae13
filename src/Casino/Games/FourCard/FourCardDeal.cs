namespace Casino.Games.FourCard;

/// <summary>The cards of a hand, and the player's best four.</summary>
public sealed record FourCardDeal(IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, CardHand UserHand);
