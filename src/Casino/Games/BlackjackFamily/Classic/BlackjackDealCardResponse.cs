namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>A new hand as it was dealt, with the side bets that its open cards have decided.</summary>
public sealed record BlackjackDealCardResponse(BlackjackHandRank UserHandRank, BlackjackHandRank DealerHandRank)
{
    public BetResult MatchDealerUp { get; init; } = BetResult.None;

    public BetResult Result213 { get; init; } = BetResult.None;

    public bool IsDealerHaveAce => BlackjackHandRanker.IsAceCard(DealerHandRank.Cards[0]);

    public bool IsDealerHaveTen => BlackjackHandRanker.GetPointOfCard(DealerHandRank.Cards[0]) == 10;
}
