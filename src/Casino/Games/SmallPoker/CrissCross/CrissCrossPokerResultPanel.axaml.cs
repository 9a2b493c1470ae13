/*
 * Fills in the amounts and cards of a settled hand, then reveals them step by step. ShowResult
 * writes everything while the lines are transparent, starts the fade of the whole panel and
 * returns the sequence of AnimLines, so a caller can wait for the last line. Dismiss fades the
 * panel out and hides it. Speed scales the fades and waits.
 */
using Avalonia.Controls;

namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>Lists what each bet of a hand has won or lost, with the hands that decided it.</summary>
public sealed partial class CrissCrossPokerResultPanel : BaseUiController
{
    const double FadeTime = .4, CardWidth = 58;

    public CrissCrossPokerResultPanel() => InitializeComponent();

    /// <summary>The panel comes, and then its lines one after another.</summary>
    public Sequence ShowResult(CrissCrossPokerResult result)
    {
        Timeline.Stop();
        // Lines shown for an earlier hand are still opaque and would otherwise appear together
        // with the panel.
        foreach (var line in Lines.Children.OfType<Panel>()) line.Opacity = 0;
        AnteAcross.SetAmount(result.AnteAcross.Win);
        AnteDown.SetAmount(result.AnteDown.Win);
        Across.SetAmount(result.Across.Win);
        Down.SetAmount(result.Down.Win);
        Middle.SetAmount(result.Middle.Win);
        FiveCard.SetAmount(result.FiveCard.Win);
        Total.SetAmount(result.Total);
        Fill(AcrossHand, result.Across);
        Fill(DownHand, result.Down);
        Fill(FiveCardHand, result.FiveCard);
        (IsVisible, Opacity) = (true, 0);
        Timeline.Tween(Speed * .5, p => Opacity = p);
        return Play(AnimLines(result));
    }

    public void Dismiss()
    {
        if (IsVisible) Timeline.Tween(Speed * FadeTime, p => Opacity = 1 - p, then: () => IsVisible = false);
    }

    IEnumerable<Wait> AnimLines(CrissCrossPokerResult result)
    {
        yield return FadeIn(AnteAcross, .5);
        yield return FadeIn(Across, .5);
        foreach (var (row, bet) in new[] { (AcrossHand, result.Across), (DownHand, result.Down), (FiveCardHand, result.FiveCard) })
        {
            // Without a hand, Fill has left the row empty, so it costs no waiting time.
            if (bet.Hand is null) continue;
            yield return FadeIn(row, 1);
            // Played without waiting for it, so the next line fades in while these cards are still
            // being lit.
            Play(AnimHighCard(row, bet, bet.Hand));
        }
        foreach (var line in new[] { AnteDown, Down, Middle, FiveCard, Total }) yield return FadeIn(line, .5);
    }

    /// <param name="share">How much of the fade is waited for.</param>
    Wait FadeIn(Control line, double share)
    {
        Timeline.Tween(Speed * FadeTime, p => line.Opacity = p);
        // With a share of .5 the next line starts after .2 of the .4, both times Speed, so the
        // fades overlap.
        return Wait.Seconds(Speed * FadeTime * share);
    }

    void Fill(Panel row, BetResult bet)
    {
        // The panel is used again for each result, so the cards of the last one have to go first.
        row.Children.Clear();
        foreach (var card in (bet.Hand?.GetListCardID() ?? []).Select(id => Card.FaceUp(id, CardWidth)))
        {
            card.Speed = Speed;
            card.DoBlackoutEffect(false);
            row.Children.Add(card);
        }
    }

    IEnumerable<Wait> AnimHighCard(Panel row, BetResult bet, CardHand hand)
    {
        // Looks up the row's own card controls by the IDs of the cards that count. A push gets the
        // normal effect, while a win or loss is told by the flag.
        foreach (var card in BaseCardController.Find(CardHandRanker.GetHighestCards(hand.GetListCardID(), hand), row.Children.Cast<Card>()))
        {
            if (bet.IsPush) card.DoNormalEffect(true);
            else card.DoHightLightEffect(bet.IsWin);
            yield return Wait.Seconds(Speed * .1);
        }
    }
}
