/*
 * Plays a hand of Boston 5 on screen. StartHand has the server deal and settle the Three Card
 * Bonus at once, and HandleStartGame shows both and asks for a fold or a raise. The bonus result
 * is handed along to HandleFold or HandleBet, because its chips are collected only after that
 * decision. A raise brings the last two cards and the whole settlement in one answer, which
 * HandleBet then shows step by step. Both ways end in AnimRestart.
 */
namespace Casino.Games.SmallPoker.Boston5;

/// <summary>The Boston 5 table: shows what its server has decided.</summary>
[TableScene(SceneName.Boston5)]
public sealed partial class Boston5Client : BaseDealerScene
{
    const GameType Game = GameType.BOSTON_5;

    /// <summary>So many of the win places are clear of the buttons, which come up while the Three Card Bonus lies there.</summary>
    const int ThreeCardPlaces = 11;

    public Boston5Client() => InitializeComponent();

    protected override Boston5Server Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases =>
        [new(Ante, FirstWager) { Memory = BetMemory.Borrowed }, new(ThreeCard) { EqualsMainBet = () => true, Memory = BetMemory.ThisVisitOnly }];

    protected override bool LogsStart(bool isAutomatic) => false;

    /// <summary>
    /// Only whether the bonus was bet is passed on, and the server stakes one unit for it. The
    /// bonus spot must therefore hold the same amount as the ante.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, ThreeCard.Amount > 0) is { } deal ? HandleStartGame(deal) : null;

    IEnumerable<Wait> HandleStartGame(Boston5Deal deal)
    {
        var bonus = deal.ThreeCard;
        Trail.Dissmiss();
        if (bonus.Stake > 0) yield return Pause(.5);
        // The two empty ids keep places for the fourth and fifth card, which the server draws only
        // after a raise. HandleBet fills them in.
        yield return Hand.Deal([.. deal.UserCards, CardValue.NULL_CARD_ID, CardValue.NULL_CARD_ID], .175);
        yield return Pause(.175);
        yield return Dealer.Deal(deal.DealerCards, .175);
        yield return Pause(.175);
        // Turns just the three known cards; the two places behind them stay face down.
        yield return Hand.TurnUp(..deal.UserCards.Count, .1);
        yield return Pause(.5);
        if (bonus.Hand is { } three) UserHandRank.ShowPokerHandRank(three, Game, isMyUserRank: true, isThreeCard: true);
        Payouts.HightLight(bonus);
        if (bonus.IsWin)
        {
            yield return Play(AnimBonus(ThreeCard, bonus, Furniture.WinPlaces.Take(ThreeCardPlaces)));
            yield return Pause(.2);
        }
        Trail.MoveToPos(SecondWager);
        // The raise costs two antes: with an ante of 10 it is 20, on top of the 10 and 20 already
        // staked.
        Ask(new("Fold", () => OnClickFold(bonus)), new("Raise", () => OnClickRaise(bonus), Server.WagerMoney, IsGold: true));
    }

    IEnumerable<Wait> AnimBonus(BetSpot spot, BetResult bonus, IEnumerable<Place> places)
    {
        // Payouts are laid in antes: odds of 30 to 1 with an ante of 10 make 30 stacks of 10. This
        // fits the ante bonus too, which has no stake but is paid by the ante.
        yield return Croupier.LayOutStacks(spot, Ante.Amount, (int)bonus.Row.Payout, new WinPlaces(places));
        Misc.ShowTempWinObject(bonus.Win, spot.BetName);
    }

    void OnClickFold(BetResult bonus)
    {
        // The server refuses when no hand is open, so a second click does not start the animation
        // again.
        if (Server.RequestFold()) Answer(HandleFold(bonus));
    }

    void OnClickRaise(BetResult bonus) => AnswerIfPaid(Server.RequestBet(), Server.WagerMoney, result => HandleBet(result, bonus));

    /// <summary>The Three Card Bonus stays in sight until the player has decided.</summary>
    void CollectThreeCard(BetResult bonus)
    {
        Croupier.Collect((ThreeCard, bonus));
        Trail.Dissmiss();
        UserHandRank.Dissmiss();
        Payouts.ResetHightLight();
    }

    IEnumerable<Wait> HandleFold(BetResult bonus)
    {
        CollectThreeCard(bonus);
        Croupier.Forfeit(Ante, FirstWager);
        yield return Pause(.2);
        yield return Play(AnimRestart());
    }

    IEnumerable<Wait> HandleBet(Boston5Result result, BetResult bonus)
    {
        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (FirstWager, result.FirstWager), (SecondWager, result.SecondWager), (AnteBonus, result.AnteBonus)];
        CollectThreeCard(bonus);
        Croupier.Stake(SecondWager, result.SecondWager.Stake, SecondWager.Stacks.Count);
        yield return Pause(.5);
        (Hand[^2].ID, Hand[^1].ID) = (result.LastCards[0], result.LastCards[1]);
        // The two places must have their real ids by now, because this turns the cards face up.
        yield return Play(AnimShowHand(Hand, UserHandRank, result.UserHand));
        // The ante bonus depends on the player's hand alone, so it is shown before the dealer's
        // cards are turned.
        if (result.AnteBonus.IsWin)
        {
            Payouts.HightLight(result.AnteBonus);
            yield return Play(AnimBonus(AnteBonus, result.AnteBonus, Furniture.WinPlaces.Skip(ThreeCardPlaces)));
            yield return Pause(1.2);
        }
        yield return Play(AnimShowHand(Dealer, DealerHandRank, result.DealerHand));
        // Only the two wagers count here: the ante at best comes back, and the bonuses were
        // announced on their own. With an ante of 10 a win shows 20 + 20 = 40.
        ResultPanel.Show(Game, result.Outcome, result.FirstWager.Win + result.SecondWager.Win, 2.5);
        yield return Croupier.LayWins((FirstWager, result.FirstWager), (SecondWager, result.SecondWager));
        yield return Pause(.5);
        // Comes after the wins have been laid out, so that stakes and winnings leave together.
        Croupier.Collect(bets);
        yield return Pause(.5);
        yield return Play(AnimRestart());
    }

    IEnumerable<Wait> AnimShowHand(CardRow row, HandRankItem caption, CardHand hand)
    {
        // The row decides whose hand it is; the dealer's is shown without a game.
        bool isUser = row == Hand;
        yield return row.TurnUp(.1);
        yield return Pause(.1);
        yield return Cards.AnimShowHighestCardStandardPoker(hand, isUser, row.Cards, isUser ? Game : null);
        caption.ShowPokerHandRank(hand, Game, isUser, isThreeCard: false);
        yield return Pause(1);
    }

    IEnumerable<Wait> AnimRestart()
    {
        yield return SweepTable();
        yield return Pause(.2);
        EndHand(hasPrompts: false);
        Road.Open();
    }
}
