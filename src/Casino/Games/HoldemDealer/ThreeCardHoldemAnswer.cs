namespace Casino.Games.HoldemDealer;

/// <summary>What follows a raise: the player's hand so far, and the result if it was the second.</summary>
public sealed record ThreeCardHoldemAnswer(CardHand UserHand, ThreeCardHoldemGameResultModel? Result = null);
