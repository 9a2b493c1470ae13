namespace Casino.Games.PaiGow;

/// <summary>How a setting does against the dealer's, seen from the player. A draw of two hands counts for the dealer.</summary>
/// <param name="IsDealerPush">The dealer holds the hand on which the variant pushes, whatever the player holds.</param>
/// <param name="UseTieBreak">The extra cards have decided.</param>
public sealed record PaiGowShowdown(CardHandCompareResult LowHand, CardHandCompareResult HighHand, CardHandCompareResult Outcome, bool IsDealerPush, bool UseTieBreak);
