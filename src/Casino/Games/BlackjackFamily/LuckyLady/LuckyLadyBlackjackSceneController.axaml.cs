/*
 * Runs a one-hand table on which the server settles the side bet together with the deal, so the
 * animations only reveal a result that is already known. StartHand sends both stakes, and
 * AnimStartGame then shows the cards, the side bet and the classic course of the hand, in that
 * order. Two queens of hearts are the exception: they stay in _queens until AnimAfterDealerCheck
 * shows them.
 */
using Casino.Games.BlackjackFamily.Classic;
using static Casino.Games.BlackjackFamily.LuckyLady.LuckyLadyWinType;

namespace Casino.Games.BlackjackFamily.LuckyLady;

/// <summary>The classic table with the Lucky Lady bet, which is paid before the first decision.</summary>
[TableScene(SceneName.LuckyLadyBlackjack)]
public sealed partial class LuckyLadyBlackjackSceneController : BaseClassicScene
{
    /// <summary>Two queens of hearts that wait for the dealer's check: their prize would give the hole card away.</summary>
    LuckyLadyDeal? _queens;

    public LuckyLadyBlackjackSceneController() : base(GameType.LUCKY_LADY_BLACKJACK)
    {
        InitializeComponent();
        LayHands();
    }

    protected override LuckyLadyBlackjackServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Hands[0].Ring), new(Lady) { Memory = BetMemory.OutlastsRefusal }];

    protected override BetSpot InsuranceSpot => Insurance;

    protected override IReadOnlyList<Setting> Options => [House.DeckCount, House.ShuffleMode, House.Hit17];

    protected override double BeforeNatural => 2.5;

    protected override double ResultStays => 3;

    protected override bool HasAds => false;

    protected override bool LogsStart(bool isAutomatic) => true;

    /// <summary>
    /// Null when the server refuses the deal; nothing is animated then.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() => Server.RequestDeal(Hands[0].Ring.Amount, Lady.Amount) is { } deal ? AnimStartGame(deal) : null;

    /// <summary>
    /// Empty for a hand whose side bet was already shown straight after the deal.
    /// </summary>
    protected override IEnumerable<Wait> AnimAfterDealerCheck() => _queens is { } queens ? AnimBetLuckyLady(queens) : [];

    protected override IEnumerable<Wait> AnimNoBlackjack()
    {
        Dealer.Say("No Blackjack");
        yield return Pause(1);
    }

    /// <summary>
    /// AnimBetLuckyLady calls this for a win only, so the last arm stands for UNSUITED_20; a lost
    /// bet passed in would be counted there too.
    /// </summary>
    static void Report(LuckyLadyDeal deal)
    {
        var record = StatController.LuckyLadyBlackjack;
        record.ReportBiggestWin(deal.LuckyLady.Win);
        Action count = deal.WinType switch
        {
            Q_HEART_DEALER_BJ => record.ReportQheartDealerBJ,
            Q_HEART => record.ReportQheart,
            MATCH_20 => record.ReportMatch20,
            SUITED_20 => record.ReportSuit20,
            _ => record.ReportUnSuit20,
        };
        count();
    }

    IEnumerable<Wait> AnimStartGame(LuckyLadyDeal deal)
    {
        yield return DealCards(deal.Cards);
        if (deal.LuckyLady.Stake > 0)
        {
            yield return Pause(1.5);
            StatController.LuckyLadyBlackjack.ReportLuckyLadyBet();
        }
        // Both queen results wait, not only the one with the dealer's blackjack, since a delay for
        // just that one would betray the hole card. The field is set anew, to null as well, on
        // each deal, so that queens from an earlier hand are not shown again.
        _queens = deal.WinType is Q_HEART or Q_HEART_DEALER_BJ ? deal : null;
        if (_queens is null) yield return Play(AnimBetLuckyLady(deal));
        yield return Play(AnimDealCard(deal.Cards));
    }

    IEnumerable<Wait> AnimBetLuckyLady(LuckyLadyDeal deal)
    {
        if (deal.LuckyLady.IsWin) Report(deal);
        yield return Croupier.ShowBet(Lady, deal.LuckyLady, new BetShow
        {
            WinText = deal.WinType == Q_HEART_DEALER_BJ ? "Queens of Heart \n& dealer has BJ" : deal.LuckyLady.Row.Name,
            LostText = "No match",
            CountsStake = true,
            Between = .5,
            BeforeCollect = 1.65,
            AfterCollect = 2.5,
            AfterWin = .5,
            BeforeLoss = 1.3,
            AfterLoss = 1.25,
        });
        // A lost bet lights its row too, "No match"; without a stake there is nothing to light.
        if (deal.LuckyLady.Stake > 0) Payouts.HightLight(deal.LuckyLady); // it stays lit for the rest of the hand
    }
}
