using System.Diagnostics;
using HandPlayer;

namespace Casino.Tests.Shell;

/// <summary>What the player is told when something is wrong at the start.</summary>
public sealed class StartTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("casino-start-").FullName;

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Theory]
    [InlineData("--help", "DISPLAY", "", 0, "Usage")]
    [InlineData("--game Chess", "DISPLAY", "", 2, "no game \"Chess\"")]
    [InlineData("", "CASINO_DATABASE", "127.0.0.1:6379", 2, "redis://HOST:PORT")]
    [InlineData("", "CASINO_HOME", "/dev/null/chips", 1, "cannot write to the folder /dev/null/chips")]
    [InlineData("", "DISPLAY", "", 1, "no display")]
    public void TheProgramSaysWhatIsWrongInOneLine(string words, string variable, string value, int exitCode, string told)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Elsewhere there is always a display.");
        using var program = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Casino"), words)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["CASINO_HOME"] = _home, ["DISPLAY"] = "", [variable] = value },
        })!;
        string text = (exitCode == 0 ? program.StandardOutput : program.StandardError).ReadToEnd().Trim();
        program.WaitForExit();
        Assert.Equal(exitCode, program.ExitCode);
        Assert.Contains(told, text);
        if (exitCode != 0) Assert.DoesNotContain('\n', text);
    }

    [Fact]
    public void DamagedFilesGiveWayToNewOnesAndThePlayerIsToldOnce() => Headless.Run(() =>
    {
        foreach (string file in new[] { "AllGames.db", "realtime.db" }) File.WriteAllText(Path.Combine(_home, file), new string('x', 9000));
        using var player = Open(new RunSettings { Home = _home });
        Assert.True(player.Screen.Shows(_home));
        player.Tap("OK");
        Assert.True(player.Screen.Shows("10000"));
        Assert.True(File.Exists(Path.Combine(_home, "realtime.db.damaged-1")));
        MySceneManager.LoadVelmaro(false);
        player.Wait(2);
        Assert.False(player.Screen.Shows(_home));
    });

    [Fact]
    public void AJackpotThatCannotBeKeptStillCounts() => Headless.Run(() =>
    {
        Directory.CreateDirectory(Path.Combine(_home, "realtime.db"));
        using var player = Open(new RunSettings { Home = _home });
        Assert.True(player.Screen.Shows("10000"));
    });

    [Fact]
    public void AnAbsentServerIsLoggedOnceWithoutItsPassword() => Headless.Run(() =>
    {
        Open(new RunSettings { Home = _home, Database = new Uri("redis://me:secret@127.0.0.1:1") }).Dispose();
        string line = Assert.Single(File.ReadAllLines(Path.Combine(_home, "casino.log")), line => line.Contains("127.0.0.1:1"));
        Assert.DoesNotContain("secret", line);
    });

    static Player Open(RunSettings settings)
    {
        var player = new Player(settings with { HasSound = false, HasPrompts = false });
        player.Open(SceneName.Velmaro);
        player.Wait(2);
        return player;
    }
}
