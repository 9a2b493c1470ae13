using Avalonia.Interactivity;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>Where the player chooses the price of a credit, and how many credits to play with.</summary>
public sealed partial class VideoPokerRebuyPanel : DialogWindow
{
    /// <summary>What a player without enough chips is said to need.</summary>
    const int Needed = 9999;

    public VideoPokerRebuyPanel()
    {
        InitializeComponent();
        Prices.ItemsSource = ChipPool.Usual.Select(AsOnChip).ToArray();
        Prices.ValueChanged += OnDropDownItemClicked;
        Credits.Changed += OnSliderValueChanged;
    }

    /// <summary>The player has said OK.</summary>
    public event Action? Confirmed;

    static decimal Chips => UserController.GetInstance().BankRoll;

    /// <summary>The place in the list of the dearest price that the chips suffice for. Only cheaper ones are offered.</summary>
    static int Dearest => Math.Max(0, ChipPool.Usual.Count(price => price <= Chips) - 1);

    decimal Left => Chips - GetCreditCount() * GetCreditPrice();

    public decimal GetCreditPrice() => ChipPool.Usual[Prices.GetCurrentIndex()];

    public decimal GetCreditCount() => Credits.GetCurrentValue();

    public void Show()
    {
        Open();
        Fill();
        if (Dearest == 0) DialogManager.ShowNotEnoughMoney(Needed);
    }

    /// <summary>Prices and slider follow the bankroll.</summary>
    public void Fill()
    {
        ChipsLeft.UpdateMoneyNoAnim(Chips);
        Prices.SetActiveIndex(Math.Max(1, Dearest));
        Prices.SetCurrentIndex(Dearest / 2);
        UpdateSlider();
    }

    static string AsOnChip(long price)
    {
        int thousands = 0;
        for (; price >= 1000; price /= 1000) thousands++;
        return thousands == 0 ? $"{price}" : $"{price}{"KMBTQ"[thousands - 1]}";
    }

    void UpdateSlider()
    {
        Credits.InitThenShow(1, Math.Min(Chips / GetCreditPrice(), long.MaxValue));
        SoundManager.PlaySoundEffect(AudioName.KEYBOARD_TYPING2);
        CreditText.Text = Utility.ConvertMoneyNormal(GetCreditCount());
        ChipsLeft.UpdateMoneyValue(Left);
        Confirm.IsEnabled = GetCreditCount() >= 1;
    }

    void OnDropDownItemClicked(bool isEnable)
    {
        if (isEnable) UpdateSlider();
        else
        {
            Prices.IsDropDownOpen = false; // the open list would lie over the dialog
            DialogManager.ShowNotEnoughMoney(Needed);
        }
    }

    void OnSliderValueChanged()
    {
        CreditText.Text = Utility.ConvertMoneyNormal(GetCreditCount());
        ChipsLeft.UpdateMoneyNoAnim(Left);
    }

    void OnClickMoreChip(object? sender, RoutedEventArgs e) =>
        DialogManager.Show("Watch an 5 second ad for some chip?", callback: () => Messenger.Broadcast(MessengerDefine.WatchAdsReceiveMoney), isTwoButton: true);

    void OnClickConfirm(object? sender, RoutedEventArgs e)
    {
        if (IsOpen) Confirmed?.Invoke();
    }

    void OnClickClose(object? sender, RoutedEventArgs e) => Close();
}
