/*
 * Stores each pick in BankrollChoice at once, but leaves moving the chips to OnClosed, which
 * applies the choice only if _isChanged is set. CheckAndShow applies the stored choice when a
 * table starts and may then open the panel; Show resets the flags for each opening. Fill redraws
 * the controls from stored values, and Select keeps the option, EnableBankroll and the
 * highlighting in step.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Casino.Wallet.Bankroll;

/// <summary>Asks how many of the player's chips go to the table. A choice is stored at once and holds when the panel closes.</summary>
public sealed partial class BankrollSettingPanel : DialogWindow
{
    static readonly string[] _shareNames = ["Quarter", "Half", "3 quarters", "All"];

    readonly List<BankrollOptionItem> _shares = [];
    /// <summary>
    /// _hasWarned limits the warning about playing with all chips to one per opening; _isWriting
    /// marks text that the panel itself puts into the field.
    /// </summary>
    bool _isChanged, _hasWarned, _isWriting;

    public BankrollSettingPanel()
    {
        InitializeComponent();
        foreach (var (index, name) in _shareNames.Index())
        {
            // The index plus one is both the number of chips drawn and the option: "Half" at index
            // 1 is option 2, two quarters.
            var share = new BankrollOptionItem(index + 1, name);
            share.Click += (_, _) => OnClickOptionItem(index + 1);
            _shares.Add(share);
        }
        Shares.Children.AddRange(_shares);
        // The property change arrives during the assignment, while _isWriting still holds;
        // TextChanged follows later, so an excessive amount is rewritten after the edit is done.
        // With 5000 chips, typing 6000 stores 5000 and then shows it.
        Input.PropertyChanged += (_, e) => { if (e.Property == TextBox.TextProperty && !_isWriting) OnInputBankrollValueChange(); };
        Input.TextChanged += (_, _) => { if (TypedAmount > User.Money) OnEndInputBankroll(); };
        Input.LostFocus += (_, _) => OnEndInputBankroll();
        Ask.Chosen += isOn => BankrollChoice.AskWhenGameStarts = isOn;
    }

    static UserController User => UserController.GetInstance();

    /// <summary>
    /// Empty, unreadable or negative text counts as 0; group separators are accepted, so "1,500" is
    /// 1500.
    /// </summary>
    decimal TypedAmount => decimal.TryParse(Input.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal amount) ? Math.Max(0, amount) : 0;

    public static BankrollSettingPanel GetInstance() => Run.Current.Scenes.Current!.GetPopup<BankrollSettingPanel>();

    /// <summary>A table starts: the last choice holds again, and the player is asked if that is due.</summary>
    public static void CheckAndShow()
    {
        if (!BankrollChoice.IsOffered) return;
        User.EnableBankroll = BankrollChoice.Option != BankrollChoice.All;
        BankrollChoice.Apply(BaseGameScene.Instance!);
        if (Run.Current.Settings.HasPrompts && BankrollChoice.IsQuestionDue) GetInstance().Show(showCurrentBankroll: false, isShowFirstTime: true);
    }

    /// <param name="showCurrentBankroll">Also tells how the bankroll has fared.</param>
    /// <param name="isShowFirstTime">The table starts: there is only the choice and OK.</param>
    public void Show(bool showCurrentBankroll, bool isShowFirstTime)
    {
        (_isChanged, _hasWarned) = (isShowFirstTime, false);
        Figures.IsVisible = showCurrentBankroll;
        MoreChips.IsVisible = Ask.IsVisible = !isShowFirstTime;
        Ask.DoChoosen(BankrollChoice.AskWhenGameStarts);
        Open();
        Fill();
    }

    protected override void OnStart() => Messenger.AddListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnChipsReceived);

    protected override void OnEnd() => Messenger.RemoveListener(MessengerDefine.RequestGetMoneyAfterWatchAds, OnChipsReceived);

    protected override void OnClosed()
    {
        if (_isChanged)
        {
            // A fixed amount above the player's chips is stored cut down to them, or IsQuestionDue
            // would ask again at the next table even with asking switched off.
            if (BankrollChoice.Option == BankrollChoice.Fixed) BankrollChoice.FixedAmount = BankrollChoice.AmountOf(BankrollChoice.Fixed);
            BankrollChoice.Apply(BaseGameScene.Instance!);
        }
        // Saves even without a changed bankroll, because the Ask switch goes through SetBool,
        // which does not schedule a save.
        MyPlayerDataSaver.Save();
    }

    void OnChipsReceived()
    {
        // The listener lives from OnStart to OnEnd, so chips can also arrive while the panel is
        // closed; Show fills it afresh then.
        if (IsOpen) Fill();
    }

    void Fill()
    {
        OnEndInputBankroll();
        Select(BankrollChoice.Option);
        foreach (var (index, share) in _shares.Index()) share.Show(BankrollChoice.AmountOf(index + 1));
        Total.UpdateMoneyValue(User.Money);
        Current.UpdateMoneyValue(User.BankRoll);
        Brought.UpdateMoneyValue(User.StartBankroll);
        Received.UpdateMoneyValue(User.ChipFromFreeBankroll);
    }

    void Select(int option)
    {
        BankrollChoice.Option = option;
        User.EnableBankroll = option != BankrollChoice.All;
        FixedOption.IsChecked = option == BankrollChoice.Fixed;
        // Fixed is 0 and matches no share, so choosing it clears every highlight.
        foreach (var (index, share) in _shares.Index()) share.Classes.Set("selected", option == index + 1);
    }

    void OnClickOptionItem(int option)
    {
        _isChanged = true;
        Select(option);
        if (option != BankrollChoice.All || _hasWarned) return;
        _hasWarned = true;
        DialogManager.Show("Playing without bankroll is not recommended\n We hope you know what you're doing!", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG);
    }

    void OnClickFixed(object? sender, RoutedEventArgs e)
    {
        OnClickOptionItem(BankrollChoice.Fixed);
        Input.Focus();
        Input.SelectAll();
    }

    void OnInputBankrollValueChange()
    {
        // Typing chooses the fixed amount, even if a share was selected before.
        OnClickOptionItem(BankrollChoice.Fixed);
        BankrollChoice.FixedAmount = Math.Round(Math.Min(TypedAmount, User.Money));
        ShowShortForm();
    }

    /// <summary>The field shows what it stands for: a whole amount, at most the total.</summary>
    void OnEndInputBankroll()
    {
        // Reads the stored amount, not the text: each edit has already been stored, rounded and
        // limited. Zero leaves the field empty.
        decimal amount = BankrollChoice.AmountOf(BankrollChoice.Fixed);
        // Without the flag, filling the field would count as typing and switch a chosen share to
        // Fixed.
        _isWriting = true;
        Input.Text = amount > 0 ? $"{amount:0}" : "";
        Input.CaretIndex = Input.Text.Length;
        _isWriting = false;
        ShowShortForm();
    }

    /// <summary>Only where it differs from what was typed.</summary>
    void ShowShortForm()
    {
        decimal amount = BankrollChoice.AmountOf(BankrollChoice.Fixed);
        FixedText.Text = amount >= 10_000 ? Utility.ConvertToKM(amount, false) : "";
    }

    void OnClickGetMoreChip(object? sender, RoutedEventArgs e)
    {
        // Set before the answer, so that closing applies the choice to the new total: half of 1000
        // chips is 500, but after receiving 500 more it is 750.
        _isChanged = true;
        DialogManager.Show("Watch a 5 seconds ads to receive some chip?", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG, () =>
        {
            Messenger.Broadcast(MessengerDefine.WatchAdsReceiveMoney);
            Fill();
        }, isTwoButton: true);
    }

    void OnClickHelp(object? sender, RoutedEventArgs e) => DialogManager.Show(
        "Your bankroll\nIt is the part of your chips that you bring to the table. The rest stays off the table and cannot be lost. "
        + "To change it, tap your money or open the menu.");

    void OnClickOK(object? sender, RoutedEventArgs e)
    {
        // BankRoll is still the amount from before closing. If it or the chosen amount is zero, as
        // with a cleared field, the notice comes first and its callback closes the panel.
        if (User.BankRoll == 0 || BankrollChoice.AmountOf(BankrollChoice.Option) == 0)
            DialogManager.Show("You can change your option every time at setting panel", callback: Close);
        else Close();
    }
}
