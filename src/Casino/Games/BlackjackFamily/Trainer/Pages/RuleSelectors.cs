/*
 * Turns five drop-downs into one rules record and back. Entries are matched to rules by position,
 * and a change in any drop-down is passed on as one event, after which a listener reads Rules as a
 * whole.
 */
using Avalonia.Controls;
using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>The five rules that choose a strategy table, one below the other.</summary>
public sealed class RuleSelectors : StackPanel
{
    readonly RuleChoice _decks = new("Decks", "1", "2", "4 or more"), _soft17 = RuleChoice.Soft17(), _double = RuleChoice.DoubleAfterSplit(), _peek = RuleChoice.Peek();
    /// <summary>
    /// The position of an entry is the SurrenderKind itself, 0 to 2, so the order must stay.
    /// </summary>
    readonly RuleChoice _surrender = new("Surrender", "Not Allowed", "Allowed with any dealer up card", "Allowed on a dealer 2 through 10");

    public RuleSelectors()
    {
        Children.AddRange([_decks, _soft17, _double, _surrender, _peek]);
        // Choices looks through Children, so they must be added first.
        foreach (var choice in Choices) choice.Chosen += () => Changed?.Invoke();
    }

    /// <summary>The player has changed a rule.</summary>
    public event Action? Changed;

    public IEnumerable<RuleChoice> Choices => Children.OfType<RuleChoice>();

    public BlackjackTrainerRules Rules
    {
        get => new(BlackjackTrainerRules.Decks[_decks.Index], _soft17.IsOn, _double.IsOn, _surrender.Index, _peek.IsOn);
        set
        {
            // Position 2 stands for a Deck of 4. A Deck outside 1, 2 and 4 gives -1, so such rules
            // need Charted first.
            _decks.Index = BlackjackTrainerRules.Decks.ToList().IndexOf(value.Deck);
            (_soft17.IsOn, _double.IsOn, _surrender.Index, _peek.IsOn) = (value.Hit17, value.AllowDouble, value.SurrenderKind, value.PeekBlackjack);
        }
    }
}
