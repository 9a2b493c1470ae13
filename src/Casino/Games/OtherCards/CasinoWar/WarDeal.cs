namespace Casino.Games.OtherCards.CasinoWar;

/// <summary>One card each: the first two, or those of the war.</summary>
public sealed record WarDeal(int UserCardID, int DealerCardID)
{
    /// <summary>By how many ranks the player's card is the higher one. The ace is high.</summary>
    public int Lead => CardUtils.GetCardRankNumber(UserCardID) - CardUtils.GetCardRankNumber(DealerCardID);

    public bool IsTie => Lead == 0;
}
