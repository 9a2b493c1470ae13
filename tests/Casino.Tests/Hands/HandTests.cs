using Casino.Games;
using HandPlayer;
using HandPlayer.Wandering;
using HandPlayer.Workers;

namespace Casino.Tests.Hands;

/// <summary>Every hand file under tests/ is a test case, and so are two wanders at each table. Each bears the trait of its table.</summary>
public class HandTests
{
    const int WanderedHands = 15;

    static readonly string _tests = Path.Combine(HandFile.FindRoot(), "tests");

    /// <summary>Its workers end with this process.</summary>
    static readonly Crew _crew = new(TimeSpan.FromMinutes(5));

    public static IEnumerable<TheoryDataRow<string>> Files =>
        from file in Directory.EnumerateFiles(_tests, "*.hand", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        let name = Path.GetRelativePath(_tests, file)
        select new TheoryDataRow<string>(name) { Label = name, Traits = TraitOf(Path.GetFileName(Path.GetDirectoryName(file))!) };

    public static IEnumerable<TheoryDataRow<string, bool>> Tables =>
        from scene in TableList.All.Keys
        from isPoor in (bool[])[false, true]
        select new TheoryDataRow<string, bool>(scene, isPoor) { Traits = TraitOf(scene) };

    [SideBySide]
    [MemberData(nameof(Files))]
    public Task Plays(string file) => Do(Path.Combine(_tests, file));

    /// <summary>Whatever is pressed, no table throws, stops dealing or loses chips.</summary>
    [SideBySide]
    [MemberData(nameof(Tables))]
    public Task NoTableBreaks(string scene, bool isPoor) => Do(new Wander(scene) { Hands = HandsAt(scene), IsPoor = isPoor, Seed = isPoor ? 2 : 1 }.Arguments);

    [SideBySide]
    [InlineData(SceneName.Velmaro)]
    public Task TheHouseDoesNotBreak(string first) => Do(new Wander(first) { Hands = 2 * WanderedHands, IsThroughHouse = true }.Arguments);

    /// <summary>A hand against computer players has many more turns than one against the house.</summary>
    static int HandsAt(string scene) => scene is SceneName.Stud5 or SceneName.TexasHoldem or SceneName.OmahaPoker ? 3 : WanderedHands;

    static Dictionary<string, HashSet<string>> TraitOf(string table) => new() { ["Table"] = [table] };

    static async Task Do(params string[] job)
    {
        if (await _crew.Do(job) is { IsWell: false, Text: var failure }) Assert.Fail(failure);
    }
}
