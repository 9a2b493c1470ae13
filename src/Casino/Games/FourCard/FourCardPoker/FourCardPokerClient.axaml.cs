/*
 * Runs one table for two variants; the server decides and this class times what is shown.
 * StartHand passes the chosen variant with the stakes, and HandleStartGame shows the deal and
 * three side bets, then asks for the Play bet. AnimResult goes through AnimWin or the losing
 * banner, collects, and ends with AnimBonus if the bonus on the Ante has won. Settings.GameVariant
 * serves both as a FourCardPokerVariant and as an index into the variant names, so those two
 * orders must agree.
 */
namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>The table of Four Card Poker and Four Card Prime: shows what its server has decided.</summary>
[TableScene(SceneName.FourCardPoker)]
public sealed partial class FourCardPokerClient : BaseFourCardScene
{
    const GameType Game = GameType.FOUR_CARD_POKER;

    static readonly GameVariants _variants = new("Four Card Poker", "Four Card Prime");

    static readonly BetShow _aceUpShow = SideBet with { AmountText = "Ace Up Win", AfterCollect = 0, AfterWin = 1.35, BeforeLoss = 1, AfterLoss = .45 };
    /// <summary>
    /// This and _primeShow copy _aceUpShow, which must be written above them because static fields
    /// are set in that order.
    /// </summary>
    static readonly BetShow _aceBabyShow = _aceUpShow with { AmountText = "Ace Baby Win", LostText = "No Ace Baby Bonus Win", AfterLoss = .55 };
    static readonly BetShow _primeShow = _aceUpShow with { AmountText = "Prime Bonus Win", BeforeCollect = 1.05, BeforeLoss = .75, AfterLoss = .55 };

    public FourCardPokerClient()
    {
        InitializeComponent();
        Layout = new(Hand, Dealer, UserHandRank, DealerHandRank, Ante, PlayBet, SixCard);
        Settings.Variants = _variants;
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];
    }

    protected override FourCardPokerServer Server { get; } = new();

    protected override FourCardLayout Layout { get; }

    protected override SixCardShow SixCardShow { get; } =
        new() { BeforeCard = 3, Bet = SixCardBet with { AfterCollect = 0, AfterWin = 1.35 } };

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(AceUp), new(AceBaby), new(Prime), new(SixCard)];

    FourCardPokerVariant GameVariant => (FourCardPokerVariant)Settings.GameVariant;

    protected override void ExecuteChangeVariant() => Furniture.PlayingPanel.SetNewGameName(_variants.Names[Settings.GameVariant]);

    /// <summary>The bonuses on the Ante have no spot of their own; they stand before the Six Card Bonus.</summary>
    protected override IEnumerable<PayoutSection> MakePayoutSections()
    {
        List<PayoutSection> sections = [.. base.MakePayoutSections()];
        // Count - 1 puts the new sections before the last one: with four sections they start at
        // index 3. An empty list would give -1 and throw.
        sections.InsertRange(sections.Count - 1, GameVariant == FourCardPokerVariant.Standard
            ? [new PayoutSection("Bonus", FourCardPokerPayTables.Bonus)]
            : [new PayoutSection("Bad Beat", FourCardPokerPayTables.BadBeat), new PayoutSection("Copy", FourCardPokerPayTables.Copy)]);
        return sections;
    }

    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(GameVariant, Ante.Amount, AceUp.Wager, AceBaby.Wager, Prime.Wager, SixCard.Wager) is { } deal ? HandleStartGame(deal) : null;

    IEnumerable<Wait> HandleStartGame(FourCardPokerDeal deal)
    {
        yield return Play(AnimStartGame(deal.Cards));
        // Opens one dealer card before the player decides; the range stops short of index 1.
        Dealer.TurnUp(..1);
        yield return Pause(1.95);
        yield return Croupier.ShowBet(AceUp, deal.AceUp, _aceUpShow);
        yield return Croupier.ShowBet(AceBaby, deal.AceBaby, _aceBabyShow);
        yield return Croupier.ShowBet(Prime, deal.Prime, _primeShow);
        yield return Play(AnimUserHand(deal.Cards.UserHand));
        AskForPlay();
    }

    protected override IEnumerable<Wait> AnimResult(FourCardResult result)
    {
        yield return Pause(1.5);
        yield return PauseToCompare(result);
        // Asks Play and not CompareResult, because a tie pays even money here and has to take the
        // winning path.
        if (result.Play.IsWin) yield return Play(AnimWin(result));
        else ResultPanel.Show(Game, CardHandCompareResult.Lose);
        yield return Pause(result.Play.IsWin ? 1.5 : .95);
        yield return Play(AnimCollect(result));
        ResultPanel.HideAll();
        // Stands outside the branch above because a lost hand can win it too: under Standard, or
        // as a Bad Beat under Prime.
        if (result.Bonus.IsWin) yield return Play(AnimBonus(result));
    }

    protected override void ReportFold(FourCardResult result) => StatController.FourCardPoker.ReportFoldedRound(isLoss: false);

    /// <summary>A tie shows the banner of a win, so this table tells the two apart in its record itself.</summary>
    IEnumerable<Wait> AnimWin(FourCardResult result)
    {
        Croupier.LayWins((Ante, result.Ante), (PlayBet, result.Play));
        if (result.CompareResult == CardHandCompareResult.Draw) StatController.FourCardPoker.ReportDraw();
        else StatController.FourCardPoker.ReportWin(1);
        StatController.FourCardPoker.ReportRound(1);
        yield return Pause(1.2);
        ResultPanel.Show(Game, CardHandCompareResult.Win, result.Back, 2.5);
    }

    IEnumerable<Wait> AnimBonus(FourCardResult result)
    {
        var bonus = result.Bonus;
        // A tie in Prime is given no bonus rows, so Play is enough to tell a Copy from a Bad Beat.
        string text = GameVariant == FourCardPokerVariant.Standard ? "Bonus Win" : result.Play.IsWin ? "Copy bonus Win" : "Bad Beat Bonus";
        yield return Pause(.5);
        Payouts.HightLight(bonus);
        Misc.ShowWinObject(bonus.Win, text);
        yield return Pause(2);
        // The bonus pays 25, 20 or 2, so the cast drops nothing. A straight flush on an Ante of 10
        // passes a stake of 10 and a count of 20.
        yield return Croupier.LayOutStacks(Ante, result.Ante.Stake, (int)bonus.Row.Payout);
        yield return Pause(1.55);
        Croupier.Collect((Ante, bonus));
        yield return Pause(4);
        Misc.Hide();
        yield return Pause(1.35);
    }
}
