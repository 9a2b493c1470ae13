using Avalonia.Controls;

namespace Casino.Wallet;

/// <summary>What the player has on the table: nothing there, nothing shown.</summary>
public sealed partial class UserBetPanel : UserControl
{
    public UserBetPanel() => InitializeComponent();

    public decimal GetBetMoney() => Money.GetCurrentBetMoney();

    public void Show(decimal money)
    {
        if (money == 0)
        {
            Hide();
            return;
        }
        IsVisible = true;
        Money.UpdateMoneyValue(money);
    }

    /// <summary>The next bet counts up from nothing.</summary>
    public void Hide()
    {
        IsVisible = false;
        Money.SetMoney(0);
    }
}
