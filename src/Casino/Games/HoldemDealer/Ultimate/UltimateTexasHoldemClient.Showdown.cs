/*
 * Animates a settled hand to its end, reading stakes and wins from UltimateResult without deciding
 * them. HandleEndGame fixes the order: the rest of the board, the side bets, the dealer's cards,
 * then the main bets or the forfeit of a fold, and last the statistics and the sweep. The bets
 * shown one at a time pass through AnimBet, which pairs the win message with the croupier's moves.
 * Steps nested with Play finish before the next begins.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The end of a hand, bet by bet.</summary>
public sealed partial class UltimateTexasHoldemClient
{
    static readonly BetShow _tripsShow = new()
    {
        CountsStake = true,
        IsAmountFirst = true,
        BeforeWin = 1,
        Between = 1,
        BeforeCollect = 1.55,
        AfterCollect = 2.5,
        AfterWin = 2.15,
        BeforeLoss = 1.25,
        AfterLoss = .75,
    };

    /// <summary>
    /// Copies _tripsShow, so a change there carries over unless overridden here. Static fields are
    /// initialised in the order they are written, so _tripsShow must stay above its copies.
    /// </summary>
    static readonly BetShow _blindShow = _tripsShow with { AfterCollect = 2, AfterWin = 2.05 };
    static readonly BetShow _badBeatShow = _tripsShow with { LostText = "Lose Bad Beat", AfterCollect = 1.75, AfterWin = 1.95, BeforeLoss = 1.5, AfterLoss = .95 };

    static readonly BetShow _holeCardShow = new()
    {
        LostText = "Lose Hole Card Bonus",
        CountsStake = true,
        BeforeWin = 1.35,
        AfterCollect = 1.85,
        BeforeLoss = 1.25,
        AfterLoss = .75,
    };

    /// <summary>
    /// Needs _holeCardShow above it for the same reason.
    /// </summary>
    static readonly BetShow _bonus88Show = _holeCardShow with { LostText = "Lose 88 Bonus", AfterWin = 1.1, AfterLoss = 1.85 };

    /// <summary>
    /// Starts from the default Bet of a fresh SixCardShow and replaces three of its pauses only.
    /// </summary>
    static readonly SixCardShow _sixCardShow = new()
    {
        BeforeCard = .5,
        BeforeLight = 0,
        BeforeName = 1.05,
        Bet = new SixCardShow().Bet with { AfterCollect = 1, AfterWin = 2.35, AfterLoss = .75 },
    };

    static void Report(CardHand hand)
    {
        var record = StatController.UltimateTexasHoldem;
        // Picks one counter and calls it once below. The thresholds must stay in descending order:
        // a full house also exceeds the flush threshold and would be counted as a flush if that
        // arm came first.
        Action report = hand.HandRank switch
        {
            >= CardHandRank.ROYAL_FLUSH_RANK => record.ReportRoyalFlush,
            >= CardHandRank.STRAIGHT_FLUSH_RANK => record.ReportStraightFlush,
            >= CardHandRank.FOUR_OF_KIND_RANK => record.ReportFourOfKind,
            >= CardHandRank.FULL_HOUSE_RANK => record.ReportFullHouse,
            >= CardHandRank.FLUSH_RANK => record.ReportFlush,
            >= CardHandRank.STRAIGHT_RANK => record.ReportStraight,
            >= CardHandRank.THREE_OF_KIND_RANK => record.ReportThreeOfKind,
            >= CardHandRank.TWO_PAIR_RANK => record.ReportTwoPair,
            >= CardHandRank.ONE_PAIR_RANK => record.ReportOnePair,
            _ => record.ReportHighCard,
        };
        report();
    }

    IEnumerable<Wait> HandleEndGame(UltimateResult result)
    {
        // Florida's Trips depend on the dealer's hand, and wait for it.
        bool areTripsLast = GameVariant == UltimateTexasHoldemVariant.Florida;
        // After a fold, Florida's Trips are shown only if they won; a losing stake goes with the
        // rest in EndFoldedHand.
        bool showsTripsLast = areTripsLast && (!result.IsFold || result.Trips.IsWin);
        Trail.Dissmiss();
        if (!result.IsFold) yield return Pause(.5);
        // True when the hand was decided before the last board card was turned, by an early raise
        // or fold.
        if (Board[^1].IsCardBack())
        {
            yield return Board.TurnUp();
            yield return Pause(1.2);
            // The player's hand is lit now if no Six Card show follows, or if Trips come before it
            // and need the hand visible. Otherwise AnimSixCardResult lights it afterwards, unless
            // the player folded.
            if (result.SixCard.Stake == 0 || (!areTripsLast && result.Trips.Stake > 0)) yield return Play(AnimUserHand(result.UserHand));
        }
        yield return Play(AnimBonus88(result.Bonus88));
        if (!areTripsLast) yield return AnimTrips(result.Trips);
        yield return Play(AnimSixCardResult(result));
        if (!result.IsFold) yield return AnimWinJackpotPoker();
        // After a fold the dealer's cards stay hidden unless the setting asks for them or a bet
        // needs them: the Hole Card Bonus for aces against aces, or Florida's winning Trips.
        if (!result.IsFold || Settings.EnableShowCardAfterFold || result.HoleCard.Stake > 0 || showsTripsLast) yield return Play(AnimDealer(result));
        if (showsTripsLast) yield return AnimTrips(result.Trips);
        if (result.IsFold) EndFoldedHand();
        else yield return Play(AnimMainBets(result));
        // The hand counts in the statistics whether it was played or folded.
        Report(result.UserHand);
        yield return SweepTable();
        FinishHand();
    }

    IEnumerable<Wait> AnimBonus88(UltimateTexasHoldemBonus88BetResult bonus)
    {
        if (bonus.Stake == 0) yield break;
        yield return Pause(.27);
        yield return AnimBet(Bonus88, bonus, UltimateWords.Of(bonus.WinType), _bonus88Show);
        // Separates this from the Hole Card Bonus, and is needed only if that bet was made.
        if (HoleCard.Amount > 0) yield return Pause(.77);
    }

    IEnumerable<Wait> AnimSixCardResult(UltimateResult result)
    {
        if (result.SixCard.Stake == 0) yield break;
        yield return ShowSixCardBonus(SixCard, result.SixCard, Hand, _sixCardShow);
        Cards.ResetHightLight();
        // The six-card highlight has just been cleared, so the hand that plays on has to be lit
        // again.
        if (!result.IsFold) yield return Play(AnimUserHand(result.UserHand));
    }

    /// <summary>The dealer's cards, the Hole Card Bonus that has waited for them, and the dealer's hand.</summary>
    IEnumerable<Wait> AnimDealer(UltimateResult result)
    {
        yield return Dealer.TurnUp();
        yield return Pause(result.HoleCard.Stake > 0 ? 1.47 : 1.2);
        // Describe suits winning cards only and would call any losing hand a pair. AnimBet shows
        // this text for a win alone, so a losing hand can pass through.
        yield return AnimBet(HoleCard, result.HoleCard, HoleCardBonus.Describe(Hand.Ids, Dealer.Ids), _holeCardShow);
        if (Settings.EnableShowHandRank)
        {
            Cards.ShowHighestCards(result.DealerHand, isWin: false);
            yield return Pause(1);
            DealerHandRank.ShowPokerHandRank(result.DealerHand, Game, isMyUserRank: false, isThreeCard: false);
        }
        yield return Pause(1.5);
    }

    void EndFoldedHand()
    {
        // Takes every spot on the table, so side bets that won must have been shown and collected
        // before this point.
        Croupier.Forfeit([.. Furniture.Spots]);
        StatController.UltimateTexasHoldem.ReportFoldedRound(isLoss: true);
    }

    IEnumerable<Wait> AnimMainBets(UltimateResult result)
    {
        yield return Pause(result.IsDealerQualified ? 1.5 : .5);
        if (!result.IsDealerQualified)
        {
            NotQualifiedText.ShowNotQualified(2);
            yield return Pause(2.5);
            NotQualifiedText.Dissmiss();
        }
        // With equal ranks the names of the hands do not tell them apart, so the cards stay in
        // view longer before the verdict.
        if (result.UserHand.HandRank == result.DealerHand.HandRank) yield return Pause(2.35);
        yield return AnimBet(BadBeat, result.BadBeat, "Bad Beat Win", _badBeatShow);
        // An unqualified dealer pushes the Ante whether the player wins or loses. A draw is left
        // out because AnimDraw returns the Ante with the other bets.
        if (!result.IsDealerQualified && result.CompareResult != CardHandCompareResult.Draw) yield return Play(AnimAntePush(result.Ante));
        yield return Play(result.CompareResult switch
        {
            CardHandCompareResult.Win => AnimWin(result),
            CardHandCompareResult.Lose => AnimLose(result),
            _ => AnimDraw(result),
        });
    }

    IEnumerable<Wait> AnimAntePush(BetResult ante)
    {
        Misc.ShowNoWinObject("Ante push");
        yield return Pause(1.25);
        Croupier.Collect((Ante, ante));
        yield return Pause(1);
        Misc.Hide();
        yield return Pause(.5);
    }

    IEnumerable<Wait> AnimWin(UltimateResult result)
    {
        // The Blind is paid and removed on its own first. One that does not win stays for
        // CollectWhatIsLeft.
        if (result.Blind.IsWin) yield return AnimBlind(result.Blind);
        Croupier.LayWins((Ante, result.Ante), (PlayBet, result.Play));
        yield return Pause(result.Ante.IsWin ? 1.2 : 1);
        // The amount covers Ante and Play only, as the Blind has had its own message. A pushed
        // Ante of 10 still adds its 10.
        ResultPanel.Show(Game, CardHandCompareResult.Win, result.Ante.Back + result.Play.Back, 2.5);
        yield return Pause(1.5);
        CollectWhatIsLeft(result);
    }

    IEnumerable<Wait> AnimLose(UltimateResult result)
    {
        if (result.IsDealerQualified) yield return Pause(.5);
        ResultPanel.Show(Game, CardHandCompareResult.Lose);
        yield return Pause(.95);
        // Only at this variant, and only against a qualified dealer, can the Blind of a beaten
        // hand be paid; it must be shown before the remaining bets are collected.
        if (GameVariant == UltimateTexasHoldemVariant.HeadUp && result.IsDealerQualified)
        {
            Payouts.HightLight(result.Blind);
            yield return Pause(.5);
            if (result.Blind.IsWin) yield return AnimBlind(result.Blind);
        }
        CollectWhatIsLeft(result);
    }

    /// <summary>
    /// Ante, Blind and Play are all still on the table here, because the separate Ante push was
    /// skipped.
    /// </summary>
    IEnumerable<Wait> AnimDraw(UltimateResult result)
    {
        ResultPanel.Show(Game, CardHandCompareResult.Draw);
        yield return Pause(1);
        CollectWhatIsLeft(result);
        yield return Pause(1);
    }

    /// <summary>A pushed Ante and a paid Blind have left the table before.</summary>
    void CollectWhatIsLeft(UltimateResult result)
    {
        (BetSpot Spot, BetResult)[] bets = [(Ante, result.Ante), (Blind, result.Blind), (PlayBet, result.Play)];
        // Skips empty spots, so a bet that was settled earlier is not collected a second time.
        Croupier.Collect([.. bets.Where(bet => bet.Spot.Amount > 0)]);
    }

    /// <summary>
    /// The lost text is added per call, as the static _tripsShow holds timings only.
    /// </summary>
    Sequence AnimTrips(BetResult trips) => AnimBet(Trips, trips, Words.TripsWon, _tripsShow with { LostText = Words.TripsLost });

    Sequence AnimBlind(BetResult blind) => AnimBet(Blind, blind, $"{Words.Blind} Win", _blindShow);

    /// <summary>At this table the words of a win come with its amount.</summary>
    Sequence AnimBet(BetSpot spot, BetResult result, string winText, BetShow show)
    {
        // Only a win has its message here; the words for a loss travel in the show's LostText.
        if (result.IsWin) Misc.ShowTempWinObject(result.Back, winText);
        return Croupier.ShowBet(spot, result, show);
    }
}
