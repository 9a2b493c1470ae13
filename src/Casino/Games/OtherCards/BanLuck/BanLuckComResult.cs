namespace Casino.Games.OtherCards.BanLuck;

/// <summary>The settlement of one seat.</summary>
/// <param name="MoneyChanged">What the seat wins from the banker; below zero when it loses.</param>
public sealed record BanLuckComResult(int ComID, BanLuckHandInfo HandInfo, decimal MoneyChanged);
