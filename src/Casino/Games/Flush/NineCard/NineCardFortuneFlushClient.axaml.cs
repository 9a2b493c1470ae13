/*
 * Plays a hand in two requests: the stakes and the chosen colour go to the server, which draws all
 * nine cards and returns the first three, then a raise or a fold brings the other six and settles
 * the remaining bets. Results are fixed before their animation begins, so the iterators only pace
 * cards, chips and captions. The colour is kept as the side on which the spots lie. Statistics go
 * through one record that is picked at the deal.
 */
using Casino.Stats.StatReporter;

namespace Casino.Games.Flush.NineCard;

/// <summary>The Nine Card Fortune Flush table: shows what its server has decided. It has no banner; each bet tells how it has fared.</summary>
[TableScene(SceneName.NineCardFortuneFlush)]
public sealed partial class NineCardFortuneFlushClient : BaseDealerScene
{
    /// <summary>While it is off, every side bet is as high as the ante.</summary>
    static readonly SettingSwitch _differentBet = new("Side bets of any size", PlayerPrefKey.NineCardBonusSettingDifferentBet, isOnAtFirst: false);

    static readonly BetShow _first3Show = FlushGames.SideBetShow("First 3 Win", "No First 3 Win");
    static readonly BetShow _player6Show = FlushGames.SideBetShow("Player's 6 Win", "No Player's 6 Win") with { BeforeCollect = 1.25 };
    static readonly BetShow _bonusShow = FlushGames.SideBetShow("9 Cards Bonus Win", "No 9 Cards Bonus Win") with { BeforeCollect = 1.25, BeforeLoss = 1.05 };

    /// <summary>Absent in a hand that was dealt with side bets of any size: of those only the biggest win and loss are kept.</summary>
    StatReportNineCardFortuneFlush? _record;

    public NineCardFortuneFlushClient()
    {
        InitializeComponent();
        Settings.Variants = FlushGames.Variants;
        Settings.Options = [SettingList.AutoRebet, _differentBet];
    }

    protected override NineCardFortuneFlushServer Server { get; } = new();

