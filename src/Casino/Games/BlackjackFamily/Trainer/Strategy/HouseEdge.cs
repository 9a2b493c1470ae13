using System.Globalization;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>
/// What a casino keeps of each bet against basic strategy, in percent: a figure for what a blackjack pays, and a fixed
/// amount for each rule that differs from six decks, a hit on soft 17, free doubling and four hands.
/// </summary>
/// <param name="Rules">With any number of decks.</param>
/// <param name="PayOutRule">3 to 2, 6 to 5, 7 to 5, 1 to 1.</param>
/// <param name="DoubleRule">On any two cards, on any number, on 9 to 11, on 10 and 11, never.</param>
/// <param name="SplitTime">How often a hand may be split.</param>
public sealed record HouseEdge(BlackjackTrainerRules Rules, int PayOutRule = 0, int DoubleRule = 0, int SplitTime = 3, bool CanResplitAce = false)
{
    public float CalculateHouseEdge() =>
        PayOutRule switch { 1 => 2.03f, 2 => 1.09f, 3 => 2.91f, _ => .64f }
        + (Rules.Hit17 ? 0 : -.22f)
        + Rules.Deck switch { 1 => -.48f, 2 => -.19f, 4 => -.06f, 5 => -.03f, 8 => .02f, _ => 0 }
        + (Rules.AllowDouble ? 0 : .14f)
        + (Rules.SurrenderKind == 1 ? -.08f : 0)
        + (Rules.PeekBlackjack ? 0 : .11f)
        + DoubleRule switch { 1 => -.23f, 2 => .09f, 3 => .18f, 4 => 1.48f, _ => 0 }
        + (SplitTime > 0 && CanResplitAce ? -.08f : 0)
        + SplitTime switch { 0 => .57f, 1 => .10f, 2 => .01f, _ => 0 };

    public string Text => ((int)MathF.Round(CalculateHouseEdge() * 1000) / 1000m).ToString("0.###", CultureInfo.InvariantCulture) + "%";
}
