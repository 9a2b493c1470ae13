namespace Casino.Games.OtherCards.RedDog;

/// <summary>The first two cards. The ace is high.</summary>
public sealed record RedDogDeal(int Card0, int Card1)
{
    public int Low => Math.Min(CardUtils.GetCardRankNumber(Card0), CardUtils.GetCardRankNumber(Card1));

    public int High => Math.Max(CardUtils.GetCardRankNumber(Card0), CardUtils.GetCardRankNumber(Card1));

    public bool IsPair => Low == High;

    /// <summary>How many ranks lie between the two; none for a pair and for neighbours.</summary>
    public int Spread => Math.Max(0, High - Low - 1);
}
