namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>The end of a hand that was played out. The lists have an entry for each of the player's hands.</summary>
/// <param name="Bets">A doubled stake is one bet.</param>
/// <param name="DidDealerPlay">False when the player has busted every hand.</param>
public sealed record BlackjackResultResponse(
    IReadOnlyList<BlackjackResult> Results, IReadOnlyList<BetResult> Bets, BlackjackHandRank DealerHandRank, bool DidDealerPlay);
