/*
 * Plays Boston 5 hands and checks each bet by itself and then the bankroll as a whole. The start
 * takes the ante with a first wager and settles the Three Card Bonus, and the raise adds a second
 * wager and settles the rest. Folding is the other way to end a hand.
 */
using Casino.Games.SmallPoker.Boston5;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Boston5)]
public sealed class Boston5ServerTests : ServerTests
{
    readonly Boston5Server _server = new();

    /// <summary>What a unit of 1 wins on the Three Card Bonus, against the dealer, and as the Ante Bonus.</summary>
    [Theory]
    [InlineData("As Ks Qs Js Ts", "2d 2c 4d 8c 9d", 40, 4, 1000)]
    [InlineData("5h 6h 7h 8h 9h", "2d 2c 4d 8c 9d", 40, 4, 200)]
    [InlineData("5h 5s 5d 5c 9h", "2d 2c 4d 8c 9d", 30, 4, 100)]
    [InlineData("5h 5s 9s 5c 9h", "2d 2c 4d 8c 9d", 1, 4, 25)]
    [InlineData("2h 5h 9h Jh Kh", "2d 2c 4d 4c 4s", 4, -5, 15)]
    [InlineData("Ah 2s 3d 4c 5h", "As 2c 3h 4d 5s", 6, 0, 8)]
    [InlineData("2h 7s Kd 7c 7h", "2d 2c 4d 8c 9d", -1, 4, 5)]
    [InlineData("2h 2s 3d 3c 7h", "2d 2c 4d 8c 9d", 1, 4, 2)]
    [InlineData("Ah As 7d 2c Kh", "Ad Ac 7s 3c Kd", 1, -5, 0)]
    public void EveryBetIsPaidByItsTable(string user, string dealer, int threeCard, int main, int anteBonus)
    {
        decimal before = Wallet.BankRoll;
        // The dealer's five cards are drawn before the player's.
        NextCards($"{dealer} {user}");
        var deal = _server.RequestStartGame(1, betBonus: true)!;
        var result = _server.RequestBet()!;
        Assert.Null(_server.RequestBet());
        // The Three Card Bonus looks at the player's first three cards only. The main bets are 1 +
        // 2 + 2, hence -5 for a loss. The Ante Bonus goes by the player's own five cards: a flush
        // beaten by a full house still gets 15. The last case is lost on the lowest card, 2
        // against 3.
        Assert.Equal([threeCard, main, anteBonus], [deal.ThreeCard.Win, result.Ante.Win + result.FirstWager.Win + result.SecondWager.Win, result.AnteBonus.Win]);
        Assert.Equal(before + threeCard + main + anteBonus, Wallet.BankRoll);
    }

    [Fact]
    public void APlayerWhoCannotRaiseCanFold()
    {
        // An ante of 10 takes 30 at once, with the first wager of 20. That leaves 19, one short of
        // the second wager.
        Wallet.BankRoll = 49;
        Assert.Null(_server.RequestStartGame(0, betBonus: false));
        // Only three of the player's cards are named, as the hand ends before the raise.
        NextCards("2d 2c 4d 8c 9d As Ks Qs");
        _server.RequestStartGame(10, betBonus: false);
        Assert.Null(_server.RequestBet());
        Assert.True(_server.RequestFold());
        Assert.False(_server.RequestFold());
        Assert.Equal(19, Wallet.BankRoll);
    }
}
