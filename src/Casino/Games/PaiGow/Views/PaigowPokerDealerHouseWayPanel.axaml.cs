/*
 * Presents a house way's setting in steps. UpdateInfo fills in the title, the rules and the strip
 * of cards, and then plays Explain, which uncovers the cards one by one, darkens those outside the
 * best hand and at last fades in the rules.
 */
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Views;

/// <summary>Explains how a house way sets seven cards: the dealer's, or the player's as a tip.</summary>
public sealed partial class PaigowPokerDealerHouseWayPanel : BaseUiController
{
    public PaigowPokerDealerHouseWayPanel() => InitializeComponent();

    public void UpdateInfo(HouseWaySetting setting, string houseWayName, bool isDealer)
    {
        // Stops an explanation that is still running, so that two do not overlap when the panel is
        // filled again.
        Timeline.Stop();
        (Frame.Title, Whose.Text, Rules.Opacity) = (houseWayName, isDealer ? "Dealer's 7 cards hand:" : "Your hand:", 0);
        Rules.Show(setting);
        Utility.AnimFadeIn(this);
        Play(Explain(Strip.Show(setting.Given.Cards), Joker.CardsThatMake(setting.Highest7CardHand, setting.Given.Cards)));
    }

    public void Dismiss()
    {
        if (IsVisible) Utility.AnimHide(this);
    }

    /// <summary>
    /// Being an iterator, it does nothing until it is played. Each card fades for .2 but the next
    /// starts after .08, so the fades overlap in a wave.
    /// </summary>
    IEnumerable<Wait> Explain(IReadOnlyList<Card> cards, IReadOnlyList<int> best)
    {
        foreach (var card in cards) card.Opacity = 0;
        yield return Wait.Seconds(Speed * .15);
        foreach (var card in cards)
        {
            Timeline.Tween(Speed * .2, p => card.Opacity = p);
            yield return Wait.Seconds(Speed * .08);
        }
        foreach (var card in cards)
        {
            if (!best.Contains(card.ID)) card.DoBlackoutEffect(false);
            // The pause also follows cards that stay bright, which keeps the beat even.
            yield return Wait.Seconds(Speed * .05);
        }
        yield return Wait.Seconds(Speed * .25);
        Timeline.Tween(Speed * .35, p => Rules.Opacity = p);
    }
}
