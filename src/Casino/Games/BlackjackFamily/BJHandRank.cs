namespace Casino.Games.BlackjackFamily;

/// <summary>The class of a total: 16 to 21, over 21, below 16.</summary>
public enum BJHandRank
{
    License = 0,
    Burst = 1,
    none = 2,
}
