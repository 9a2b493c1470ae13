/*
 * Works out the house edge anew whenever a rule on the page changes. The choices, the pay out
 * buttons and the resplit toggle all lead to Calculate, which reads them and shows the text of a
 * new HouseEdge. SetRules moves only the choices that BlackjackTrainerRules covers.
 */
using Avalonia.Controls;
using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>Tells what a set of house rules costs a player who makes no mistakes.</summary>
public sealed partial class BlackjackTrainerHouseEdgeCalculatorPanel : TrainerPage
{
    /// <summary>
    /// A choice's index is a place in this array, for the labels as for Rules: index 0 means 8
    /// decks, index 3 means 4.
    /// </summary>
    static readonly int[] _deckCounts = [8, 1, 2, 4, 5, 6];

    readonly RuleChoice _decks = new("Decks", [.. _deckCounts.Select(count => $"{count}")]);
    readonly RuleChoice _soft17 = RuleChoice.Soft17(), _double = RuleChoice.DoubleAfterSplit(), _peek = RuleChoice.Peek();
    readonly RuleChoice _doubleRule = new("Double", "On any first two cards", "On any number of cards", "9-11 only", "10-11 only", "No Double") { Index = 0 };
    readonly RuleChoice _surrender = new("Surrender", "No surrender", "Late surrender");
    readonly RuleChoice _split = new("Split", "No split", "Up to 2 hands (1 time)", "Up to 3 hands (2 time)", "Up to 4 hands (3 time)") { Index = 3 };
    int _blackjackPayOutRule;

    public BlackjackTrainerHouseEdgeCalculatorPanel()
    {
        InitializeComponent();
        SetFoot(OnClickBack, ("Reset", () => SetRules(BlackjackTrainerRules.Common)), ("View Chart", OnClickViewChart));
        Choices.Children.AddRange([_decks, _soft17, _doubleRule, _double, _surrender, _peek, _split]);
        foreach (var choice in Choices.Children.OfType<RuleChoice>()) choice.Chosen += Calculate;
        // A button's position among the pay outs is the rule number given to HouseEdge, so their
        // order matters.
        foreach (var (rule, radio) in PayOuts.Children.OfType<RadioButton>().Index())
            radio.IsCheckedChanged += (_, _) =>
            {
                // The event also comes from the button that loses its check, which must not set
                // the rule.
                if (radio.IsChecked == true) _blackjackPayOutRule = rule;
                Calculate();
            };
        CanResplitAceToggle.Chosen += _ => Calculate();
        SetRules(BlackjackTrainerRules.Common with { Deck = 8 });
    }

    BlackjackTrainerRules Rules => new(_deckCounts[_decks.Index], _soft17.IsOn, _double.IsOn, _surrender.Index, _peek.IsOn);

    /// <summary>
    /// Deck must be in _deckCounts, as IndexOf gives -1 for any other number; 8 gives 0 and 6 gives
    /// 5.
    /// </summary>
    void SetRules(BlackjackTrainerRules rules)
    {
        (_decks.Index, _surrender.Index) = (Array.IndexOf(_deckCounts, rules.Deck), rules.SurrenderKind);
        (_soft17.IsOn, _double.IsOn, _peek.IsOn) = (rules.Hit17, rules.AllowDouble, rules.PeekBlackjack);
        Calculate();
    }

    void Calculate()
    {
        // Without a split there are no aces to split again, so the toggle is locked and switched
        // off before it is read below.
        CanResplitAceToggle.IsEnabled = _split.Index > 0;
        if (_split.Index == 0) CanResplitAceToggle.DoChoosen(false);
        HouseEdgeText.Text = new HouseEdge(Rules, _blackjackPayOutRule, _doubleRule.Index, _split.Index, CanResplitAceToggle.IsChoosen()).Text;
    }

    void OnClickViewChart() => BlackjackTrainerCllient.Popup<BlackjackTrainerPracticeSettingPanel>().ViewChart(Rules);
}
