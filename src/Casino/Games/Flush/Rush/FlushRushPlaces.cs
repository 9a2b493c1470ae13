namespace Casino.Games.Flush.Rush;

/// <summary>What a table's markup has for Flush Rush.</summary>
/// <param name="Hand">The first four cards.</param>
/// <param name="Board">The three that the raises turn up.</param>
public sealed record FlushRushPlaces(CardRow Hand, CardRow Board, BetSpot AllOrNothing, BetSpot Ante, BetSpot Raise1, BetSpot Raise2, HandRankItem Caption);
