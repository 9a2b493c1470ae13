using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Caribbean;

/// <summary>The end of a deal.</summary>
/// <param name="Pots">In the order of play.</param>
/// <param name="DidDealerPlay">False when the dealer's total could change nothing.</param>
public sealed record CaribbeanBlackjackResult(IReadOnlyList<BlackjackPotResult> Pots, BlackjackHandRank Dealer, bool DidDealerPlay);
