using Avalonia;
using Avalonia.Media;

namespace Casino.Games.HorseRace;

/// <summary>One lane. It tells its horse's odds before the race, is turf during it, and is lit or dark afterwards.</summary>
public sealed partial class HorseRaceLineTrack : BaseUiController
{
    public HorseRaceLineTrack() => InitializeComponent();

    double FadeTime => .5 * Speed;

    public void WritePayout(int count) =>
        (CountText.Text, PayoutText.Text) = ($"Suit appear : {count}", $"Payout: {HorseRaceServer.GetPayoutOfCount(count)}:1");

    public void ShowPayout(bool isShown) => Timeline.Fade(OddsLabel, isShown ? 1 : 0, FadeTime);

    /// <summary>The turf rolls out from the start to the finish.</summary>
    public void AnimFirstStart(double delay)
    {
        RollOut(0);
        Timeline.Fade(Grass, 1, FadeTime, delay);
        Timeline.Tween(FadeTime, RollOut, delay: delay + FadeTime / 2);

        void RollOut(double part) => Grass.Clip = new RectangleGeometry(new Rect(0, 0, Width * part, Height));
    }

    public void ShowResult(bool isWinner) => Timeline.Fade(isWinner ? Won : Blackout, 1, FadeTime);

    public void ReStart()
    {
        foreach (var layer in (Visual[])[Grass, Blackout, Won]) Timeline.Fade(layer, 0, FadeTime);
    }
}
