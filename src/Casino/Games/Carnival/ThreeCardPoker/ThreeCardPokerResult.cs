namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>A hand as it was settled.</summary>
public sealed record ThreeCardPokerResult(
    CardHand UserHand, CardHand DealerHand, bool IsDealerQualified, BetResult Ante, BetResult Play, BetResult Blind, SixCardBonusResult SixCard)
{
    public bool IsFold => Play.Stake == 0;

    /// <summary>By the money of Ante and Play, not by the cards: against a dealer who does not qualify the two can differ.</summary>
    public CardHandCompareResult Outcome => (Ante.Win + Play.Win) switch
    {
        > 0 => CardHandCompareResult.Win,
        < 0 => CardHandCompareResult.Lose,
        _ => CardHandCompareResult.Draw,
    };
}
