namespace Casino.Games.HorseRace;

/// <summary>A race as it is drawn, before any bet.</summary>
/// <param name="StartCards">They set the odds, and move no horse.</param>
/// <param name="RaceCards">The last one takes its horse over the finish line.</param>
public sealed record HorseRaceDeal(IReadOnlyList<int> StartCards, IReadOnlyList<int> RaceCards)
{
    public CardSuit WinningSuit => CardUtils.GetCardSuit(RaceCards[^1]);

    public int CountStartCards(CardSuit suit) => StartCards.Count(card => CardUtils.GetCardSuit(card) == suit);

    /// <summary>What a horse pays to 1.</summary>
    public int GetPayoutOfSuit(CardSuit suit) => HorseRaceServer.GetPayoutOfCount(CountStartCards(suit));
}
