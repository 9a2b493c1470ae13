using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>The end of a hand.</summary>
/// <param name="Pots">In the order of play.</param>
/// <param name="DidDealerPlay">False when the dealer's total could change nothing.</param>
public sealed record Spanish21Result(
    IReadOnlyList<BlackjackPotResult> Pots, BlackjackHandRank Dealer, bool DidDealerPlay, bool IsDealerPush22, BetResult MatchDealerDown);
