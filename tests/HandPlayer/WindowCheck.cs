using Avalonia;
using Casino;

namespace HandPlayer;

/// <summary>
/// Plays in a real window. A player without a screen plays the same hand beside it: from there it is known where a
/// button lies, when it can be pressed and how many chips are left.
/// </summary>
public static class WindowCheck
{
    /// <summary>Seconds that the real program may be behind.</summary>
    const double Margin = 1;

    const string Twice = " twice", Held = " by held Enter";

    /// <summary>An ante that is folded costs the same whatever the cards are.</summary>
    static readonly string[] _hand = ["chip-10", "chip-5", "OK", "No Bonus", "No C5", "Fold"];

    static readonly string[] _hastyHand = ["chip-5", "Clear" + Twice, "chip-10" + Twice, "OK" + Held, "No Bonus", "No C5", "Fold"];

    /// <summary>Runs all checks and tells how they went. True when every one has passed.</summary>
    public static bool Run()
    {
        string home = Directory.CreateTempSubdirectory("casino-window-").FullName;
        SilencePrompts(home);
        decimal left = 0;
        int passed = 0, failed = 0;
        void Check(string what, Action check)
        {
            try
            {
                check();
                Console.WriteLine($"passed: {what}");
                passed++;
            }
            catch (HandFailure e)
            {
                Console.WriteLine($"FAILED: {what}: {e.Message}");
                failed++;
            }
        }

        Check("a hand is played, and the closed window leaves its chips", () =>
        {
            using var window = new RealWindow(home);
            left = Headless.Run(() => PlayHand(window, _hand));
            Expect(0, window.Close(), "exit code");
            Expect(left, ChipsIn(home), "chips");
        });
        Check("started again, the program goes on with them and ends on a signal", () =>
        {
            using var window = new RealWindow(home);
            left -= 2345 - Headless.Run(() => PlayHand(window, _hand));
            Expect(0, window.Terminate(), "exit code");
            Expect(left, ChipsIn(home), "chips");
        });
        Check("a double click and a held key press one button, but two quick taps lay two chips", () =>
        {
            using var window = new RealWindow(home);
            left -= 2345 - Headless.Run(() => PlayHand(window, _hastyHand));
            Expect(0, window.Close(), "exit code");
            Expect(left, ChipsIn(home), "chips");
        });
        Check("a second copy says that it is one, and ends", () =>
        {
            using var window = new RealWindow(home);
            using var second = new RealWindow(home);
            second.Wait(Margin);
            second.Click(new Point(second.Size.Width / 2, second.Size.Height - 60)); // its OK
            Expect(1, second.WaitForEnd(), "exit code");
            Expect(0, window.Close(), "exit code");
        });
        Directory.Delete(home, recursive: true);
        Console.WriteLine($"{passed} passed, {failed} failed");
        return failed == 0;
    }

    /// <summary>Plays the hand on both sides and tells what is left of a new player's chips.</summary>
    static decimal PlayHand(RealWindow window, string[] hand)
    {
        using var twin = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        twin.Open("Velmaro");
        window.Wait(2 * Margin);
        foreach (string step in hand)
        {
            string name = step.Replace(Twice, "").Replace(Held, "");
            double before = twin.Run.Clock.RealTime;
            var place = twin.Find(name);
            window.Wait(twin.Run.Clock.RealTime - before + Margin);
            if (step == name + Held) window.Hold("Return");
            else window.Click(new Point(place.X * window.Size.Width, place.Y * window.Size.Height), step == name ? 1 : 2);
            twin.Tap(name);
            if (step == name + Twice && twin.Screen.Find(name).Any()) twin.Tap(name);
        }
        double folded = twin.Run.Clock.RealTime;
        twin.Find("Rebet");
        window.Wait(twin.Run.Clock.RealTime - folded + Margin);
        return UserController.GetInstance().BankRoll;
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
        if (!Equals(wanted, found)) throw new HandFailure($"{what}: expected {wanted}, found {found}");
    }
}
