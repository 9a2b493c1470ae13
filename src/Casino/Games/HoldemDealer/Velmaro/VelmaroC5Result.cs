namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>How the C5 bet was settled: by the player's best five of seven.</summary>
public sealed record VelmaroC5Result(int Payout, decimal WinMoney, CardHand Hand);
