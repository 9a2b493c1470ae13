/*
 * Pairs a caption with a drop-down and exposes the choice as an index, or as a yes or no where the
 * first entry means yes. The factory methods fix the wording and order of rules with two entries,
 * so their order carries the meaning: swapping two entries would invert the rule that is read
 * through IsOn.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>A rule's name with its drop-down.</summary>
public sealed class RuleChoice : DockPanel
{
    readonly TextBlock _name = new() { FontSize = 18, Foreground = Palette.Get("Ivory90"), VerticalAlignment = VerticalAlignment.Center };
    readonly DropDownPanelController _list = new() { Height = 40, HorizontalAlignment = HorizontalAlignment.Stretch };

    public RuleChoice(string name, params IReadOnlyList<string> entries)
    {
        (_name.Text, _name.Width, _list.ItemsSource) = (name, 256, entries);
        AutomationProperties.SetName(_list, name);
        // Passes the list's event on without its value; a listener reads Index or IsOn.
        _list.ValueChanged += _ => Chosen?.Invoke();
        Children.AddRange([_name, _list]);
    }

    /// <summary>The player has picked an entry.</summary>
    public event Action? Chosen;

    public int Index { get => _list.GetCurrentIndex(); set => _list.SetCurrentIndex(value); }

    /// <summary>For a rule of two entries: the first is chosen.</summary>
    public bool IsOn { get => Index == 0; set => Index = value ? 0 : 1; }

    public static RuleChoice Soft17() => new("Soft 17", "Dealer Hit", "Dealer Stand");

    public static RuleChoice DoubleAfterSplit() => new("Double after split", "Allowed", "Not Allowed");

    public static RuleChoice Peek() => new("Peek", "Dealer peek for blackjack", "No peek/ No hole card (European style)");

    /// <summary>For a narrow column.</summary>
    public void PutNameAbove()
    {
        // A DockPanel docks to the left by default, which puts the name beside the list.
        SetDock(_name, Dock.Top);
        (_name.FontSize, _name.Height, _name.HorizontalAlignment) = (16, 24, HorizontalAlignment.Left);
    }
}
