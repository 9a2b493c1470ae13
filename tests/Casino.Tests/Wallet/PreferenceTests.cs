/*
 * Tests that preferences last beyond a run, stay apart between editions and survive damage to the
 * file or to a single value. Start opens a run on the test's own temporary folder, so disposing
 * one run and starting another stands for a restart. Values go through the typed calls of
 * MyPlayerDataSaver, or through Preferences where a test needs to place a raw one. The folder is
 * deleted when the test ends.
 */
namespace Casino.Tests.Wallet;

public sealed class PreferenceTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("casino").FullName;

    public void Dispose() => Directory.Delete(_home, recursive: true);

    Run Start(GameType? singleGame = null) => new(new RunSettings { Home = _home, SingleGame = singleGame });

    [Fact]
    public void SavedPreferencesSurviveARestart()
    {
        using (Start())
        {
            MyPlayerDataSaver.SetInt("int", int.MinValue);
            MyPlayerDataSaver.SetFloat("float", .1f);
            MyPlayerDataSaver.SetLong("long", -25);
            MyPlayerDataSaver.SetDecimal("decimal", -2.50m);
            MyPlayerDataSaver.SetString("text", "");
            MyPlayerDataSaver.SetBool("bool", true);
            MyPlayerDataSaver.Save();
        }
        using (Start())
        {
            Assert.Equal(int.MinValue, MyPlayerDataSaver.GetInt("int", 0));
            Assert.Equal(.1f, MyPlayerDataSaver.GetFloat("float", 0));
            Assert.Equal("-25", MyPlayerDataSaver.GetString("long", ""));
            Assert.Equal(-25, MyPlayerDataSaver.GetLong("long", 0));
            Assert.Equal("-2.50", MyPlayerDataSaver.GetString("decimal", ""));
            // Compared as text because -2.50 and -2.5 are equal as decimals; the trailing zero has
            // to survive as well.
            Assert.Equal("-2.50", MyPlayerDataSaver.GetDecimal("decimal", 0).ToString());
            Assert.Equal("", MyPlayerDataSaver.GetString("text", "missing"));
            Assert.True(MyPlayerDataSaver.GetBool("bool", false));
            // The entry exists, but was saved as an int, and GetDecimal answers with the default.
            Assert.Equal(7, MyPlayerDataSaver.GetDecimal("int", 7));
        }
    }

    [Fact]
    public void EditionsRunBesideEachOtherWithPreferencesOfTheirOwn()
    {
        using var all = Start();
        all.Preferences.Set("edition", "all");
        // Both runs are open at once in the same folder, and the value set by the first must not
        // show in the second.
        using var single = Start(GameType.BLACKJACK);
        Assert.Equal("", single.Preferences.Get("edition", ""));
    }

    /// <summary>The player starts anew instead of never again, and the damaged file can still be looked at.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4096)]
    public void ADamagedFileIsPutAside(int from)
    {
        // Nothing calls Save here, so disposing the run has to write the text. Its 9000 characters
        // make the file longer than the 8192 bytes that the later case reaches.
        using (Start()) MyPlayerDataSaver.SetString("text", new string('x', 9000));
        string path = Path.Combine(_home, "AllGames.db");
        using (var file = File.OpenWrite(path))
        {
            // Overwrites 4096 bytes in place, either at the very start of the file or just behind
            // its first 4096 bytes.
            file.Position = from;
            file.Write(Enumerable.Repeat((byte)0xA5, 4096).ToArray());
        }
        using (Start())
        {
            Assert.Equal("", MyPlayerDataSaver.GetString("text", ""));
            MyPlayerDataSaver.SetInt("new", 7);
        }
        // A third start shows that the replacement file is sound and is not put aside in its turn.
        using (Start()) Assert.Equal(7, MyPlayerDataSaver.GetInt("new", 0));
        Assert.True(File.Exists($"{path}.damaged-1"));
        Assert.Contains("damaged-1", File.ReadAllText(Path.Combine(_home, "casino.log")));
    }

    /// <summary>A switch alone is written with the next change.</summary>
    [Fact]
    public void OnlySwitchesDoNotAskForASave()
    {
        using var run = Start();
        MyPlayerDataSaver.SetBool("a", true);
        Assert.False(MyPlayerDataSaver.DidChange);
        MyPlayerDataSaver.SetInt("b", 1);
        Assert.True(MyPlayerDataSaver.DidChange);
        MyPlayerDataSaver.Save();
        Assert.False(MyPlayerDataSaver.DidChange);
    }

    [Fact]
    public void ADamagedNumberReadsAsItsDefaultAndIsLogged()
    {
        using var run = Start();
        // Set directly, past the typed setters, since SetLong could not store such a text.
        run.Preferences.Set("chips", "12;3");
        Assert.Equal(99, MyPlayerDataSaver.GetLong("chips", 99));
        Assert.Contains("chips is damaged", File.ReadAllText(Path.Combine(_home, "casino.log")));
    }
}
