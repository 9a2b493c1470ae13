using static Casino.Shell.Utility;
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>The side bets of the blackjack tables. Rows stand in the order of the win types; a loss that has no row is not printed.</summary>
public static class BlackjackPayTables
{
    static readonly IReadOnlyList<IReadOnlyList<PayRow>> _matchDealer = [Matches(18, 13, 9, 8, 4), Matches(24, 15, 12, 6, 3)];

    public static SettingSideBet SideBet213 { get; } = new("21+3", () => GetGameName() + PlayerPrefKey.SideBet213,
        [[new("Straight Flush", 30), new("Three of Kind", 20), new("Straight", 10), new("Flush", 5)]]);

    public static SettingSideBet AnyPair { get; } = new("Any Pair", () => GetGameName() + SideBetAnyPair,
        [Pairs(12, 10), Pairs(12, 12), Pairs(15, 10), Pairs(25, 8)], () => AnyPairSideBetTable + GetGameName());

    public static SettingSideBet Hot3 { get; } = new("Hot 3", () => GetGameName() + SideBetHot3,
        [[new("Three Sevens", 100), new("Suited 21", 20), new("21 points", 4), new("20 points", 2), new("19 points", 1), new("Anything else", Odds.Lost)]]);

    /// <summary>The bets on the up card and on the hole card have a switch each, and one pay table for both.</summary>
    public static SettingSideBet MatchDealer(string caption, string key) =>
        new(caption, () => key, _matchDealer, () => MatchTheDealerSideBetTable + GetGameName());

    /// <summary>The matches are printed from the best down, against the order of their kinds.</summary>
    public static PayRow RowOf(IReadOnlyList<PayRow> table, BlackjackMatchTheDealerKind kind) =>
        kind == BlackjackMatchTheDealerKind.NONE ? table[^1] : table[BlackjackMatchTheDealerKind.DOUBLE_SUITED - kind];

    static PayRow[] Matches(int twoSuited, int oneOfEach, int suited, int twoUnsuited, int unsuited) =>
    [
        new("Double Suited", twoSuited),
        new("Suited + Non-Suited", oneOfEach),
        new("Single Suited", suited),
        new("Double Non-suited", twoUnsuited),
        new("Non-Suited", unsuited),
        new("No match", Odds.Lost),
    ];

    static PayRow[] Pairs(int suited, int unsuited) => [new("Suited Pair", suited), new("Non-suited Pair", unsuited)];
}
