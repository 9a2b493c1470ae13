/*
 * Runs a Sic Bo round on screen, while SicboServer holds the stakes, throws the dice and settles.
 * Clicks and the doubling or last-bet buttons lay stakes through DoBet, which asks the server
 * first and draws afterwards. OnClickStart gets a finished SicboThrow and hands it to AnimResult,
 * so the animation decides nothing about money. AnimResult marks each slot, clears those that did
 * not win, lets AnimPay pay the winners and reopens the table. AnimWinMoney leaves the time at
 * which its band is gone in _bandGoneAt, and OpenTable reads it to hold the buttons back.
 */
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Games.Boards.Sicbo;

/// <summary>The Sic Bo table: takes stakes on 52 slots and shows what the dice have done to each.</summary>
[TableScene(SceneName.Sicbo)]
public sealed partial class SicboGameController : BaseBoardScene
{
    const int LeastBankroll = 14, FirstLastBet = 3;

    /// <summary>The band grows with each of these that a win exceeds.</summary>
    static readonly decimal[] _bigWins = [1444, 5000, 12000, 19000];

    readonly SicboChipController _chipController;
    /// <summary>
    /// Timeline time at which the win band has faded. It starts at 0 and keeps its old value after
    /// a round without a win, so OpenTable then finds nothing to wait for.
    /// </summary>
    double _bandGoneAt;

    public SicboGameController()
    {
        InitializeComponent();
        _chipController = new SicboChipController(Furniture.Chips);
        Furniture.ChipSelector.Fill(SicboChipController.Values);
        Settings.HasCards = false;
        Money.IsDebitedWhileBetting = true;
        Money.OnTable = () => IsGamePlaying ? 0 : Slots.Sum(slot => slot.Amount);
    }

    protected override SicboServer Server { get; } = new();

    protected override string LastBetKey => PlayerPrefKey.SicboLastBet;

    protected override IReadOnlyList<TableAction> Actions =>
    [
        ClearAction,
        new("x2", OnClickDoubleBet) { IsSelected = Mode == BetMode.Double },
        new("x2 all", OnClickX2All),
        Staked.Count > 0 ? new("Start", OnClickStart, IsGold: true) : new("Last bet", OnClickLastBet, GetListLastBet().Sum(bet => bet.Money), IsGold: true),
    ];

    protected override void OnStart()
    {
        // Only the entry for BIG is looked at. When it reads 0, every slot number from 0 up to
        // DOUBLE_3 gets a last bet of 3.
        if (MyPlayerDataSaver.GetDecimal(LastBetKey + (int)SicboBetSlotType.BIG, 0) == 0)
            for (int slot = 0; slot <= (int)SicboBetSlotType.DOUBLE_3; slot++) MyPlayerDataSaver.SetDecimal(LastBetKey + slot, FirstLastBet);
        base.OnStart();
        Timeline.After(1.41, () =>
        {
            // Checked after the delay and not at the start, so a dialog that has opened in the
            // meantime keeps this one away.
            if (Wallet.BankRoll < LeastBankroll && DialogManager.GetInstance().Top is null) DialogManager.ShowNotEnoughMoneyAutoAward(LeastBankroll);
        });
    }

    /// <summary>Stakes for which no dice were thrown go back.</summary>
    protected internal override void OnLeaving()
    {
        base.OnLeaving();
        OnClickClearBet();
    }

    /// <summary>The buttons appear one after another, the gold one first. They wait for a win to leave their place.</summary>
    protected override void OpenTable()
    {
        base.OpenTable();
        double wait = Math.Max(0, _bandGoneAt - Timeline.Now);
        foreach (var (index, button) in Buttons.Children.Index())
        {
            button.Opacity = 0;
            // The modulo moves the last button to the front: with four buttons, index 3 starts at
            // once and indexes 0, 1 and 2 follow after .25, .5 and .75 seconds.
            Timeline.Tween(.5, p => button.Opacity = p, delay: wait + .25 * ((index + 1) % Buttons.Children.Count));
        }
    }

    protected override void DoBet(BoardSlot slot, decimal money)
    {
        var item = (SicboBetSlotUIItem)slot;
        // The server debits the bankroll here. A refusal must return before the slot, the money
        // display or the chips change, or the table would show a stake that the server does not
        // hold.
        if (!Server.RequestBet(item.Type, money)) return;
        slot.Amount += money;
        Money.ShowStake(money);
        _chipController.AddChipToTable(money, item);
    }

    protected override void TakeBack(BoardSlot slot)
    {
        // The server forgets the whole stake of the slot and tells its size, or 0 if it held none,
        // so the display follows the server and not slot.Amount.
        Money.ShowReturn(Server.RequestTakeBack(((SicboBetSlotUIItem)slot).Type));
        slot.Amount = 0;
        Furniture.Chips.MoveToUser([slot], isWinChip: false);
        BankrollChoice.ApplyWaiting(this);
    }

    void OnClickDoubleBet()
    {
        if (Staked.Count == 0) OnClickLastBet();
        else SetMode(Mode == BetMode.Double ? BetMode.Add : BetMode.Double);
        // With a single staked slot there is nothing to choose, so switching to Double doubles it
        // at once.
        if (Mode == BetMode.Double && Staked.Count == 1) OnClickX2All();
    }

