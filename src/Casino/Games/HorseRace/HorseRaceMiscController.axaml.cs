using Avalonia;

namespace Casino.Games.HorseRace;

/// <summary>The track: four lanes and the finish line.</summary>
public sealed partial class HorseRaceMiscController : BaseUiController
{
    /// <summary>Where a horse stands before and after its race, from the left end of its lane.</summary>
    const double Home = 84, Finish = 1146;

    public HorseRaceMiscController() => InitializeComponent();

    public HorseRaceLineTrack this[CardSuit suit] => (HorseRaceLineTrack)LaneList.Children[(int)suit];

    public IEnumerable<HorseRaceLineTrack> Lanes => LaneList.Children.Cast<HorseRaceLineTrack>();

    /// <summary>Where a horse stands when so many cards of its suit have been turned in the race.</summary>
    public Place PlaceOf(CardSuit suit, int cards)
    {
        double along = cards switch { 0 => Home, HorseRaceServer.CardsToWin => Finish, _ => Turf.FirstSquare + (cards - 1) * Turf.Square };
        var point = FramePanel.GetAt(this)!.Value + new Point(along, ((int)suit + .5) * this[suit].Height);
        return new Place { X = point.X, Y = point.Y, CardWidth = 96 };
    }

    public void AnimShowLine()
    {
        foreach (var (index, lane) in Lanes.Index()) lane.AnimFirstStart(delay: index * .25 * Speed);
        Timeline.Fade(FinishLine, 1, 2.3 * Speed, delay: .25 * Speed);
    }

    public void ShowWinnerHorse(CardSuit suit)
    {
        foreach (var lane in Lanes) lane.ShowResult(isWinner: lane == this[suit]);
    }

    public void Reset()
    {
        foreach (var lane in Lanes) lane.ReStart();
        Timeline.Fade(FinishLine, 0, .5 * Speed);
    }
}
