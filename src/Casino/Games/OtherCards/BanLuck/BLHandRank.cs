namespace Casino.Games.OtherCards.BanLuck;

/// <summary>A higher value is a stronger hand.</summary>
public enum BLHandRank
{
    Bust = 4,

    /// <summary>14 points or fewer.</summary>
    none = 5,

    /// <summary>Exactly 15.</summary>
    FreeHand = 6,

    /// <summary>16 to 21.</summary>
    License = 7,

    /// <summary>Five cards that are not bust.</summary>
    FiveDragon = 8,

    /// <summary>An ace and a card worth ten.</summary>
    BanLuck = 9,

    /// <summary>Two aces.</summary>
    BanBan = 10,
}
