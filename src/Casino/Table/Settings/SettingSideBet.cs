using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Casino.Table.Settings;

/// <summary>
/// A side bet that is offered or not, with the pay tables the player can choose among. Given to a <see cref="BetSpot"/>,
/// it has its question on the road, its row in the settings and its section of the payout panel.
/// </summary>
public sealed class SettingSideBet(
    string caption, Func<string> key, IReadOnlyList<IReadOnlyList<PayRow>> payTables, Func<string>? payTableKey = null, int firstPayTable = 0, bool isOnAtFirst = true)
    : SettingSwitch(caption, key, isOnAtFirst)
{
    /// <summary>A side bet with one pay table.</summary>
    public SettingSideBet(string caption, string key, IReadOnlyList<PayRow> payTable) : this(caption, () => key, [payTable])
    {
    }

    public IReadOnlyList<IReadOnlyList<PayRow>> PayTables => payTables;

    /// <summary>The number under which the first pay table is stored.</summary>
    public int StoredFrom { get; init; }

    /// <summary>The chosen pay table's place in the list.</summary>
    public int Choice
    {
        get
        {
            int choice = payTableKey is null ? firstPayTable : MyPlayerDataSaver.GetInt(payTableKey(), firstPayTable + StoredFrom) - StoredFrom;
            return choice >= 0 && choice < payTables.Count ? choice : firstPayTable;
        }
        set
        {
            if (payTableKey is not null) MyPlayerDataSaver.SetInt(payTableKey(), value + StoredFrom);
        }
    }

    public IReadOnlyList<PayRow> PayTable => payTables[Choice];

    public override Control MakeRow(Action changed)
    {
        Control prize = payTables.Count > 1 ? MakeList(changed) : new Panel { Classes = { "prize" }, Children = { TopPrize(PayTable) } };
        prize.HorizontalAlignment = HorizontalAlignment.Right;
        prize.IsEnabled = IsOn;
        var toggle = MakeToggle(changed);
        toggle.Classes.Add("quiet");
        toggle.Chosen += isOn => prize.IsEnabled = isOn;
        return new Panel { Children = { toggle, prize } };
    }

    static TextBlock TopPrize(IReadOnlyList<PayRow> table) => Quiet($"{table.Max(row => row.Payout):0.##} : 1");

    static TextBlock Quiet(string text) => new() { Text = text, FontSize = 16, Opacity = .66, VerticalAlignment = VerticalAlignment.Center };

    static StackPanel Entry(int choice, TextBlock prizes) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 12,
        Background = Brushes.Transparent,
        Children = { new TextBlock { Text = $"{choice + 1}", FontWeight = FontWeight.SemiBold }, prizes },
    };

    ComboBox MakeList(Action changed)
    {
        var list = new ComboBox
        {
            Width = 164,
            Height = 36,
            ItemsSource = Enumerable.Range(0, payTables.Count).ToArray(),
            SelectedIndex = Choice,
            Tag = payTableKey?.Invoke() ?? Caption,
            SelectionBoxItemTemplate = new FuncDataTemplate<int>((choice, _) => Entry(choice, TopPrize(payTables[choice]))),
            ItemTemplate = new FuncDataTemplate<int>((choice, _) =>
            {
                // Many tables share their top prize: the open list tells all that each pays.
                var entry = Entry(choice, Quiet(string.Join(" · ", payTables[choice].Select(row => row.Odds.Figure).OfType<string>())));
                AutomationProperties.SetAutomationId(entry, $"pay-table-{choice + 1}");
                return entry;
            }),
        };
        AutomationProperties.SetName(list, $"{Caption} pay table");
        list.SelectionChanged += (_, _) =>
        {
            if (Choice == list.SelectedIndex) return;
            SoundManager.PlayButtonTapSound();
            Choice = list.SelectedIndex;
            // Bets that store their choice under one key are paid by one table.
            foreach (var twin in list.Parent!.Parent!.GetLogicalDescendants().OfType<ComboBox>().Where(other => Equals(other.Tag, list.Tag)))
                twin.SelectedIndex = Choice;
            changed();
        };
        return list;
    }
}
