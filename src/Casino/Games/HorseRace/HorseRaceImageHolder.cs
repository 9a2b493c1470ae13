namespace Casino.Games.HorseRace;

/// <summary>The names of a suit's pictures.</summary>
static class HorseRaceImageHolder
{
    public static string Icon(CardSuit suit) => $"suit/on-dark/{Word(suit)}";

    /// <param name="isGathered">The second step of the gallop, with the legs under the body.</param>
    public static string Horse(CardSuit suit, bool isGathered = false) => $"race/{Word(suit)}{(isGathered ? "-2" : "")}";

    static string Word(CardSuit suit) => suit.ToString().ToLowerInvariant();
}
