namespace Casino.Table.Jackpot;

/// <summary>The progressive jackpot that all players share.</summary>
public sealed class JackpotController
{
    public const long JackPotBetPrice = GameSetting.JackpotBetMoney, StartingValue = 10_000;

    IDisposable? _subscription;

    /// <summary>Tells the pot at once and whenever it changes; one listener at a time.</summary>
    public static void RequestSubcribeOverall(Action<long> callback)
    {
        RequestUnSubcribeOverall();
        Run.Current.Get<JackpotController>()._subscription =
            ServerDataManager.RequestSubcribeData<object>(value => callback(value as long? ?? Mend(value)), [.. PathOf(ServerDataKey.Overall)]);
    }

    public static void RequestUnSubcribeOverall() => Run.Current.Get<JackpotController>()._subscription?.Dispose();

    /// <summary>Where the pot lies, or what one game has brought into it.</summary>
    public static string[] PathOf(string key) => [ServerDataKey.Jackpot, ServerDataKey.Current, key];

    /// <summary>Reads a node as it is now, before something is written because of it. A read that fails leads to nothing.</summary>
    public static void Read(string[] path, Action<object?> found) => RealtimeDataConnector.GetData(path, (value, result) =>
    {
        if (result == DataTransactionResult.SUCCESS) found(value);
    });

    public static PokerJackpotType HandTypeToPokerJackpotType(PokerHandType handType) => handType switch
    {
        PokerHandType.RoyalFlush => PokerJackpotType.RoyalFlush,
        PokerHandType.StraightFlush => PokerJackpotType.StraightFlush,
        PokerHandType.FourOfKind => PokerJackpotType.FourOfKind,
        PokerHandType.FullHouse => PokerJackpotType.FullHouse,
        PokerHandType.Flush => PokerJackpotType.Flush,
        PokerHandType.SuperRoyal => PokerJackpotType.SuperRoyal,
        _ => PokerJackpotType.None,
    };

    /// <summary>Bets are only added to a whole number: a fraction is cut off, and a pot that holds no number starts again.</summary>
    static long Mend(object? pot)
    {
        Read(PathOf(ServerDataKey.Overall), present =>
        {
            if (present is not long) ServerDataManager.SetData(Mended(present), PathOf(ServerDataKey.Overall));
        });
        return Mended(pot);

        static long Mended(object? pot) => pot is double number ? (long)number : StartingValue;
    }
}
