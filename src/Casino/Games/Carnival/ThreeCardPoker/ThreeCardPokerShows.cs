/*
 * Builds the texts and timings with which the table shows its side bets. Each Of overload turns
 * the win type of a result into an index, and Show picks the name of the hand at that index. An
 * index outside the list gives no name, only the line for the bet, so it does not throw.
 */
using Casino.Games.HoldemDealer;

namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>The words and pauses with which this table settles its side bets.</summary>
public static class ThreeCardPokerShows
{
    /// <summary>
    /// The bonus has no stake of its own, so no text for a loss is set and CountsStake is left
    /// alone.
    /// </summary>
    public static BetShow AnteBonus { get; } = new() { WinText = "Ante Bonus Win", BeforeWin = .85, Between = 1, BeforeCollect = 2, AfterCollect = 2 };

    /// <summary>
    /// The names must follow the order of the win types: type 1 gives "Straight Flush" above "Pair
    /// Plus win".
    /// </summary>
    public static BetShow Of(ThreeCardBetResult result) =>
        Show("Pair Plus", (int)result.WinType, "Mini Royal", "Straight Flush", "Three Of Kind", "Straight", "Flush", "Pair");

    public static BetShow Of(PairSuitedBetResult result) =>
        Show("Pair/Suited", (int)result.WinType, "Ace King Suited", "Ace + Ace", "King + King", "Pair 22 -> QQ", "2 Card Suited");

    /// <summary>
    /// Pair Plus has no name for a mini royal with a pair, so the two lists are not interchangeable
    /// although they share names.
    /// </summary>
    public static BetShow Of(StraightUpBetResult result) =>
        Show("Straight/Up", (int)result.WinType, "Mini Royal + Pair", "Mini Royal", "Straight Flush", "Three Of Kind", "Straight");

    /// <param name="wait">Seconds for which the result of the hand stays in sight first.</param>
    public static SixCardShow Of(SixCardBonusResult result, HandRankItem caption, double wait) => new()
    {
        BeforeCard = wait,
        BeforeLight = .5,
        BeforeName = .55,
        Caption = caption,
        IsUsersHand = false,
        Bet = Show("Six Card", (int)result.WinType,
            "Super Royal Flush", "Royal Flush", "Straight Flush", "Full House", "Four Of Kind", "Flush", "Straight", "Three Of Kind"),
    };

    /// <param name="hands">In the order of the bet's win types.</param>
    static BetShow Show(string bet, int winType, params string[] hands) => new()
    {
        WinText = $"{hands.ElementAtOrDefault(winType)}\n{bet} win",
        LostText = $"{bet} lose",
        CountsStake = true,
        BeforeWin = .85,
        Between = 1,
        BeforeCollect = 2,
        AfterWin = 1,
        BeforeLoss = .75,
        AfterLoss = 1,
    };
}
