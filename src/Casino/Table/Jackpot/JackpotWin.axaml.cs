/*
 * Announces a prize with its cards, a number that counts up and turning rays. The button and
 * GoBack both lead to Close, which calls the callback given to Show; JackpotBet waits for it
 * before it sends the chips.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Casino.Table.Jackpot;

/// <summary>Tells the player of a won jackpot and stays until it is read.</summary>
public sealed partial class JackpotWin : Overlay
{
    const double TimeCome = .14, TimeCount = 1.2, TimeRound = 60;

    readonly ScaleTransform _size = new();
    Action? _read;

    public JackpotWin()
    {
        InitializeComponent();
        Box.RenderTransform = _size;
    }

    public void Show(string text, long win, IReadOnlyList<int> cards, Action read)
    {
        _read = read;
        Text.Text = text;
        Cards.Cards = cards;
        IsVisible = true;
        TakeKeyboard(OkButton);
        Timeline.Tween(TimeCome, p => _size.ScaleX = _size.ScaleY = .97 + .03 * (Opacity = p));
        // Counting goes through a double and cuts fractions off, so the exact amount is written at
        // the end.
        Timeline.Tween(TimeCount, p => Number.Text = $"{(long)(win * p)}", then: () => Number.Text = $"{win}");
        Timeline.Tween(TimeRound, p => Rays.Turn = 360 * p, Eases.Linear);
    }

    public override bool GoBack()
    {
        if (!IsVisible) return false;
        Close();
        return true;
    }

    void OnOkClick(object? sender, RoutedEventArgs e) => Close();

    void Close()
    {
        IsVisible = false;
        ReturnKeyboard();
        // Cleared before the call, so the callback runs once per Show, and one set during the call
        // is kept.
        var read = _read;
        _read = null;
        read?.Invoke();
    }
}
