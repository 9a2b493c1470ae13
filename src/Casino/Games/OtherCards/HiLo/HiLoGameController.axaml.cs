/*
 * Runs a Hi-Lo hand on screen: the server decides each step first, and sequences of Wait steps
 * then act out its answer. A hand goes from StartHand through AnimStartGame to AskForCall, whose
 * buttons lead to a win, a loss or a collect. A win comes back to AskForCall with the next face-up
 * card, while a loss or a collect finishes in AnimEndGame. The animations read amount and streak
 * from the server, which already holds the values after the call.
 */
using Avalonia;

namespace Casino.Games.OtherCards.HiLo;

/// <summary>The Hi-Lo table: shows what its server has decided.</summary>
[TableScene(SceneName.HiLo)]
public sealed partial class HiLoGameController : BaseDealerScene
{
    /// <summary>
    /// An odd count ends the blink bright: at p = 1, 15 % 2 - 1 is 0 and the opacity is 1, whereas
    /// an even count would end at BlinkLow.
    /// </summary>
    const int BlinkPasses = 15;
    const double BlinkPass = .13, BlinkLow = .35;

    readonly HiLoPayoutTable _payoutTable = new();
    readonly PayoutSection _payoutSection;

    public HiLoGameController()
    {
        InitializeComponent();
        _payoutSection = new PayoutSection("", []) { Children = { _payoutTable } };
        Furniture.Chips.Pool.Values = HiLoChipController.Values;
    }

    protected override HiLoServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Bet)];

    protected override bool LogsStart(bool isAutomatic) => true;

    protected override IEnumerable<PayoutSection> MakePayoutSections() => [_payoutSection];

    protected override IEnumerable<Wait>? StartHand() => Server.RequestDeal(Bet.Amount) is { } cards ? AnimStartGame(cards) : null;

    /// <summary>
    /// This name is the button's caption, the key by which Light finds it and the word shown on the
    /// table, so all three must come from here.
    /// </summary>
    static string NameOf(bool isHigh) => isHigh ? "Higher" : "Lower";

    IEnumerable<Wait> AnimStartGame(IReadOnlyList<int> listFaceUpCard)
    {
        Trail.Dissmiss();
        Furniture.HasBetDisplay = false;
        yield return Play(AnimDealListCardFaceUp(listFaceUpCard));
        AtStake.SetMoney(Bet.Amount);
        AtStakePanel.IsVisible = StreakPanel.IsVisible = true;
        AskForCall();
    }

    void AskForCall()
    {
        StreakText.Text = $"{Server.Streak}";
        HighestStreakText.Text = $"{StatController.HighLow.GetHighestStreak()}";
        _payoutTable.ShowHightLight(Server.GetCurrentCardValue());
        TableAction[] calls = [CallButton(isHigh: true, Server.GetCurrentPayoutHigh(), 743), CallButton(isHigh: false, Server.GetCurrentPayoutLow(), 967)];
        // The server refuses to collect at a streak of 0, so Collect is offered only after a
        // correct call.
        if (Server.Streak == 0) Ask(calls);
        else Ask([.. calls, new("Collect", OnClickCollect, IsGold: true) { Cell = new Rect(1219, 809, 170, 62) }]);

        TableAction CallButton(bool isHigh, decimal rate, double left) =>
            new(NameOf(isHigh), () => OnClickCall(isHigh)) { Remark = HiLoPayoutTable.Write(rate), Cell = new Rect(left, 809, 210, 62) };
    }

    /// <summary>Higher and Lower stay in sight, dimmed; Collect goes.</summary>
    void DimCalls() => Buttons.Dim(action => !action.IsGold);

    TableButton Light(bool isHigh)
    {
        var button = Buttons.ButtonOf(NameOf(isHigh));
        button.Classes.Add("lit");
        return button;
    }

    void OnClickCall(bool isHigh)
    {
        // Null means that no hand is open; the click is dropped before any statistics are counted.
        if (Server.RequestHiLo(isHigh) is not { } call) return;
        if (call.IsWin) StatController.HighLow.ReportWin(1);
        else StatController.HighLow.ReportLose(1);
        StatController.HighLow.ReportRound(1);
        DimCalls();
        Light(isHigh);
        Play(call.IsWin ? AnimWinBet(call) : AnimLoseGame(call));
    }

    void OnClickCollect()
    {
        if (Server.RequestCollect() is { } result) Play(AnimCollect(result));
    }

    void TypeWord(bool isHigh) => Word.ShowCustomTextAnim1(NameOf(isHigh), (isHigh ? .75 : .45) * Speed);

    IEnumerable<Wait> AnimWinBet(HiLoCall call)
    {
        yield return Play(AnimDealListCardFaceDown(call.DealCards));
        yield return Pause(.64);
        TypeWord(call.IsHigh);
        yield return Pause(1.17);
        // The server has already raised the amount, so the difference is the gain of the whole
        // hand, not of this call. A bet of 100 called Higher on a two (x1.1) and then on a seven
        // (x1.7) runs 100, 110, 187: the second call passes 77 and 87.
        yield return Play(Piles.AnimAddChipWin(call.WinMoney, Server.GetCurrentBetMoney() - Bet.Amount));
        yield return Pause(.5);
        _payoutTable.ShowHightLight(null);
        DimCalls();
        Word.Dissmiss();
        AtStake.CountTo(Server.GetCurrentBetMoney());
        yield return Play(AnimNextCard(call.CardsAfterAK));
        AskForCall();
    }

    IEnumerable<Wait> AnimLoseGame(HiLoCall call)
    {
        // Only the deciding card is shown; cards of equal rank drawn before it are skipped.
        AnimShowFaceDownCard(call.DealCards[^1]);
        yield return Pause(.75);
        TypeWord(call.IsHigh);
        yield return Pause(.77);
        // On a loss IsHigh is the opposite of the player's call, so this lights the other button.
        DoLightingEffect(Light(call.IsHigh));
        yield return Pause(2.5);
        Piles.JoinTo(Bet);
        Croupier.Forfeit(Bet);
        Play(AnimEndGame(isCollected: false));
    }

    /// <summary>The right answer blinks, and stays bright.</summary>
    void DoLightingEffect(TableButton button) => Timeline.Tween(BlinkPasses * BlinkPass,
        p => button.Opacity = 1 - (1 - BlinkLow) * Math.Abs(p * BlinkPasses % 2 - 1), Eases.Linear);

    IEnumerable<Wait> AnimCollect(BetResult result)
    {
        DimCalls();
        Piles.JoinTo(Bet);
        Croupier.Collect((Bet, result));
        ResultPanel.ShowWin(GameType.HIGH_LOW, result.Back, 1);
        yield return Pause(2.15);
        CalculateWinLoseMoney();
        Play(AnimEndGame(isCollected: true));
    }

    IEnumerable<Wait> AnimEndGame(bool isCollected)
    {
        // The streak can still be read here, since the server clears it only when the next hand is
        // dealt.
        StatController.HighLow.ReportHighestStreak(Server.Streak);
        _payoutTable.ShowHightLight(null);
        yield return SweepTable();
        AtStakePanel.IsVisible = StreakPanel.IsVisible = false;
        Furniture.HasBetDisplay = true;
        EndHand(hasPrompts: isCollected);
        Road.Open();
    }
}
