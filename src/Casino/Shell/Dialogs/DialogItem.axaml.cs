using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Casino.Shell.Dialogs;

/// <summary>One dialog box: a message with OK, or with yes and no. Used again once it is hidden.</summary>
public sealed partial class DialogItem : SceneControl
{
    const double TitleSize = 28, TextSize = 19, WidthOfThreeButtons = 560;

    Action? _okCallback, _cancelCallback, _freeChipsCallback;
    bool _isTwoButton;

    public DialogItem() : base(TimeBase.Real) => InitializeComponent();

    /// <summary>The player can still answer. A box that fades out has its answer.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>The box has opened or has been answered.</summary>
    internal event Action? Changed;

    /// <param name="message">Its first line is the title, unless words in it are marked.</param>
    /// <param name="timeHide">Seconds after which the box cancels itself; 0 leaves it to the player.</param>
    /// <param name="callback">What OK or yes does.</param>
    /// <param name="isTwoButton">Yes and no in place of OK.</param>
    /// <param name="cancelCallback">What no does, or the end of the time.</param>
    /// <param name="fontSize">45 is the usual size.</param>
    public void SetData(string message, double timeHide, Action? callback, bool isTwoButton, Action? cancelCallback, int fontSize)
    {
        Timeline.Stop();
        double scale = (double)fontSize / GameSetting.DefaultDialogItemFontSize;
        (Title.FontSize, Text.FontSize) = (TitleSize * scale, TextSize * scale);
        string[] lines = message.Split('\n', 2, StringSplitOptions.TrimEntries);
        bool hasTitle = !DialogText.HasMarks(lines[0]);
        Write(null, hasTitle ? lines[0] : null, hasTitle ? lines.ElementAtOrDefault(1) : message);
        Chips.IsVisible = FreeChipsButton.IsVisible = false;
        Frame.ClearValue(WidthProperty);
        (_okCallback, _cancelCallback, _isTwoButton) = (callback, cancelCallback, isTwoButton);
        NoButton.IsVisible = isTwoButton;
        YesButton.Content = isTwoButton ? "Yes" : "OK";
        IsOpen = true;
        Utility.AnimShow(this);
        Changed?.Invoke();
        if (timeHide > 0) Timeline.After(timeHide, () => Close(_cancelCallback));
    }

    /// <summary>A refill says first, and quietly, how many are left; with chips if the player has got some.</summary>
    public void ShowAsRefill(bool hasChips)
    {
        Write(Title.Text, Text.Text, null);
        Chips.IsVisible = hasChips;
    }

    /// <summary>Adds a third answer to yes and no.</summary>
    public void OfferFreeChips(Action callback)
    {
        _freeChipsCallback = callback;
        FreeChipsButton.IsVisible = true;
        Frame.Width = WidthOfThreeButtons;
    }

    public void OnClickOK() => Close(_okCallback);

    public void OnClickCancel() => Close(_cancelCallback);

    /// <summary>The way out that harms nothing: no, or where there is only OK, that.</summary>
    public void Dismiss() => Press(_isTwoButton ? NoButton : YesButton);

    public void Confirm() => Press(YesButton);

    /// <summary>Takes the box away without an answer.</summary>
    internal void Hide()
    {
        IsOpen = IsVisible = false;
        Changed?.Invoke();
    }

    static void Press(Button button) => button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));

    void OnYesClick(object? sender, RoutedEventArgs e) => OnClickOK();

    void OnNoClick(object? sender, RoutedEventArgs e) => OnClickCancel();

    void OnClickFreeChipBankroll(object? sender, RoutedEventArgs e) => Close(_freeChipsCallback);

    /// <summary>An answer counts once. It is given before the box fades, so what it opens takes another box.</summary>
    void Close(Action? answer)
    {
        if (!IsOpen) return;
        IsOpen = false;
        Timeline.Stop();
        answer?.Invoke();
        Utility.AnimHide(this);
        Changed?.Invoke();
    }

    void Write(string? lead, string? title, string? text)
    {
        foreach (var (block, line) in new[] { (Lead, lead), (Title, title), (Text, text) })
        {
            block.IsVisible = !string.IsNullOrEmpty(line);
            DialogText.Write(block, line ?? "");
        }
    }
}
