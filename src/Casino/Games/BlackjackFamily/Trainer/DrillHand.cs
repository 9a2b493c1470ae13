using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>A question of a drill: the player's two cards and the dealer's open one.</summary>
public sealed record DrillHand(int First, int Second, int UpCard)
{
    /// <summary>Pairs go by rank here: a king and a ten are a hard hand.</summary>
    public BlackjackTrainerPlayerHandKind Kind =>
        CardUtils.GetCardRankNumber(First) == CardUtils.GetCardRankNumber(Second) ? BlackjackTrainerPlayerHandKind.Pair
        : BlackjackHandRanker.CountAce([First, Second]) > 0 ? BlackjackTrainerPlayerHandKind.Soft
        : BlackjackTrainerPlayerHandKind.Hard;

    public string Text => $"{CardUtils.GetCardRankName(First)},{CardUtils.GetCardRankName(Second)} vs {CardUtils.GetCardRankName(UpCard)}";
}
