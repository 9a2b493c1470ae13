namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>What the Blind and the side bets pay. Settlement, settings and payout panel read the same lists.</summary>
public static class UltimatePayTables
{
    const int UsualTripsTables = 4;

    /// <summary>The four to choose from, then Florida's.</summary>
    static readonly IReadOnlyList<PayRow>[] _trips =
    [
        TripsTable(50, 40, 30, 8, 7, 4, 3),
        TripsTable(50, 40, 30, 8, 6, 5, 3),
        TripsTable(50, 40, 30, 9, 7, 4, 3),
        TripsTable(50, 40, 20, 7, 6, 5, 3),
        TripsTable(50, 40, 30, 10, 8, 6, 3),
    ];

    static readonly IReadOnlyList<PayRow>[] _badBeat = [LosingTable(7500, 500, 50, 30, 20, 9), LosingTable(10000, 500, 40, 25, 20, 9)];

    static readonly IReadOnlyList<PayRow>[] _badBeatFromStraight =
        [.. _badBeat.Select(table => table.Where(row => row.LeastHandRank != CardHandRank.THREE_OF_KIND_RANK).ToArray())];

    /// <summary>For a hand that has won.</summary>
    public static IReadOnlyList<PayRow> Blind { get; } = [.. PayoutTables.FromRoyalFlushDown(500, 50, 10, 3, 1.5m, 1), new("Anything less", Odds.Push)];

    /// <summary>At Heads Up, for a hand that has lost to a qualified dealer.</summary>
    public static IReadOnlyList<PayRow> LosingBlind { get; } = LosingTable(500, 50, 10, 8, 5);

    /// <summary>In the order of <see cref="UltimateTexasHoldemBonus88WinType"/>.</summary>
    public static IReadOnlyList<PayRow> Bonus88 { get; } =
    [
        new("Four 8s, pocket 8s", 200),
        new("Four 8s", 100),
        new("Pocket 8s", 30),
        new("Three 8s", 20),
        new("Two 8s", 4),
        new("One 8 in the hole", 2),
        new("Anything less", Odds.Lost),
    ];

    public static SettingSideBet HoleCard { get; } = new("Hole Card Bonus", PlayerPrefKey.UltimateTexasHoldemHoleCardBonusOption, HoleCardBonus.PayTable);

    /// <summary>This table offers only two of the house's pay tables, and begins with the first.</summary>
    public static SettingSideBet SixCard { get; } = new("Six Card Bonus",
        () => Utility.GetGameName() + PlayerPrefKey.SixCardOption, [.. PayoutTables.SixCard.Take(2)], () => PlayerPrefKey.SixCardPayTable + Utility.GetGameName());

    public static SettingSideBet Trips(UltimateTexasHoldemVariant variant) => new(UltimateWords.Of(variant).Trips.Replace('\n', ' '),
        () => PlayerPrefKey.UltimateTexasHoldemTripBetOption,
        variant == UltimateTexasHoldemVariant.Florida ? _trips[UsualTripsTables..] : _trips[..UsualTripsTables],
        () => PlayerPrefKey.UltimateTexasHoldemTripPayTable)
    {
        StoredFrom = 1,
    };

    public static SettingSideBet BadBeat(UltimateTexasHoldemVariant variant) => new("Bad Beat",
        () => PlayerPrefKey.UltimateTexasHoldemBadBeatBetOption,
        variant == UltimateTexasHoldemVariant.HeadUp ? _badBeatFromStraight : _badBeat,
        () => PlayerPrefKey.UltimateTexasHoldemBadBeatPayTable)
    {
        StoredFrom = 1,
    };

    static PayRow[] TripsTable(params decimal[] payouts) => [.. PayoutTables.FromRoyalFlushDown(payouts), new("Anything less", Odds.Lost)];

    /// <summary>It begins with the straight flush, for a royal flush never loses.</summary>
    static PayRow[] LosingTable(params decimal[] payouts) => TripsTable([0, .. payouts])[1..];
}
