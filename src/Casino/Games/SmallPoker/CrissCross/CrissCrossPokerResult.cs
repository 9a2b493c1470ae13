namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>The six bets of a hand that was played to its end, each with the hand that decided it.</summary>
public sealed record CrissCrossPokerResult(BetResult AnteAcross, BetResult AnteDown, BetResult Across, BetResult Down, BetResult Middle, BetResult FiveCard)
{
    /// <summary>What the hand has won; below zero for a loss.</summary>
    public decimal Total => AnteAcross.Win + AnteDown.Win + Across.Win + Down.Win + Middle.Win + FiveCard.Win;
}
