/*
 * Plays out a Red Dog hand: two cards are dealt, and the gap between them decides what follows. A
 * pair draws a third card at once, neighbours push, and a real spread asks for a raise before the
 * third card. The branches in HandleStartGame mirror the conditions under which the server answers
 * each request. Each path ends in one SweepAndFinish, by way of HandleConsecutiveCard,
 * HandleDuplicate or HandlePush.
 */
using Avalonia;

namespace Casino.Games.OtherCards.RedDog;

/// <summary>The Red Dog table: shows what its server has decided.</summary>
[TableScene(SceneName.RedDog)]
public sealed partial class RedDogClient : BaseDealerScene
{
    const GameType Game = GameType.RED_DOG;
    const string RaiseCaption = "Raise";
    const double CrossFade = .16, BetweenPiles = .15;

    static readonly Vector _raiseBehindAnte = new(42, -64);

    /// <summary>
    /// Kept so that a new fade can stop the one still running; both would otherwise set the same
    /// opacities.
    /// </summary>
    Tween? _fading;

    public RedDogClient()
    {
        InitializeComponent();
        RaiseSlider.Changed += () => Buttons.ButtonOf(RaiseCaption).Amount = RaiseSlider.GetCurrentValue();
    }

    protected override RedDogServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante)];

    protected override bool LogsStart(bool isAutomatic) => false;

    protected override IEnumerable<PayoutSection> MakePayoutSections() => [new("", RedDogPayTables.All)];

    protected override IEnumerable<Wait>? StartHand() => Server.RequestStartGame(Ante.Amount) is { } deal ? HandleStartGame(deal) : null;

    IEnumerable<Wait> HandleStartGame(RedDogDeal deal)
    {
        Trail.Dissmiss();
        yield return First.Deal([deal.Card0], 1.3, isFaceUp: true);
        yield return Second.Deal([deal.Card1], 1.75, isFaceUp: true);
        // The pair is asked about first because its spread is 0 as well, and would pass for
        // neighbours below.
        if (deal.IsPair)
        {
            UserHandRank.ShowCustom("Duplicated");
            yield return Pause(2);
            Play(HandleDuplicate(Server.RequestDuplicateCard()!));
        }
        else if (deal.Spread == 0)
        {
            UserHandRank.ShowCustom("No card spread");
            yield return Pause(2.15);
            Play(HandlePush(Server.RequestPush()!));
        }
        else
        {
            UserHandRank.ShowCustom($"{deal.Spread} cards spread");
            yield return Pause(1);
            // A five and a nine have 9 - 5 - 1 = 3 ranks between them, which lights the Spread 3
            // row, paying 2; a spread above 4 lights the row for 4 or more.
            Payouts.HightLight(RedDogPayTables.OfSpread(deal.Spread), isWin: true);
            Trail.MoveToPos(Raise);
            yield return Pause(.5);
            ShowRaiseButton(deal.Spread);
        }
    }

    void ShowRaiseButton(int spread)
    {
        // The slider's top is the ante, the most that the server takes as a raise.
        RaiseSlider.InitThenShow(0, Ante.Amount);
        FadeRaising(isShown: true);
        Buttons.ShowBetting(
        [
            new("No raise", () => RaiseBy(0, spread)) { IsWayOut = true },
            new(RaiseCaption, () => OnClickRaise(spread), RaiseSlider.GetCurrentValue(), IsGold: true),
        ]);
    }

    /// <summary>The slider takes the tray's place while the felt darkens, or gives it back.</summary>
    void FadeRaising(bool isShown)
    {
        // Starting from the mask's present opacity lets a fade turn round midway without a jump.
        double from = Mask.Opacity, to = isShown ? 1 : 0;
        RaiseSlider.IsEnabled = isShown;
        _fading?.Stop();
        // The slider's visibility is set only at the end, so that it stays in sight while it fades
        // out.
        _fading = Timeline.Tween(CrossFade, p =>
        {
            Mask.Opacity = RaiseSlider.Opacity = from + (to - from) * p;
            Furniture.ChipSelector.Opacity = 1 - Mask.Opacity;
        }, Eases.Linear, then: () => RaiseSlider.IsVisible = isShown);
    }

    /// <summary>The house asks for a whole ante in hand, however small the raise.</summary>
    void OnClickRaise(int spread)
    {
        if (Wallet.CanStake(Ante.Amount)) RaiseBy(RaiseSlider.GetCurrentValue(), spread);
        else DialogManager.ShowNotEnoughMoney(Ante.Amount);
    }

    void RaiseBy(decimal raiseMoney, int spread)
    {
        // "No raise" comes here as 0 and is played like a raise. On null, as for a raise above the
        // ante, nothing happens.
        if (Server.RequestConsecutiveCard(raiseMoney) is { } result) Answer(HandleConsecutiveCard(result, spread));
    }

    IEnumerable<Wait> HandleConsecutiveCard(RedDogResult result, int spread)
    {
        FadeRaising(isShown: false);
        Trail.Dissmiss();
        if (result.Raise.Stake > 0) Croupier.Stake(Raise, result.Raise.Stake);
        yield return Pause(.5);
        yield return Third.Deal([result.CardID], 3, isFaceUp: true);
        // Ante and raise are settled by the same row, so the ante's result speaks for both.
        if (result.Ante.IsWin)
        {
            StatController.RedDog.ReportSpreadCount(spread);
            ShowWin(result);
            yield return Pause(.5);
            yield return Play(PayWin(result));
            yield return Pause(.3);
        }
        else
        {
            UserHandRank.ShowCustom("No spread");
            yield return Pause(1.35);
            ResultPanel.Show(Game, CardHandCompareResult.Lose);
            yield return Pause(.5);
            Croupier.Forfeit(Ante, Raise);
        }
        SweepAndFinish();
    }

    IEnumerable<Wait> HandleDuplicate(RedDogResult result)
    {
        yield return Third.Deal([result.CardID], 2, isFaceUp: true);
        if (!result.Ante.IsWin)
        {
            UserHandRank.ShowCustom("No match");
            yield return Pause(1.5);
            // HandlePush sweeps the table itself, so this sequence must end here or the hand would
            // finish twice.
            Play(HandlePush(result.Ante));
            yield break;
        }
        UserHandRank.ShowCustom("3 cards match");
        StatController.RedDog.Report3CardMatch();
        yield return Pause(2);
        ShowWin(result);
        yield return Play(PayWin(result));
        SweepAndFinish();
    }

    IEnumerable<Wait> HandlePush(BetResult ante)
    {
        ResultPanel.Show(Game, CardHandCompareResult.Draw);
        yield return Pause(1);
        Croupier.Collect((Ante, ante));
        SweepAndFinish();
    }

    void ShowWin(RedDogResult result)
    {
        Third[0].DoHightLightEffect(isMyUser: true);
        Payouts.HightLight(result.Ante);
        ResultPanel.Show(Game, CardHandCompareResult.Win, result.Ante.Back + result.Raise.Back, 2.5);
    }

    IEnumerable<Wait> PayWin(RedDogResult result)
    {
        UserHandRank.Dissmiss();
        // The piles are laid while this sequence waits. At 11 to 1 and .15 a pile they take at
        // most 1.65, well before the bets are collected after 3.5.
        Play(AnimAddChipWin(result.Ante.Stake, result.Raise.Stake, (int)result.Ante.Row.Payout));
        yield return Pause(3.5);
        Croupier.Collect((Ante, result.Ante), (Raise, result.Raise));
    }

    /// <summary>Each bet is paid in as many piles as its odds say: one beside it, the others on the win places.</summary>
    IEnumerable<Wait> AnimAddChipWin(decimal ante, decimal raise, int winMoneyFactor)
    {
        var chips = Furniture.Chips;
        // A payout of 5 needs four places besides the pile next to the bet, and a payout of 1
        // needs none. Each raise pile lies at a fixed offset from its ante pile.
        var further = Furniture.WinPlaces.Take(winMoneyFactor - 1).Select(place => (place, place.Moved(_raiseBehindAnte)));
        // The ante is checked again before each pile, so the laying stops once the spot is empty.
        foreach (var (antePlace, raisePlace) in further.Prepend((Ante.Stacks[0], Raise.Stacks[0])).TakeWhile(_ => Ante.Amount > 0))
        {
            chips.Join(Ante, chips.AddChipWin(ante, antePlace));
            chips.Join(Raise, chips.AddChipWin(raise, raisePlace));
            yield return Pause(BetweenPiles);
        }
    }
}
