/*
 * Shows a hand of Three Card Poker in its Standard, Face Up and Ultimate variants, and hands the
 * Hold'em variant over to its own steps. StartHand gets a settled deal from the server and
 * AnimStartGame plays it, ending in the question for the Play bet. The answer, a count of antes
 * with 0 for a fold, goes back through OnClickPlay, and AnimEndGame shows the result. The cards
 * and money come from the server; the code here decides only order, timing and wording. The
 * variant is read from the settings each time it is needed, so the deal, the question and the end
 * of a hand rely on it staying the same.
 */
namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>The Three Card Poker table: shows what its server has decided.</summary>
[TableScene(SceneName.ThreeCardPoker)]
public sealed partial class ThreeCardPokerClient : BaseDealerScene
{
    const GameType Game = GameType.THREE_CARD_POKER;

    /// <summary>
    /// Indexed by Settings.GameVariant, so the order must match the values of
    /// ThreeCardPokerVariant.
    /// </summary>
    static readonly string[] _gameNames = ["Standard Three Card", "Face Up Three Card", "Ultimate Three Card", "Three Card Hold'em"];

    public ThreeCardPokerClient()
    {
        InitializeComponent();
        Settings.Variants = GameVariants.Shared("Standard", "Face up three card", "Ultimate three card", "Three Card Hold'em");
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];
    }

    protected override ThreeCardPokerServer Server { get; } = new();

    /// <summary>
    /// The memory slots do not follow the order of the phases: Six Card comes last but uses slot 2,
    /// while Pair/Suited and Straight/Up use 3 and 4.
    /// </summary>
    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Ante, Blind) { Fee = ante => ThreeCardPokerServer.GetFee(ante, GameVariant) },
        new(PairPlus) { Memory = BetMemory.InSlot(1) },
        new(PairSuited) { Memory = BetMemory.InSlot(3) },
        new(StraightUp) { Memory = BetMemory.InSlot(4) },
        new(SixCard) { Memory = BetMemory.InSlot(2) },
    ];

    ThreeCardPokerVariant GameVariant => (ThreeCardPokerVariant)Settings.GameVariant;

    bool IsHoldem => GameVariant == ThreeCardPokerVariant.Holdem3Card;

    /// <summary>
    /// Ultimate allows up to three antes and has its own spot for them. The trail, the raise and
    /// the showdown all go through this property, so they agree on the spot.
    /// </summary>
    BetSpot PlayBet => GameVariant == ThreeCardPokerVariant.Ultimate ? TriplePlay : SinglePlay;

    protected override void ExecuteChangeVariant()
    {
        Furniture.PlayingPanel.SetNewGameName(_gameNames[Settings.GameVariant]);
        Furniture.Scheme = IsHoldem ? Scheme.Board : Scheme.Rows;
        Furniture.ButtonsAt = new(IsHoldem ? 1154 : 1241, 802);
        Furniture.RuleLine = IsHoldem ? "Dealer qualifies with a pair of fours" : "Dealer qualifies with queen high";
        Furniture.Jackpot!.Rule = IsHoldem
            ? "Based on “Player’s Hole Cards” & “Community Cards”"
            : "Based on “Player’s Three Cards” & “Dealer's First Two Card”";
    }

    /// <summary>
    /// True sorts before false, so the Pair Plus section comes first; the sort is stable and leaves
    /// the others in their order.
    /// </summary>
    protected override IEnumerable<PayoutSection> MakePayoutSections() =>
        base.MakePayoutSections().OrderByDescending(section => section.Title == PairPlus.BetName);

    protected override IEnumerable<Wait>? StartHand()
    {
        // Hold'em must branch off here, because its request takes other bets and its deal is of
        // another type.
        if (IsHoldem) return StartHoldemHand();
        return Server.RequestStartGame(Ante.Amount, PairPlus.Wager, SixCard.Wager, GameVariant) is { } deal ? AnimStartGame(deal) : null;
    }

    IEnumerable<Wait> AnimStartGame(ThreeCardPokerDeal deal)
    {
        bool hasPairPlus = deal.PairPlus.Stake > 0;
        Trail.Dissmiss();
        if (hasPairPlus) yield return Pause(.5);
        yield return DealRows(pause: .3, (Hand, deal.UserCards), (Dealer, deal.DealerCards));
        yield return Hand.TurnUp();
        yield return Pause(.2);
        // At Face Up the player sees one dealer card before deciding; ..1 turns only the first.
        if (GameVariant == ThreeCardPokerVariant.FaceUp) Dealer.TurnUp(..1);
        yield return Pause(.2);
        Cards.AnimShowHighestThreeCard(deal.UserHand, isWin: true, Hand.Cards);
        yield return Pause(.75);
        UserHandRank.ShowPokerHandRank(deal.UserHand, Game, isMyUserRank: true, isThreeCard: true);
        Payouts.HightLight(deal.AnteBonus);
        yield return Pause(.5);
        if (hasPairPlus)
        {
            yield return Play(AnimSideBetResult(PairPlus, deal.PairPlus, ThreeCardPokerShows.Of(deal.PairPlus)));
            yield return Pause(.5);
        }
        // The bonus is for the player's cards alone, so it is shown before the question and does
        // not depend on the answer.
        yield return Croupier.ShowBet(AnteBonus, deal.AnteBonus, ThreeCardPokerShows.AnteBonus);
        AskToPlay(deal.RaiseCountAllow);
    }

    IEnumerable<Wait> AnimSideBetResult(BetSpot spot, BetResult result, BetShow show, double rowIsLit = 1)
    {
        // A bet that was not made takes no time at all, so callers may play this without checking
        // the stake.
        if (result.Stake == 0) yield break;
        Payouts.HightLight(result);
        yield return Pause(rowIsLit);
        yield return Croupier.ShowBet(spot, result, show);
    }

    void AskToPlay(int raiseCountAllow)
    {
        var fold = new TableAction("Fold", () => OnClickPlay(0));
        Trail.MoveToPos(PlayBet);
        // With a limit of 1 there is a single Play button for one ante. With a limit of 3, which
        // Ultimate gives for a pair or better, Fold stands beside the buttons made for the
        // multiples.
        if (raiseCountAllow == 1) Ask(fold, new("Play", () => OnClickPlay(1), Ante.Amount, IsGold: true));
        else Buttons.ShowMultiples([fold, .. Multiples("Play", Ante.Amount, OnClickPlay, raiseCountAllow)], isBlock: true);
    }

    /// <summary>
    /// The server is asked first, as the arguments are worked out. For an ante of 10, a count of 3
    /// puts 30 on the Play spot and a fold puts 0.
    /// </summary>
    void OnClickPlay(int raiseCount) => AnswerRaise(Server.RequestPlay(raiseCount), PlayBet, raiseCount * Ante.Amount, AnimEndGame, raiseCount, between: .1);

    IEnumerable<Wait> AnimEndGame(ThreeCardPokerResult result)
    {
        Trail.Dissmiss();
        yield return Play(result.IsFold ? AnimFold(result) : AnimShowdown(result));
        // After a showdown the result stays in sight for 1.5 before the Six Card bet; after a fold
        // there is no such wait.
        yield return ShowSixCardBonus(SixCard, result.SixCard, Hand, ThreeCardPokerShows.Of(result.SixCard, UserHandRank, result.IsFold ? 0 : 1.5));
        yield return SweepAndFinish(hasAds: false);
    }

    IEnumerable<Wait> AnimFold(ThreeCardPokerResult result)
    {
        StatController.ThreeCardPoker.ReportFoldedRound(isLoss: false);
        foreach (var card in Hand.Cards) card.DoBlackoutEffect(true);
        Croupier.Forfeit(Ante, Blind);
        yield return Pause(.6);
        bool hasSixCard = result.SixCard.Stake > 0;
        // The dealer's cards are needed for the Six Card bet, so after a fold they stay closed
        // only if that bet was not made and the setting is off.
        if (!hasSixCard && !Settings.EnableShowCardAfterFold) yield break;
        yield return Dealer.TurnUp();
        yield return Pause(hasSixCard ? 1.1 : 2.25);
    }

    IEnumerable<Wait> AnimShowdown(ThreeCardPokerResult result)
    {
        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (PlayBet, result.Play)];
        yield return Pause(1);
        yield return Dealer.TurnUp();
        yield return Pause(1.55);
        yield return AnimWinJackpotPoker();
        yield return Play(AnimDealerHand(result));
        yield return Croupier.LayWins(bets);
        yield return Pause(1);
        // The Blind is left out of this sum because it is settled by itself further down, after
        // the Ante and Play bets are collected.
        ResultPanel.Show(Game, result.Outcome, result.Ante.Back + result.Play.Back, 2);
        yield return Pause(1.5);
        ResultPanel.HideAll();
        yield return Pause(.25);
        Croupier.Collect(bets);
        yield return Pause(.25);
        // Only Ultimate puts a stake on the Blind, so the other variants end here.
        if (result.Blind.Stake == 0) yield break;
        yield return Pause(1.25);
        yield return Croupier.ShowBet(Blind, result.Blind, new BetShow
        {
            WinText = $"Blind Win +{Utility.ConvertToKM(result.Blind.Back, showDecimal: true)}",
            PushText = "Blind push",
            CountsStake = true,
            BeforeWin = 1.05,
            BeforeCollect = 1.25,
            AfterCollect = .85,
            BeforeLoss = 1.15,
            AfterLoss = 1.5,
        });
    }

    /// <summary>A hand that does not qualify is named only at Face Up, after the notice.</summary>
    IEnumerable<Wait> AnimDealerHand(ThreeCardPokerResult result)
    {
        bool isNamed = result.IsDealerQualified || GameVariant == ThreeCardPokerVariant.FaceUp;
        Cards.AnimShowHighestThreeCard(result.DealerHand, isWin: false, Dealer.Cards);
        yield return Pause(.75);
        if (!result.IsDealerQualified) QualifiedText.ShowNotQualified(2);
        if (isNamed)
        {
            // The notice gets 2.3 to be read before the name of the hand replaces it.
            if (!result.IsDealerQualified) yield return Pause(2.3);
            QualifiedText.Dissmiss();
            DealerHandRank.ShowPokerHandRank(result.DealerHand, Game, isMyUserRank: false, isThreeCard: true);
            // Two hands of the same rank, such as two pairs, are told apart only by their cards,
            // so there is more time to compare them: 2.35 + 1.3 = 3.65 when the dealer qualifies.
            if (result.UserHand.HandRank == result.DealerHand.HandRank) yield return Pause(result.IsDealerQualified ? 2.35 : 2.05);
        }
        yield return Pause(1.3);
    }
}