    void OnClickX2All()
    {
        // An empty table takes this as a click on the first slot. Otherwise each staked slot gets
        // its present amount once more, 5 becoming 10; the list is complete before the first bet
        // is laid, so growing amounts do not feed back into it.
        if (Staked.Count == 0) OnClickBetSlot(Slots[0]);
        else LayBets([.. Staked.Select(slot => (slot, slot.Amount))]);
    }

    void OnClickLastBet() => LayBets(GetListLastBet());

    /// <summary>Many bets share half a second, but each takes a frame at least.</summary>
    void LayBets(IReadOnlyList<(BoardSlot Slot, decimal Money)> bets) =>
        LayBets(bets, Seconds(Math.Max(bets.Count > 9 ? Speed * .5 / bets.Count : 0, 1 / 60.0)));

    void OnClickStart()
    {
        AnalManager.GetInstance().LogStartGame("");
        // Dice, wins and payments are all settled in this call, and the server's stakes are
        // cleared. Null means that nothing was staked.
        if (Server.RequestStartGame() is not { } thrown)
        {
            DialogManager.Show("Please place your bet first!", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG);
            return;
        }
        MyPlayerDataSaver.SetBool(PlayerPrefKey.DidPlayNewGame, true);
        StatController.Sicbo.ReportRound(1);
        StatController.Sicbo.ReportBiggestBet(Money.OnTable());
        CloseBetting(remembered: Staked);
        Play(AnimResult(thrown));
    }

    IEnumerable<Wait> AnimResult(SicboThrow thrown)
    {
        // Winners are slots that were staked and won; thrown.WinningSlots also holds those without
        // a stake.
        SicboBetSlotUIItem[] slots = [.. Slots.Cast<SicboBetSlotUIItem>()], winners = [.. slots.Where(slot => thrown.Wins.ContainsKey(slot.Type))];
        yield return DiceShaker.DoShakeEffect(thrown.Dice, Furniture);
        foreach (var slot in slots)
        {
            // With dice 2, 3 and 6, a staked BIG has Won, an unstaked ODD WouldHaveWon and SMALL
            // has Lost. The Won test must come first, since a staked winner is in WinningSlots
            // too.
            var (look, seconds) = winners.Contains(slot) ? (SlotLook.Won, .795) : thrown.WinningSlots.Contains(slot.Type) ? (SlotLook.WouldHaveWon, .345) : (SlotLook.Lost, .125);
            slot.Show(look);
            if (look == SlotLook.Won) SoundManager.PlayMyTurnSound();
            yield return Pause(seconds);
        }
        yield return Pause(1.5);
        // Slots that only would have won are cleared here as well. The winners keep their chips
        // for AnimPay.
        foreach (var slot in slots.Except(winners))
        {
            DoResetNewGame(slot);
            yield return OneFrame;
        }
        yield return Pause(1);
        if (winners.Length > 0) yield return Play(AnimPay(winners, thrown));
        yield return OneFrame;

        Money.ShowReturn(thrown.Back);
        SoundManager.PlayStartGameSound();
        DiceShaker.HideResultPanel();
        EndHand(isWin: true);
        OpenTable();
    }

    IEnumerable<Wait> AnimPay(SicboBetSlotUIItem[] winners, SicboThrow thrown)
    {
        foreach (var slot in winners)
        {
            _chipController.AddChipsssFromDealerToSlot(slot, thrown.Wins[slot.Type].Win, between: .085 * Speed);
            // The label now shows stake and win together: 10 on BIG at 1 to 1 gets 10 from the
            // dealer and reads 20.
            slot.Amount = thrown.Wins[slot.Type].Back;
            slot.AmountLabel.Classes.Add("gold");
            yield return Pause(.75);
        }
        yield return Pause(1.35);
        // The chips must go to the player before DoResetNewGame runs for the same slots, because
        // that gives whatever is left to the dealer.
        foreach (var slot in winners)
        {
            Furniture.Chips.MoveToUser([slot], isWinChip: true);
            yield return Pause(.15);
        }
        yield return Pause(.3);
        AnimWinMoney(thrown.Back);
        yield return Pause(.95);
        foreach (var slot in winners)
        {
            DoResetNewGame(slot);
            yield return Pause(.15);
        }
    }

    void AnimWinMoney(decimal total)
    {
        StatController.Sicbo.ReportBiggestWin(Math.Truncate(total));
        var line = Furniture.Band.Show("", .5 * Speed, isWin: true);
        line.ShowAmount("+" + Utility.ConvertMoneyNormal(total), 0);
        // A total of 6000 exceeds 1444 and 5000, which gives 1.35. Exactly 1444 does not count
        // yet, and the largest size is 1.7.
        double size = 1 + .175 * _bigWins.Count(bigWin => total > bigWin);
        var scale = new ScaleTransform();
        line.RenderTransform = scale;
        Timeline.Tween(Speed, p => scale.ScaleX = scale.ScaleY = double.Lerp(.8, size, p), Eases.ElasticOut);
        Timeline.After(1.45 * Speed, () => Furniture.Band.Hide(line, .5 * Speed));
        // The 1.95 is the 1.45 before hiding plus the .5 that hiding takes. Change it together
        // with the line above.
        _bandGoneAt = Timeline.Now + 1.95 * Speed;
    }

    /// <summary>What still lies on the slot goes to the dealer.</summary>
    void DoResetNewGame(SicboBetSlotUIItem slot)
    {
        Croupier.Forfeit(slot);
        slot.AmountLabel.Classes.Remove("gold");
        slot.Fade(Timeline, .5, 0);
    }
}
