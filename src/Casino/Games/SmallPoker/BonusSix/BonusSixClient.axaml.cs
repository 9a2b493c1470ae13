/*
 * Plays a hand of Bonus Six on screen. The fold, bet and buy buttons put their request to the
 * server first, and chips and cards move only once it has agreed. StartHand leads to
 * HandleStartGame, which asks for the fourth card's bet; HandleBet then runs for the fourth and
 * again for the fifth card, and goes on to the sixth card's offer or to HandleEndGame. A fold and
 * a settled hand both finish in AnimFold, which clears the table and opens the next round of
 * betting.
 */
namespace Casino.Games.SmallPoker.BonusSix;

/// <summary>The Bonus Six table: shows what its server has decided.</summary>
[TableScene(SceneName.BonusSix)]
public sealed partial class BonusSixClient : BaseDealerScene
{
    const GameType Game = GameType.BONUS_SIX;

    public BonusSixClient()
    {
        InitializeComponent();
        Settings.Options = [SettingList.JackPot];
        // With an ante of 100 and an insurance of 50 this gives 150 before the deal and 100 as
        // soon as the hand holds cards.
        Money.OnTable = () => Furniture.Spots.Sum(spot => spot.Amount) - (Hand.Cards.Count > 0 ? Insurance.Amount : 0); // insurance counts only until the deal
    }

    protected override BonusSixServer Server { get; } = new();

    /// <summary>
    /// The insurance costs half the ante, so the ante's phase has to come first.
    /// </summary>
    protected override IReadOnlyList<BetPhase> Phases =>
        [new(Ante) { Confirm = "Deal" }, new(Insurance) { Asks = AskForInsurrance, StopsAsking = Misc.Hide, Memory = BetMemory.ThisVisitOnly }];

    protected override bool LogsStart(bool isAutomatic) => true;

    /// <summary>While the insurance is asked for, a chip still goes to the ante.</summary>
    protected override void OnChipBetClick(long chip)
    {
        if (!Road.IsOpen && Buttons.IsAsking) Road.BackToMainBet();
        base.OnChipBetClick(chip);
    }

    /// <summary>
    /// The server is told only whether there is insurance and works out the half ante itself. It
    /// answers null when the ante is not positive or cannot be paid, and then no hand starts.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, Insurance.Amount > 0) is { } cards ? HandleStartGame(cards) : null;

    /// <summary>
    /// A pair of sixes gives 1 and anything less gives -1, so the sign alone parts winning hands
    /// from lost ones.
    /// </summary>
    static bool Pays(CardHand hand) => BonusSixServer.GetWinMoneMultilierFactor(hand) > 0;

    void AskForInsurrance(Action<decimal> place)
    {
        // An ante of 50 makes the price 25. "No" places 0, which StartHand later reads as not
        // insured.
        decimal price = BonusSixServer.GetInsurrance(Ante.Amount);
        Furniture.ChipSelector.Show();
        Misc.ShowNoWinObject("Insurance?");
        Ask(new("No", () => place(0)), new("Yes", () => place(price), price, IsGold: true));
    }

    IEnumerable<Wait> HandleStartGame(IReadOnlyList<int> cards)
    {
        Trail.Dissmiss();
        if (Insurance.Amount > 0) yield return Pause(.5);
        // The deal is not waited for; the two seconds below cover it. The money is refreshed after
        // it because the insurance drops out of the sum only when the hand holds cards.
        Hand.Deal(cards, .175, isFaceUp: true);
        Money.Refresh();
        yield return Pause(2);
        AskForBet(FourthCard);
    }

    /// <summary>
    /// Serves the fourth and the fifth card alike. The spot only says where the chips go; the
    /// server counts for itself which card is next.
    /// </summary>
    void AskForBet(BetSpot spot)
    {
        Trail.MoveToPos(spot);
        Ask(new("Fold", OnClickFold), new("Bet", () => OnClickBet(spot), Ante.Amount, IsGold: true));
    }

    void OnClickFold()
    {
        // The server refuses when no bet is due, so a late click is neither counted in the
        // statistics nor animated.
        if (!Server.RequestFold()) return;
        StatController.BonusSix.ReportFoldedRound(isLoss: true);
        Answer(AnimFold());
    }

    /// <summary>
    /// By the time the answer is looked at, the server has taken the ante and counted the card out;
    /// null means that nothing was sold.
    /// </summary>
    void OnClickBet(BetSpot spot) => AnswerIfPaid(Server.RequestBet(), Ante.Amount, card => HandleBet(spot, card));

    void OnClickYesNoBuyCard(bool isBuy)
    {
        // Declining needs no request of its own, since HandleEndGame has the server settle the
        // five cards that are out.
        if (isBuy) AnswerIfPaid(Server.RequestBuy6Card(), Ante.Amount, HanleBuySixCard);
        else Answer(HandleEndGame());
    }

