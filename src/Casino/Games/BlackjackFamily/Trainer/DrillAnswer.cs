namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>An answer with its verdict.</summary>
public sealed record DrillAnswer(DrillHand Hand, BlackjackAction Given, BlackjackAction Correct, int HandLeft)
{
    public bool IsCorrect => Given == Correct;
}
