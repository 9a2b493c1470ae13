/*
 * Tests the game chooser and the change from one table to another. SitElsewhere puts the player at
 * a table that is not the flagship, from where the tests tap their way through the chooser. They
 * check that a change happens once and keeps chips and tab, that a remote value governs the
 * ultimate switch, and that scenes left behind can be collected.
 */
using System.Runtime.CompilerServices;
using Avalonia.Input;
using HandPlayer;

namespace Casino.Tests.Shell;

public class ChooserTests
{
    const string Flagship = "Texas Hold'em Bonus";

    /// <summary>
    /// Both lists are sorted and compared in full, so a scene missing from the shelves fails the
    /// test, and so does one that stands there twice.
    /// </summary>
    [Fact]
    public void EveryTableStandsOnOneShelf() => Assert.Equal(
        typeof(SceneName).GetFields().Select(field => field.Name).Order(),
        GameShelves.All.Select(Utility.GetGameSceneNameFromGameType).Order());

    [Fact]
    public void AnotherTableOpensOnceAfterTheFadeWithChipsAndTabKept() => Headless.Run(() =>
    {
        using var player = Start();
        SitElsewhere(player);
        UserController.GetInstance().BankRoll = 777;
        int changes = 0;
        // Counted from here on, so the loads made by SitElsewhere are left out.
        player.Run.Scenes.Changed += () => changes++;
        player.Tap("Games");
        player.Tap("Poker");
        player.Tap(Flagship);
        player.Wait(.4);
        // A key press during the fade must not choose the table a second time.
        player.Press(PhysicalKey.Space);
        Assert.Equal(0, changes);
        // The scene changes between .4 and .51 seconds after the tap.
        player.Wait(.11);
        Assert.Equal(SceneName.Velmaro, MySceneManager.GetCurrentSceneName());

        player.Tap("Games");
        // Leaves time for a second load to show itself, if the key press had started one.
        player.Wait(2);
        Assert.Equal(1, changes);
        Assert.True(player.Screen.Shows("777"));
        Assert.True(player.Screen.Find("Poker").OfType<Tab>().Single().IsSelected);
    });

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void UltimateHangsOnItsRemoteSwitch(long value, bool isOn) => Headless.Run(() =>
    {
        using var player = Start();
        // Written before the table opens, so that the table finds the value when it asks.
        player.Run.Tree.Write("Production/Config/AioShowUlti", value);
        player.Open(SceneName.Velmaro);
        player.Wait(2);
        Assert.Equal(isOn, UltimateSwitch.IsOn);
    });

    [Fact]
    public void TablesThatWereLeftAreLetGo()
    {
        // The player is made in a call of its own, because the test has to return from the UI
        // thread between calls.
        var player = Headless.Run(Start);
        try
        {
            var left = Headless.Run<WeakReference[]>(() => [.. ChangeTables(player), .. ChangeTables(player)]);
            // The toolkit's own timers hold what was pressed until its loop has had a turn, which it has between two calls.
            Assert.True(SpinWait.SpinUntil(() =>
            {
                // Each round changes tables again, which replaces what still refers to the scenes
                // left last, before the collection is forced.
                Headless.Run(() => ChangeTables(player));
                GC.Collect();
                return !left.Any(scene => scene.IsAlive);
            }, TimeSpan.FromSeconds(10)));
        }
        finally { Headless.Run(player.Dispose); }
    }

    static Player Start() => new(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });

    /// <summary>The flagship's scene under another name stands for any other table.</summary>
    static void SitElsewhere(Player player)
    {
        if (player.Run.Scenes.Current is null) player.Open(SceneName.Velmaro);
        player.Run.Scenes.Load(SceneName.RedDog, Casino.Games.TableList.All[SceneName.Velmaro]);
        player.Wait(2);
    }

    /// <summary>
    /// Kept out of line so that no local or temporary of the caller holds a scene while the
    /// collector runs; only weak references leave the method.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference[] ChangeTables(Player player)
    {
        SitElsewhere(player);
        var first = new WeakReference(player.Run.Scenes.Current!.Content);
        player.Tap("Games");
        player.Tap(Flagship);
        player.Wait(2);
        player.Draw();
        // The second reference is to the scene now on show, which is left only at the next change
        // of tables.
        return [first, new WeakReference(player.Run.Scenes.Current!.Content)];
    }
}
