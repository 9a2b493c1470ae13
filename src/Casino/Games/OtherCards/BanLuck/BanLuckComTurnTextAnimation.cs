/*
 * Writes "Waiting" with zero to three dots in a loop that lasts as long as the control is visible.
 */
namespace Casino.Games.OtherCards.BanLuck;

/// <summary>"Waiting" with dots that come and go, while the seats play.</summary>
public sealed class BanLuckComTurnTextAnimation : BaseUiController
{
    const string DefaultText = "Waiting";
    const double BetweenDots = .25;

    readonly SerifText _text = new() { FontSize = 28, Foreground = Palette.Get("IvoryQuiet") };

    public BanLuckComTurnTextAnimation()
    {
        IsVisible = IsHitTestVisible = false;
        Content = _text;
    }

    public void AnimWaiting()
    {
        Timeline.Stop();
        IsVisible = true;
        Play(AnimateWaitingPlayer());
    }

    /// <summary>
    /// Hiding is also the stop signal: the loop tests IsVisible after its current wait and then
    /// ends.
    /// </summary>
    public void Dismiss() => IsVisible = false;

    IEnumerable<Wait> AnimateWaitingPlayer()
    {
        // The remainder takes the dots through 0, 1, 2, 3 and back to 0.
        for (int dots = 0; IsVisible; dots = (dots + 1) % 4)
        {
            _text.Text = DefaultText + new string('.', dots);
            yield return Wait.Seconds(BetweenDots / Speed);
        }
    }
}
