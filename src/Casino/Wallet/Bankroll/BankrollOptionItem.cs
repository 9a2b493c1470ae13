using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Casino.Wallet.Bankroll;

/// <summary>A share of the player's chips to choose: a stack with a chip for each quarter, the share's name and its amount.</summary>
public sealed class BankrollOptionItem : Button
{
    const double ChipWidth = 50, ChipStep = 9;

    readonly Canvas _stack = new() { Width = ChipWidth, Height = 88 };
    readonly MoneyRunAnimation _amount = new() { FontSize = 18, HorizontalAlignment = HorizontalAlignment.Center };

    public BankrollOptionItem(int quarters, string caption)
    {
        (Width, Height, Padding) = (111, 166, default);
        AutomationProperties.SetName(this, caption);
        for (int i = 0; i < quarters; i++)
        {
            var chip = new Image { Width = ChipWidth, [Canvas.BottomProperty] = i * ChipStep };
            RenderOptions.SetBitmapInterpolationMode(chip, BitmapInterpolationMode.HighQuality);
            _stack.Children.Add(chip);
        }
        var name = new TextBlock { Text = caption, Classes = { "label" }, Margin = new Thickness(0, 4, 0, 0) };
        Content = new StackPanel { [TextBlock.LineHeightProperty] = 24.0, Children = { _stack, name, _amount } };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>The stack is made of the largest chips that the amount can pay for.</summary>
    public void Show(decimal amount)
    {
        _amount.UpdateMoneyValue(amount);
        long chip = ChipPool.Usual.Where(value => value * _stack.Children.Count <= amount).DefaultIfEmpty(1).Max();
        var picture = Pictures.Current.Get($"chips/{ChipSpriteHolder.GetChipSprite(chip)}");
        foreach (var image in _stack.Children.Cast<Image>()) image.Source = picture;
    }
}
