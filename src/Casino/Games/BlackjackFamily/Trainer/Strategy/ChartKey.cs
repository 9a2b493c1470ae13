using static Casino.Games.BlackjackFamily.BlackjackHandRanker;
using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerPlayerHandKind;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>Where a hand stands in a strategy table. An ace counts 11.</summary>
/// <param name="Player">The total; of a pair, the value of one card.</param>
public readonly record struct ChartKey(BlackjackTrainerPlayerHandKind Kind, int Player, int Dealer)
{
    /// <summary>Pairs go by value here: a king and a ten are one.</summary>
    public static ChartKey Of(DrillHand hand)
    {
        int[] cards = [hand.First, hand.Second];
        int total = GetHandInfo(cards).Point, dealer = ValueOf(hand.UpCard);
        if (CountAce(cards) == 1) return new(Soft, total, dealer);
        return ValueOf(hand.First) == ValueOf(hand.Second) ? new(Pair, ValueOf(hand.Second), dealer) : new(Hard, total, dealer);
    }

    public static string NameOf(int value) => value == 11 ? "A" : $"{value}";

    static int ValueOf(int card) => IsAceCard(card) ? 11 : GetPointOfCard(card);
}
