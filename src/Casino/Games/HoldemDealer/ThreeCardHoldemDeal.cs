namespace Casino.Games.HoldemDealer;

/// <summary>A new hand, with the player's hand on the first card of the board and the bet that the hole cards have settled.</summary>
public sealed record ThreeCardHoldemDeal(PokerLVStartGameModel Cards, CardHand UserHand, PairSuitedBetResult Pair);
