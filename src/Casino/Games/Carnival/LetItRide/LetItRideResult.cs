namespace Casino.Games.Carnival.LetItRide;

/// <summary>A settled hand.</summary>
/// <param name="Riding">The bets that were left on the table, as one.</param>
public sealed record LetItRideResult(CardHand Hand, BetResult Riding, LetItRideFiveCardBonusResult FiveCard, SixCardBonusResult SixCard);
