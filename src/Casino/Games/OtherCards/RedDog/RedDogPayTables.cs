namespace Casino.Games.OtherCards.RedDog;

/// <summary>What a third card pays. Settlement and payout panel read the same rows.</summary>
public static class RedDogPayTables
{
    const int WidestSpread = 4;

    public static PayRow ThreeCardsMatch { get; } = new("3 cards match", 11);

    public static IReadOnlyList<PayRow> All { get; } =
        [new("Spread 4 or more", 1), new("Spread 3", 2), new("Spread 2", 4), new("Spread 1", 5), ThreeCardsMatch];

    public static PayRow OfSpread(int spread) => All[WidestSpread - Math.Min(spread, WidestSpread)];
}
