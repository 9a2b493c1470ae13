/*
 * Shows a seat's last action with its amount, and carries it off when the bets are collected. Show
 * stores action and amount, and Reduce rebuilds the caption from both. MoveToPot plays the exit
 * and ends in Dismiss.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Engine.Stud5Action;
using static Casino.Games.PokerTable.Stud5Constant;

namespace Casino.Games.PokerTable.Seats;

/// <summary>The badge on a seat's plate: its last action, and what it has put in during this round.</summary>
public sealed class Stud5AcitonItem : BaseUiController
{
    readonly TextBlock _text = new() { FontSize = 15 };
    readonly Border _pill = new() { Classes = { "pill" }, Height = 25, Padding = new Thickness(11, 0) };
    readonly TranslateTransform _place = new();
    Stud5Action _lastAction;
    decimal _money;

    public Stud5AcitonItem()
    {
        _pill.Child = _text;
        (Content, RenderTransform, IsVisible) = (_pill, _place, false);
    }

    public static string CaptionOf(Stud5Action action) => action switch
    {
        CHECK => "Check",
        CALL => "Call",
        RAISE => "Raise",
        ALL_IN => "All in",
        FOLD => "Fold",
        BET => "Bet",
        SMALL_BLIND => "Small blind",
        _ => "Big blind",
    };

    public void Show(Stud5Action action, decimal money)
    {
        // Ends a flight to the pot that is still running, which would otherwise move and hide the
        // new badge.
        Timeline.Stop();
        // Must be set before ShowMoney, which builds the caption from it.
        _lastAction = action;
        ShowMoney(money);
        _pill.Classes.Set("gold", action == ALL_IN);
        _pill.Classes.Set("lit", action is RAISE or BET);
        (_place.X, _place.Y, Opacity, IsVisible) = (0, 0, 0, true);
        Timeline.Tween(Speed * TimeFadeActionItem, p => Opacity = p, Eases.Linear);
    }

    /// <summary>
    /// Stops at zero: 50 less 20 shows 30, while 50 less 80 leaves the caption without an amount.
    /// </summary>
    public void Reduce(decimal money) => ShowMoney(Math.Max(0, _money - money));

    /// <summary>A badge with an amount flies a way and is gone; any other only fades.</summary>
    public void MoveToPot(Vector way)
    {
        if (!IsVisible) return;
        if (_money == 0) way = default;
        // The sixth power keeps the badge nearly solid until late: opacity is about .98 halfway
        // and .47 at p = .9. The delay equals the fade-in, so a badge just shown appears fully
        // first.
        Timeline.Tween(Speed * TimePotMoneyItemMove, p => (_place.X, _place.Y, Opacity) = (p * way.X, p * way.Y, 1 - Math.Pow(p, 6)),
            delay: Speed * TimeFadeActionItem, then: Dismiss);
    }

    public void Dismiss() => IsVisible = false;

    void ShowMoney(decimal money)
    {
        _money = money;
        _text.Text = CaptionOf(_lastAction) + (money > 0 ? $" {Utility.ConvertMoneyNormal(money)}" : "");
    }
}
