/*
 * Slides a page with the pot, the prizes and the best hand in and out. BaseJackpotPanelController
 * fills it, passes later pot values on and chooses between Show and Hide by IsOpen. Both end in
 * Move, which shifts the page between 0 and Away. IsOpen changes at once, while IsVisible falls
 * only when the page has slid out.
 */
using Avalonia;
using Avalonia.Media;

namespace Casino.Table.Jackpot;

/// <summary>The jackpot's rules, a page at the table's right edge. Play goes on beside it.</summary>
public sealed partial class JackpotRules : SceneControl
{
    const double TimeMove = .22, Away = 420;

    /// <summary>Figures without a word behind them end where the column ends.</summary>
    static readonly Thickness _noUnit = new(0, 0, -5, 0);

    readonly TranslateTransform _place = new();

    public JackpotRules() : base(TimeBase.Real)
    {
        InitializeComponent();
        Page.RenderTransform = _place;
        Page.CloseRequested += (_, _) => Hide();
    }

    public bool IsOpen { get; private set; }

    public string Value
    {
        set => ValueText.Text = value;
    }

    public void Show(string rule, IEnumerable<JackpotPrize> prizes, IReadOnlyList<int> bestHand)
    {
        BestHand.Cards = bestHand;
        RuleText.Text = rule;
        Growth.Text = "Every hand costs 2 chips more. They go into the jackpot, which all players share."
            + (BaseSettingPanel.Instance?.Options.Contains(SettingList.JackPot) == true ? " You can leave it out in the settings." : "");
        Prizes.Children.Clear();
        foreach (var prize in prizes)
            Prizes.Children.Add(new PayoutRow { Text = prize.Name, Figure = prize.Amount, Height = 35, FontSize = 17, Margin = _noUnit });
        // A page still sliding out is visible and turns round from where it is; a hidden one
        // starts at 420.
        double from = IsVisible ? _place.X : Away;
        IsOpen = IsVisible = true;
        Move(from, 0);
    }

    public void Hide()
    {
        IsOpen = false;
        Move(_place.X, Away, () => IsVisible = false);
    }

    public override bool GoBack()
    {
        if (!IsOpen) return false;
        Hide();
        return true;
    }

    void Move(double from, double to, Action? then = null)
    {
        // Ends a slide under way, so that two tweens don't both set X and an earlier Hide can't
        // make a reopened page invisible.
        Timeline.Stop();
        Timeline.Tween(TimeMove, p => _place.X = from + (to - from) * p, then: then);
    }
}
