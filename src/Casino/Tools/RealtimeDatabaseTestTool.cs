/*
 * Writes fixed configuration and jackpot values into the realtime tree through ServerDataManager,
 * and offers a few probes of reading, following and logging. The filling methods send their writes
 * and return without waiting for an answer. Those that return a sequence do nothing until a caller
 * plays it, as TestScene does with its timeline.
 */
using System.Text.Json;
using static Casino.Wallet.Services.ServerDataKey;
using static Casino.Wallet.Services.ServerDataManager;

namespace Casino.Tools;

/// <summary>Fills the realtime tree with start values, whatever it held before, and probes it.</summary>
public static class RealtimeDatabaseTestTool
{
    /// <summary>The node below the test root that is probed, and the jackpot that belongs to no game.</summary>
    const string ProbeKey = "Probe";

    public static void AdConfig()
    {
        // Both ends count, so 37 keys from "0" to "36" get the value 66.
        for (int type = 0; type <= 36; type++) SetData(66, Config, RateShowAdsOnLose, $"{type}");
    }

    public static void PaigowPokerConfig()
    {
        object?[] houseWays =
        [
            "Canterbury Park", "Foxwoods", "British Columbia", "Great Britain", "Santa Ana",
            "Atlantic City", "Four Queens", "Golden Nugget", "Mgm Grand", "Flamingo Hilton",
        ];
        SetData(houseWays, Config, ServerDataKey.PaigowPokerConfig, HousewayName);
        SetData(0, Config, ServerDataKey.PaigowPokerConfig, ConfigVersion);
        SetData(1, Config, ServerDataKey.PaigowPokerConfig, UseOnlineConfig);
    }

    public static void InitDataJackpot()
    {
        // Two pots start at 5000 jackpot bets, the five below at zero.
        foreach (string pot in (string[])[Overall, Blackjack]) SetData(5000 * GameSetting.JackpotBetMoney, Jackpot, Current, pot);
        foreach (string pot in (string[])[Spanih21, Velmaro, LetItRide, MisStud, CaribbeanStud]) SetData(0, Jackpot, Current, pot);
        // The ceiling is a hundredth of the long range, 92,233,720,368,547,758, which leaves room
        // for sums before they overflow.
        SetData(long.MaxValue / 100, Jackpot, Config, Max);
    }

    public static void InitDataGameIsolate()
    {
        string[] games =
        [
            Blackjack, Spanih21, Velmaro, LetItRide, MisStud, CaribbeanStud,
            BonusSix, LuckyLadyBlackjack, ThreeCardHoldem, UltimateTexasHoldem, ThreeCardPoker,
        ];
        foreach (string game in games) SetData(true, Jackpot, Config, EnableLiveJackpot, game);
    }

    public static void TestExist() => Run.Current.Tree.Read($"{ServerDataKey.Test}/{ProbeKey}", reading =>
    {
        if (reading.IsFound) Log.Write($"Not error {JsonSerializer.Serialize(reading.Value)}");
        else Log.Write("error", LogType.Error);
    });

    /// <summary>Six changes a frame, without end.</summary>
    public static IEnumerable<Wait> Test()
    {
        while (true)
        {
            // Overall stands here three times and so rises by 6 a pass, while the other three pots
            // rise by 2.
            foreach (string pot in (string[])[Overall, ProbeKey, Overall, Spanih21, Overall, MisStud]) IncreaseBy(2, Jackpot, Current, pot);
            yield return Wait.OneFrame;
        }
    }

    /// <summary>Follows a node outside both roots.</summary>
    public static IEnumerable<Wait> Test2(ICollection<IDisposable> subscriptions)
    {
        yield return Wait.Seconds(.1);
        // The subscription goes to the caller's collection, and the caller has to dispose it.
        // Stopped within the first tenth of a second, the sequence adds none.
        subscriptions.Add(Run.Current.Tree.Follow("abc", value => Log.Write($"value changed {JsonSerializer.Serialize(value)}")));
    }

    public static IEnumerable<Wait> Test22()
    {
        yield return Wait.Seconds(.15);
        Log.Write("A plain line");
        Log.Write("A warning, which only the file keeps", LogType.Warning);
        Log.Write("An error", LogType.Error);
    }
}
