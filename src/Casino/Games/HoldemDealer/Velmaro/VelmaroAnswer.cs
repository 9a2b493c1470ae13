namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>What follows a decision: the player's hand so far, and the result once the river was decided.</summary>
public sealed record VelmaroAnswer(CardHand UserHand, PokerLVGameResultModel? Result = null);
