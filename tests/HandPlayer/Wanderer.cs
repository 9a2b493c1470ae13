using System.Globalization;
using Avalonia.Controls;
using Avalonia.Input;
using Casino;

namespace HandPlayer;

/// <summary>Presses whatever can be pressed, by chance, and watches what must always be so.</summary>
public sealed class Wanderer
{
    /// <summary>Seconds after which a table in which nothing can be pressed counts as stuck.</summary>
    const double Stuck = 120;

    /// <summary>Seconds that a display takes to count to a new amount.</summary>
    const double CountingTime = 1.5;

    static readonly PhysicalKey[] _keys = [PhysicalKey.Enter, PhysicalKey.Escape, PhysicalKey.Tab, PhysicalKey.Space];

    readonly Player _player;
    readonly RandomSource _chance;
    readonly List<string> _steps = [];
    double _pause;

    Wanderer(Player player, int seed) => (_player, _chance) = (player, new RandomSource(seed));

    /// <summary>Wanders about a table for some minutes of its own time and tells how often it pressed something.</summary>
    /// <exception cref="HandFailure">Something went wrong; the message ends with the steps that led there, as a hand file.</exception>
    public static string Wander(string scene, int seed, double minutes) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        var wanderer = new Wanderer(player, seed);
        try
        {
            player.Open(scene);
            wanderer.Wander(scene, minutes * 60);
            return $"{scene}: {wanderer._steps.Count} presses in {minutes} minutes";
        }
        catch (Exception e)
        {
            string picture = Path.GetFullPath($"wander-{scene}-{seed}.png");
            player.SavePicture(picture);
            throw new HandFailure($"{scene}, seed {seed}: {(e is HandFailure ? e.Message : e)}\nPicture: {picture}\nopen {scene}\n{string.Join('\n', wanderer._steps)}", e);
        }
    });

    void Wander(string scene, double seconds)
    {
        double end = _player.Run.Clock.RealTime + seconds, lastPress = _player.Run.Clock.RealTime;
        while (_player.Run.Clock.RealTime < end)
        {
            double pause = Math.Round(.1 + 3 * Math.Pow(_chance.Fraction(), 2), 1);
            _pause += pause;
            _player.Wait(pause);
            ComeBackTo(scene);
            if (Press()) lastPress = _player.Run.Clock.RealTime;
            if (_player.Run.Clock.RealTime - lastPress > Stuck) throw new HandFailure("For two minutes nothing could be pressed.");
            if (UserController.GetInstance().BankRoll < 0) throw new HandFailure($"The bankroll is {UserController.GetInstance().BankRoll}.");
            CheckMoney();
        }
    }

    /// <summary>The chooser leads to other tables; the time is meant for this one.</summary>
    void ComeBackTo(string scene)
    {
        if (MySceneManager.GetCurrentSceneName() == scene) return;
        Note($"open {scene}");
        _player.Open(scene);
    }

    /// <summary>Between two hands the money shown and the money on the table are the money held.</summary>
    void CheckMoney()
    {
        if (Differences() is null) return;
        _player.Wait(CountingTime);
        _pause += CountingTime;
        if (Differences() is { } difference) throw new HandFailure(difference);
    }

    static string? Differences()
    {
        if (BaseGameScene.Instance is not { IsGamePlaying: false, Furniture: var furniture }) return null;
        if (DialogManager.GetInstance().Top is not null) return null; // the table learns of a refill when its dialog closes
        decimal shown = furniture.MoneyPanel.GetCurrentBetMoney(), bet = furniture.Spots.Sum(spot => spot.Amount), held = UserController.GetInstance().BankRoll;
        return shown + bet == held ? null : $"{shown} chips are shown and {bet} lie on the table, but {held} are held.";
    }

    bool Press()
    {
        _player.Draw();
        _player.CheckLayout();
        Control[] controls = [.. _player.Screen.Pressables.Where(control => control.IsEffectivelyEnabled && _player.Screen.IsReachable(control))];
        if (controls.Length == 0) return false;
        int choice = _chance.Number(0, controls.Length + 1);
        if (choice < controls.Length)
        {
            Note($"tap {Screen.Describe(controls[choice])}");
            _player.Click(controls[choice]);
        }
        else
        {
            var key = _keys[_chance.Number(0, _keys.Length)];
            Note($"press {key}");
            _player.Press(key);
        }
        return true;
    }

    void Note(string step)
    {
        _steps.Add(string.Create(CultureInfo.InvariantCulture, $"wait {_pause:0.0}\n{step}"));
        _pause = 0;
    }
}
