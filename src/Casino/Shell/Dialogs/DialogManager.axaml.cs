using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.LogicalTree;

namespace Casino.Shell.Dialogs;

/// <summary>
/// Everything that the player must answer or be told. Dialogs open at once, the latest on top; what lies under it
/// is dimmed. They run in real time, also while the table stands still.
/// </summary>
public sealed partial class DialogManager : Overlay
{
    readonly List<DialogItem> _listItem = [];
    DialogItem? _bankrollQuestion;
    TopLevel? _window;
    int _order;

    public DialogManager() => InitializeComponent();

    /// <summary>The dialog that can be answered: the one on top.</summary>
    public DialogItem? Top => _listItem.Where(x => x.IsOpen).MaxBy(x => x.ZIndex);

    public static DialogManager GetInstance() => Run.Current.Scenes.Current!.GetPopup<DialogManager>();

    /// <summary>Shows a message; where no scene is open, nobody is there to read it.</summary>
    /// <inheritdoc cref="DialogItem.SetData"/>
    public static void Show(string message, double timeHide = 0, Action? callback = null, bool isTwoButton = false, Action? cancelCallback = null, int fontSize = 0) =>
        Run.Current.Scenes.Current?.GetPopup<DialogManager>().GetItem(message, timeHide, callback, isTwoButton, cancelCallback, fontSize);

    /// <summary>A bet does not fit into the bankroll: the player is led to the chips kept off the table, or to a refill.</summary>
    public static void ShowNotEnoughMoney(decimal neededMoney)
    {
        if (Run.Current.Clock.IsHurrying) return; // a player who is leaving spends no refill
        if (!HasBankroll) ShowRefill();
        else AskForBankroll($"Not enough chip in your bankroll!\nYou need {Utility.ConvertToKM(neededMoney, false)} chip.\nOpen bankroll management?").OfferFreeChips(WatchAds);
    }

    public static void ShowNotEnoughMoneyAutoAward(decimal money) => ShowNotEnoughMoney(money);

    /// <summary>The same at the video poker machine, which counts in credits and waits for the player.</summary>
    public static void ShowNotEnoughMoneyIsolateVideoPoker()
    {
        if (HasBankroll) AskForBankroll("Not enough chip in your bankroll, open bankroll management?");
        else if (Refill() is { } amount) Show($"{RefillsLeft} \nYou received {Digits(amount)} free credits!", callback: TellOfChips);
        else Show($"{RefillsLeft} \nYou have run out of credit refill time\nPlease watch an ads to receive credit!", callback: WatchAds);
    }

    public static void ShowDialogClickUserMoneyPanel()
    {
        if (HasBankroll) BankrollSettingPanel.GetInstance().Show(showCurrentBankroll: true, isShowFirstTime: false);
        else ShowRefill();
    }

    /// <summary>Takes every dialog away at once, unanswered.</summary>
    public static void HideAll() => GetInstance()._listItem.ForEach(x => x.Hide());

    /// <inheritdoc cref="DialogItem.SetData"/>
    /// <returns>The box that shows the message.</returns>
    public DialogItem GetItem(string message, double timeHide = 0, Action? callback = null, bool isTwoButton = false, Action? cancelCallback = null, int fontSize = 0)
    {
        var item = _listItem.Find(x => !x.IsVisible) ?? AddItem();
        if (item == _bankrollQuestion) _bankrollQuestion = null;
        item.ZIndex = ++_order;
        item.SetData(message, timeHide, callback, isTwoButton, cancelCallback, fontSize == 0 ? GameSetting.DefaultDialogItemFontSize : fontSize);
        return item;
    }

    public override bool GoBack()
    {
        if (Top is not { } top) return false;
        top.Dismiss();
        return true;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        _window = TopLevel.GetTopLevel(this);
        _window?.AddHandler(KeyDownEvent, OnWindowKeyDown, RoutingStrategies.Tunnel);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        _window?.RemoveHandler(KeyDownEvent, OnWindowKeyDown);
        base.OnDetachedFromVisualTree(e);
    }

    static string RefillsLeft => $"{UserController.GetInstance().TimeRefillMoney}/{GameSetting.DEFAULT_REFILL_TIME}";

    static bool HasBankroll => UserController.GetInstance().EnableBankroll;

    /// <summary>This question is never open twice: a new one takes the place of the old.</summary>
    static DialogItem AskForBankroll(string message)
    {
        var manager = GetInstance();
        if (manager._bankrollQuestion is { IsOpen: true } earlier) earlier.Hide();
        return manager._bankrollQuestion = manager.GetItem(message, GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG,
            () => BankrollSettingPanel.GetInstance().Show(showCurrentBankroll: false, isShowFirstTime: false), isTwoButton: true);
    }

    static void ShowRefill()
    {
        const double timeHide = GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG;
        var manager = GetInstance();
        if (Refill() is { } amount)
            manager.GetItem($"Refill times: {RefillsLeft} \nYou received {Digits(amount)} chips", timeHide, TellOfChips, cancelCallback: TellOfChips).ShowAsRefill(hasChips: true);
        else
            manager.GetItem($"Refill times: {RefillsLeft} \nDo you want to watch an ads for some chip?", timeHide, WatchAds, isTwoButton: true).ShowAsRefill(hasChips: false);
    }

    /// <summary>Grants one of the day's free refills; null when none is left.</summary>
    static decimal? Refill()
    {
        var user = UserController.GetInstance();
        if (user.TimeRefillMoney <= 0) return null;
        decimal amount = (3 * GameSetting.DEFAULT_ADS_MONEY) + user.LastBet;
        user.Refill(amount);
        user.TimeRefillMoney--;
        return amount;
    }

    static string Digits(decimal amount) => (decimal.IsInteger(amount) ? Math.Truncate(amount) : amount).ToString(CultureInfo.InvariantCulture);

    static void TellOfChips() => Messenger.Broadcast(MessengerDefine.RequestGetMoneyAfterWatchAds);

    static void WatchAds() => Messenger.Broadcast(MessengerDefine.WatchAdsReceiveMoney);

    DialogItem AddItem()
    {
        var item = new DialogItem();
        item.Changed += OnItemChanged;
        _listItem.Add(item);
        Boxes.Children.Add(item);
        return item;
    }

    /// <summary>The mask lies right under the topmost dialog.</summary>
    void OnItemChanged()
    {
        if (Top is { } top)
        {
            Mask.ZIndex = top.ZIndex;
            if (!Mask.IsHitTestVisible || !Mask.IsVisible) Utility.AnimFadeIn(Mask);
            TakeKeyboard(top.YesButton);
            return;
        }
        Utility.AnimHide(Mask);
        ReturnKeyboard();
    }

    /// <summary>Enter goes on, and nothing under the dialog hears of it.</summary>
    void OnWindowKeyDown(object? sender, KeyEventArgs e)
    {
        if (Top is not { } top || e.Key != Key.Enter) return;
        if (e.Source is Button { IsFocused: true } button && top.IsLogicalAncestorOf(button)) return;
        e.Handled = true;
        top.Confirm();
    }
}
