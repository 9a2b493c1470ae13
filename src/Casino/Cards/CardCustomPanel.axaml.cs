using Avalonia;
using Avalonia.Controls;

namespace Casino.Cards;

/// <summary>The card backs to choose from. A choice holds at once; cards that lie face down take it when they are next drawn.</summary>
public sealed partial class CardCustomPanel : UserControl
{
    public CardCustomPanel()
    {
        InitializeComponent();
        foreach (var item in ListItem) item.Click += (_, _) => OnClickScrollViewItem(item);
    }

    public IEnumerable<CustomCardPanelScrollviewItem> ListItem => Items.Children.Cast<CustomCardPanelScrollviewItem>();

    /// <summary>Marks the player's choice.</summary>
    public void SetData()
    {
        foreach (var item in ListItem) item.DoHightLight(item.CardBackItemName == UserController.GetInstance().CustomCardBackName);
    }

    public void OnClickScrollViewItem(CustomCardPanelScrollviewItem item)
    {
        UserController.GetInstance().CustomCardBackName = item.CardBackItemName;
        SetData();
        Messenger.Broadcast(MessengerDefine.OnChangeCardBack);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        SetData();
    }
}
