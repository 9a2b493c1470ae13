/*
 * Gives the texts that differ between variants, so that callers need no switch of their own. Of
 * picks a record whose defaults are the standard words, and a variant sets only what it changes.
 * Some texts are derived from Blind and Trips, others stand alone and have to be set beside them.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>What a variant calls itself, its Blind and its Trips bet: on the felt, in the payout panel and on the band.</summary>
public sealed record UltimateWords(string Game)
{
    public string Blind { get; init; } = "Blind";

    /// <summary>
    /// Falls back to Blind when a variant sets nothing, so the Jackpot spot reads "X-tra" without a
    /// second entry.
    /// </summary>
    public string BlindSpot { get => field ?? Blind; init; }

    /// <summary>
    /// Not derived from Blind: a variant that renames the bet must set this too.
    /// </summary>
    public string BlindTitle { get; init; } = "BLIND BET";

    /// <summary>As its spot has it, in one line or two.</summary>
    public string Trips { get; init; } = "Trips";

    /// <summary>
    /// "Player\nBonus" becomes "PLAYER BONUS" here, while TripsTab keeps only "Player".
    /// </summary>
    public string TripsTitle => Trips.Replace('\n', ' ').ToUpperInvariant();

    public string TripsTab => Trips.Split('\n')[0];

    public string TripsWon { get; init; } = "Trips Win";

    public string TripsLost { get; init; } = "Lose Trips bet";

    public static UltimateWords Of(UltimateTexasHoldemVariant variant) => variant switch
    {
        UltimateTexasHoldemVariant.Auckland => new("Auckland rule"),
        UltimateTexasHoldemVariant.Florida => new("Florida variant"),
        UltimateTexasHoldemVariant.HeadUp => new("Heads Up Hold 'Em") { Blind = "Odds", BlindSpot = "OODS", BlindTitle = "WINNING ODDS" },
        UltimateTexasHoldemVariant.JackPotHoldem => new("Jackpot Hold'em")
        {
            Blind = "X-tra",
            BlindTitle = "X-TRA",
            Trips = "Player\nBonus",
            TripsWon = "Player Bonus Win",
            TripsLost = "Lose Player Bonus",
        },
        UltimateTexasHoldemVariant.Holdem88 => new("Hold'em 88") { Trips = "7 Card\nBonus", TripsLost = "Lose 7 card bonus" },
        _ => new("Standard rule"),
    };

    public static string Of(UltimateTexasHoldemBonus88WinType winType) => winType switch
    {
        UltimateTexasHoldemBonus88WinType.Four8Poket8 => "Four 8's & pocket 8's",
        UltimateTexasHoldemBonus88WinType.Four8 => "Four 8's",
        UltimateTexasHoldemBonus88WinType.Poket8 => "Pocket 8's",
        UltimateTexasHoldemBonus88WinType.Three8 => "Three of 8",
        UltimateTexasHoldemBonus88WinType.Two8 => "Two of 8",
        UltimateTexasHoldemBonus88WinType.One8InHole => "One 8 in hole",
        _ => "",
    };
}
