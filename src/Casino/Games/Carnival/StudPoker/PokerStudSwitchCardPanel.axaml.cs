/*
 * Builds one item for each card in hand and updates the fee text whenever one is clicked. The
 * items themselves hold the marks; GetListSwitchCardID collects them for the text and for the
 * controller, which closes the panel with Dismiss.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Games.Carnival.StudPoker;

/// <summary>Lets the player mark the cards to replace, and tells what that costs. Hand files call its cards Switch-0 to Switch-4.</summary>
public sealed partial class PokerStudSwitchCardPanel : UserControl
{
    public PokerStudSwitchCardPanel() => InitializeComponent();

    public bool IsOpen { get; private set; }

    /// <summary>All cards are kept at first.</summary>
    public void Show(IEnumerable<int> listCardID)
    {
        // Old items go away with their marks, so a cancelled choice does not come back.
        Items.Children.Clear();
        foreach (var (index, id) in listCardID.Index())
        {
            var item = new PokerStudSwitchCardItem();
            AutomationProperties.SetAutomationId(item, $"Switch-{index}");
            item.Click += (_, _) => UpdateText();
            Items.Children.Add(item);
            item.Init(id);
        }
        UpdateText();
        IsOpen = true;
        Utility.AnimShow(this);
    }

    public void Dismiss()
    {
        IsOpen = false;
        Utility.AnimHide(this);
    }

    public IReadOnlyList<int> GetListSwitchCardID() => [.. Items.Children.OfType<PokerStudSwitchCardItem>().Where(item => !item.WillKeep).Select(item => item.CardID)];

    void UpdateText()
    {
        int count = GetListSwitchCardID().Count;
        // The count is the index into the fee table, which covers 0 to 5 cards. The fee does not
        // keep rising: three cards cost 3 antes, four cost 2 and five cost 1.
        TextFee.Text = $"You switch {Marked(count)} card(s), fee: {Marked(PokerStudPayTables.SwitchFee[count])}x the Ante";

        static string Marked(int number) => $"<b><size=58><color=#ffa500ff>{number}</color></size></b>";
    }
}
