using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Wallet;

/// <summary>Makes the player's money a button that gets more of it.</summary>
public sealed class UserMoneyPanelOnClick : Button
{
    public UserMoneyPanelOnClick()
    {
        Classes.Add("bare");
        AutomationProperties.SetName(this, "Money");
    }

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnClick()
    {
        base.OnClick();
        DialogManager.ShowDialogClickUserMoneyPanel();
    }
}
