namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>One of the player's hands with its stakes, as a server keeps it.</summary>
/// <param name="Number">A split of pot p makes pots 2p + 1 and 2p + 2.</param>
public sealed record Pot(int Number, List<int> Cards, bool IsSplit = false)
{
    /// <summary>What the player has put on it.</summary>
    public decimal Stake { get; set; }

    /// <summary>What the house has put on it: that wins like a stake, but is never paid out itself.</summary>
    public decimal FreeStake { get; set; }

    public int Doubles { get; set; }

    /// <summary>It is passed over when its turn comes.</summary>
    public bool IsClosed { get; set; }

    /// <summary>What a surrender has paid; null while the hand is held.</summary>
    public BetResult? Surrender { get; set; }

    /// <summary>What it plays for, and so what a double or a split adds.</summary>
    public decimal Bet => Stake + FreeStake;

    public BlackjackHandRank Rank => BaseGameServerBlackjack.CalculateRank(Cards, IsSplit);

    /// <summary>Only the dealer's hand can decide it.</summary>
    public bool IsLive => Surrender is null && Rank is { IsBust: false, IsBlackjack: false };
}
