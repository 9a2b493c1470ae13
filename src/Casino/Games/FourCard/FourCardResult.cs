namespace Casino.Games.FourCard;

/// <summary>A settled hand. After a fold no Play bet was made.</summary>
/// <param name="CompareResult">How the hand ends for the player; against a dealer who does not qualify it is won.</param>
/// <param name="Bonus">What a good hand brings beside Ante and Play: the Super Bonus, or a bonus on the Ante.</param>
public sealed record FourCardResult(CardHand UserHand, CardHand DealerHand, CardHandCompareResult CompareResult, BetResult Ante, BetResult Play, BetResult Bonus)
{
    public bool IsDealerQualified { get; init; } = true;

    public SixCardBonusResult SixCard { get; init; } = new(BetResult.None);

    /// <summary>What Ante and Play bring back.</summary>
    public decimal Back => Ante.Back + Play.Back;
}
