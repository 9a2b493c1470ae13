namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>What the dealer has found under an ace. Insurance that was declined has no stake.</summary>
/// <param name="Ante">Lost to the dealer's natural; null when the hand goes on.</param>
public sealed record BlackjackInsurranceResponse(BetResult Insurance, BetResult? Ante);
