using Avalonia;
using Avalonia.Media;

namespace Casino.Games.Boards;

/// <summary>
/// The base of the tables with a board: a chip is chosen in the tray and laid on any slot with a tap. While a
/// <see cref="BetMode"/> is on, a tap doubles a stake or takes it back.
/// </summary>
public abstract class BaseBoardScene : BaseGameScene
{
    Sequence? _laying;

    protected IReadOnlyList<BoardSlot> Slots => field ??= [.. Furniture.Spots.OfType<BoardSlot>()];

    protected IReadOnlyList<BoardSlot> Staked => [.. Slots.Where(slot => slot.Amount > 0)];

    protected BetMode Mode { get; private set; }

    /// <summary>True while the board takes taps.</summary>
    protected bool IsOpen { get; private set; }

    /// <summary>A slot's last stake is stored under this and its number.</summary>
    protected abstract string LastBetKey { get; }

    /// <summary>The buttons for what lies on the board now.</summary>
    protected abstract IReadOnlyList<TableAction> Actions { get; }

    protected TableAction ClearAction => new("Clear", OnClickDeleteBet) { IsSelected = Mode == BetMode.Delete };

    /// <summary>So much more comes to a slot.</summary>
    protected abstract void DoBet(BoardSlot slot, decimal money);

    /// <summary>A slot's stake goes back to the player.</summary>
    protected abstract void TakeBack(BoardSlot slot);

    protected override void OnStart()
    {
        foreach (var slot in Slots) slot.Clicked += () => OnClickBetSlot(slot);
        Furniture.Felt.OwnPrint = PrintSlots;
        Furniture.ChipSelector.HighlightItem(MyPlayerDataSaver.GetInt(PlayerPrefKey.SicboLastBet, 1));
        SetOpen(false);
        base.OnStart();
    }

    protected internal override void OnLeaving()
    {
        _laying?.Stop();
        base.OnLeaving();
    }

    protected override void OpenTable()
    {
        Mode = BetMode.Add;
        SetOpen(true);
    }

    protected override void OnChipBetClick(long chip) => Furniture.ChipSelector.HighlightItem(chip);

    protected virtual void OnClickBetSlot(BoardSlot slot)
    {
        if (!IsOpen) return;
        decimal money = Mode == BetMode.Double && slot.Amount > 0 ? slot.Amount : Furniture.ChipSelector.GetCurrentSelectedChipBetMoney();
        if (Mode == BetMode.Delete) TakeBack(slot);
        else if (CanAdd(money)) DoBet(slot, money);
        SetMode(Staked.Count > 0 ? Mode : BetMode.Add);
    }

    protected void OnClickClearBet()
    {
        foreach (var slot in Staked) TakeBack(slot);
        SetMode(BetMode.Add);
    }

    /// <summary>Slots and buttons follow.</summary>
    protected void SetMode(BetMode mode)
    {
        Mode = mode;
        foreach (var slot in Slots) slot.ShowMode(mode);
        if (IsOpen) Buttons.ShowBetting(Actions);
    }

    /// <summary>Whether the chips suffice for so much more; if not, the player is told.</summary>
    protected bool CanAdd(decimal money)
    {
        if (Wallet.CanStake(money, Money.Promised)) return true;
        DialogManager.ShowNotEnoughMoney(Money.Promised + money);
        return false;
    }

    /// <summary>Lays several bets one after another, all or none. Meanwhile nothing can be pressed.</summary>
    protected void LayBets(IReadOnlyList<(BoardSlot Slot, decimal Money)> bets, Wait between)
    {
        if (IsOpen && CanAdd(bets.Sum(bet => bet.Money))) _laying = Play(Steps());

        IEnumerable<Wait> Steps()
        {
            SetOpen(false);
            Buttons.Dim();
            foreach (var (slot, money) in bets)
            {
                DoBet(slot, money);
                slot.ShowMode(Mode);
                yield return between;
            }
            SetOpen(true);
            OnChangeBankroll();
        }
    }

    /// <summary>The stored stakes, by the numbers of their slots.</summary>
    protected IReadOnlyList<(BoardSlot Slot, decimal Money)> GetListLastBet() =>
        [.. Slots.OrderBy(slot => slot.Number).Select(slot => (slot, Money: MyPlayerDataSaver.GetDecimal(LastBetKey + slot.Number, 0))).Where(bet => bet.Money > 0)];

    /// <summary>The bets stand and the hand begins.</summary>
    /// <param name="remembered">The slots whose stakes are stored as their last ones.</param>
    protected void CloseBetting(IEnumerable<BoardSlot> remembered)
    {
        foreach (var slot in remembered) MyPlayerDataSaver.SetDecimal(LastBetKey + slot.Number, slot.Amount);
        SetOpen(false);
        SetMode(BetMode.Add);
        BeginHand();
    }

    /// <summary>A single stake goes back at once; of several the player picks.</summary>
    void OnClickDeleteBet()
    {
        if (Staked.Count <= 1) OnClickClearBet();
        else SetMode(Mode == BetMode.Delete ? BetMode.Add : BetMode.Delete);
    }

    void SetOpen(bool isOpen)
    {
        IsOpen = isOpen;
        foreach (var slot in Slots) slot.IsEnabled = isOpen;
        if (isOpen)
        {
            Furniture.ChipSelector.Show();
            Buttons.ShowBetting(Actions);
        }
        else Furniture.ChipSelector.Dissmiss();
    }

    void PrintSlots(DrawingContext felt)
    {
        foreach (var slot in Slots)
            using (felt.PushTransform(Matrix.CreateTranslation(slot.Corner.X, slot.Corner.Y)))
                slot.Print(felt);
    }
}
