using Casino.Games;
using static Casino.Shell.GameType;

namespace Casino.Shell.Chooser;

/// <summary>The games by their kind, in the order in which the chooser shows them.</summary>
public static class GameShelves
{
    /// <summary>The news lead to it, and its icon sparkles.</summary>
    public const GameType Newest = NINE_CARD_FORTUNE_FLUSH;

    public static IReadOnlyList<GameType> Poker { get; } =
    [
        VELMARO, BONUS_SIX, CARIBEAN_POKER, STUD5, TEXAS_HOLDEM, LET_IT_RIDE, MIS_STUD, THREE_CARD_POKER, VIDEO_POKER,
        ULTIMATE_TEXAS_HOLDEM, HIGH_CARD_FLUSH, OMAHA_POKER, THREE_CARD_HOLDEM, CRAZY_FOUR, QUINTOLA, PAI_GOW_POKER,
        CRISS_CROSS_POKER, FOUR_CARD_POKER, NINE_CARD_FORTUNE_FLUSH, THREE_CARD_RUMMY, BOSTON_5,
    ];

    public static IReadOnlyList<GameType> Blackjack { get; } =
        [BLACKJACK, BAN_LUCK, SPANISH21, CARIBBEAN_BLACKJACK, LUCKY_LADY_BLACKJACK, THREE_CARD_BLACKJACK, BLACKJACK_TRAINER];

    public static IReadOnlyList<GameType> Other { get; } = [BACCARAT, WAR, RED_DOG, HIGH_LOW, POKER_WAR, SICBO, HORSE_RACE];

    public static IReadOnlyList<GameType> All { get; } = [.. Poker, .. Blackjack, .. Other];

    /// <summary>The game has a table, and no remote switch holds it back.</summary>
    public static bool IsOffered(GameType game) =>
        TableList.All.ContainsKey(Utility.GetGameSceneNameFromGameType(game)) && (game != ULTIMATE_TEXAS_HOLDEM || UltimateSwitch.IsOn);
}
