namespace Casino.Games.Carnival.LetItRide;

/// <summary>The cards of a hand, and the bonus that its first three have decided.</summary>
public sealed record LetItRideDeal(IReadOnlyList<int> UserCards, IReadOnlyList<int> CommunityCards, ThreeCardBetResult ThreeCard);
