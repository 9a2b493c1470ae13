/*
 * Takes Three Card Hold'em hands through their two rounds of betting and checks main bets, side
 * bets and the order of requests. A hand starts with RequestFlopRound; it can then be folded, or
 * bet on once and afterwards checked or bet on again.
 */
using Casino.Games.HoldemDealer;

namespace Casino.Tests.Games;

/// <summary>Cards are the player's two, the dealer's two, and the board.</summary>
[Trait("Table", SceneName.ThreeCardHoldem)]
public sealed class ThreeCardHoldemServerTests : ServerTests
{
    readonly ThreeCardHoldemServer _server = new();

    /// <summary>
    /// A dealer's pair of threes does not qualify, so the ante is returned and only the raises win:
    /// 20 instead of the 30 won against fours. A player who loses to it still loses everything
    /// staked.
    /// </summary>
    [Theory]
    [InlineData("As Ah 4d 4c 7s 9h Qd", 2, 30)]
    [InlineData("As Ah 4d 4c 7s 9h Qd", 1, 20)]
    [InlineData("As Ah 3d 3c 7s 9h Qd", 2, 20)]
    [InlineData("As Ah 3d 3c 7s 9h Qd", 0, -10)]
    [InlineData("Ks 2h 3d 3c 7s 9h Qd", 2, -30)]
    [InlineData("8c 2h Ad 3d 7s 9h Qd", 1, 20)]
    [InlineData("2c 4h 3d 5c 9s Ts Js", 2, 0)]
    [InlineData("Ks 9c Jd 9d 7s 9h 2c", 1, 20)]
    public void TheMainBetsAreSettled(string cards, int raises, int change)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        _server.RequestFlopRound(10, 0);
        if (raises > 0) _server.RequestBet();
        // The first bet was made above, so one raise ends with a check and two with a second bet,
        // whose answer carries the result.
        var result = raises switch { 0 => _server.RequestFold(), 1 => _server.RequestCheck(), _ => _server.RequestBet()!.Result };
        Assert.Equal(10 + 10 * raises + change, result!.Back);
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    /// <summary>
    /// The six-card bet also counts the dealer's cards: in the fifth row the player and the board
    /// have four hearts, and the dealer's 2h makes the flush that pays 15.
    /// </summary>
    [Theory]
    [InlineData("As Ks 2c 3d Qs Qh 7d", 30, 100, -1)]
    [InlineData("As Ah 2c 3d Ks Qs Ad", 20, 40, 5)]
    [InlineData("Ks Kh Kd 3c Kc 7h 9d", 10, 9, 50)]
    [InlineData("7s 7h 2c 3d 8s 9s Kd", 4, 10, -1)]
    [InlineData("9h 4h 2h 3d Jh Kh 6c", 1, -1, 15)]
    [InlineData("As Kd 2c 3d Qh 7h 9c", -1, 1, -1)]
    public void SideBetsArePaidAfterAFoldToo(string cards, int pair, int straightUp, int sixCard)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        var deal = _server.RequestFlopRound(10, 1, 1, new Wager(1, PayoutTables.SixCard[2]))!;
        var result = _server.RequestFold()!;
        Assert.Equal([pair, straightUp, sixCard], [deal.Pair.Win, result.StraightUp.Win, result.SixCard.Win]);
        Assert.Equal(before - 10 + pair + straightUp + sixCard, Wallet.BankRoll);
    }

    [Fact]
    public void ARaiseNeedsItsChipsAndARequestItsTurn()
    {
        Wallet.BankRoll = 25;
        NextCards("As Ah 4d 4c 7s 9h Qd");
        Assert.Null(_server.RequestBet());
        _server.RequestFlopRound(10, 0);
        Assert.Null(_server.RequestCheck());
        _server.RequestBet();
        Assert.Null(_server.RequestFold());
        // After the ante and one bet 5 chips are left, too few for another 10. The check still
        // wins: 5 + 20 + 20 = 45.
        Assert.Null(_server.RequestBet());
        Assert.NotNull(_server.RequestCheck());
        Assert.Null(_server.RequestCheck());
        Assert.Equal(45, Wallet.BankRoll);
    }
}
