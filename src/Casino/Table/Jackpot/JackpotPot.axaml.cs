using Avalonia.Controls;

namespace Casino.Table.Jackpot;

/// <summary>The golden figure of the pot. Empty until it is known.</summary>
public sealed partial class JackpotPot : Button
{
    public JackpotPot() => InitializeComponent();

    public string Value
    {
        get => ValueText.Text ?? "";
        set => ValueText.Text = value;
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
