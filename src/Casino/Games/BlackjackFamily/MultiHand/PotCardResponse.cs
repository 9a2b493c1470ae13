namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>One more card, by a hit or a double.</summary>
/// <param name="Hand">The hand's place in the order of play.</param>
/// <param name="Paid">What the card has cost: nothing for a hit or a free double.</param>
public sealed record PotCardResponse(int Hand, BlackjackHandRank Rank, decimal Paid);
