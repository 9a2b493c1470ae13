/*
 * Plays the steps of a hand file one after another on a Player and checks what the program shows,
 * sounds and stores. The constructor searches the file first, since some settings must be known
 * before the player exists. Each step then goes to a switch that picks the action by command and
 * number of words. A step that throws ends the hand, and Explain adds what was on screen to the
 * report. All of it runs inside Headless.Run.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Input;
using Casino;
using Casino.Games.SlotMachine;

namespace HandPlayer;

/// <summary>Plays a hand file against the real program.</summary>
public sealed class Hand : IDisposable
{
    /// <summary>Every hand sees the same chance.</summary>
    public const int Seed = 1;

    readonly HandFile _file;
    readonly string? _pictures;
    /// <summary>
    /// Null unless the file has a restart step. The hand makes this folder itself and deletes it in
    /// Dispose.
    /// </summary>
    readonly string? _home;
    readonly Player _player;

    /// <param name="file">The hand.</param>
    /// <param name="pictures">The folder that its pictures go to; without one they are not taken.</param>
    internal Hand(HandFile file, string? pictures)
    {
        (_file, _pictures) = (file, pictures);
        // A restart step has no words, so Find gives an empty text for it and null only when there
        // is no such step. That is why the test is for null.
        if (file.Find("restart") is not null) _home = Directory.CreateTempSubdirectory("casino-hand-").FullName;
        // Find looks at the first step of a command, so in a file with two open steps the first
        // decides about the tools and the single game.
        _player = new Player(new RunSettings
        {
            Home = _home,
            Seed = Seed,
            HasSound = false,
            Tools = file.Find("open") == Casino.Tools.TestScene.SceneName ? new() : null,
            HasPrompts = file.Find("prompts") == "on",
            SingleGame = file.Find("edition") == "single" ? Utility.GetGameTypeFromSceneName(file.Find("open") ?? "") : null,
        });
    }

    internal Player Player => _player;

    /// <exception cref="HandFailure">A step failed; the message names it.</exception>
    public static void Play(HandFile file, string? pictures) => Headless.Run(() =>
    {
        // Explain runs while the hand is still alive; the player is disposed of only when the
        // failure leaves this block.
        using var hand = new Hand(file, pictures);
        hand.Play();
    });

    public void Dispose()
    {
        // The player goes first, since its home is the folder that is deleted next.
        _player.Dispose();
        if (_home is not null) Directory.Delete(_home, recursive: true);
    }

    void Play()
    {
        foreach (var step in _file.Steps)
        {
            try { Play(step); }
            catch (Exception e)
            {
                throw new HandFailure($"{_file.Path}:{step.Line}: {step}\n{Explain(e, $"{Path.GetFileNameWithoutExtension(_file.Path)}-line-{step.Line}")}", e);
            }
        }
    }

    /// <summary>Tells what went wrong and what could be pressed then, and leaves a picture of it.</summary>
    internal string Explain(Exception failure, string pictureName)
    {
        // The message of a HandFailure is enough by itself; any other exception keeps its type and
        // stack trace.
        string reason = failure is HandFailure ? failure.Message : failure.ToString();
        if (!_player.Window.IsVisible) return reason;
        // An exception in this block is swallowed only when the failure to explain was no
        // HandFailure; otherwise it goes on to the caller.
        try
        {
            _player.Draw();
            var names = _player.Screen.Pressables.Where(_player.Screen.IsReachable).Select(Screen.Describe).Distinct();
            reason += $"\nTo be pressed: {string.Join(", ", names)}";
            // Without a picture folder, the picture still goes to one beside the program, named
            // after the first scene opened.
            string folder = _pictures ?? Path.Combine(AppContext.BaseDirectory, "pictures", _file.Find("open") ?? "");
            string picture = Path.GetFullPath(Path.Combine(folder, $"{pictureName}.png"));
            _player.SavePicture(picture);
            return $"{reason}\nPicture: {picture}";
        }
        catch (Exception) when (failure is not HandFailure)
        {
            return reason; // what has thrown once may throw again when it is drawn
        }
    }

    internal void Play(HandStep step)
    {
        // The patterns count the words too: drag with five words goes between two points, with
        // three between two named things. A known command with a wrong count ends in the default
        // case.
        switch (step.Command, step.Words)
        {
            case ("edition" or "prompts", [_]): break; // read before the start
            case ("chips", [var amount]): SetChips(Number(amount)); break;
            case ("pref", [var key, var value]): SetPreference(key.Text, value); break;
            // ValueOf chooses the type: true becomes a bool and 12 a long, while 0.5 and
            // everything quoted stay text.
            case ("remote", [var path, var value]): _player.Run.Tree.Write($"{ServerDataKey.Production}/{path.Text}", ValueOf(value)); break;
            case ("now", [var time]): _player.Time.Set(DateTime.Parse(time.Text, CultureInfo.InvariantCulture)); break;
            // Read turns rank and suit into one number: As gives 0 * 4 + 0 = 0, 9h gives 8 * 4 + 3
            // = 35.
            case ("cards", _): _player.Run.Chance.NextCards(step.Words.Select(word => CardWord.Read(word.Text))); break;
            case ("numbers", _): _player.Run.Chance.NextNumbers(step.Words.Select(word => (int)Number(word))); break;
            case ("open", [var scene]): _player.Open(scene.Text); break;
            case ("window", [var width, var height]): _player.Resize((double)Number(width), (double)Number(height)); break;
            case ("restart", []): _player.Restart(); break;
            // Takes all words joined by single spaces, so a caption of two words needs no quotes
            // here, as it does for see or type.
            case ("tap", [_, ..]): _player.Tap(step.Text); break;
            case ("click", [var x, var y]): _player.Click(PointAt(x, y)); break;
            case ("drag", [var x, var y, { Text: "to" }, var endX, var endY]): _player.Drag(PointAt(x, y), PointAt(endX, endY)); break;
            case ("refills", [var count]): SetRefills((int)Number(count)); break;
            case ("press", [var key]): _player.Press(Enum.Parse<PhysicalKey>(key.Text)); break;
            case ("type", [var text]): _player.Type(text.Text); break;
            case ("drag", [var what, { Text: "to" }, var target]): _player.Drag(what.Text, target.Text); break;
            case ("slide", [var slider, var amount]): _player.Slide(slider.Text, Number(amount)); break;
            case ("wait", [var seconds]): _player.Wait((double)Number(seconds)); break;
            case ("see", [var text]): See(text.Text, true); break;
            case ("unseen", [var text]): See(text.Text, false); break;
            case ("hear", [var sound]): Hear(sound.Text); break;
            // Passes only if nothing was heard since the list was last emptied, and empties it
            // again.
            case ("expect", [{ Text: "silence" }]): Expect("", TakeHeard()); break;
            case ("picture", [var file]): SavePicture(file.Text); break;
            case ("expect", [{ Text: "chips" }, var amount]): Expect(Number(amount), UserController.GetInstance().BankRoll); break;
            case ("expect", [{ Text: "total" }, var amount]): Expect(Number(amount), UserController.GetInstance().Money); break;
            case ("expect", [{ Text: "pref" }, var key, var value]): Expect(value.Text, PreferenceOf(key.Text)); break;
            default: throw new HandFailure("There is no such step.");
        }
    }

    static void SetChips(decimal amount)
    {
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserMoney, amount);
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserBankRoll, amount);
    }

    /// <summary>A daily award that is due comes first: a second after a table opens it would restore the refills.</summary>
    static void SetRefills(int count)
    {
        SlotMachineTimeCounter.CheckAndReward();
        UserController.GetInstance().TimeRefillMoney = count;
    }

    void SetPreference(string key, HandWord value)
    {
        // The way a value is written decides its stored type: 5 is an int, 0.5 a float, "5" in
        // quotes a text. A whole number too large for an int becomes a float.
        var store = _player.Run.Preferences;
        if (value.IsQuoted) store.Set(key, value.Text);
        else if (int.TryParse(value.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole)) store.Set(key, whole);
        else if (float.TryParse(value.Text, CultureInfo.InvariantCulture, out float fraction)) store.Set(key, fraction);
        else store.Set(key, value.Text);
    }

    /// <summary>A value as the shared tree holds it.</summary>
    static object ValueOf(HandWord word) =>
        word.IsQuoted ? word.Text
        : bool.TryParse(word.Text, out bool truth) ? truth
        : long.TryParse(word.Text, CultureInfo.InvariantCulture, out long number) ? number
        : word.Text;

    string PreferenceOf(string key)
    {
        var store = _player.Run.Preferences;
        // Tries int, float and text in turn, each with a default that stands for not found. A key
        // that none of them finds reads as nothing, which a hand can expect.
        if (store.Get(key, int.MinValue) is var whole and not int.MinValue) return whole.ToString(CultureInfo.InvariantCulture);
        if (store.Get(key, float.NaN) is var fraction && !float.IsNaN(fraction)) return fraction.ToString(CultureInfo.InvariantCulture);
        return store.Get(key, "nothing");
    }

    void See(string text, bool isWanted)
    {
        // Serves both see and unseen: it waits until the text's presence equals what is wanted, so
        // unseen is met by a text that was not there at all.
        if (_player.WaitUntil(() => _player.Screen.Shows(text) == isWanted)) return;
        throw new HandFailure($"{(isWanted ? "Never seen" : "Never gone")}. On screen: {string.Join(" | ", _player.Screen.Texts.Distinct())}");
    }

    void Hear(string sound)
    {
        if (!_player.WaitUntil(() => _player.Heard.Exists(heard => heard.Contains(sound, StringComparison.Ordinal)))) throw new HandFailure($"Never heard. Heard instead: {TakeHeard()}");
        // Drops every sound so far, not just the one found, so the next hear step needs a new
        // sound.
        TakeHeard();
    }

    /// <summary>What was heard since somebody last listened.</summary>
    string TakeHeard()
    {
        // Joined before the clearing, because it is the player's own list that is emptied.
        string heard = string.Join(", ", _player.Heard);
        _player.Heard.Clear();
        return heard;
    }

    void SavePicture(string file)
    {
        // Without a picture folder a picture step does nothing and still passes.
        if (_pictures is not null) _player.SavePicture(Path.Combine(_pictures, file));
    }

    /// <summary>
    /// Hand files give points in the screen's units; the product is what the player clicks.
    /// </summary>
    Point PointAt(HandWord x, HandWord y) => new Point((double)Number(x), (double)Number(y)) * _player.Screen.Unit;

    static void Expect<T>(T wanted, T found)
    {
        // Amounts are compared as decimals, by value: 40 equals 40.00.
        if (!Equals(wanted, found)) throw new HandFailure($"Expected {wanted}, found {found}.");
    }

    /// <summary>
    /// Thousands separators and signs are allowed, so 20,000 reads as 20000, but 1e3 is refused.
    /// Callers that need an int cut off the fraction with a cast.
    /// </summary>
    static decimal Number(HandWord word) => decimal.TryParse(word.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal number)
        ? number
        : throw new HandFailure($"{word.Text} is no number.");
}
