/*
 * Checks how Three Card Rummy counts a hand, pays its side bets and compares it with the dealer's.
 * Request queues the cards and deals; Pair Plus and Bonus are settled at once, while ante, raise
 * and the six-card bet wait for RequestRaise, where false folds.
 */
using Casino.Games.SmallPoker.ThreeCardRummy;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.ThreeCardRummy)]
public sealed class ThreeCardRummyServerTests : ServerTests
{
    readonly ThreeCardRummyServer _server = new();

    ThreeCardRummyDeal? Request(string cards, decimal ante, decimal sideBets = 0, decimal sixCard = 0)
    {
        NextCards(cards);
        return _server.RequestStartGame(ante, sideBets, sideBets, new(sixCard, PayoutTables.SixCard[2]));
    }

    /// <summary>The points of a hand, and what one chip wins on Pair Plus and on the Bonus.</summary>
    [Theory]
    [InlineData("3s As 2s", 0, 40, 100)]
    [InlineData("2d 3d 4d", 0, 40, 25)]
    [InlineData("Jd Kd Qd", 0, 40, 25)]
    [InlineData("5c 5h 5d", 0, 30, 25)]
    [InlineData("Qh Kh Ah", 1, 3, 2)]
    [InlineData("Qh Kc Ad", 21, -1, -1)]
    [InlineData("Qc Kh Ah", 10, -1, 1)]
    [InlineData("Kc 2h Kd", 2, 1, 2)]
    [InlineData("Kh Ah 5c", 5, -1, 2)]
    [InlineData("Ah 2c 3d", 6, 6, 2)]
    [InlineData("7h 6h 6c", 7, 1, 1)]
    [InlineData("9h Th Kc", 10, -1, 1)]
    [InlineData("Kh Ah 2h", 10, 3, 1)]
    [InlineData("Ah 3c 7d", 11, -1, 4)]
    [InlineData("Ah 4h 7h", 12, 3, 4)]
    [InlineData("Ah 4c 8d", 13, -1, -1)]
    [InlineData("Jc Qh Kd", 30, 6, -1)]
    public void ThreeCardsAreCountedAndPaid(string cards, int points, int pairPlus, int bonus)
    {
        decimal before = Wallet.BankRoll;
        var deal = Request(cards, 10, sideBets: 1)!;
        // Pairs and suited neighbours count nothing, face cards 10 and an ace 1. Kh Ah cancel each
        // other, leaving 5 with a 5c, yet Qh Kh Ah is no run of three and keeps 1 point. The bonus
        // does not fall steadily: 10 points pay 1, 11 and 12 pay 4, and 13 lose.
        Assert.Equal([points, pairPlus, bonus], [deal.PlayerPoints, deal.PairPlus.Win, deal.Bonus.Win]);
        Assert.Equal(before - 10 + pairPlus + bonus, Wallet.BankRoll);
    }

    /// <summary>
    /// The raise pays by the player's points: 4 to 1 with 0, 2 to 1 with 5, even money with 6, so 0
    /// points win 10 + 40. A dealer with more than 20 does not qualify, and then only the ante
    /// wins, even for a player with 30.
    /// </summary>
    [Theory]
    [InlineData("5c 5h 5d Kh Ah 5s", true, 50)] // 0 against 5
    [InlineData("Kh Ah 5c 9c 9d 6s", true, 30)] // 5 against 6
    [InlineData("9c 9d 6s Kh 2c 8d", true, 20)] // 6 against 20
    [InlineData("Jc Qh Kd Kh 2c 9d", true, 10)] // 30 against 21
    [InlineData("5c 5h 5d Kh 2c 9d", true, 10)] // 0 against 21
    [InlineData("Qs 3d 7c Kh 2c 8d", true, 0)] // 20 against 20
    [InlineData("Qs 3d 8c Kh 2c 8d", true, -20)] // 21 against 20
    [InlineData("5c 5h 5d Kh 2c 9d", false, -10)]
    public void FewerPointsWin(string cards, bool isRaise, decimal change)
    {
        decimal before = Wallet.BankRoll;
        Request(cards, 10);
        _server.RequestRaise(isRaise);
        Assert.Null(_server.RequestRaise(isRaise));
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    [Fact]
    public void ARaiseThatCannotBePaidLeavesTheFoldAndTheSixCardBonus()
    {
        // Ante and side bet leave one chip, so no raise can be paid. The fives and nines of both
        // hands make a full house, and its 26 join that chip to give 27.
        Request("5c 5h 9d 5s 2c 9h", Wallet.BankRoll - 2, sixCard: 1);
        Assert.Null(_server.RequestRaise(true));
        Assert.Equal(26, _server.RequestRaise(false)!.SixCard.Back);
        Assert.Equal(27, Wallet.BankRoll);
    }
}
