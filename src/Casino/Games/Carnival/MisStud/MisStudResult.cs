namespace Casino.Games.Carnival.MisStud;

/// <summary>A settled hand of five cards.</summary>
/// <param name="Main">The ante and all raises, as one.</param>
public sealed record MisStudResult(CardHand Hand, BetResult Main, MisStudBonuses Bonuses);
