namespace Casino.Games.SmallPoker.Boston5;

/// <summary>The player's first three cards with the bonus that they have decided, and the dealer's five.</summary>
public sealed record Boston5Deal(IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, BetResult ThreeCard);
