using System.Diagnostics;
using Avalonia.Controls;
using Casino.Cards;

namespace Casino;

/// <summary>
/// What only the program itself can tell a measurement, one line each: when the first table is on screen, and how
/// long frames take while 24 cards turn and move. Then the table waits for a bet. Started by CASINO_MEASURE.
/// </summary>
sealed class Measurement
{
    const int CardCount = 24, Seconds = 5;

    readonly Window _window;
    readonly List<double> _frames = [];
    long _last;
    bool _isCounting = true;

    Measurement(Window window)
    {
        _window = window;
        Run.Current.Scenes.Changed += OnSceneChanged;
    }

    public static void StartIfWanted(Window window)
    {
        if (Environment.GetEnvironmentVariable("CASINO_MEASURE") is not null) _ = new Measurement(window);
    }

    void OnSceneChanged()
    {
        if (BaseGameScene.Instance is not { } table) return;
        // The first call comes before the table is drawn, the second after it.
        _window.RequestAnimationFrame(_ => _window.RequestAnimationFrame(_ =>
        {
            Console.WriteLine("table");
            table.Timeline.After(3, () => MoveCards(table));
        }));
    }

    void MoveCards(BaseGameScene table)
    {
        Card[] cards = [.. Enumerable.Range(0, CardCount).Select(table.Furniture.Cards.GetCard)];
        for (int i = 0; i < CardCount; i++) Move(cards[i], i, 0);
        _last = Stopwatch.GetTimestamp();
        _window.RequestAnimationFrame(CountFrame);
        table.Timeline.After(Seconds, () =>
        {
            foreach (var card in cards) card.IsVisible = false;
            _isCounting = false;
            _frames.Sort();
            Console.WriteLine($"frames {_frames.Count / (double)Seconds:0} {_frames[_frames.Count * 95 / 100]:0.0}");
        });
    }

    static void Move(Card card, int place, int turn)
    {
        card.Pose.TurnTo(turn % 2 * 20, 1);
        card.Pose.MoveTo(200 + (place + turn * 7) % 12 * 130, 200 + (place + turn * 5) % 4 * 180, 1, then: () => Move(card, place, turn + 1));
    }

    void CountFrame(TimeSpan _)
    {
        _frames.Add(Stopwatch.GetElapsedTime(_last).TotalMilliseconds);
        _last = Stopwatch.GetTimestamp();
        if (_isCounting) _window.RequestAnimationFrame(CountFrame);
    }
}
