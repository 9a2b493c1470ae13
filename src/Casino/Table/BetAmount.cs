/*
 * Setting Amount drives the whole control: it stores the number, writes it as text and shows the
 * pill only above zero. Until the first positive amount it stays hidden.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table;

/// <summary>The dark pill with the amount of a bet.</summary>
public sealed class BetAmount : Border
{
    readonly TextBlock _text = new()
    {
        FontSize = 17,
        FontWeight = FontWeight.SemiBold,
        Foreground = new SolidColorBrush(Color.Parse("#F1E8D6")),
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
    };

    decimal _amount;

    public BetAmount()
    {
        Height = 26;
        MinWidth = 34;
        Padding = new Avalonia.Thickness(10, 0);
        // Half of the height, so both ends are full half circles; a change of Height needs a
        // change here.
        CornerRadius = new Avalonia.CornerRadius(13);
        Background = new SolidColorBrush(Color.Parse("#07130E"), .88);
        BorderBrush = new SolidColorBrush(Color.Parse("#C9A35A"), .5);
        BorderThickness = new Avalonia.Thickness(1);
        Child = _text;
        // Hit testing stays off for good, so taps reach what lies under the pill.
        IsVisible = IsHitTestVisible = false;
    }

    public decimal Amount
    {
        get => _amount;
        set
        {
            _amount = value;
            _text.Text = Utility.ConvertMoneyNormal(value);
            IsVisible = value > 0;
        }
    }
}
