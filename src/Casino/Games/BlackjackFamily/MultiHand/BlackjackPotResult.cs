namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>How one of the player's hands has ended.</summary>
/// <param name="Bet">Its stake is the player's own: 0 where the house has put up all of it.</param>
public record BlackjackPotResult(BlackjackHandRank Rank, BlackjackResult CompareResult, BetResult Bet)
{
    /// <summary>It was paid when it was given up.</summary>
    public bool IsSurrender { get; init; }

    public bool IsBust => Rank.IsBust;
}
