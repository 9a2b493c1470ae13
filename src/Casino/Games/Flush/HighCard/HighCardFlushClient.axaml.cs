/*
 * Runs the High Card Flush table and lends its spots, rows and side bet shows to the Flush Rush
 * variant. StartHand chooses between the two games by the setting. In High Card Flush,
 * AnimStartGame settles the side bets from the player's cards and offers a fold or a raise; the
 * answer goes to the server and leads to AnimFold or AnimEndGame. Both may open the dealer's hand
 * through AnimShowDealer, and both end in AnimReset.
 */
using Avalonia;
using Casino.Games.Flush.Rush;
using Casino.Stats.StatReporter;

namespace Casino.Games.Flush.HighCard;

/// <summary>The High Card Flush table: shows what its server has decided.</summary>
[TableScene(SceneName.HighCardFlush)]
public sealed partial class HighCardFlushClient : BaseFlushRushScene
{
    const GameType Game = GameType.HIGH_CARD_FLUSH;
    const int BigOdds = 10;

    static readonly BetShow _straightFlushShow = FlushGames.SideBetShow("Straight Flush Win", "No Straight Flush bet win") with { SlowAbove = BigOdds };
    static readonly BetShow _flushShow =
        FlushGames.SideBetShow("Flush Win", "No Flush bet win") with { BeforeWin = .75, BeforeCollect = 1.75, AfterLoss = .5, SlowAbove = BigOdds };

