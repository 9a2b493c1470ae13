/*
 * Holds the pay tables from which the server settles the side bets. A win type finds its row by
 * position, so rows must be neither sorted nor inserted without the same change to the enum. Every
 * table ends with the losing row. The name of the row is also the text shown when the bet is won
 * or lost.
 */
namespace Casino.Games.PaiGow.SideBets;

/// <summary>What the side bets pay. The rows stand in the order of their win types and bear the words that announce them.</summary>
public static class PaiGowPayTables
{
    /// <summary>
    /// The one bet here with several tables to choose from. They differ only in the five highest
    /// wins, and the first and second only in the top one, 5000 against 8000.
    /// </summary>
    public static SettingSideBet Fortune { get; } = new("Fortune", () => PlayerPrefKey.PaigowFortuneSideBetOption,
        [FortuneTable(5000, 2000, 1000, 400, 150), FortuneTable(8000, 2000, 1000, 400, 150), FortuneTable(2500, 1000, 750, 250, 125), FortuneTable(1000, 750, 500, 250, 150)],
        () => PlayerPrefKey.PaigowFortuneTable, firstPayTable: 2);

    public static SettingSideBet PushAceHigh { get; } = new("Push Ace High", PlayerPrefKey.PaigowPushAceHighSideBetOption,
        [new("Both Ace High", 40), new("Dealer Ace High with Joker", 15), new("Dealer Ace High no Joker", 5), new("No Push Ace High", Odds.Lost)]);

    /// <summary>
    /// The order is not that of the pays: the 9 high pai gow pays 40 but stands below the straight,
    /// which pays 2.
    /// </summary>
    public static SettingSideBet EmperorChallenge { get; } = new("Emperor Challenge", PlayerPrefKey.PaigowEmperorChallengeSideBetOption,
    [
        new("Natural 7 cards straight flush", 5000), new("Wild 7 cards straight flush", 1000), new("Five Aces", 500), new("Royal flush", 150),
        new("Straight flush", 50), new("Four of kind", 25), new("Full house", 5), new("Flush", 4), new("Three of kind", 3), new("Straight", 2),
        new("9 high pai gow", 40), new("10 high pai gow", 5), new("Jack high pai gow", 2), new("No Emperor Challenge win", Odds.Lost),
    ]);

    /// <summary>
    /// Pays for pai gow hands alone, and more the lower their highest card is.
    /// </summary>
    public static SettingSideBet Insurrance { get; } = new("Insurance", PlayerPrefKey.PaigowInsurranceSideBetOption,
    [
        new("9 high pai gow", 100), new("10 high pai gow", 25), new("Jack high pai gow", 15), new("Queen high pai gow", 7),
        new("King high pai gow", 5), new("Ace high pai gow", 3), new("No Insurrance win", Odds.Lost),
    ]);

    /// <summary>
    /// Full house at 4 stands before flush at 5, again by win type and not by pay. Unlike the
    /// Emperor Challenge, this bet has no row for a straight.
    /// </summary>
    public static SettingSideBet Lucky8s { get; } = new("Lucky 8s", PlayerPrefKey.PaigowLucky8sSideBetOption,
    [
        new("Natural 7 cards straight flush", 8888), new("Wild 7 cards straight flush", 1000), new("Four 8s plus Joker", 888), new("Five Aces", 400),
        new("Four 8s", 400), new("Royal flush", 150), new("Straight flush", 50), new("Four of kind", 25), new("Full house", 4), new("Flush", 5),
        new("Three of kind", 1), new("No Lucky 8s win", Odds.Lost),
    ]);

    public static SettingSideBet Jokolo { get; } = new("Jokolo", PlayerPrefKey.PaigowJokoloSideBetOption,
        [new("Six cards same color + Joker", 30), new("Seven cards same color", 10), new("Any hand with joker", 5), new("No Jokolo win", Odds.Lost)]);

    /// <summary>
    /// Builds the Fortune tables with the same rows in the same order, so one enum serves them all;
    /// from the straight flush down the pays are fixed.
    /// </summary>
    static PayRow[] FortuneTable(decimal natural, decimal royalMatch, decimal wild, decimal fiveAces, decimal royal) =>
    [
        new("Natural 7 Cards Straight Flush", natural), new("Royal Flush + Royal Match", royalMatch), new("Wild 7 Cards Straight Flush", wild),
        new("Five Aces", fiveAces), new("Royal Flush", royal), new("Straight Flush", 50), new("Four of Kind", 25), new("Full House", 5),
        new("Flush", 4), new("Three of Kind", 3), new("Straight", 2), new("No Fortune Win", Odds.Lost),
    ];
}
