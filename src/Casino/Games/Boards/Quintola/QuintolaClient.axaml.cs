/*
 * Builds up stakes from taps and buttons, has the server settle the hand in one step, then plays
 * out a result that is already fixed. DoBet and TakeBack keep the list of staked slots in step
 * with the amounts on the board, and its order is the one sent to the server. OnClicDeal stores
 * the stakes, closes betting and starts HandleEndGame. That sequence shows the cards, blinks the
 * winning boxes, removes lost stakes, pays through AnimPay and finally reopens the table.
 */
using static Casino.Games.Boards.Quintola.QuintolaBetSlot;

namespace Casino.Games.Boards.Quintola;

/// <summary>The Quintola table, which players know as Roulette Poker. Its stakes leave the bankroll at the deal.</summary>
[TableScene(SceneName.Quintola)]
public sealed partial class QuintolaClient : BaseBoardScene
{
    const GameType Game = GameType.QUINTOLA;

    /// <summary>Hands above a pair of fives are lit in gold.</summary>
    const int PairOfFives = 105;

    /// <summary>The staked slots in the order in which they were first bet on.</summary>
    readonly List<QuintolaSlot> _listCurrentBet = [];

    /// <summary>
    /// What the last-bet button lays: read from storage at the start, then replaced at each
    /// successful deal.
    /// </summary>
    IReadOnlyList<(BoardSlot Slot, decimal Money)> _listLastBet = [];

    /// <summary>A tapped chip is still on its way.</summary>
    bool _isBetting;

    public QuintolaClient()
    {
        InitializeComponent();
        Settings.Options = [SettingList.JackPot];
    }

    protected override QuintolaServer Server { get; } = new();

    /// <summary>
    /// A slot's number is appended, so the stake on Pair is kept under QuintolaLasBet5. Changing
    /// this text leaves stakes already stored unread.
    /// </summary>
    protected override string LastBetKey => "QuintolaLasBet";

    protected override IReadOnlyList<TableAction> Actions => Staked.Count > 0
        ? [ClearAction, new("x2", OnClickRebetX2), new("Deal", OnClicDeal, IsGold: true)]
        : [new("Last bet", () => LayBets(_listLastBet), _listLastBet.Sum(bet => bet.Money), IsGold: true)];

    protected override void OnStart()
    {
        // The list pattern matches when at least one stake is stored. Otherwise four preset bets,
        // 84 together, give the last-bet button something to lay.
        _listLastBet = GetListLastBet() is [_, ..] stored ? stored : [(SlotOf(Clubs), 39), (SlotOf(Pair), 12), (SlotOf(Heart), 14), (SlotOf(StraightUp), 19)];
        base.OnStart();
    }

    protected override IEnumerable<PayoutSection> MakePayoutSections() =>
        [new("Suits", QuintolaPayTables.Suits), new("Straight Up", QuintolaPayTables.StraightUp), new("Other hands", QuintolaPayTables.OtherHands)];

    /// <summary>Bets that the bankroll no longer covers go back.</summary>
    protected override void OnChangeBankroll()
    {
        // While several bets are being laid the board is closed and this does nothing. The base
        // calls it again once the board has reopened, so a change in between is caught up with.
        if (IsOpen && !Wallet.CanStake(Money.Promised)) OnClickClearBet();
    }

    protected override void OnChipBetClick(long chip)
    {
        // CanAdd also tells the player when the chips do not suffice, and the chip then stays
        // unselected.
        if (!IsOpen || !CanAdd(chip)) return;
        base.OnChipBetClick(chip);
        // Picking a chip ends the delete mode, so the next tap bets instead of taking back.
        SetMode(BetMode.Add);
    }

    protected override void OnClickBetSlot(BoardSlot slot)
    {
        SoundManager.PlaySoundTap();
        if (_isBetting) return;
        decimal before = slot.Amount;
        base.OnClickBetSlot(slot);
        // Just a stake that grew starts the lock. Going from 10 to 15 blocks further taps for a
        // moment, while taking 15 back, or a refused bet, leaves the board responsive.
        _isBetting = slot.Amount > before;
        if (_isBetting) Timeline.After(.5 * Speed, () => _isBetting = false);
    }

    protected override void DoBet(BoardSlot slot, decimal money)
    {
        // Must be asked before the offer raises the amount. A slot joins the list with its first
        // chip, and later chips leave its place in the order unchanged.
        if (slot.Amount == 0) _listCurrentBet.Add((QuintolaSlot)slot);
        Croupier.Offer(slot, money);
    }

    protected override void TakeBack(BoardSlot slot)
    {
        _listCurrentBet.Remove((QuintolaSlot)slot);
        Croupier.TakeBack(slot);
    }

    /// <summary>
    /// Copies the amounts as they are now. Doubling depends on that, because laying the bets
    /// changes the very amounts being read, and the deal clears the list right after taking its
    /// copy.
    /// </summary>
    IReadOnlyList<(BoardSlot Slot, decimal Money)> CurrentBets() => [.. _listCurrentBet.Select(slot => (slot, slot.Amount))];

