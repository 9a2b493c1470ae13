/*
 * Plays the Hold'em variant at the Three Card Poker table, from the deal to the sweep.
 * StartHoldemHand asks the server for a hand and, if it gets one, returns the steps that show it;
 * these end in the first question, put by the Holdem show. That show is given
 * AnimEndGame3CardHoldem as its End, which plays either the fold or the showdown, then the Six
 * Card and Straight/Up bets, and sweeps the table last.
 */
using Casino.Games.HoldemDealer;

namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>A hand of the Hold'em variant.</summary>
public sealed partial class ThreeCardPokerClient
{
    /// <summary>
    /// Built on first use and then kept for later hands. It cannot be a plain initializer, because
    /// it passes this table itself and reads the table's rows, spots and captions.
    /// </summary>
    ThreeCardHoldemShow Holdem => field ??= new ThreeCardHoldemShow(this, Server.Holdem)
    {
        Pace = new(SecondCard: .7, Name: 1.1, Question: 1.05, LastCard: 1.15, DealerCards: 1.95, DealerName: 1.85, Verdict: 2, CloseVerdict: 1),
        Rows = (HoleCards, Board, HoldemDealerCards),
        Spots = (Ante, FirstRaise, SecondRaise),
        Captions = (HoldemUserHandRank, HoldemDealerHandRank),
        Raise = "Raise",
        LightsCardByCard = true,
        End = AnimEndGame3CardHoldem,
    };

    /// <summary>
    /// A null deal gives null instead of an animation, so no step runs for a hand that the server
    /// has not opened.
    /// </summary>
    IEnumerable<Wait>? StartHoldemHand() =>
        Server.RequestStartGame3CardHoldem(Ante.Amount, PairSuited.Amount, StraightUp.Amount, SixCard.Wager) is { } deal ? AnimStartGame3CardHoldem(deal) : null;

    IEnumerable<Wait> AnimStartGame3CardHoldem(ThreeCardHoldemDeal deal)
    {
        // The trail goes to the spot that matters next: Pair/Suited if it has a stake, because it
        // is settled before the question, otherwise straight to the first raise.
        Trail.MoveToPos(deal.Pair.Stake > 0 ? PairSuited : FirstRaise);
        yield return DealRows(pause: .3, (HoleCards, deal.Cards.UserCards), (Board, deal.Cards.CommunityCards), (HoldemDealerCards, deal.Cards.DealerCards));
        yield return HoleCards.TurnUp();
        yield return Pause(.2);
        // The range ..1 opens only the first community card; the others stay face down while the
        // player is asked.
        Board.TurnUp(..1);
        yield return Pause(1);
        yield return Play(AnimSideBetResult(PairSuited, deal.Pair, ThreeCardPokerShows.Of(deal.Pair)));
        yield return Play(Holdem.AskFirst(deal.UserHand));
    }

    IEnumerable<Wait> AnimEndGame3CardHoldem(ThreeCardHoldemGameResultModel result)
    {
        yield return Play(result.IsFold ? AnimHoldemFold(result) : AnimHoldemShowdown(result));
        yield return ShowSixCardBonus(SixCard, result.SixCard, HoleCards, ThreeCardPokerShows.Of(result.SixCard, HoldemUserHandRank, wait: 1.5));
        // The three cards are lit before the Straight/Up bet is shown. Without a stake the light
        // stays as it was, and AnimSideBetResult ends at once.
        if (result.StraightUp.Stake > 0) Cards.ShowHighestThreeCards(result.UserHandRank, result.StraightUp.IsWin);
        yield return Play(AnimSideBetResult(StraightUp, result.StraightUp, ThreeCardPokerShows.Of(result.StraightUp), rowIsLit: 1.5));
        yield return SweepAndFinish(hasAds: false);
    }

    /// <summary>The jackpot is won after a fold too, whether or not the cards are shown.</summary>
    IEnumerable<Wait> AnimHoldemFold(ThreeCardHoldemGameResultModel result)
    {
        // A Six Card stake opens the dealer's cards whatever the setting says. With the setting
        // off and only a Straight/Up stake, the board is opened, the dealer's hand stays closed
        // and the last pause is .25.
        bool showsDealer = Settings.EnableShowCardAfterFold || result.SixCard.Stake > 0;
        StatController.ThreeCardPoker.ReportFoldedRound(isLoss: false);
        Cards.ResetHightLight();
        HoldemUserHandRank.Dissmiss();
        Croupier.Forfeit(Ante);
        yield return Pause(.6);
        if (showsDealer || result.StraightUp.Stake > 0)
        {
            yield return Board.TurnUp();
            yield return Pause(1.25);
        }
        yield return Holdem.AnimWinJackpot();
        if (showsDealer) yield return Play(Holdem.ShowDealerHand(result.DealerHandRank));
        yield return Pause(showsDealer ? 1.5 : .25);
    }

    IEnumerable<Wait> AnimHoldemShowdown(ThreeCardHoldemGameResultModel result)
    {
        // The same bets are laid out and later collected, so both steps must get this one list.
        var bets = Holdem.BetsOf(result);
        if (result.River.Stake > 0) yield return Pause(.75);
        yield return Play(Holdem.Showdown(result));
        ResultPanel.Show(Game, result.CompareResult, result.Back, 2);
        if (result.CompareResult == CardHandCompareResult.Win) yield return Pause(.75);
        yield return Croupier.LayWins(bets);
        yield return Pause(1.5);
        ResultPanel.HideAll();
        yield return Pause(.25);
        Croupier.Collect(bets);
        yield return Pause(.25);
    }
}
