/*
 * Shows one line below a hand, either a word or the point total, with a mark for win or loss at
 * its right. PlayerHand fills it after a card or a surrender, and PlayerHands lights or dims it as
 * the turn moves on. The fade-in works on the two texts, the dimming on the panel round them, so
 * both can run at once without overwriting each other's opacity.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>The label below one of the player's hands: its total or a word, and a mark where it has a result of its own.</summary>
public sealed class Spanish21BetInfoPanel : BaseUiController
{
    const double TimeFadeIn = .3, TimeDim = .52, Quiet = .62;

    readonly TextBlock _total = new() { FontSize = 36, FontWeight = FontWeight.SemiBold, VerticalAlignment = VerticalAlignment.Center };
    readonly SerifText _word = new() { FontSize = 28, VerticalAlignment = VerticalAlignment.Center };
    readonly Mark _mark = new();
    readonly Panel _score;
    Tween? _dimming;

    public Spanish21BetInfoPanel()
    {
        IsVisible = IsHitTestVisible = false;
        _score = new Panel { Children = { _total, _word } };
        Content = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 14, Children = { _score, _mark } };
    }

    public void Show(BlackjackHandRank rank) => Show(BlackjackCaptions.WordFor(rank), rank.Point);

    /// <summary>A word in place of the total: "Surrender", "Rescue".</summary>
    public void ShowRawString(string word) => Show(word, 0);

    public void ShowWinLose(BlackjackResult result)
    {
        _mark.Show(result.ToCompareResult());
        Timeline.Tween(TimeFadeIn * Speed, p => _mark.Opacity = p);
    }

    public void ShowActivePot() => Light("GoldSelected", 1);

    public void ShowInactive() => Light("Ivory", Quiet);

    /// <summary>As it is while no hand is in play.</summary>
    public void ShowPlain() => Light("Ivory", 1);

    public void Hide()
    {
        // Hiding comes first: Light glides only on a visible label, so the plain look is set at
        // once and no tween runs on unseen.
        IsVisible = false;
        _mark.Dissmiss();
        ShowPlain();
    }

    /// <summary>
    /// A null word shows the points; with a word they are hidden, which is why ShowRawString can
    /// pass 0.
    /// </summary>
    void Show(string? word, int point)
    {
        (_word.Text, _word.IsVisible) = (word ?? "", word is not null);
        (_total.Text, _total.IsVisible) = ($"{point}", word is null);
        IsVisible = true;
        Timeline.Tween(TimeFadeIn * Speed, p => _word.Opacity = _total.Opacity = p);
    }

    void Light(string colour, double strength)
    {
        _total.Foreground = _word.Foreground = Palette.Get(colour);
        // Starting from the present opacity lets an interrupted glide go on without a jump: from
        // .62 to 1, half-way gives .81.
        double from = _score.Opacity;
        _dimming?.Stop();
        if (IsVisible) _dimming = Timeline.Tween(TimeDim * Speed, p => _score.Opacity = from + (strength - from) * p);
        else _score.Opacity = strength;
    }
}
