/*
 * Shows a bet's amount over its chips; the setter of Amount alone decides text and visibility, so
 * zero hides it.
 */
using Avalonia.Controls;

namespace Casino.Table.Betting;

/// <summary>The dark pill with the amount of a bet.</summary>
public sealed class BetAmount : Border
{
    readonly TextBlock _text = new();
    decimal _amount;

    public BetAmount()
    {
        Classes.Add("pill");
        Child = _text;
        IsVisible = IsHitTestVisible = false;
    }

    /// <summary>
    /// Without this, style selectors for Border, such as one with the class "pill", would not match
    /// this subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);

    public decimal Amount
    {
        get => _amount;
        set
        {
            _amount = value;
            _text.Text = Utility.ConvertStake(value);
            IsVisible = value > 0;
        }
    }
}
