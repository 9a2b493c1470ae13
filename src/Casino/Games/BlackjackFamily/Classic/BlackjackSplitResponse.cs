namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>The two hands of a split, each with its new second card.</summary>
public sealed record BlackjackSplitResponse(BlackjackHandRank Rank0, BlackjackHandRank Rank1);
