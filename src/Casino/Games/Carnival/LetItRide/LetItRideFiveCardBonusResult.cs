/*
 * Adds to a settled bet the kind of hand it was paid for, which stays Lost unless set.
 */
namespace Casino.Games.Carnival.LetItRide;

/// <summary>The settled Five Card Bonus.</summary>
public sealed record LetItRideFiveCardBonusResult : BetResult
{
    public LetItRideFiveCardBonusResult(BetResult bet) : base(bet)
    {
    }

    public LetItRideFiveCardBonusWinType WinType { get; init; } = LetItRideFiveCardBonusWinType.Lost;
}