    IEnumerable<Wait> HandleBet(BetSpot spot, BonusSixCard card)
    {
        Trail.Dissmiss();
        Croupier.Stake(spot, Ante.Amount);
        BetJackPot();
        Board.Add(card.Id, isFaceUp: true);
        yield return Pause(1);
        // After the fourth card the server has only four to rank and sends no hand, so the fifth
        // is asked for. After the fifth there is a hand and the betting is over.
        if (card.Hand is not { } hand)
        {
            AskForBet(FifthCard);
            yield break;
        }
        ShowHighestCardPlayer(hand);
        yield return Pause(.5);
        UserHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(.5);
        LightRow(hand);
        yield return Pause(1.5);
        if (Server.CanBuySixCard()) AskForSixthCard(hand);
        else yield return Play(HandleEndGame());
    }

    void AskForSixthCard(CardHand hand)
    {
        Trail.MoveToPos(SixthCard);
        // The wording depends on whether the five cards already pay, as a pair of sixes does; both
        // words lead to the same settlement.
        Ask(
            new(Pays(hand) ? "Stand" : "Surrender", () => OnClickYesNoBuyCard(false)) { IsWayOut = true },
            new("Buy", () => OnClickYesNoBuyCard(true), Ante.Amount, IsGold: true));
    }

    IEnumerable<Wait> HanleBuySixCard(BonusSixCard card)
    {
        // A sixth card is sold only when five are out, so there is a hand to rank.
        var hand = card.Hand!;
        Trail.Dissmiss();
        Croupier.Stake(SixthCard, Ante.Amount);
        yield return Pause(.5);
        Board.Add(card.Id, isFaceUp: true);
        yield return Pause(1.5);
        ShowHighestCardPlayer(hand);
        yield return Pause(1);
        UserHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: true, isThreeCard: false);
        LightRow(hand);
        yield return Pause(.75);
        yield return Play(HandleEndGame());
    }

    IEnumerable<Wait> HandleEndGame()
    {
        // Settles before anything moves. The server closes the hand here, so a second call gets
        // null and shows nothing.
        if (Server.RequestEndGame() is not { } bets) yield break;
        Trail.Dissmiss();
        yield return AnimWinJackpotPoker();
        // The insurance and the price of the sixth card are lost even when the hand wins, so they
        // go before any win is laid out.
        if (Insurance.Amount > 0)
        {
            yield return Pause(.5);
            Croupier.Forfeit(Insurance, SixthCard);
            yield return Pause(.5);
            StatController.BonusSix.ReportInsurrance();
        }
        if (bets.IsWin) yield return Play(AnimAddChipWin(BonusSixServer.GetWinMoneMultilierFactor(bets.Hand!)));
        ResultPanel.Show(Game, bets.IsWin ? CardHandCompareResult.Win : CardHandCompareResult.Lose, bets.Back, 2.5);
        yield return Pause(bets.IsWin ? 1.25 : 1.15);
        Croupier.Collect(bets, Ante, FourthCard, FifthCard);
        yield return Pause(1.15);
        yield return Play(AnimFold());
    }

    /// <summary>Even money lies beside each bet, the rest is laid out in antes. The higher the odds, the longer it stays.</summary>
    IEnumerable<Wait> AnimAddChipWin(int factor)
    {
        // With an ante of 10 at 6 to 1, each of the three bets gets 10 beside it, and 3 × (6 - 1)
        // = 15 antes follow: 30 + 150 = 180, six times the 30 staked. At 1 to 1 no further antes
        // are laid.
        foreach (var spot in new[] { Ante, FourthCard, FifthCard }) yield return Croupier.LayBeside(spot, spot.Amount);
        yield return Croupier.LayOutStacks(Ante, Ante.Amount, BonusSixServer.BetCount * (factor - 1));
        // At 6 to 1 this waits 2.15; from 14 to 1 upwards the cap holds it at 4.35.
        yield return Pause(.35 + Math.Min(.3 * factor, 4));
    }

    /// <summary>Closes every hand: what still lies on the table is the dealer's.</summary>
    IEnumerable<Wait> AnimFold()
    {
        Trail.Dissmiss();
        Croupier.Forfeit([.. Furniture.Spots]);
        ResultPanel.HideAll();
        yield return SweepTable();
        EndHand(hasPrompts: false);
        Road.Open();
    }

    void ShowHighestCardPlayer(CardHand hand) => Cards.AnimShowHighestCardStandardPoker(hand, Pays(hand), Cards.CardsOnTable, Game);

    void LightRow(CardHand hand)
    {
        // A sixth card can lift the hand to a higher row, so the light from the five-card hand has
        // to go out first.
        Payouts.ResetHightLight();
        Payouts.HightLight(BonusSixPayTables.Main.RowOf(hand), Pays(hand));
    }
}
