using Casino.Games;
using HandPlayer.Workers;

namespace HandPlayer.Wandering;

/// <summary>Every table in both editions, rich and poor, with several seeds; and the whole house.</summary>
static class LongWander
{
    const int Seeds = 3, HouseHandsPerTable = 20;

    /// <summary>True when nothing went wrong. Each failure is left in the current folder, with its steps.</summary>
    public static async Task<bool> Run(int hands)
    {
        bool[] both = [false, true];
        Wander[] wanders =
        [
            new(SceneName.Velmaro) { IsThroughHouse = true, Hands = Math.Min(hands, HouseHandsPerTable) * TableList.All.Count },
            .. from seed in Enumerable.Range(1, Seeds)
               from scene in TableList.All.Keys
               from isSingle in both
               from isPoor in both
               where !isSingle || Utility.GetGameTypeFromSceneName(scene) is not null
               select new Wander(scene) { Seed = seed, Hands = hands, IsSingle = isSingle, IsPoor = isPoor },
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
