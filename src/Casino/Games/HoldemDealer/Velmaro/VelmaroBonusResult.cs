namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>How the Bonus bet was settled.</summary>
/// <param name="Payout">What one chip of the stake won; 0 when the bet was lost or not made.</param>
public sealed record VelmaroBonusResult(PokerLVBonusBetWinType WinType, int Payout, decimal WinMoney);
