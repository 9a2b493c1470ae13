namespace Casino.Table.Jackpot;

/// <summary>What a jackpot hand wins: some chips, or a part of the pot. Payment, message and rules page read it here.</summary>
public sealed record JackpotPrize(string Name, long Chips = 0, int PercentOfPot = 0)
{
    /// <summary>From the highest down.</summary>
    public static OrderedDictionary<PokerJackpotType, JackpotPrize> Poker { get; } = new()
    {
        [PokerJackpotType.RoyalFlush] = new("Royal Flush", PercentOfPot: 100),
        [PokerJackpotType.StraightFlush] = new("Straight Flush", PercentOfPot: 10),
        [PokerJackpotType.FourOfKind] = new("Four of a kind", 3000),
        [PokerJackpotType.FullHouse] = new("Full House", 200),
        [PokerJackpotType.Flush] = new("Flush", 100),
    };

    public static OrderedDictionary<BlackjackJackPot, JackpotPrize> Blackjack { get; } = new()
    {
        [BlackjackJackPot.FOUR_RED_BLACK_A] = new("Four Red/Black Aces", PercentOfPot: 100),
        [BlackjackJackPot.THREE_A_SAME_SUIT] = new("Three Suited Aces", 5000),
        [BlackjackJackPot.FOUR_A_DIFF_SUIT] = new("Four Different Suit Aces", 3000),
        [BlackjackJackPot.THREE_A_DIFF_SUIT] = new("Three Different Suit Aces", 500),
        [BlackjackJackPot.TWO_SUITED_A] = new("Two Suited Aces", 200),
        [BlackjackJackPot.TWO_UNSUITED_A] = new("Two Unsuited Aces", 50),
    };

    public long Of(long pot) => PercentOfPot > 0 ? pot * PercentOfPot / 100 : Chips;

    /// <summary>What a prize is called on the rules page.</summary>
    public string Amount => PercentOfPot switch { 0 => $"{Chips}", 100 => "all of it", _ => $"{PercentOfPot} %" };

    public string Describe(long win) => $"You have {Name} and won {win} chip from jackpot!";
}
