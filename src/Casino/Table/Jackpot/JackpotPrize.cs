namespace Casino.Table.Jackpot;

/// <summary>What a jackpot hand wins: some chips, or a part of the pot. Payment, message and rules page read it here.</summary>
public sealed record JackpotPrize(string Name, long Chips = 0, int PercentOfPot = 0)
{
    /// <summary>From the highest down.</summary>
    public static OrderedDictionary<PokerJackpotType, JackpotPrize> Poker { get; } = new()
    {
        [PokerJackpotType.RoyalFlush] = new("Royal Flush", PercentOfPot: 100),
        [PokerJackpotType.StraightFlush] = new("Straight Flush", PercentOfPot: 10) { Share = .12m, BetweenStacks = .16 },
        [PokerJackpotType.FourOfKind] = new("Four of a kind", 3000) { Share = .08m, BetweenStacks = .17, Collection = (1.2, .4) },
        [PokerJackpotType.FullHouse] = new("Full House", 200) { Share = .075m, BetweenStacks = .18, Collection = (1.1, .2) },
        [PokerJackpotType.Flush] = new("Flush", 100) { Share = .06m, BetweenStacks = .2, Collection = (1, 0) },
    };

    public static OrderedDictionary<BlackjackJackPot, JackpotPrize> Blackjack { get; } = new()
    {
        [BlackjackJackPot.FOUR_RED_BLACK_A] = new("Four Red/Black Aces", PercentOfPot: 100),
        [BlackjackJackPot.THREE_A_SAME_SUIT] = new("Three Suited Aces", 5000) { Share = .2m, BetweenStacks = .15, Collection = (1.4, .6) },
        [BlackjackJackPot.FOUR_A_DIFF_SUIT] = new("Four Different Suit Aces", 3000) { Share = .12m, BetweenStacks = .16, Collection = (1.3, .5) },
        [BlackjackJackPot.THREE_A_DIFF_SUIT] = new("Three Different Suit Aces", 500) { Share = .08m, BetweenStacks = .17, Collection = (1.2, .4) },
        [BlackjackJackPot.TWO_SUITED_A] = new("Two Suited Aces", 200) { Share = .075m, BetweenStacks = .18, Collection = (1.1, .2) },
        [BlackjackJackPot.TWO_UNSUITED_A] = new("Two Unsuited Aces", 50) { Share = .06m, BetweenStacks = .2, Collection = (1, 0) },
    };

    /// <summary>The part of the table's win places that its chips fill; if null, it grows with the prize, and a million fills all.</summary>
    public decimal? Share { get; init; }

    /// <summary>Seconds between two stacks of its chips.</summary>
    public double BetweenStacks { get; init; } = GameSetting.WinJackpotChipInterval;

    /// <summary>Seconds that its chips take to the player, and that they lie longer before; if null, the amount decides.</summary>
    public (double Time, double Pause)? Collection { get; init; }

    /// <summary>What a prize is called on the rules page.</summary>
    public string Amount => PercentOfPot switch { 0 => $"{Chips}", 100 => "all of it", _ => $"{PercentOfPot} %" };

    public static JackpotPrize? Of(PokerJackpotType type) =>
        Poker.GetValueOrDefault(type == PokerJackpotType.SuperRoyal ? PokerJackpotType.RoyalFlush : type);

    public static JackpotPrize? Of(BlackjackJackPot type) => Blackjack.GetValueOrDefault(type);

    public long Of(long pot) => PercentOfPot > 0 ? pot * PercentOfPot / 100 : Chips;

    public int StacksOf(long win, int places) => (int)((Share ?? Math.Min(win / 1_000_000m * .8m + .2m, 1)) * places);

    public (double Time, double Pause) CollectionOf(long win) => Collection ?? (win > 1_000_000 ? 9 : win > 100_000 ? 5 : win / 10_000.0 + 4, 1.3);

    public string Describe(long win) => $"You have {Name} and won {win} chip from jackpot!";
}
