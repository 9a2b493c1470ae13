/*
 * Holds one card and the player's choice to keep or switch it, which the panel reads through
 * CardID and WillKeep. Init has to come before a click or a read of CardID, because there is no
 * card until then.
 */
using Avalonia.Controls;

namespace Casino.Games.Carnival.StudPoker;

/// <summary>A card of the switch panel: a click turns it from kept to switched, and back.</summary>
public sealed partial class PokerStudSwitchCardItem : Button
{
    Card _card = null!;

    public PokerStudSwitchCardItem() => InitializeComponent();

    public int CardID => _card.ID;

    public bool WillKeep { get; private set; } = true;

    protected override Type StyleKeyOverride => typeof(Button);

    public void Init(int cardID)
    {
        CardImage.Child = _card = Card.FaceUp(cardID, Width);
        UpdateStatus();
    }

    protected override void OnClick()
    {
        WillKeep = !WillKeep;
        UpdateStatus();
        // Comes last because it raises Click: the panel then counts the marked cards and has to
        // find the new state.
        base.OnClick();
    }

    void UpdateStatus()
    {
        Status.Text = WillKeep ? "Keep" : "Switch";
        Pill.Classes.Set("kept", WillKeep);
        if (WillKeep) _card.DoHightLightEffect(isMyUser: true);
        else _card.DoBlackoutEffect(false);
    }
}