    public HighCardFlushClient()
    {
        InitializeComponent();
        Settings.Variants = FlushGames.Variants;
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold];
    }

    protected override HighCardFlushServer Server { get; } = new();

    /// <summary>Where All or Nothing is offered, it takes the place of the question for the Flush bet.</summary>
    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante, RushAnte) { Reserve = ReserveForRaise },
        new(AllOrNothing) { Memory = BetMemory.InSlot(3) },
        new(Flush) { Memory = BetMemory.InSlot(1), IsPassedOver = () => IsFlushRush && HighCardFlushPayTables.AllOrNothing.IsOn },
        new(StraightFlush) { Memory = BetMemory.InSlot(2) },
    ];

    static StatReportHighCardFlush Record => StatController.HighCardFlush;

    /// <summary>
    /// Read from the settings on each use, so bet phases, layout and start follow the variant now
    /// chosen.
    /// </summary>
    bool IsFlushRush => Settings.GameVariant == (int)HighCardflushVariant.FLUSH_RUSH;

    protected override bool LogsStart(bool isAutomatic) => true;

    protected override void OnStart()
    {
        Road.NamesShortfall = true;
        base.OnStart();
    }

    protected override void ExecuteChangeVariant()
    {
        Furniture.PlayingPanel.SetNewGameName(FlushGames.Variants.Names[Settings.GameVariant]);
        // Flush Rush has its layout set elsewhere; the other branch must set rule line, button
        // place and caption place again, or those of Flush Rush would remain after a change back.
        if (IsFlushRush) LayFlushRush();
        else (Furniture.RuleLine, Furniture.ButtonsAt, UserHandRank.EndsAt) = ("Dealer needs a 3 card flush, 9 high", new Point(1417, 802), new Point(496, 802));
    }

    /// <summary>
    /// The games take their ante from different spots but share the Flush and Straight Flush
    /// wagers. A request that yields no deal gives null, and no animation starts.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() => IsFlushRush
        ? Server.RequestStartGameFlushRush(RushAnte.Amount, Flush.Wager, StraightFlush.Wager, AllOrNothing.Amount) is { } rush ? AnimStartGameFlushRush(rush) : null
        : Server.RequestStartGame(Ante.Amount, Flush.Wager, StraightFlush.Wager) is { } deal ? AnimStartGame(deal) : null;

    /// <summary>A deal needs a bankroll of two antes, except by Rebet or after a no to the Straight Flush bet.</summary>
    decimal ReserveForRaise(decimal ante) =>
        Road.IsRebet || (HighCardFlushPayTables.StraightFlush.IsOn && StraightFlush.Amount == 0) ? 0 : Math.Max(0, 2 * ante - Road.Needed);

    IEnumerable<Wait> AnimStartGame(HighCardFlushDeal deal)
    {
        Trail.Dissmiss();
        if (StraightFlush.Amount > 0) yield return Pause(.5);
        yield return DealRows(pause: .2, (Hand, deal.UserCards), (Dealer, deal.DealerCards));
        yield return Hand.TurnUp();
        yield return Pause(1);
        // The straight flush comes first because its show clears lights and caption when it ends.
        // The flush shown after it keeps both, so the player sees the longest flush while
        // deciding.
        yield return Play(AnimStraightFlushResut(deal.SideBets.StraightFlush, Hand));
        // Lit as a win whatever the Flush bet did, since the hand itself is not decided yet.
        yield return Play(AnimFlushResult(deal.SideBets.Flush, isLitAsWin: true, Hand));
        Record.ReportRound(1);
        Trail.MoveToPos(Raise);
        // The amounts come from the ante that the server holds, as they do in OnClickPlay, so the
        // buttons and the chips laid agree.
        Buttons.ShowMultiples([new("Fold", OnClickFold), .. Multiples("Raise", Server.Ante, OnClickPlay, deal.HighestRaiseCount)], isBlock: true);
    }

    IEnumerable<Wait> AnimStraightFlushResut(FlushBetResult bet, params CardRow[] rows)
    {
        // Ends before anything is touched, so without this bet the cards, caption and trail stay
        // as they are.
        if (bet.Stake == 0) yield break;
        Trail.MoveToPos(StraightFlush);
        yield return Cards.AnimShowFlush(bet.CardIds, bet.IsWin, rows);
        yield return Pause(.225);
        UserHandRank.ShowHighCardFlushStraightFlushHand(bet.CardIds.Count);
        yield return Pause(1.45);
        yield return Croupier.ShowBet(StraightFlush, bet, _straightFlushShow);
        // Trail, caption and lights are cleared so that the flush, which may be made of other
        // cards, starts from a plain row.
        Trail.Dissmiss();
        UserHandRank.Dissmiss();
        Cards.ResetHightLight();
        yield return Pause(.5);
    }

    /// <summary>The player's longest flush is lit, named and recorded; then comes the Flush bet, if it was made.</summary>
    IEnumerable<Wait> AnimFlushResult(FlushBetResult bet, bool isLitAsWin, params CardRow[] rows)
    {
        if (bet.Stake > 0) Trail.MoveToPos(Flush);
        yield return Cards.AnimShowFlush(bet.CardIds, isLitAsWin, rows);
        yield return Pause(.75);
        UserHandRank.ShowHighCardFlushRank(bet.CardIds.Count);
        // Recorded for a hand without a Flush bet too, since the cards of the flush are in the
        // result either way.
        Record.ReportHighFlush(bet.CardIds.Count);
        yield return Pause(.85);
        yield return Croupier.ShowBet(Flush, bet, _flushShow);
        Trail.Dissmiss();
    }

    /// <summary>
    /// For an ante of 10, a count of 2 asks the server for a raise of two antes and puts 20 on the
    /// Raise spot.
    /// </summary>
    void OnClickPlay(int raiseCount) => AnswerRaise(Server.RequestRaise(raiseCount), Raise, raiseCount * Server.Ante, AnimEndGame, raiseCount);

    void OnClickFold()
    {
        // The fold is played only once the server has accepted it; otherwise nothing happens on
        // the table.
        if (Server.RequestFold()) Answer(AnimFold());
    }

    IEnumerable<Wait> AnimFold()
    {
        Record.ReportFold();
        Trail.Dissmiss();
        Croupier.Forfeit(Ante);
        yield return Pause(.5);
        if (Settings.EnableShowCardAfterFold) yield return Play(AnimShowDealer(stays: 3.45));
        yield return AnimReset();
    }

    IEnumerable<Wait> AnimEndGame(HighCardFlushResult result)
    {
        Trail.Dissmiss();
        yield return Pause(1);
        // Flushes of equal length are decided by their cards, so the dealer's hand stays 4.15
        // instead of 2.15 to let them be compared.
        yield return Play(AnimShowDealer(stays: result.IsEquallyLong ? 4.15 : 2.15));
        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (Raise, result.Raise)];
        if (result.IsDealerQualified)
        {
            ResultPanel.Show(Game, result.CompareResult, result.Ante.Back + result.Raise.Back, 2.5);
            yield return Pause(.4);
            // Not waited for, so the pause below has to cover it: 1.82, or only .22 when the ante
            // is lost.
            Croupier.LayWins(bets);
            yield return Pause(result.Ante.IsLost ? .22 : 1.82);
        }
        else
        {
            // The name of the dealer's hand is removed before the notice that it does not qualify
            // appears.
            DealerHandRank.Dissmiss();
            QualifiedText.ShowNotQualified(2);
            yield return Pause(1);
            Record.ReportWin(1);
            Croupier.LayWins(bets);
            // Only the win on the ante is shown here, while the panel for a qualified dealer adds
            // up what comes back from both bets.
            Misc.ShowWinPanel(result.Ante.Win);
            yield return Pause(1.4);
            Misc.Hide();
        }
        Croupier.Collect(bets);
        yield return Pause(.5);
        yield return AnimReset();
    }

    IEnumerable<Wait> AnimShowDealer(double stays)
    {
        // The server works out the dealer's longest flush; its cards serve both for the light and,
        // by their number, for the caption.
        var flush = CardUtils.GetListCardIdFromCard(Server.GetDealerHand().HighestFlush);
        Dealer.TurnUp();
        yield return Pause(1.5);
        // The light runs on while the steps continue; the 1.75 below gives it time before the hand
        // is named.
        Cards.AnimShowFlush(flush, isWin: false, Dealer);
        yield return Pause(1.75);
        DealerHandRank.ShowHighCardFlushRank(flush.Count);
        yield return Pause(stays);
    }

    Sequence AnimReset() => SweepAndFinish(beforeRebet: .5);
}
