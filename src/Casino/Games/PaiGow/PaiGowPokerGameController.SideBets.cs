/*
 * Shows the side bets that the server has settled: the cards that decide a bet are lit, then the
 * money moves. AnimDealSideBets runs before the player sets the hand, and the other bets are
 * played from AnimEndGame. AnimCards and AnimMoneySideBet are a pair, because the first leaves the
 * cards dimmed and the second resets them. A bet without a stake is passed over. Wins go through
 * _currentWinMoney to the statistics.
 */
using Casino.Games.PaiGow.SideBets;

namespace Casino.Games.PaiGow;

public sealed partial class PaiGowPokerGameController
{
    /// <summary>
    /// The base of the other two shows: a value changed here also reaches them wherever they do not
    /// set their own.
    /// </summary>
    static readonly BetShow _dealShow = new() { CountsStake = true, BeforeCollect = 2, AfterCollect = 1, AfterWin = 1.15, BeforeLoss = 1.75, AfterLoss = 1.15 };
    static readonly BetShow _endShow = _dealShow with { BeforeWin = 2, BeforeCollect = 1.5, AfterCollect = .15, BeforeLoss = 1 };
    static readonly BetShow _wagerShow = _dealShow with { BeforeWin = .93, BeforeCollect = .83, AfterCollect = 0, AfterWin = .53, BeforeLoss = .93, AfterLoss = .53 };

    /// <summary>What the hand has won so far, as the statistics count it.</summary>
    decimal _currentWinMoney;

    /// <summary>The four bets that the deal decides; then their spots fade, until the hand is over.</summary>
    IEnumerable<Wait> AnimDealSideBets()
    {
        (BetSpot Spot, PaiGowSideBetResult Result)[] bets =
            [(Emperor, _deal.EmperorChallenge), (Insurrance, _deal.Insurrance), (Lucky8s, _deal.Lucky8s), (Jokolo, _deal.Jokolo)];
        // An empty list skips the whole show, yet the fade below still runs for all four spots.
        if (bets.Where(bet => bet.Result.Bet.Stake > 0).ToArray() is [_, ..] made)
        {
            yield return Pause(.5);
            SideBetPanel.Show(Emperor, Insurrance, Jokolo, Lucky8s);
            foreach (var (spot, result) in made)
            {
                yield return Play(AnimCards(result, [.. _user.Cards, .. Extra.Cards], spot == Jokolo ? .5 : .75));
                // Runs beside the money animation on the next line, so the panel's result appears
                // while that is under way, and later for a win than for a loss if BeforeWin
                // exceeds 1.
                Timeline.After(Speed * (result.Bet.IsWin ? _dealShow.BeforeWin : 1), () => SideBetPanel.ShowResult(spot, result.Bet));
                // The sum so far is passed along with this win: after wins of 50 and 30 the
                // statistics hear of 50, then 80.
                yield return Play(AnimMoneySideBet(spot, result.Bet, _dealShow, _currentWinMoney + result.Bet.Win));
            }
            yield return Pause(.5);
            SideBetPanel.DismissSoon();
            yield return Pause(.5);
        }
        foreach (var (spot, _) in bets)
        {
            // Starts from the present opacity, so a spot that is already faint does not flash up
            // before it fades.
            double from = spot.Opacity;
            Timeline.Tween(Speed * .5, p => spot.Opacity = from * (1 - p));
        }
    }

    /// <summary>
    /// The names of the hands are hidden while their cards are lit and come back afterwards. They
    /// are shown as finished, since train mode would otherwise keep them hidden.
    /// </summary>
    IEnumerable<Wait> AnimFortune(PaiGowSideBetResult result, PaigowFortuneWinType winType)
    {
        if (result.Bet.Stake == 0) yield break;
        HideUserHand();
        yield return Cards.AnimLight(_user.Cards, BaseCardController.Find(result.Cards, _user.Cards), result.Bet.IsWin);
        yield return Pause(.15);
        ReportFortune(winType);
        yield return Play(AnimMoneySideBet(Fortune, result.Bet, _endShow, result.Bet.Win));
        ShowUserHand(isFinished: true);
    }

    /// <summary>
    /// All cards on the table are dimmed, not just the player's, because the winning cards can be
    /// the dealer's aces or joker.
    /// </summary>
    IEnumerable<Wait> AnimPushAceHigh(PaiGowSideBetResult result)
    {
        if (result.Bet.Stake == 0) yield break;
        yield return Pause(.65);
        HideUserHand();
        yield return Play(AnimCards(result, Cards.CardsOnTable, .5));
        yield return Play(AnimMoneySideBet(PushAceHigh, result.Bet, _endShow, result.Bet.Win));
        ShowUserHand(isFinished: true);
    }

    /// <summary>
    /// These wagers are settled on general rows such as even money, whose names do not tell the
    /// bet, so the texts are made from the spot's caption.
    /// </summary>
    IEnumerable<Wait> AnimHiLowSideBet(BetSpot spot, BetResult bet, double after)
    {
        if (bet.Stake == 0) yield break;
        yield return Croupier.ShowBet(spot, bet, _wagerShow with { WinText = $"{spot.Caption} Win", LostText = $"{spot.Caption} Lose" });
        yield return Pause(after);
    }

    /// <summary>Dims some cards, then lights those that have won a bet.</summary>
    IEnumerable<Wait> AnimCards(PaiGowSideBetResult result, IReadOnlyList<Card> cards, double dimmed)
    {
        foreach (var card in cards) card.DoBlackoutEffect(true);
        yield return Pause(dimmed);
        // A lost bet lights nothing and leaves the cards dimmed until AnimMoneySideBet resets
        // them.
        foreach (var card in cards.Where(card => result.Bet.IsWin && result.Cards.Contains(card.ID))) card.DoHightLightEffect(isMyUser: true);
        yield return Pause(.25);
    }

    /// <param name="wonSoFar">What the hand has won, if this bet wins.</param>
    IEnumerable<Wait> AnimMoneySideBet(BetSpot spot, BetResult bet, BetShow show, decimal wonSoFar)
    {
        // Sets the sum instead of adding to it, so the caller must pass the total; a lost bet
        // leaves it alone.
        if (bet.IsWin) StatController.PaiGowPoker.ReportBiggestWin(_currentWinMoney = wonSoFar);
        yield return Croupier.ShowBet(spot, bet, show with { WinText = bet.Row.Name, LostText = bet.Row.Name });
        Cards.ResetHightLight();
    }

    /// <summary>
    /// Counts the bet whether it has won or lost. Win types without a case, such as a plain flush,
    /// add nothing more.
    /// </summary>
    static void ReportFortune(PaigowFortuneWinType winType)
    {
        var record = StatController.PaiGowPoker;
        record.ReportFortuneBet();
        switch (winType)
        {
            case PaigowFortuneWinType.NaturalSF: record.ReportNaturalSF(); break;
            case PaigowFortuneWinType.RoyalRM: record.ReportRoyalFlushRM(); break;
            case PaigowFortuneWinType.WildSF: record.ReportWildSF(); break;
            case PaigowFortuneWinType.FiveAce: record.ReportFiveAces(); break;
            case PaigowFortuneWinType.RoyalFlush: record.ReportRoyalFlush(); break;
        }
    }
}
