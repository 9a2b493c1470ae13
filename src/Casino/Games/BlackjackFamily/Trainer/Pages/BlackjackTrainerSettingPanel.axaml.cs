/*
 * Draws the strategy chart in three blocks, for hard hands, soft hands and pairs. Show loads the
 * trainer's rules and marks the last answered hand; a change in the selectors runs UpdateTable,
 * which writes the rules back to the trainer and redraws the blocks. On closing, the callback
 * given to Show gets the final rules.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>The strategy chart, with the rules that it is for. Changing them does not touch a drill that is running.</summary>
public sealed partial class BlackjackTrainerSettingPanel : TableWindow
{
    readonly BlackjackTrainerActionTable[] _blocks;
    /// <summary>
    /// Replaced on every Show, by null if no callback is given, so an earlier caller is not told
    /// again.
    /// </summary>
    Action<BlackjackTrainerRules>? _closed;

    public BlackjackTrainerSettingPanel()
    {
        InitializeComponent();
        _blocks = [HardBlock, SoftBlock, PairBlock];
        foreach (var choice in Selectors.Choices) choice.PutNameAbove();
        Selectors.Changed += UpdateTable;
        foreach (var entry in BlackjackTrainerActionCell.Legend)
        {
            var sample = new BlackjackTrainerActionCell();
            sample.UpdateData(entry.Play, Timeline);
            var meaning = new TextBlock { Text = entry.Meaning, FontSize = 17, Foreground = Palette.Get("Ivory90"), VerticalAlignment = VerticalAlignment.Center };
            Legend.Children.Add(new StackPanel { Orientation = Orientation.Horizontal, Spacing = 14, Children = { sample, meaning } });
        }
    }

    static BlackjackTrainerCllient Trainer => BlackjackTrainerCllient.Instance;

    /// <param name="closed">Is told the rules with which the chart is left.</param>
    public void Show(Action<BlackjackTrainerRules>? closed = null)
    {
        (_closed, Selectors.Rules) = (closed, Trainer.ChosenRules);
        var last = Trainer.LastAnswer?.Hand;
        LastHand.Text = last is null ? "" : $"Your last hand: {last.Text}";
        // Until the drill has its first answer there is no hand to mark, and the blocks get null.
        foreach (var block in _blocks) block.Mark(last is null ? null : ChartKey.Of(last));
        // Called outright, so the chart is drawn even if loading the rules raised no Changed.
        UpdateTable();
        Open();
    }

    protected override void OnClosed() => _closed?.Invoke(Selectors.Rules);

    void UpdateTable()
    {
        Trainer.ChosenRules = Selectors.Rules;
        // The note matters only without a peek, where the player decides before a dealer's
        // blackjack is known.
        SurrenderNote.IsVisible = Selectors.Rules is { PeekBlackjack: false, SurrenderKind: > 0 };
        SurrenderNote.Text = Selectors.Rules.SurrenderKind == 1
            ? "Surrender is late: a blackjack still takes the whole bet."
            : "Surrender is early: half the bet is safe from a blackjack.";
        foreach (var block in _blocks) block.UpdateTable(Trainer.Tables.GetTable(Selectors.Rules), Timeline);
    }
}
