/*
 * Compares the trainer's computed strategy tables with known rows, and its house edge with known
 * figures. Row turns one line of a table into text, a label for each dealer card from 2 to ace, so
 * that a whole line is compared at once. The rules are looked up by their name among all the sets
 * the trainer knows. A further test goes through every set to see that its table is full and
 * surrenders only where the rules let it.
 */
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerPlayerHandKind;

namespace Casino.Tests.Games;

/// <summary>The computed tables against basic strategy as it is published.</summary>
[Trait("Table", SceneName.BlackjackTrainer)]
public sealed class BlackjackTrainerStrategyTests
{
    /// <summary>
    /// One holder serves all the rules a test asks for; GetTable picks the table for the given set.
    /// </summary>
    readonly BlackjackTrainerCorrectActionHolder _tables = new();

    /// <summary>The plays against 2 to ace.</summary>
    string Row(BlackjackTrainerRules rules, BlackjackTrainerPlayerHandKind kind, int player) => string.Join(' ',
        from dealer in BlackjackTrainerCorrectAction.Columns
        let play = _tables.GetTable(rules).GetAction(new(kind, player, dealer))
        select BlackjackTrainerActionCell.Legend.First(entry => entry.Play == play).Label);

    /// <summary>
    /// In a label with two letters, the second is the play when the first is not allowed: Dh
    /// doubles or else hits, Rs surrenders or else stands. The number is the hand's total, or for a
    /// pair the value of one card, so that 11 is a pair of aces. Some rows differ by a single rule:
    /// 11 against an ace hits when the dealer stands on soft 17 and doubles when he hits it.
    /// </summary>
    [Theory]
    [InlineData("Deck4_Stand17_Double_NoSurrender_Peek", Hard, 9, "H Dh Dh Dh Dh H H H H H")]
    [InlineData("Deck2_Stand17_Double_NoSurrender_Peek", Hard, 9, "Dh Dh Dh Dh Dh H H H H H")]
    [InlineData("Deck1_Stand17_Double_NoSurrender_Peek", Hard, 8, "H H H Dh Dh H H H H H")]
    [InlineData("Deck4_Stand17_Double_NoSurrender_Peek", Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh Dh H")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_Peek", Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh Dh Dh")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_NoPeek", Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh H H")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_Peek", Hard, 12, "H H S S S H H H H H")]
    [InlineData("Deck4_Stand17_Double_Surrender2_NoPeek", Hard, 14, "S S S S S H H H Rh H")]
    [InlineData("Deck4_Stand17_Double_SurrenderUp_Peek", Hard, 15, "S S S S S H H H Rh H")]
    [InlineData("Deck4_Hit17_Double_SurrenderUp_Peek", Hard, 16, "S S S S S H H Rh Rh Rh")]
    [InlineData("Deck2_Hit17_Double_Surrender2_Peek", Hard, 16, "S S S S S H H H Rh H")]
    [InlineData("Deck4_Hit17_Double_SurrenderUp_Peek", Hard, 17, "S S S S S S S S S Rs")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_Peek", Soft, 18, "Ds Ds Ds Ds Ds S S H H H")]
    [InlineData("Deck1_Stand17_Double_NoSurrender_Peek", Soft, 18, "S Ds Ds Ds Ds S S H H S")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_Peek", Soft, 19, "S S S S Ds S S S S S")]
    [InlineData("Deck4_Hit17_Double_NoSurrender_Peek", Pair, 2, "P P P P P P H H H H")]
    [InlineData("Deck4_Hit17_NoDouble_NoSurrender_Peek", Pair, 2, "H H P P P P H H H H")]
    [InlineData("Deck1_Hit17_Double_SurrenderUp_Peek", Pair, 7, "P P P P P P P H Rs Rh")]
    [InlineData("Deck2_Hit17_Double_SurrenderUp_Peek", Pair, 8, "P P P P P P P P P P")]
    [InlineData("Deck2_Hit17_NoDouble_SurrenderUp_Peek", Pair, 8, "P P P P P P P P P Rp")]
    [InlineData("Deck4_Stand17_Double_NoSurrender_NoPeek", Pair, 8, "P P P P P P P P H H")]
    [InlineData("Deck1_Hit17_Double_NoSurrender_Peek", Pair, 9, "P P P P P S P P S P")]
    [InlineData("Deck4_Stand17_Double_NoSurrender_NoPeek", Pair, 11, "P P P P P P P P P H")]
    public void ARowIsAsPublished(string rules, BlackjackTrainerPlayerHandKind kind, int player, string plays) =>
        Assert.Equal(plays, Row(BlackjackTrainerRules.All.Single(known => known.Name == rules), kind, player));

    [Fact]
    public void EveryChoiceOfRulesHasAFullTableThatSurrendersOnlyWhereItMay()
    {
        // Three deck counts, two rules each for soft 17, doubling after a split and peeking, and
        // three for surrender give 3 x 2 x 2 x 3 x 2 = 72.
        Assert.Equal(72, BlackjackTrainerRules.All.Count());
        foreach (var rules in BlackjackTrainerRules.All)
        {
            // Building the rows looks up each cell and its label. First throws on a play without a
            // label, so a gap in a table cannot go unnoticed.
            string[] rows = [.. Enum.GetValues<BlackjackTrainerPlayerHandKind>().SelectMany(kind => BlackjackTrainerCorrectAction.RowsOf(kind).Select(player => Row(rules, kind, player)))];
            Assert.Equal(rules.SurrenderKind != 0, rows.Any(row => row.Contains('R')));
            // The last label is the play against an ace. If it has two letters, the second
            // character from the end is its first letter; after a single letter it is a space. So
            // this finds a surrender to an ace, which only kind 1 allows.
            Assert.Equal(rules.SurrenderKind == 1, rows.Any(row => row[^2] == 'R'));
        }
    }

    /// <summary>
    /// The numbers after the rules choose among the options for payout, doubling and splitting;
    /// they are not percentages. The edge may fall below zero, as in -0.45%, and the minus sign is
    /// kept in the text.
    /// </summary>
    [Theory]
    [InlineData(4, true, true, 0, true, 0, 0, 3, false, "0.58%")]
    [InlineData(1, false, true, 0, true, 1, 0, 3, false, "1.33%")]
    [InlineData(1, false, true, 1, true, 0, 1, 3, true, "-0.45%")]
    [InlineData(6, true, false, 0, false, 2, 2, 1, false, "1.53%")]
    [InlineData(5, true, true, 0, true, 3, 4, 0, true, "4.93%")]
    [InlineData(2, true, true, 0, true, 0, 3, 2, false, "0.64%")]
    public void TheHouseEdgeIsTheSumOfItsRules(int decks, bool hit17, bool das, int surrender, bool peek, int payOut, int doubling, int splits, bool resplit, string edge) =>
        Assert.Equal(edge, new HouseEdge(new(decks, hit17, das, surrender, peek), payOut, doubling, splits, resplit).Text);
}
