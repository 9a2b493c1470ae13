namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>The first cards of the player's hands and of the dealer.</summary>
public sealed record PotDealResponse(IReadOnlyList<BlackjackHandRank> Hands, BlackjackHandRank Dealer)
{
    public bool IsDealerHaveAce => BlackjackHandRanker.IsAceCard(Dealer.Cards[0]);

    public bool IsDealerHaveTen => BlackjackHandRanker.GetPointOfCard(Dealer.Cards[0]) == 10;

    /// <summary>Then they are settled at once: no insurance, and no look at the hole card.</summary>
    public bool IsAllNaturals => Hands.All(hand => hand.IsBlackjack);
}
