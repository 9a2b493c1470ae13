/*
 * Shows a row for each side bet with chips on it: its name, its stake and an empty cell for the
 * outcome. Show must come first, since it creates the cells that ShowResult later finds by spot
 * and fills in. DismissSoon then hides the panel after a delay that grows with the rows, so three
 * rows stay for 8 times Speed.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.PaiGow.Views;

/// <summary>Lists the side bets that the deal decides, and fills in what became of each.</summary>
public sealed class PaiGowSidebetPanel : BaseUiController
{
    readonly StackPanel _rows = new() { Margin = new Thickness(0, 7, 0, 9) };
    /// <summary>
    /// The outcome cell of each spot. Asking for a spot that never had a row throws.
    /// </summary>
    readonly Dictionary<BetSpot, TextBlock> _results = [];

    public PaiGowSidebetPanel()
    {
        Content = new SidePanel { Title = "Side bets", Classes = { "fixed" }, Width = 300, Content = _rows };
        IsVisible = false;
    }

    /// <summary>Spots without chips get no row.</summary>
    public void Show(params IReadOnlyList<BetSpot> spots)
    {
        // Ends what is still pending from the last round, such as a delayed dismissal that would
        // hide the new list.
        Timeline.Stop();
        _rows.Children.Clear();
        foreach (var spot in spots.Where(spot => spot.Amount > 0))
        {
            var stake = Cell(Utility.ConvertToKM(spot.Amount, false), HorizontalAlignment.Right, "IvoryQuiet");
            // The three cells share one panel and overlap, so this margin keeps the stake clear of
            // the outcome at the right edge.
            stake.Margin = new Thickness(0, 0, 86, 0);
            _results[spot] = Cell("", HorizontalAlignment.Right, "Ivory50");
            // Only the first line of the caption is used, to fit the single-line row.
            _rows.Children.Add(new Panel { Height = 39, Children = { Cell(spot.Caption.Split('\n')[0], HorizontalAlignment.Left, "Ivory90"), stake, _results[spot] } });
        }
        Utility.AnimFadeIn(this);
    }

    public void ShowResult(BetSpot spot, BetResult bet)
    {
        var text = _results[spot];
        if (bet.IsWin)
        {
            (text.FontSize, text.FontWeight, text.Foreground) = (19, FontWeight.SemiBold, Palette.Get("GoldSelected"));
            // A win counts up from zero to the amount won, while any other outcome fades in as one
            // word.
            Play(Utility.RunAnimMoney(text, 0, bet.Win, "+", "", Speed * .7));
            return;
        }
        (text.Text, text.Opacity) = ("Lose", 0);
        Timeline.Tween(Speed, p => text.Opacity = p);
    }

    /// <summary>Goes a while later, the later the more there is to read.</summary>
    public void DismissSoon() => Timeline.After(Speed * (5 + _rows.Children.Count), () => Utility.AnimHide(this));

    static TextBlock Cell(string text, HorizontalAlignment side, string colour) =>
        new() { Text = text, FontSize = 16.5, Foreground = Palette.Get(colour), HorizontalAlignment = side, VerticalAlignment = VerticalAlignment.Center };
}
