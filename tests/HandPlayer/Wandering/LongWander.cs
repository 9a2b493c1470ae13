using Casino.Games;
using HandPlayer.Workers;

namespace HandPlayer.Wandering;

/// <summary>Every table in both editions, rich and poor, with several seeds; and the whole house.</summary>
sealed record LongWander(int Hands = 200, int Seeds = 3)
{
    const int HouseHandsPerTable = 20;

    /// <summary>Reads what follows <c>--wander-all</c> on a command line.</summary>
    /// <exception cref="FormatException">An option is unknown.</exception>
    public static LongWander Read(ReadOnlySpan<string> options) => options switch
    {
        [] => new LongWander(),
        ["--hands", var hands, .. var rest] => Read(rest) with { Hands = int.Parse(hands) },
        ["--seeds", var seeds, .. var rest] => Read(rest) with { Seeds = int.Parse(seeds) },
        _ => throw new FormatException(),
    };

    /// <summary>True when nothing went wrong. Each failure is left in the current folder, with its steps.</summary>
    public async Task<bool> Run()
    {
        bool[] both = [false, true];
        Wander[] wanders =
        [
            new(SceneName.Velmaro) { IsThroughHouse = true, Hands = Math.Min(Hands, HouseHandsPerTable) * TableList.All.Count },
            .. from seed in Enumerable.Range(1, Seeds)
               from scene in TableList.All.Keys
               from isSingle in both
               from isPoor in both
               where !isSingle || Utility.GetGameTypeFromSceneName(scene) is not null
               select new Wander(scene) { Seed = seed, Hands = Hands, IsSingle = isSingle, IsPoor = isPoor },
        ];
        using var crew = new Crew(TimeSpan.FromMinutes(30));
        int failed = (await Task.WhenAll(wanders.Select(wander => Play(crew, wander)))).Count(isWell => !isWell);
        Console.WriteLine($"{wanders.Length - failed} passed, {failed} failed");
        return failed == 0;
    }

    static async Task<bool> Play(Crew crew, Wander wander)
    {
        var (isWell, text) = await crew.Do(wander.Arguments);
        string file = $"{wander.Name}.hand";
        if (!isWell) await File.WriteAllTextAsync(file, text);
        Console.WriteLine(isWell ? text : $"FAILED, see {file}: {text.Split('\n')[0].TrimStart('#', ' ')}");
        return isWell;
    }
}
