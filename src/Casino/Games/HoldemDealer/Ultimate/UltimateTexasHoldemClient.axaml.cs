/*
 * Runs one hand at the table by passing the player's clicks to the server and animating what it
 * answers. StartHand sends the stakes, and HandleStartGame deals all nine cards before the first
 * question. From then on Server.Phase decides which buttons and which hint appear: a check turns
 * up more of the board and asks again, while a Play bet or a fold leads to HandleEndGame. The
 * server moves its phase before the animation starts, so ShowDecision and OnTriggerHint must read
 * it afresh each time.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The table of Ultimate Texas Hold'em: its variants, the deal and the three decisions.</summary>
[TableScene(SceneName.UltimateTexasHoldem)]
public sealed partial class UltimateTexasHoldemClient : BaseDealerScene
{
    const GameType Game = GameType.ULTIMATE_TEXAS_HOLDEM;

    public UltimateTexasHoldemClient()
    {
        InitializeComponent();
        // The names stand in the order of UltimateTexasHoldemVariant, because GameVariant casts
        // the chosen number straight to that enum: Florida is third here and has the value 2.
        Settings.Variants = GameVariants.Shared("Standard", "Auckland rule", "Florida variant", "Heads Up Hold 'Em", "Jackpot Hold 'Em", "Hold'em 88");
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowHandRank, SettingList.ShowCardAfterFold, SettingList.JackPot, SettingList.Hints];
    }

    protected override UltimateTexasHoldemServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante, Blind),
        new(Bonus88) { Memory = BetMemory.InSlot(5) },
        new(Trips) { Memory = BetMemory.InSlot(1) },
        new(BadBeat) { Memory = BetMemory.InSlot(2) },
        new(SixCard) { Memory = BetMemory.InSlot(3) },
        new(HoleCard) { Memory = BetMemory.InSlot(4) },
    ];

    UltimateTexasHoldemVariant GameVariant => (UltimateTexasHoldemVariant)Settings.GameVariant;

    UltimateWords Words => UltimateWords.Of(GameVariant);

    /// <summary>
    /// Built anew at each use, so the choices follow the server's phase: 3 to 4 antes before the
    /// flop in the standard game, then 2, then 1. With no bet open the bounds are least 1 and most
    /// 0.
    /// </summary>
    IEnumerable<TableAction> Plays => Multiples("Play", Ante.Amount, OnClickBetFlop, most: Server.BetCounts.LastOrDefault(), least: Server.BetCounts.FirstOrDefault(1));

    protected override void ExecuteChangeVariant()
    {
        Furniture.PlayingPanel.SetNewGameName(Words.Game);
        (Blind.Caption, Trips.Caption) = (Words.BlindSpot, Words.Trips);
        (Trips.SideBet, BadBeat.SideBet) = (UltimatePayTables.Trips(GameVariant), UltimatePayTables.BadBeat(GameVariant));
    }

    protected override IEnumerable<PayoutSection> MakePayoutSections()
    {
        yield return Section(Words.BlindTitle, Words.Blind, Blind);
        // Heads Up has a second table for the same spot, which the server uses when a qualified
        // dealer beats the player.
        if (GameVariant == UltimateTexasHoldemVariant.HeadUp) yield return new("LOSING ODDS", UltimatePayTables.LosingBlind, Blind) { Tab = "Losing" };
        yield return Section(Words.TripsTitle, Words.TripsTab, Trips);
        yield return Section("BAD BEAT", BadBeat.Caption, BadBeat);
        yield return Section("SIX CARD BONUS", SixCard.Caption, SixCard);
        yield return Section("HOLE CARD BONUS", HoleCard.Caption, HoleCard);
        if (Bonus88.IsVisible) yield return Section("88 BONUS", Bonus88.Caption, Bonus88);

        static PayoutSection Section(string title, string tab, BetSpot spot) => new(title, spot.PayTable, spot) { Tab = tab };
    }

    /// <summary>Hints that are switched on or off come or go at the decision that waits.</summary>
    protected override void AskAgain()
    {
        ShowDecision();
        OnTriggerHint();
    }

    /// <summary>
    /// The Blind is not passed, since the server takes it at the height of the Ante. The five
    /// wagers share one type, so a swapped pair would still compile and settle on the wrong table.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, new(Trips.Wager, BadBeat.Wager, SixCard.Wager, HoleCard.Wager, Bonus88.Wager), GameVariant) is { } deal
            ? HandleStartGame(deal)
            : null;

    IEnumerable<Wait> HandleStartGame(PokerLVStartGameModel deal)
    {
        Trail.MoveToPos(PlayBet);
        yield return Hand.Deal(deal.UserCards, .175);
        yield return Board.Deal(deal.CommunityCards, .175);
        yield return Dealer.Deal(deal.DealerCards, .175);
        yield return Pause(.5);
        yield return Hand.TurnUp(.3);
        yield return Pause(.8);
        // This early card does not change the phase, and GetHintFlop still judges the two hole
        // cards alone.
        if (GameVariant == UltimateTexasHoldemVariant.JackPotHoldem)
        {
            Board.TurnUp(..1);
            yield return Pause(.3);
        }
        yield return Play(AskWithHint());
    }

    /// <summary>After a check: the flop, or the turn and the river.</summary>
    IEnumerable<Wait> HandleBoardRound(Range cards, CardHand userHand)
    {
        yield return Board.TurnUp(cards);
        yield return Pause(.7);
        yield return Play(AnimUserHand(userHand, beforeName: .5, afterName: 0));
        yield return Play(AskWithHint());
    }

    IEnumerable<Wait> AnimUserHand(CardHand hand, double beforeName = 1, double afterName = 1.25)
    {
        // With the setting off this ends before its first pause, so the round goes on without the
        // wait.
        if (!Settings.EnableShowHandRank) yield break;
        Cards.ShowHighestCards(hand, isWin: true, Game);
        yield return Pause(beforeName);
        UserHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(afterName);
    }

    IEnumerable<Wait> AskWithHint()
    {
        ShowDecision();
        yield return Pause(.4);
        OnTriggerHint();
    }

    void ShowDecision() => Buttons.ShowMultiples(
    [
        Server.Phase switch
        {
            UltimateTexasHoldemPhase.Flop => new("Check", OnClickCheckFlop) { IsWayOut = true },
            UltimateTexasHoldemPhase.Turn => new("Check", OnClickCheckTurn) { IsWayOut = true },
            _ => new("Fold", OnClickFold),
        },
        .. Plays,
    ]);

    void OnTriggerHint()
    {
        if (!Settings.EnableTrainMode || Server.Phase == UltimateTexasHoldemPhase.Bet) return;
        var hint = Server.Phase switch
        {
            UltimateTexasHoldemPhase.Flop => Server.GetHintFlop(),
            UltimateTexasHoldemPhase.Turn => Server.GetHintTurn(),
            _ => Server.GetHintRiver(),
        };
        // The words must equal the captions given in ShowDecision. Raise and Call both mark what
        // Plays offers, so a raise before the flop can light up 3 and 4 antes alike.
        Buttons.ShowHint(hint switch
        {
            UltimateTexasHoldemAction.Check => ["Check"],
            UltimateTexasHoldemAction.Fold => ["Fold"],
            _ => [.. Plays.Select(play => play.Caption)],
        });
    }

    void OnClickCheckFlop()
    {
        if (Server.RequestCheckFlop() is { } hand) Answer(HandleBoardRound(..3, hand));
    }

    void OnClickCheckTurn()
    {
        if (Server.RequestCheckTurn() is { } hand) Answer(HandleBoardRound(3.., hand));
    }

    /// <summary>
    /// Serves the Play bet at all three decisions. The server stakes from the ante it kept at the
    /// deal, while the chips shown come from the spot: 4 times an Ante of 25 must be 100 in both.
    /// </summary>
    void OnClickBetFlop(int betCount) => AnswerRaise(Server.RequestBetFlop(betCount), PlayBet, betCount * Ante.Amount, HandleEndGame, betCount, between: .2);

    void OnClickFold()
    {
        if (Server.RequestFold() is { } result) Answer(HandleEndGame(result));
    }
}
