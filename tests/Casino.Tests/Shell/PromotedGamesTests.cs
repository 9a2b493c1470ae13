/*
 * Tests the menu of promoted games, from the list in the remote tree to what is kept in the home
 * folder. Promote writes a list to the tree, Update plays the program's own update sequence to its
 * end, and Kept and LastCheck read what it stored. A local listener stands in for the web, serving
 * one picture or just accepting connections. As that takes real time, Await keeps the program
 * running until a condition holds.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Avalonia.Platform;
using Casino.Shell.Menu;
using HandPlayer;

namespace Casino.Tests.Shell;

public sealed class PromotedGamesTests : IDisposable
{
    const string List = "Production/Config/IsolateNewGame";

    readonly string _home = Directory.CreateTempSubdirectory("casino-menu-").FullName;
    readonly TcpListener _web = new(IPAddress.Loopback, 0);

    public PromotedGamesTests() => _web.Start();

    /// <summary>
    /// Each use makes new settings over the same home, so a second player finds what the first one
    /// kept.
    /// </summary>
    RunSettings Settings => new() { Home = _home, SingleGame = GameType.VELMARO, HasSound = false, HasPrompts = false };

    static string[] Kept => [.. PromotedGames.Load().Select(item => item.Game.Name)];

    static long LastCheck => MyPlayerDataSaver.GetLong(PlayerPrefKey.IsolateLastTimeCheckNewGame, 0);

    public void Dispose()
    {
        _web.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void TheMenuListsTheGamesAndAsksBeforeItLeaves() => Headless.Run(() =>
    {
        using var player = new Player(Settings);
        using var picture = new MemoryStream();
        AssetLoader.Open(Pictures.UriOf("games/Baccarat")).CopyTo(picture);
        Promote(2, Serve(picture.ToArray()));
        player.Open(SceneName.Velmaro);
        player.Tap("Menu");
        Await(player, () => player.Screen.Texts.Contains("Ad"));
        player.Draw();
        // The newest game comes first. The pattern takes "Game " and exactly one more character,
        // and Distinct drops captions that are shown more than once.
        Assert.Equal(["New", "Game 2", "Game 1", "Game 0"], player.Screen.Texts.Where(text => text is "New" or ['G', 'a', 'm', 'e', ' ', _]).Distinct());
        player.Tap("Game 1");
        Assert.True(player.WaitUntil(() => player.Screen.Shows("Check our game: Game 1 ?")));
    });

    [Fact]
    public void TheListIsLookedAtEveryThreeDaysAndOutlastsTheNetwork() => Headless.Run(() =>
    {
        using (var player = new Player(Settings))
        {
            var start = new DateTime(2026, 3, 1);
            // On day 0 games 0 to 2 are taken, three in all. Day 2 is too early, so the longer
            // list is ignored and three remain. By day 4 a look is due and gives five; day 8 gives
            // four, so a shorter list replaces a longer one too.
            foreach (var (days, last, expected) in new[] { (0, 2, 3), (2, 4, 3), (4, 4, 5), (8, 3, 4) })
            {
                player.Time.Set(start.AddDays(days));
                Promote(last);
                Update(player);
                Assert.Equal(expected, Kept.Length);
            }
        }
        using var offline = new Player(Settings with { Database = new Uri("redis://127.0.0.1:1") });
        // Weeks after the last look, so a new one is due and must fail for want of a server. The
        // kept games stay, and so does the time of the last check.
        offline.Time.Set(new DateTime(2026, 4, 1));
        long before = LastCheck;
        Update(offline);
        Assert.Equal(["Game 3", "Game 2", "Game 1", "Game 0"], Kept);
        Assert.Equal(before, LastCheck);
    });

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void AListTooShortOrWithoutAPictureIsForgotten(int last, bool isNoPicture) => Headless.Run(() =>
    {
        using var player = new Player(Settings);
        // The last game being 1 makes a list of two, which is too short. The other case has four
        // games, but the picture of the first is text that cannot be decoded.
        Promote(last, isNoPicture ? Serve("<html>"u8.ToArray()) : "");
        Update(player);
        Assert.Empty(Kept);
        // A list that was turned down does not count as a check.
        Assert.Equal(0, LastCheck);
    });

    [Fact]
    public void TheNetworkIsThereWhileItsServerAnswers() => Headless.Run(() =>
    {
        using var player = new Player(Settings);
        // Nothing accepts connections here; the listening socket alone is enough for the checker,
        // until it is stopped.
        NetworkChecker.Start($"http://{_web.LocalEndpoint}");
        Await(player, () => NetworkChecker.IsConnected);
        _web.Stop();
        Await(player, () => !NetworkChecker.IsConnected);
    });

    /// <summary>Games 0 to <paramref name="last"/>; the first has its picture at an address.</summary>
    static void Promote(int last, string address = "")
    {
        // The version is the number of the last game, so it changes along with the length of the
        // list.
        Run.Current.Tree.Write($"{List}/IsolateNewGameVersion", last);
        for (int item = 0; item <= last; item++)
        {
            Run.Current.Tree.Write($"{List}/{item}", new Dictionary<string, object?>
            {
                ["id"] = $"{item + 2}",
                ["name"] = $"Game {item}",
                ["avatarUrl"] = item == 0 ? address : "",
                ["storeUrl"] = "http://127.0.0.1:1/store",
            });
        }
    }

    static void Update(Player player)
    {
        // Selects the production root, where Promote writes.
        ServerDataManager.Init(false);
        bool isDone = false;
        new Timeline(player.Run.Clock).Play(Steps());
        Await(player, () => isDone);

        // Passes on the waits of the update unchanged and sets the flag after the last, which is
        // how Await learns that the sequence has ended.
        IEnumerable<Wait> Steps()
        {
            foreach (var wait in PromotedGames.Update()) yield return wait;
            isDone = true;
        }
    }

    /// <summary>The network takes real time, however fast the program's passes.</summary>
    static void Await(Player player, Func<bool> isSo) => Assert.True(SpinWait.SpinUntil(() => player.WaitUntil(isSo, 1), TimeSpan.FromSeconds(30)));

    string Serve(byte[] file)
    {
        // Runs in the background because the test goes on to drive the player itself. It answers a
        // single connection, once it has read the request up to the blank line that ends its
        // headers.
        _ = Task.Run(async () =>
        {
            using var client = await _web.AcceptTcpClientAsync();
            using var request = new StreamReader(client.GetStream());
            while (await request.ReadLineAsync() is { Length: > 0 }) continue;
            await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {file.Length}\r\n\r\n").Concat(file).ToArray());
        });
        return $"http://{_web.LocalEndpoint}/picture";
    }
}
