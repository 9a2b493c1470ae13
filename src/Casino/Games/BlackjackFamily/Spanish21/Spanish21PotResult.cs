using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>A 21 that has won by being 21.</summary>
public sealed record Spanish21PotResult(BlackjackHandRank Rank, BetResult Bet, Spanish21BonusType Bonus21Type)
    : BlackjackPotResult(Rank, BlackjackResult.WIN, Bet);
