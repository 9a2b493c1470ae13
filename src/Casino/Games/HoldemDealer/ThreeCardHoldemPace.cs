namespace Casino.Games.HoldemDealer;

/// <summary>The pauses of a hand of Three Card Hold'em, in seconds at normal speed.</summary>
/// <param name="SecondCard">From the turning of the board's second card to the lit hand.</param>
/// <param name="Name">From the player's lit cards to the name of the hand.</param>
/// <param name="Question">From that name to the second decision.</param>
/// <param name="LastCard">From the turning of the last card to the lit hand, and again from its name on.</param>
/// <param name="DealerCards">From the turning of the dealer's cards to the dealer's lit hand.</param>
/// <param name="DealerName">From there to its name.</param>
/// <param name="Verdict">From that name to the result.</param>
/// <param name="CloseVerdict">So much longer when both hands have one name.</param>
public sealed record ThreeCardHoldemPace(
    double SecondCard, double Name, double Question, double LastCard, double DealerCards, double DealerName, double Verdict, double CloseVerdict);
