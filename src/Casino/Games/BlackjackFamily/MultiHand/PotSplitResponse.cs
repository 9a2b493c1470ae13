namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>The two hands of a split, each with its new second card.</summary>
/// <param name="Hand">The place of the first in the order of play.</param>
/// <param name="Paid">Nothing for a free split.</param>
public sealed record PotSplitResponse(int Hand, BlackjackHandRank Rank0, BlackjackHandRank Rank1, decimal Paid);
