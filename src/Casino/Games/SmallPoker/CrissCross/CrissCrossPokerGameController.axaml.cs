/*
 * Plays a hand of Criss Cross Poker on screen, with five cards in a cross and two for the player.
 * After the deal AskAbout offers the answers to a street, OnClickBetStreet takes a raise to the
 * server, and AnimBetStreet uncovers that street's cards and asks about the next. When the server
 * has no open street left, AnimEndGame shows the settlement; a fold goes to AnimFold instead. The
 * server's OpenStreet and Streets steer this path, so the scene keeps no count of its own.
 */
using Avalonia;

namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>The Criss Cross Poker table: shows what its server has decided.</summary>
[TableScene(SceneName.CrissCrossPoker)]
public sealed partial class CrissCrossPokerGameController : BaseDealerScene
{
    /// <summary>
    /// The first two are times between cards; the last is a distance, used to place stacks side by
    /// side.
    /// </summary>
    const double BetweenCards = .175, BetweenTurns = .2, BetweenStacks = 56;

    /// <summary>
    /// Shared by all hands. AnimFiveCard makes a changed copy for each showing and leaves this one
    /// as it is.
    /// </summary>
    static readonly BetShow _fiveCardShow = new()
    {
        LostText = "5 Cards Bonus lost",
        BeforeWin = 0,
        BeforeCollect = 1,
        AfterCollect = .25,
        BeforeLoss = 1,
        AfterLoss = .5,
    };

