/*
 * Plays arranged hands through a CrissCrossPokerServer and compares the reported wins with the
 * change in the Wallet. Request takes the ante twice, once for the row and once for the column.
 * The raises then go Across, Down, Middle, and RequestEndGame or RequestFold closes the hand.
 * NextCards must run before Request where the result depends on the cards.
 */
using Casino.Games.SmallPoker.CrissCross;
using static Casino.Games.SmallPoker.CrissCross.CrissCrossPokerBettingPhase;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.CrissCrossPoker)]
public sealed class CrissCrossPokerServerTests : ServerTests
{
    readonly CrissCrossPokerServer _server = new();

    CrissCrossPokerDeal? Request(decimal ante, decimal bonus = 0) => _server.RequestStartGame(ante, new(bonus, CrissCrossPokerPayTables.FiveCard.PayTable));

    /// <summary>The cards are the column, the ends of the row and the player's two; 3, 1 and 2 antes of 10 are bet.</summary>
    [Theory]
    [InlineData("2h As 7d Ks Qs Js Ts", 500, -1)]
    [InlineData("9s 8s 7s 2h 3d Js Ts", -1, 100)]
    [InlineData("4d 9s 4h 9c 9h 9d 4s", 40, 12)]
    [InlineData("7c 4h 4s 9h Kh 7h 2h", 8, 2)]
    [InlineData("2c 4h 2s 5d Ac 2h 3h", 5, 3)]
    [InlineData("Jc 2h 4s Td 7c Jh Th", 0, 1)]
    [InlineData("6c 2h 9s 5d Kc 6h 5h", -1, 0)]
    public void EachHandSettlesItsAnteAndItsStreetAndTheBetterOneTheMiddle(string cards, int across, int down)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        Request(10);
        Assert.True(_server.RequestRaise(3, Across) && _server.RequestRaise(1, Down) && _server.RequestRaise(2, Middle));
        var result = _server.RequestEndGame()!;
        // Win is net of the stake, so 0 is a push and -1 a lost bet. With 40 across and 12 down
        // the wins are 10, 10, 1200, 120 and 800; with -1 and 0 the Middle takes the 0 and pushes.
        decimal[] wins = [10 * Math.Sign(across), 10 * Math.Sign(down), 30 * across, 10 * down, 20 * Math.Max(across, down)];
        Assert.Equal(wins, new[] { result.AnteAcross.Win, result.AnteDown.Win, result.Across.Win, result.Down.Win, result.Middle.Win });
        Assert.Equal(before + wins.Sum(), Wallet.BankRoll);
    }

    [Theory]
    [InlineData("As Ks Qs Js Ts", 250)]
    [InlineData("5h 6h 7h 8h 9h", 100)]
    [InlineData("5h 5s 5d 5c 9h", 40)]
    [InlineData("5h 5s 9d 5c 9h", 15)]
    [InlineData("2h 5h 9h Jh Kh", 10)]
    [InlineData("Ah 2s 3d 4c 5h", 6)]
    [InlineData("2h 7s Kd 7c 7h", 4)]
    [InlineData("2h 2s 3d 3c 7h", 3)]
    [InlineData("6h 6s 3d Kc 7h", 1)]
    [InlineData("5h 5s 3d Kc 7h", -1)]
    public void TheBonusIsPaidOnTheCrossAlsoAfterAFold(string cross, int rate)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cross);
        Request(10, bonus: 5);
        _server.RequestRaise(2, Across);
        Assert.Equal(5 * rate, _server.RequestFold()!.Win);
        Assert.Null(_server.RequestFold());
        // The fold costs two antes of 10 and the raise of 20, which makes the 40. The bonus of 5
        // is settled apart from them: a rate of 3 adds 15, and -1 takes 5 more.
        Assert.Equal(before - 40 + 5 * rate, Wallet.BankRoll);
    }

    [Fact]
    public void ARequestOutOfTurnOrBeyondTheChipsChangesNothing()
    {
        // A quarter of the chips is staked twice, so about half remains. From 1000 the ante is 250
        // and 500 stays: one ante on Down is affordable but comes before Across, while three antes
        // on Across (750) are too many.
        decimal before = Wallet.BankRoll, ante = Math.Floor(before / 4);
        Assert.False(_server.RequestRaise(1, Across));
        Assert.Null(Request(before));
        Request(ante);
        Assert.Null(Request(1));
        Assert.False(_server.RequestRaise(1, Down));
        Assert.False(_server.RequestRaise(3, Across));
        Assert.Null(_server.RequestEndGame());
        Assert.Equal(before - 2 * ante, Wallet.BankRoll);
    }
}
