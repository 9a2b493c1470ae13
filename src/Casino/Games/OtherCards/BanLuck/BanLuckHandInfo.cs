namespace Casino.Games.OtherCards.BanLuck;

/// <summary>A hand with its cards in the order of their dealing.</summary>
public sealed record BanLuckHandInfo(IReadOnlyList<int> Cards, int Point, BLHandRank HandRank)
{
    /// <summary>How many stakes the hand plays for.</summary>
    public int Factor => HandRank switch
    {
        BLHandRank.BanBan => 3,
        BLHandRank.BanLuck => 2,
        BLHandRank.FiveDragon => Point == 21 ? 3 : 2,
        _ => 1,
    };

    /// <summary>It takes no further card: it is special, or bust.</summary>
    public bool IsComplete => Factor > 1 || HandRank == BLHandRank.Bust;

    /// <summary>What the hand is called; null for one that goes by its points.</summary>
    public string? Name => HandRank switch
    {
        BLHandRank.BanBan => "Ban Ban",
        BLHandRank.BanLuck => "Ban Luck",
        BLHandRank.FiveDragon => "Five Dragon",
        BLHandRank.Bust => "Busted",
        _ => null,
    };
}
