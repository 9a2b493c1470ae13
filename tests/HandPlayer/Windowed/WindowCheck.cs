/*
 * Drives the real program through four checks, three of which compare the chips it saves with what
 * they should be. Run hands each check to Passes, which makes and prepares a fresh folder, plays,
 * and turns a HandFailure into a failed check. That folder is all the steps share: SilencePrompts
 * and ChipsIn open it in this process, so they run only before a RealWindow has started on it or
 * after its program has ended.
 */
using Casino;
using Casino.Shell.Chooser;

namespace HandPlayer.Windowed;

/// <summary>Plays in a real window, with a real pointer and real keys.</summary>
public static class WindowCheck
{
    /// <summary>
    /// Staked beside the tapped chips and lost with a fold: after chip-10 and chip-5 a hand costs
    /// 10 + 5 + 2 = 17.
    /// </summary>
    const decimal JackpotBet = 2;

    /// <summary>A hand at three kinds of table: what begins it, and what is pressed for as long as it lasts.</summary>
    static readonly Dictionary<string, (string[] Opening, string? Going)> _hands = new()
    {
        [SceneName.Velmaro] = (["chip-10", "OK", "No Bonus", "No C5", "Bet"], "Check"),
        [SceneName.Baccarat] = (["Deal"], "Draw"),
        [SceneName.Sicbo] = (["BIG", "Start"], null),
    };

    /// <summary>Runs all checks and tells how they went. True when every one has passed.</summary>
    public static bool Run()
    {
        (string What, Action<string> Play)[] checks =
        [
            ("the chips are kept when the window is closed, and when a signal ends the program", KeepsChips),
            ("a double click and a held key press one button, but two quick taps lay two chips", BearsHaste),
            ("a second copy says that it is one, and ends", RefusesASecondCopy),
            ("the chooser opens every table, and three kinds of them deal a hand", OpensEveryTable),
        ];
        int failed = checks.Count(check => !Passes(check.What, check.Play));
        Console.WriteLine($"{checks.Length - failed} passed, {failed} failed");
        return failed == 0;
    }

    /// <summary>Each check is given the folder of a new player.</summary>
    static bool Passes(string what, Action<string> play)
    {
        string home = Directory.CreateTempSubdirectory("casino-window-").FullName, log = Path.Combine(home, "casino.log");
        string Logged() => File.Exists(log) ? File.ReadAllText(log) : "";
        try
        {
            SilencePrompts(home);
            play(home);
            // A check whose presses all went well still fails when the program has logged an
            // unhandled error.
            if (Logged().Contains("Unhandled error", StringComparison.Ordinal)) throw new HandFailure("The log tells of an error.");
            Console.WriteLine($"passed: {what}");
            return true;
        }
        catch (HandFailure e)
        {
            // The log must be read here, for the finally block deletes it with the folder.
            Console.WriteLine($"FAILED: {what}: {e.Message}\n{Logged()}");
            return false;
        }
        finally { Directory.Delete(home, recursive: true); }
    }

    static void KeepsChips(string home)
    {
        decimal chips = ChipsIn(home);
        // Both rounds use one folder, so the second starts from the chips the first has saved: 17
        // fewer after the close, 34 fewer after the signal.
        foreach (bool isClosed in (bool[])[true, false])
        {
            using var window = new RealWindow(home);
            foreach (string name in (string[])["chip-10", "chip-5", "OK"]) window.Tap(name);
            Fold(window);
            Expect(0, isClosed ? window.Close() : window.Terminate(), "exit code");
            Expect(chips -= 15 + JackpotBet, ChipsIn(home), "chips");
        }
    }

    static void BearsHaste(string home)
    {
        decimal chips = ChipsIn(home);
        using var window = new RealWindow(home);
        window.Tap("chip-5");
        window.Tap("Clear", times: 2);
        window.Tap("chip-10", times: 2);
        // Hold sends its key without looking for a button, so OK must be ready first.
        window.Find("OK");
        window.Hold("Return");
        Fold(window);
        Expect(0, window.Close(), "exit code");
        // The 5 was cleared and two taps on chip-10 make 20; with the jackpot bet the hand costs
        // 22.
        Expect(chips - 20 - JackpotBet, ChipsIn(home), "chips");
    }

    static void RefusesASecondCopy(string home)
    {
        using var window = new RealWindow(home);
        using var second = new RealWindow(home);
        Expect(1, second.Acknowledge(), "exit code");
        Expect(0, window.Close(), "exit code");
    }

    static void OpensEveryTable(string home)
    {
        using var window = new RealWindow(home);
        window.Find("chip-10");
        string first = window.Look().Scene;
        // False sorts before true, so the table that is already open comes last; opened first, the
        // wait for its scene would be over before anything had changed.
        foreach (var game in GameShelves.All.OrderBy(game => Utility.GetGameSceneNameFromGameType(game) == first))
        {
            string scene = Utility.GetGameSceneNameFromGameType(game);
            window.WaitUntil("the way to the chooser", () => ReachesGames(window));
            window.Tap("Games");
            window.Tap(Utility.GetGameNameFromGameType(game));
            window.WaitUntil($"the table {scene}", () => window.Look().Scene == scene);
            window.Wait(1); // a table asks its first question when it has been laid
            if (_hands.TryGetValue(scene, out var hand)) PlayHand(window, hand.Opening, hand.Going);
        }
        // What the hands win or lose depends on the cards, so the window's own count is taken
        // before closing and compared with the saved one.
        decimal chips = window.Look().Chips;
        Expect(0, window.Close(), "exit code");
        Expect(chips, ChipsIn(home), "chips");
    }

    /// <summary>Closes a dialog that is in the way.</summary>
    static bool ReachesGames(RealWindow window)
    {
        if (window.Look("Games").Place is not null) return true;
        window.Press("Escape");
        return false;
    }

    static void PlayHand(RealWindow window, string[] opening, string? going)
    {
        foreach (string name in opening) window.Tap(name);
        // HandsPlayed leaves out a hand still in play, so it rises above zero only when the first
        // hand at this table ends. Until then the going button is clicked whenever a look finds
        // it; where there is none, as at Sicbo, the loop just waits.
        window.WaitUntil("the end of the hand", () =>
        {
            var sight = window.Look(going ?? "");
            if (sight.Place is { } place) window.Click(place);
            return sight.HandsPlayed > 0;
        });
        Expect(null, window.Look().MoneyFault, "fault in the money");
    }

    /// <summary>An ante that is folded costs the same whatever the cards are.</summary>
    static void Fold(RealWindow window)
    {
        foreach (string name in (string[])["No Bonus", "No C5", "Fold"]) window.Tap(name);
        // Rebet shows that the hand is over, so callers close the window only after the fold.
        window.Find("Rebet");
    }

    /// <summary>The player has read the news and knows the other games, so nothing comes up over the table.</summary>
    static void SilencePrompts(string home)
    {
        using var run = new Run(new RunSettings { Home = home, HasSound = false });
        MyPlayerDataSaver.SetInt(PlayerPrefKey.AppVersionCode, GameSetting.currentAppVersionCode);
        UserController.GetInstance().SetDidPlayOtherGame();
    }

    static decimal ChipsIn(string home)
    {
        using var run = new Run(new RunSettings { Home = home, HasSound = false });
        return UserController.GetInstance().BankRoll;
    }

    static void Expect<T>(T wanted, T found, string what)
    {
        // This Equals also takes null, which is what PlayHand expects as the fault in the money.
        if (!Equals(wanted, found)) throw new HandFailure($"{what}: expected {wanted}, found {found}");
    }
}
