/*
 * Runs one table for two games: the five-card game with three streets, and Flush Rush, which is
 * passed on to its own methods. StartHand lets the server take the stakes and deal, then
 * AnimStartGame lays the cards and AskForStreet offers the choices. A raise goes through
 * OnClickBetStreet to AnimBetStreet, which opens a board card and either asks again or plays
 * AnimEndGame; a fold leaves this loop through OnClickFold. Server.Streets tells which street is
 * open, so the server has to count a raise before the table shows it.
 */
using Avalonia;
using Casino.Games.Flush.Rush;

namespace Casino.Games.Carnival.MisStud;

/// <summary>The Mississippi Stud table: shows what its server has decided.</summary>
[TableScene(SceneName.MisStud)]
public sealed partial class MisStudGameController : BaseFlushRushScene
{
    const GameType Game = GameType.MIS_STUD;

    /// <summary>
    /// Starts from the default Bet timings and replaces only the ones named here; the others keep
    /// their defaults.
    /// </summary>
    static readonly ThreeCardShow _threeCardShow = new()
    {
        AtEnd = 0,
        Bet = new ThreeCardShow().Bet with { CountsStake = true, BeforeCollect = 1.15, AfterCollect = .75 },
    };

    static readonly SixCardShow _sixCardShow = new()
    {
        BeforeCard = .85,
        Bet = new SixCardShow().Bet with { Between = .75, BeforeLoss = 1.15, AfterLoss = .85 },
    };