    QuintolaSlot SlotOf(QuintolaBetSlot type) => Slots.Cast<QuintolaSlot>().First(slot => slot.Type == type);

    /// <summary>
    /// Laying the present stakes once more doubles them: 5 and 10 become 10 and 20, provided the
    /// chips cover the further 15.
    /// </summary>
    void OnClickRebetX2() => LayBets(CurrentBets());

    void LayBets(IReadOnlyList<(BoardSlot Slot, decimal Money)> bets)
    {
        if (_isBetting) return;
        SetMode(BetMode.Add);
        LayBets(bets, Pause(.2));
    }

    void OnClicDeal()
    {
        // A null answer means the stakes were not accepted. Nothing has been changed by then, so
        // betting simply goes on.
        if (!IsOpen || Server.RequestStartGame([.. _listCurrentBet.Select(slot => (slot.Type, slot.Amount))]) is not { } deal) return;
        // The copy has to be taken before the list is cleared.
        _listLastBet = CurrentBets();
        _listCurrentBet.Clear();
        // Passing the whole board also writes 0 for slots without a stake, which overwrites their
        // older entries. GetListLastBet skips those zeros.
        CloseBetting(remembered: Slots);
        Play(HandleEndGame(deal));
        BetJackPot(promised: deal.Bets.Sum(bet => bet.Result.Back)); // not out of wins that the player has yet to see
    }

    IEnumerable<Wait> HandleEndGame(QuintolaDeal deal)
    {
        (QuintolaSlot Slot, BetResult Result)[] bets = [.. deal.Bets.Select(bet => (SlotOf(bet.Slot), bet.Result))], wins = [.. bets.Where(bet => bet.Result.IsWin)];
        var record = StatController.Quintola;
        Hand.Deal(deal.Cards, Cards.TimeCardMove / 2, isFaceUp: true);
        yield return Pause(2);
        yield return Cards.AnimShowHighestCardStandardPoker(deal.Hand, deal.Hand.HandRank > PairOfFives, Hand.Cards, Game);
        yield return Pause(.5);
        UserHandRank.ShowPokerHandRank(deal.Hand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(1);
        yield return AnimWinJackpotPoker();
        // The counts are of bets and not of hands: three bets with one win report 3, 1 and 2.
        record.ReportRound(bets.Length);
        record.ReportWin(wins.Length);
        record.ReportLose(bets.Length - wins.Length);
        yield return Pause(.2 * wins.Length + .65);
        foreach (var (slot, _) in wins)
        {
            slot.Show(SlotLook.Won);
            // Show has just set the strength to 1, so the first step holds it and the other four
            // make two blinks.
            slot.Fade(Timeline, .1 * Speed, 1, 0, 1, 0, 1);
            yield return Pause(.2);
        }
        yield return Pause(1.25);
        // Pairs of slot and result are compared by value, which leaves the lost bets in the order
        // they were made.
        foreach (var (slot, _) in bets.Except(wins))
        {
            Croupier.Forfeit(slot);
            yield return Pause(.2);
        }
        if (wins.Length < bets.Length) yield return Pause(.75);
        yield return Play(AnimPay(wins));
        record.ReportBiggestWin(wins.Sum(bet => bet.Result.Win));
        record.Save();
        MyPlayerDataSaver.Save();
        yield return Cards.AnimMoveAllCardToPot();

        foreach (var (slot, _) in bets) slot.Reset();
        Misc.Reset();
        ShowAds(CalculateWinLoseMoney());
        EndHand();
        OpenTable();
    }

    IEnumerable<Wait> AnimPay((QuintolaSlot Slot, BetResult Result)[] wins)
    {
        foreach (var (slot, result) in wins)
        {
            yield return Play(AnimAddChipWin(slot, result));
            slot.UpdateMoneyWin(result, Timeline, .5 * Speed);
            yield return Pause(.2);
        }
        // One win waits 1, two wait 2, three or more wait 2.185, and a straight-up win adds 1.5. A
        // suit won together with Straight Up thus gives 3.5, once before the chips are collected
        // and once after.
        double pause = (wins.Length < 3 ? wins.Length : 2.185) + (wins.Any(bet => bet.Slot.Type == StraightUp) ? 1.5 : 0);
        yield return Pause(pause);
        Croupier.Collect([.. wins.Select(bet => ((BetSpot)bet.Slot, bet.Result))]);
        if (wins.Length > 0) Misc.ShowWinPanel(wins.Sum(bet => bet.Result.Win));
        yield return Pause(pause);
    }

    /// <summary>A win of so many times the stake is as many stacks, as far as the box has places.</summary>
    IEnumerable<Wait> AnimAddChipWin(QuintolaSlot slot, BetResult result)
    {
        var chips = Furniture.Chips;
        // A payout of 2 gives two stacks, while one of 50 is cut to the five places there are. A
        // win of 100 then lies as five stacks of 20.
        Place[] places = [.. slot.WinPlaces.Take((int)result.Row.Payout)];
        foreach (var place in places)
        {
            chips.Join(slot, chips.AddChip(chips.DealerPos, place, result.Win / places.Length));
            yield return Pause(.2);
        }
    }
}
