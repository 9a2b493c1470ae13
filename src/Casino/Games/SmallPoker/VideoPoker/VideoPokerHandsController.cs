using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>One way to lay the table: so many hands in the order of play, the front one first.</summary>
public sealed class VideoPokerHandsController : Panel
{
    public VideoPokerHandsController() => IsVisible = false;

    /// <summary>The lowest baseline of the rule line.</summary>
    public double RuleLineAt { get; set; } = 654;

    public double RuleLineRadius { get; set; } = 9000;

    /// <summary>From the middle of the front hand to that of the Win panel; the Bet panel lies opposite.</summary>
    public double PanelsAside { get; set; } = 598;

    public IReadOnlyList<VideoPokerCardHand> Hands => field ??= [.. Children.Cast<VideoPokerCardHand>()];

    public VideoPokerCardHand Front => Hands[0];

    public Point BetAt => Front.Centre - new Point(PanelsAside, 0);

    public Point WinAt => Front.Centre + new Point(PanelsAside, 0);

    public void Reset()
    {
        foreach (var hand in Hands) hand.Reset();
    }

    /// <summary>Holds a card of the front hand or lets it go. A held card shows in every hand.</summary>
    public void ToggleHold(int place)
    {
        bool isHeld = Front.ToggleHold(place);
        foreach (var hand in Hands.Skip(1))
        {
            if (isHeld) hand.SetCardAtIndex(place, Front[place].ID, willPlaySound: false);
            else hand.FoldCardAtIndex(place);
        }
    }
}