    public MisStudGameController()
    {
        InitializeComponent();
        // The names stand in the order of the MisStudGameVariant values, 0 and 1.
        Settings.Variants = GameVariants.Shared("Standard", "Flush Variant");
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot, SettingList.Hints];
    }

    protected override MisStudServer Server { get; } = new();

    /// <summary>
    /// RushAnte is the second spot of the ante phase: StartHand reads its amount in Flush Rush and
    /// that of Ante otherwise. The memory slots are told apart by number and do not follow the
    /// order of the phases.
    /// </summary>
    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante, RushAnte),
        new(AllOrNothing) { Memory = BetMemory.InSlot(3) },
        new(ThreeCard) { Memory = BetMemory.InSlot(1) },
        new(SixCard) { Memory = BetMemory.InSlot(2) },
    ];

    bool IsFlushRush => Settings.GameVariant == (int)MisStudGameVariant.FlushRush;

    /// <summary>
    /// The order matters, because AskForStreet uses the number of raises made so far as the index.
    /// </summary>
    BetSpot[] StreetSpots => [Street3, Street4, Street5];

    protected override void OnStart()
    {
        Road.KeepsMainBet = false;
        base.OnStart();
    }

    protected override bool IsJackpotBetFirst(bool isAutomatic) => Road.IsRebet;

    protected override void ExecuteChangeVariant()
    {
        Furniture.PlayingPanel.SetNewGameName(IsFlushRush ? "Flush variant" : "Standard rule");
        // The rule text repeats the last rows of MisStudPayTables.Main by hand, so a change of
        // that table has to be made here too.
        if (IsFlushRush) LayFlushRush();
        else (Furniture.RuleLine, Furniture.ButtonsAt, UserHandRank.EndsAt) = ("Jacks or better win · sixes to tens push", new Point(1154, 802), new Point(759, 802));
    }

    /// <summary>Hints that are switched on or off come or go at once.</summary>
    protected override void AskAgain()
    {
        if (IsFlushRush) AskForFlushRush();
        else AskForStreet();
    }

    /// <summary>
    /// Null means that the server did not open the hand, so no animation starts.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() => IsFlushRush
        ? Server.RequestStartGameFlushRush(RushAnte.Amount, ThreeCard.Wager, SixCard.Wager, AllOrNothing.Amount) is { } deal ? AnimStartGameFlushRush(deal) : null
        : Server.RequestStartGame(Ante.Amount, ThreeCard.Wager, SixCard.Wager) is { } cards ? AnimStartGame(cards) : null;

    IEnumerable<Wait> AnimStartGame(IReadOnlyList<int> cards)
    {
        Trail.MoveToPos(Street3);
        yield return Hand.Deal(cards.Take(Hand.Count), .175);
        yield return Hand.TurnUp(.175);
        yield return Pause(.675);
        // All five cards are known from the deal, but only the hand is turned up; the board stays
        // closed until raises open it.
        yield return Board.Deal(cards.Skip(Hand.Count), .175);
        AskForStreet();
    }

    void AskForStreet()
    {
        // Fetched before the raise and passed along: once the server has counted it, the same
        // index would give the next spot, and after the third raise it would be 3, past the end of
        // the array.
        var spot = StreetSpots[Server.Streets];
        Trail.MoveToPos(spot);
        Buttons.ShowMultiples([new("Fold", OnClickFold), .. Multiples("Raise", Server.Ante, count => OnClickBetStreet(count, spot), MisStudServer.HighestRaiseCount)]);
        if (!Settings.EnableTrainMode) return;
        Buttons.ShowHint(Server.GetHintAction() switch
        {
            MisStudAction.Raise3X => ["Raise 2×", "Raise 3×"],
            MisStudAction.Raise => ["Raise 1×"],
            _ => ["Fold"],
        });
    }

    /// <summary>
    /// The lambda asks for the result after the raise is counted. RequestEndGame gives null after
    /// the first and second raise and settles the hand after the third.
    /// </summary>
    void OnClickBetStreet(int count, BetSpot spot) =>
        AnswerRaise(Server.RequestBetStreet(count), spot, count * Server.Ante, () => AnimBetStreet(Server.RequestEndGame()), count);

    void OnClickFold()
    {
        if (Server.RequestEndGameFold() is { } result) Answer(AnimEndGameFold(result.Bonuses, AnimShowFoldedHand(result.Hand)));
    }

    /// <param name="result">Null while there is another street to come.</param>
    IEnumerable<Wait> AnimBetStreet(MisStudResult? result)
    {
        yield return Pause(1.03);
        // The new raise is already counted, so after the second one the range is ..2 and two board
        // cards lie open.
        Board.TurnUp(..Server.Streets);
        yield return Pause(.5);
        if (result is null) AskForStreet();
        else yield return Play(AnimEndGame(result));
    }

    IEnumerable<Wait> AnimEndGame(MisStudResult result)
    {
        var main = result.Main;
        BetSpot[] spots = [Ante, .. StreetSpots];
        yield return Play(AnimBeforeResult(main.Win, result.Bonuses));
        Cards.AnimShowHighestCardStandardPoker(result.Hand, !main.IsLost, Cards.CardsOnTable, Game);
        yield return Pause(.5);
        UserHandRank.ShowPokerHandRank(result.Hand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(1.05);
        yield return Play(AnimMainResult(main, main.Back, AnimAddChipWin()));
        Croupier.Collect(main, spots);
        yield return Play(AnimAfterResult(result.Bonuses));

        IEnumerable<Wait> AnimAddChipWin()
        {
            foreach (var spot in spots) yield return Croupier.LayBeside(spot, spot.Amount);
            // Even money already lies beside each spot, so one is taken off the payout. With an
            // ante of 10 and three single raises the stake is 40: two pair pays 2 to 1, which is
            // 40 beside the spots and one stack of 40; a pair of jacks adds no stack.
            yield return Croupier.LayOutStacks(Ante, main.Stake, (int)main.Row.Payout - 1);
        }
    }

    /// <summary>
    /// Being an iterator, it does nothing when OnClickFold creates it; the hand is shown only if
    /// AnimEndGameFold plays it.
    /// </summary>
    IEnumerable<Wait> AnimShowFoldedHand(CardHand hand)
    {
        Cards.AnimShowHighestCardStandardPoker(hand, isWin: false, Cards.CardsOnTable, Game);
        yield return Pause(.5);
        UserHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: false, isThreeCard: false);
    }
}
