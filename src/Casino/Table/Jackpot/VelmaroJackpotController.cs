using static Casino.Shell.GameType;

namespace Casino.Table.Jackpot;

/// <summary>The jackpot of the poker tables.</summary>
public sealed class VelmaroJackpotController : BaseJackpotPanelController
{
    /// <summary>Some tables count under the flagship's name.</summary>
    static readonly Dictionary<GameType, (string Key, string Rule)> _games = new()
    {
        [VELMARO] = (ServerDataKey.Velmaro, "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”"),
        [CARIBEAN_POKER] = (ServerDataKey.CaribbeanStud, "Based on “Player’s Five Cards”"),
        [THREE_CARD_POKER] = (ServerDataKey.Velmaro, "Based on “Player’s Three Cards” & “Dealer's First Two Card”"),
        [THREE_CARD_HOLDEM] = (ServerDataKey.Velmaro, "Based on “Player’s Hole Cards” & “Community Cards”"),
        [LET_IT_RIDE] = (ServerDataKey.LetItRide, "Based on “Player’s Five Cards”"),
        [MIS_STUD] = (ServerDataKey.MisStud, "Based on “Player’s Five Cards (Fold doest not count)"),
        [CARIBBEAN_BLACKJACK] = (ServerDataKey.CaribbeanBlackjack, "Based on first “4 Player’s Cards” & dealer's face up card"),
        [BONUS_SIX] = (ServerDataKey.BonusSix, "Based on first 5 cards"),
        [ULTIMATE_TEXAS_HOLDEM] = (ServerDataKey.UltimateTexasHoldem, "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”"),
        [CRAZY_FOUR] = (ServerDataKey.CrazyFour, "Based on “Player’s Five Cards”"),
        [QUINTOLA] = (ServerDataKey.Quintola, "Based on player's 5 cards"),
    };

    static (string Key, string Rule) Game => _games.GetValueOrDefault(Utility.GetCurrentGameType(), _games[VELMARO]);

    protected override string JackPotKey => Game.Key;

    protected override string Rule => Game.Rule;

    protected override IEnumerable<JackpotPrize> Prizes => JackpotPrize.Poker.Values;
}
