using static Platform.Time.Wait;

namespace Casino.Games.HorseRace;

// What moves on the track: aces and horses, the suits of the start cards, the cards of the race.
public sealed partial class HorseRaceClient
{
    const double TimeShowCard = .3;

    /// <summary>Where a suit lands: right of its horse's odds.</summary>
    const double IconLandsAt = 740;

    readonly Horse[] _horses = [.. HorseRaceServer.Horses.Select(suit => new Horse(suit))];
    Sequence? _iconFlights;

    double TimeMove => Speed * Cards.TimeCardMove;

    /// <summary>Each ace is dealt to its lane, and its horse comes out of it.</summary>
    IEnumerable<Wait> AnimFirstStart()
    {
        foreach (var suit in HorseRaceServer.Horses)
        {
            var horse = _horses[(int)suit];
            Aces.Add((int)suit, isFaceUp: true);
            horse.Pose.Place(Aces.Centre.X, Track.PlaceOf(suit, 0).Y);
            Timeline.After(TimeMove + Speed * TimeShowCard, () =>
            {
                horse.Pose.FadeTo(1, TimeMove);
                horse.RunTo(Track.PlaceOf(suit, 0).X, TimeMove);
            });
            yield return Seconds(TimeMove / 2);
        }
    }

    /// <summary>The suit of each start card flies to its lane; the first to land there brings the final odds.</summary>
    IEnumerable<Wait> AnimIcons(HorseRaceDeal race, Action then)
    {
        foreach (var lane in Track.Lanes)
        {
            lane.WritePayout(0);
            lane.ShowPayout(true);
        }
        foreach (var (index, card) in race.StartCards.Index())
        {
            var (suit, place) = (CardUtils.GetCardSuit(card), StartCards.PlaceOf(index));
            Icon.ShowAt(suit, place);
            Icon.Pose.MoveTo(place.X, place.Y - 50, .5 * Speed);
            StartCards[index].DoBlackoutEffect(true);
            yield return Pause(.76);
            Icon.Pose.MoveTo(IconLandsAt, Track.PlaceOf(suit, 0).Y, .5 * Speed);
            yield return Pause(.5);
            Icon.Pose.FadeTo(0, .3 * Speed);
            yield return Pause(.3);
            Icon.IsVisible = false;
            Track[suit].WritePayout(race.CountStartCards(suit));
        }
        then();
    }

    /// <summary>Ends the flights, and writes all odds at once.</summary>
    void ShowPayoutInfo(HorseRaceDeal race)
    {
        _iconFlights?.Stop();
        Icon.IsVisible = false;
        foreach (var suit in HorseRaceServer.Horses) Track[suit].WritePayout(race.CountStartCards(suit));
    }

    /// <summary>A card is turned on its way to the next square of its suit, and the horse gallops onto it.</summary>
    /// <param name="count">The cards of its suit in this race so far, itself included.</param>
    IEnumerable<Wait> AnimDealCardRace(int id, int count)
    {
        var suit = CardUtils.GetCardSuit(id);
        var square = Track.PlaceOf(suit, count);
        var card = Cards.GetCard(id);
        card.MoveToPos(RaceDock, TimeMove * .7); // it swings on to its square before it gets there
        card.AnimFlipCard();
        yield return Seconds(TimeMove * .4);
        card.GlideTo(square, TimeMove * .6);
        yield return Seconds(TimeMove * .6);
        _horses[(int)suit].RunTo(square.X, TimeMove);
        card.Pose.FadeTo(0, TimeMove * .3, delay: TimeMove * .7);
        yield return Seconds(TimeMove);
        Cards.Remove(card);
    }

    void ShowWinLose(CardSuit winningSuit)
    {
        Track.ShowWinnerHorse(winningSuit);
        foreach (var suit in HorseRaceServer.Horses.Where(suit => suit != winningSuit))
        {
            Aces[(int)suit].DoBlackoutEffect(true);
            _horses[(int)suit].Darken(.5, TimeMove);
        }
    }

    /// <summary>The horses turn round and run home, one after the other, at one pace whatever the speed.</summary>
    IEnumerable<Wait> AnimBackToStart()
    {
        Cards.ResetHightLight();
        foreach (var horse in _horses) horse.Darken(0, Cards.TimeCardMove);
        foreach (var suit in HorseRaceServer.Horses)
        {
            var horse = _horses[(int)suit];
            double home = Track.PlaceOf(suit, 0).X;
            if (horse.Pose.X > home) horse.RunTo(home, 2 * Cards.TimeCardMove);
            yield return Seconds(Cards.TimeCardMove / 2);
        }
    }
}