    /// <summary>
    /// Side bets follow the ante's size until the switch is turned on, and the server is handed
    /// their stakes together with the ante.
    /// </summary>
    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante),
        .. new[] { First3, Player6, NineCardBonus }.Select(spot => new BetPhase(spot) { EqualsMainBet = () => !_differentBet.IsOn, IsDroppedWhenShort = true }),
    ];

    IEnumerable<ColourSpot> ColourSpots => Furniture.Spots.OfType<ColourSpot>();

    protected override bool LogsStart(bool isAutomatic) => true;

    protected override void OnStart()
    {
        Road.NamesShortfall = true;
        Road.Choices = [Colour("Red", isRed: true), Colour("Black", isRed: false)];
        Road.ChoosingChanged += isChoosing =>
        {
            // During the choice both prints show at full strength; afterwards the twin fades to
            // .3.
            foreach (var spot in ColourSpots) spot.IsColourChosen = !isChoosing;
        };
        base.OnStart();

        TableAction Colour(string name, bool isRed) => new(name, () => SetRedBlack(isRed)) { Signs = ColourSpot.SuitsOf(isRed) };
    }

    /// <summary>
    /// A null deal means that the server has not opened a hand, so nothing is animated.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, First3.Wager, Player6.Wager, NineCardBonus.Wager, Ante.IsRed) is { } deal ? AnimStartGame(deal) : null;

    void SetRedBlack(bool isRed)
    {
        // Setting the colour mirrors a spot about the middle at 960: one at 700 moves to 1220, and
        // stays put if it already lies on that side.
        foreach (var spot in ColourSpots) spot.IsRed = isRed;
    }

    IEnumerable<Wait> AnimStartGame(NineCardFortuneFlushDeal deal)
    {
        // Read once at the deal, so turning the switch during a hand does not change whether that
        // hand is recorded.
        _record = _differentBet.IsOn ? null : StatController.NineCardFortuneFlush;
        Trail.Dissmiss();
        yield return Play(AnimDeal(Hand, deal.UserCards));
        yield return Pause(1.1);
        yield return Play(AnimSideBet(First3, deal.First3, _first3Show));
        _record?.ReportRound(1);
        Trail.MoveToPos(Raise);
        Ask(new("Fold", OnClickFold), new("Raise", OnClickRaise, Server.BetMoneyAnte, IsGold: true));
    }

    void OnClickRaise() => AnswerRaise(Server.RequestEndGame(isRaise: true), Raise, Server.BetMoneyAnte, result => AnimEndGame(result, isRaise: true));

    void OnClickFold()
    {
        // The server closes the hand first; a refused fold must neither be recorded nor forfeit
        // the ante.
        if (Server.RequestEndGame(isRaise: false) is not { } result) return;
        _record?.ReportFold();
        Croupier.Forfeit(Ante);
        Answer(AnimEndGame(result, isRaise: false));
    }

    IEnumerable<Wait> AnimEndGame(NineCardFortuneFlushResult result, bool isRaise)
    {
        Trail.Dissmiss();
        yield return Pause(isRaise ? 1 : 1.5);
        // After a fold the six cards matter only to the side bets, so without a stake on either
        // they are not dealt.
        if (isRaise || result.Player6.Stake + result.NineCardBonus.Stake > 0)
        {
            yield return Pause(.2);
            yield return Play(AnimDeal(Board, result.CommunityCards));
            yield return Pause(.2);
        }
        yield return Play(AnimSideBet(Player6, result.Player6, _player6Show));
        // A fold has already forfeited the ante, so its lost main result is not shown again.
        if (isRaise) yield return Play(AnimAnteResult(result.Main));
        // Main bet and bonus are both ranked on all nine cards, so after a raise the same flush is
        // still lit and named.
        yield return Play(AnimSideBet(NineCardBonus, result.NineCardBonus, _bonusShow, isLit: isRaise));
        yield return Pause(.5);
        yield return SweepAndFinish(beforeRebet: .5);
    }

    IEnumerable<Wait> AnimDeal(CardRow row, IReadOnlyList<int> cards)
    {
        yield return DealRows(pause: .2, (row, cards));
        yield return row.TurnUp();
    }

    /// <param name="isLit">The cards that decide it are lit and named already.</param>
    IEnumerable<Wait> AnimSideBet(BetSpot spot, FlushBetResult bet, BetShow show, bool isLit = false)
    {
        // A bet that was not placed takes no time in the sequence.
        if (bet.Stake == 0) yield break;
        Trail.MoveToPos(spot);
        if (!isLit) yield return Play(AnimShowHighestCardPlayer(bet));
        yield return Croupier.ShowBet(spot, bet, show);
        Trail.Dissmiss();
        UserHandRank.Dissmiss();
        Cards.ResetHightLight();
        yield return Pause(.5);
    }

    IEnumerable<Wait> AnimAnteResult(FlushBetResult main)
    {
        _record?.ReportHighFlush(main.CardIds.Count);
        yield return Play(AnimShowHighestCardPlayer(main));
        Payouts.HightLight(main);
        if (main.IsWin)
        {
            _record?.ReportWin(1);
            // Ante and raise are settled as one even-money bet: with an ante of 10 the stake is 20
            // and the win 20, laid out as 10 beside each spot.
            yield return Croupier.LayBeside(Ante, Ante.Amount);
            yield return Croupier.LayBeside(Raise, Raise.Amount);
            yield return Pause(.35);
            Misc.ShowTempWinObject(main.Back, "9 Cards Win");
        }
        else
        {
            // Three of a suit push, which is neither a win nor a loss in the record.
            if (main.IsPush) _record?.ReportDraw();
            else _record?.ReportLose(1);
            Misc.ShowNoWinObject(main.IsPush ? "9 Cards Push" : "No 9 Cards Win");
        }
        yield return Pause(main.IsWin ? 1.7 : main.IsPush ? 1.9 : .95);
        Misc.Hide();
        Croupier.Collect(main, Ante, Raise);
        yield return Pause(.95);
    }

    IEnumerable<Wait> AnimShowHighestCardPlayer(FlushBetResult bet)
    {
        // Both rows are passed because the deciding cards may lie among the first three, the later
        // six or both.
        yield return Cards.AnimShowFlush(bet.CardIds, bet.IsWin, Hand, Board);
        UserHandRank.ShowHighCardFlushRank(bet.CardIds.Count);
        yield return Pause(1.45);
    }
}