    public CrissCrossPokerGameController()
    {
        InitializeComponent();
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold];
    }

    protected override CrissCrossPokerServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(AnteAcross, AnteDown), new(FiveCard)];

    protected override void OnStart()
    {
        Road.NamesShortfall = true;
        base.OnStart();
    }

    /// <summary>The three streets share one section, whose long heading leaves no room to name their stakes.</summary>
    protected override IEnumerable<PayoutSection> MakePayoutSections() => [new("Across, down, middle", CrissCrossPokerPayTables.Main), .. base.MakePayoutSections()];

    protected override IEnumerable<Wait>? StartHand() => Server.RequestStartGame(AnteAcross.Amount, FiveCard.Wager) is { } deal ? AnimStartGame(deal) : null;

    /// <summary>One ante lies in the middle of its spot, two on any two of its three places.</summary>
    static Points PlacesFor(int antes)
    {
        // Three antes use the whole list. For two, removing the first place leaves 0 and 56, and
        // removing the middle one leaves -56 and 56.
        Points places = [new(-BetweenStacks, 0), default, new(BetweenStacks, 0)];
        if (antes == 2) places.RemoveAt(Run.Current.Decoration.Number(0, places.Count));
        return antes == 1 ? [default] : places;
    }

    /// <summary>
    /// Meant for the three streets only; any other phase would end up at the middle spot.
    /// </summary>
    BetSpot SpotOf(CrissCrossPokerBettingPhase street) => street switch
    {
        CrissCrossPokerBettingPhase.Across => Across,
        CrissCrossPokerBettingPhase.Down => Down,
        _ => Middle,
    };

    IEnumerable<Wait> AnimStartGame(CrissCrossPokerDeal deal)
    {
        Trail.MoveToPos(Across);
        yield return Column.Deal(deal.Column, BetweenCards);
        yield return Row.Deal(deal.Row, BetweenCards);
        yield return Hand.Deal(deal.UserCards, BetweenCards);
        // Only the player's own cards are turned up here. The cross stays face down until the bets
        // uncover it.
        yield return Hand.TurnUp(.3);
        yield return Pause(.55);
        AskAbout(CrissCrossPokerBettingPhase.Across);
    }

    void AskAbout(CrissCrossPokerBettingPhase street)
    {
        // The enum runs from three antes down to the fold, so reversing it puts "Fold" first and
        // the highest bet last.
        Buttons.ShowMultiples([.. Enum.GetValues<CrissCrossPokerAction>().Reverse().Select(action => action switch
        {
            CrissCrossPokerAction.Raise3X => Bet(3) with { IsGold = true },
            CrissCrossPokerAction.Raise2X => Bet(2),
            CrissCrossPokerAction.Raise => Bet(1),
            _ => new("Fold", OnClickFold),
        })]);

        TableAction Bet(int count) => new($"Bet {count}×", () => OnClickBetStreet(count, street), count * Server.Ante);
    }

    void OnClickBetStreet(int count, CrissCrossPokerBettingPhase street)
    {
        // The server has to accept the raise before any chips are laid; when it refuses, no card
        // is turned either.
        if (!Server.RequestRaise(count, street))
        {
            Refuse(count * Server.Ante);
            return;
        }
        // The places must be set before the stake, which lays one stack for each ante on them.
        SpotOf(street).StackOffsets = PlacesFor(count);
        Croupier.Stake(SpotOf(street), count * Server.Ante, count);
        // No open street means that the middle was just bet, and the hand can be settled at once.
        // Otherwise the next street is asked about after this one's cards are shown.
        Answer(Server.OpenStreet is { } next ? AnimBetStreet(street, next) : AnimEndGame(Server.RequestEndGame()!));
    }

    void OnClickFold()
    {
        // The Five Card Bonus does not depend on the streets, so the fold brings its result along.
        if (Server.RequestFold() is { } bonus) Answer(AnimFold(bonus));
    }

    IEnumerable<Wait> AnimBetStreet(CrissCrossPokerBettingPhase street, CrissCrossPokerBettingPhase next)
    {
        yield return Pause(.5);
        Trail.MoveToPos(SpotOf(next));
        yield return Play(TurnUp(street));
        AskAbout(next);
    }

    /// <summary>Turns the cards that a street's bet uncovers.</summary>
    IEnumerable<Wait> TurnUp(CrissCrossPokerBettingPhase street)
    {
        // The row holds only the cards beside the centre. The centre itself is the column's second
        // card, so "down" turns the first and third and leaves it for the middle bet.
        Card[] cards = street switch
        {
            CrissCrossPokerBettingPhase.Across => [Row[0], Row[1]],
            CrissCrossPokerBettingPhase.Down => [Column[0], Column[2]],
            _ => [Column[1]],
        };
        foreach (var card in cards)
        {
            card.AnimFlipCard();
            yield return Pause(BetweenTurns);
        }
    }

    IEnumerable<Wait> AnimFold(BetResult bonus)
    {
        Trail.Dissmiss();
        CrissCrossPokerRecord.ReportFold(Server.Streets, bonus);
        // The bonus is decided by all five cards of the cross, so they are shown whenever it was
        // bet, whatever the setting says. After one street was bet, Across + 1 starts at Down: the
        // cards of Across already lie open.
        if (Settings.EnableShowCardAfterFold || bonus.Stake > 0)
            for (var street = CrissCrossPokerBettingPhase.Across + Server.Streets; street <= CrissCrossPokerBettingPhase.Middle; street++)
                yield return Play(TurnUp(street));
        yield return Pause(1);
        if (bonus.Hand is { } hand)
        {
            yield return Cards.AnimShowHighestCardStandardPoker(hand, bonus.IsWin, [.. Column.Cards, .. Row.Cards], GameType.CRISS_CROSS_POKER);
            yield return Pause(.5);
            Misc.ShowPokerHand(hand, bonus.IsWin, isFiveCard: true);
        }
        yield return Play(AnimFiveCard(bonus, isFold: true));
        // Comes after the bonus has been shown, because this takes what lies on every spot.
        Croupier.Forfeit([.. Furniture.Spots]);
        yield return Play(ResetStartGame(hasAds: false));
    }

    IEnumerable<Wait> AnimEndGame(CrissCrossPokerResult result)
    {
        (BetSpot Spot, BetResult Result)[] bets =
            [(AnteAcross, result.AnteAcross), (Across, result.Across), (AnteDown, result.AnteDown), (Down, result.Down), (Middle, result.Middle)];
        CrissCrossPokerRecord.ReportHand(result);
        yield return Pause(.7);
        Trail.Dissmiss();
        yield return Play(TurnUp(CrissCrossPokerBettingPhase.Middle));
        yield return Pause(1);
        yield return Results.ShowResult(result);
        yield return Pause(.55);
        ShowIndicator(result);
        yield return Pause(1.05);

        // The pairs hold because an ante and its street stand next to each other in the list and
        // both lose below a pair of sixes. The middle is last, so it never splits a pair.
        foreach (var lost in bets.Where(bet => bet.Result.IsLost).Chunk(2)) // an ante goes with its street
        {
            Croupier.Collect(lost);
            yield return Pause(.2);
        }
        // Adds up the wins in antes; losses count as zero so that they do not reduce the pile.
        // With an ante of 10, a win of 10 on the ante and 60 on a street make 7 stacks.
        yield return Croupier.LayOutStacks(Middle, Server.Ante, (int)bets.Sum(bet => Math.Max(0, bet.Result.Win) / Server.Ante));
        yield return Play(AnimFiveCard(result.FiveCard, isFold: false));
        yield return Pause(1.55);
        yield return Croupier.Collect([.. bets.Where(bet => !bet.Result.IsLost)]);

        // With automatic rebet the table is cleared here and the next hand follows. Otherwise the
        // clearing is handed to Road.Open, and cards and results are still there when the hand
        // ends.
        if (Settings.AutoRebet) yield return Play(ResetStartGame(hasAds: true));
        else
        {
            ShowAds(CalculateWinLoseMoney());
            EndHand();
            Road.Open(() => ClearTable());
        }
    }

    /// <summary>Tags the rows that the three streets were settled by.</summary>
    void ShowIndicator(CrissCrossPokerResult result)
    {
        var (across, down, middle) = (result.Across.Row, result.Down.Row, result.Middle.Row);
        // Streets that share a row share a tag. The tags count on the middle having the row of one
        // of the other two: if across and down agree, the middle is named with them without a
        // check.
        AcrossIndicator.Show(across == down ? "Across, down, middle" : across == middle ? "Across, middle" : "Across", Payouts, across);
        if (across != down) DownIndicator.Show(down == middle ? "Down, middle" : "Down", Payouts, down);
    }

    /// <summary>Without a fold the result panel lists the bonus among the other bets, which may have lost far more.</summary>
    IEnumerable<Wait> AnimFiveCard(BetResult bonus, bool isFold)
    {
        // Without a stake there was no bonus bet, so nothing is tagged, lit or waited for.
        if (bonus.Stake == 0) yield break;
        FiveCardIndicator.Show("5 cards", Payouts, bonus.Row);
        Payouts.HightLight(bonus);
        yield return Pause(1);
        yield return Croupier.ShowBet(FiveCard, bonus, _fiveCardShow with { TellsAmount = isFold });
        Payouts.HightLight(bonus); // the row stays lit as long as its tag stands
    }

    IEnumerable<Wait> ResetStartGame(bool hasAds)
    {
        yield return Pause(.75);
        // The cards have to be off the table before FinishHand, which can lead into the next hand.
        yield return ClearTable();
        FinishHand(beforeRebet: .8, hasAds);
    }

    /// <summary>
    /// Returns the movement of the cards, so ResetStartGame can wait for it; results, lights and
    /// tags are dismissed right away.
    /// </summary>
    Sequence ClearTable()
    {
        Results.Dismiss();
        Payouts.ResetHightLight();
        foreach (var indicator in Furniture.Texts.OfType<CrissCrossPokerPayoutIndicator>()) indicator.Dismiss();
        return Cards.AnimMoveAllCardToPot(lastFirst: true); // the player's cards first: the buttons need their place
    }
}
