namespace Casino.Games.PaiGow.SideBets;

/// <summary>A settled side bet.</summary>
/// <param name="Cards">Those that it went by.</param>
public sealed record PaiGowSideBetResult(BetResult Bet, IReadOnlyList<int> Cards);
