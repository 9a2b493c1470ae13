namespace Casino.Games.SmallPoker.BonusSix;

/// <summary>A card that was paid for.</summary>
/// <param name="Hand">The best five cards so far; null while there are only four.</param>
public sealed record BonusSixCard(int Id, CardHand? Hand);
