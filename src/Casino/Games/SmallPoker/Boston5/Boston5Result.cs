namespace Casino.Games.SmallPoker.Boston5;

/// <summary>A hand that was raised and settled.</summary>
/// <param name="LastCards">The player's fourth and fifth card.</param>
/// <param name="AnteBonus">It has no stake of its own.</param>
public sealed record Boston5Result(
    IReadOnlyList<int> LastCards, CardHand UserHand, CardHand DealerHand, CardHandCompareResult Outcome,
    BetResult Ante, BetResult FirstWager, BetResult SecondWager, BetResult AnteBonus);
