namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>One more card, by a hit or a double, and what its hand is worth with it.</summary>
public sealed record BlackjackHitResponse(BlackjackPot Pot, int CardID, BlackjackHandRank Rank);
