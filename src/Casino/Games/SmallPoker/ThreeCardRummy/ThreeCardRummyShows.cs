/*
 * Supplies the texts and pauses with which the client presents Pair Plus, the Bonus and the Six
 * Card Bonus. Bonus and SixCard copy PairPlus and replace some values, so a change there reaches
 * whatever they leave alone, such as CountsStake and Between.
 */
namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>The words and pauses with which this table settles its side bets.</summary>
public static class ThreeCardRummyShows
{
    /// <summary>In the order of <see cref="ThreeCardRummyBonusBetWinType"/>.</summary>
    static readonly string[] _bonusWins = ["Suited A23", "0 point", "1 to 6 points", "7 to 10 points", "11 to 12 points"];

    public static BetShow PairPlus { get; } = new()
    {
        WinText = "Pair Plus Win",
        LostText = "No Pair Plus",
        CountsStake = true,
        BeforeWin = .85,
        Between = 1,
        BeforeCollect = 2,
        AfterWin = 1,
        BeforeLoss = .5,
        AfterLoss = 1,
    };

    /// <summary>
    /// Point16 has the value 2 and picks "1 to 6 points". Lose lies beyond the list, where
    /// ElementAtOrDefault gives null instead of throwing.
    /// </summary>
    public static BetShow Bonus(ThreeCardRummyBonusBetWinType winType) => PairPlus with
    {
        WinText = $"Bonus bet: {_bonusWins.ElementAtOrDefault((int)winType)}",
        LostText = "No Bonus Win",
        BeforeWin = .5,
        AfterCollect = 1,
        AfterWin = .5,
        BeforeLoss = .75,
        AfterLoss = .5,
    };

    /// <summary>
    /// After a fold the card comes sooner and is lit without a pause.
    /// </summary>
    public static SixCardShow SixCard(HandRankItem caption, bool isRaise) => new()
    {
        BeforeCard = isRaise ? 1.5 : 1,
        BeforeLight = isRaise ? 1.55 : 0,
        BeforeName = .55,
        Caption = caption,
        Bet = PairPlus with { WinText = "Six Card Bonus Win", LostText = "No Six Card Bonus" },
    };
}
