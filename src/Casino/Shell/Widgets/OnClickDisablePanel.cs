using Avalonia.Controls;

namespace Casino.Shell.Widgets;

/// <summary>A panel that fades away when it is tapped.</summary>
public sealed class OnClickDisablePanel : Button
{
    public OnClickDisablePanel() => Classes.Add("bare");

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnClick()
    {
        base.OnClick();
        Utility.AnimHide(this);
    }
}
