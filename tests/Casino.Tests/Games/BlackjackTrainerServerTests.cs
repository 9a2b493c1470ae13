/*
 * Tests the trainer without its screen: how a drill's hands are made, how an answer is graded
 * under given rules, and how the counts are kept. The server hands out a hand, takes one answer
 * for it and only then gives the next. The statistics are tested apart from the server, with
 * answers reported by hand.
 */
using Casino.Games.BlackjackFamily;
using Casino.Games.BlackjackFamily.Trainer;
using Casino.Games.BlackjackFamily.Trainer.Records;
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using Casino.Tests.Cards;
using static Casino.Games.BlackjackFamily.BlackjackAction;
using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerPlayerHandKind;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.BlackjackTrainer)]
public sealed class BlackjackTrainerServerTests : ServerTests
{
    static readonly BlackjackTrainerRules _common = BlackjackTrainerRules.Common;

    readonly BlackjackTrainerServer _server = new(new BlackjackTrainerCorrectActionHolder());

    /// <summary>
    /// Reads the player's two cards and then the dealer's open card. Any other number of cards
    /// throws, so a mistyped case cannot pass unseen.
    /// </summary>
    static DrillHand HandOf(string cards) => Deal.Cards(cards).ToArray() is [var first, var second, var up] ? new(first, second, up) : throw new FormatException();

    /// <summary>
    /// The counts are rows times the ten dealer cards from 2 to ace: 16 x 10 hard, 8 x 10 soft and
    /// 10 x 10 pairs.
    /// </summary>
    [Theory]
    [InlineData(Hard, 160)]
    [InlineData(Soft, 80)]
    [InlineData(Pair, 100)]
    public void ADrillHoldsEveryHandOnce(BlackjackTrainerPlayerHandKind kind, int count)
    {
        var hands = DrillHands.GenerateListHand(new Drill(_common with { Deck = 1 }, [kind], 0));
        // As many distinct chart keys as hands means that no cell of the chart comes twice.
        Assert.Equal((count, count), (hands.Count, hands.Select(ChartKey.Of).Distinct().Count()));
        // With a single deck a pair must be two different cards, not one card dealt twice.
        Assert.All(hands, hand => Assert.True(hand.Kind == kind && hand.First != hand.Second));
    }

    /// <summary>
    /// What is offered depends on the rules and the pair, not on what is right: with kind 2, 16
    /// against an ace may surrender but should hit. Soft hands and pairs are graded too, though the
    /// drill asks for hard ones.
    /// </summary>
    [Theory]
    [InlineData("As 7h 3d", 0, BlackjackAction.Double, "Stand Hit Double")]
    [InlineData("Ks Qh 6d", 0, Stand, "Stand Hit Double")]
    [InlineData("As Ah Ad", 0, Split, "Stand Hit Double Split")]
    [InlineData("9s 7h Qd", 0, Hit, "Stand Hit Double")]
    [InlineData("9s 7h Qd", 2, Surrender, "Stand Hit Double Surrender")]
    [InlineData("9s 7h Ad", 2, Hit, "Stand Hit Double Surrender")]
    [InlineData("8s 8h Ad", 1, Surrender, "Stand Hit Double Split Surrender")]
    public void AHandIsGradedByTheTableOfItsRules(string cards, int surrenderKind, BlackjackAction correct, string offered)
    {
        _server.RequestStartDrill(new Drill(_common with { SurrenderKind = surrenderKind }, [Hard], 0));
        Assert.Equal(correct, _server.GetCorrectAction(HandOf(cards)));
        Assert.Equal(offered, string.Join(' ', _server.GetListAction(HandOf(cards))));
    }

    [Fact]
    public void AHandTakesOneAnswer()
    {
        _server.RequestStartDrill(new Drill(_common, [Hard, Soft, Pair], 0));
        var correct = _server.GetCorrectAction(_server.RequestStartHand()!);
        Assert.Null(_server.RequestStartHand());
        // None counts as an answer, and a wrong one, so the right action comes too late on the
        // next line.
        Assert.False(_server.RequestAction(None)!.IsCorrect);
        Assert.Null(_server.RequestAction(correct));
        // The three kinds hold 160 + 80 + 100 = 340 hands, and a wrong answer does not lower the
        // number left.
        Assert.Equal(340, _server.HandLeft);
    }

    [Fact]
    public void DrillsAreCountedOnceAndFoundAfterACrash()
    {
        var stats = new BlackjackTrainerStatsController();
        // The second drill repeats the first one's rules and the third changes them, so totals
        // must add up both within one set of rules and across two.
        foreach (var rules in new[] { _common, _common, _common with { Deck = 2 } })
        {
            stats.SetDrillReporter(rules);
            foreach (var given in new[] { Hit, Stand, None })
            {
                stats.Drill.Report(new DrillAnswer(HandOf("As 2h 9d"), given, Hit, 1));
                // Saving after each answer must not add the earlier answers again.
                stats.SaveCurrentStat();
            }
        }
        // A new controller, made while the first was never closed, sees only what was saved: the
        // all-time total, but an empty session.
        var afterCrash = new BlackjackTrainerStatsController();
        Assert.Equal((3, 0), (stats.Drill.TotalHand, afterCrash.GetCurrentSession().TotalHand));
        // Three drills of three answers make 9, with 3 correct. Totals by action go by the answer
        // given: Hit was right all 9 times but was given, and so counted, only 3 times.
        Assert.All([stats.GetCurrentSession(), stats.GetAllTimeStat(), afterCrash.GetAllTimeStat()], total =>
            Assert.Equal([9, 3, 9, 3, 3, 3, 0], new[] { total.TotalHand, total.GetTotalCorrect(), total.TotalOf(Soft), total.TotalOf(Hit), total.CorrectOf(Hit), total.TotalOf(Stand), total.CorrectOf(Stand) }));
    }
}
