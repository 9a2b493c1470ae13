/*
 * Stakes chips on Quintola's slots and checks which of them win and what reaches the wallet. A
 * single request takes the bets, draws the five cards and settles, so no later call is needed. The
 * second test checks that a refused request leaves the balance alone.
 */
using Casino.Games.Boards.Quintola;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Quintola)]
public sealed class QuintolaServerTests : ServerTests
{
    readonly QuintolaServer _server = new();

    /// <summary>
    /// Suits and hand pay independently: 7d 7d 7c 2d Ad wins 50 for four diamonds and 200 for the
    /// three sevens. Only the best hand counts, so five hearts with a pair win on StraightUp and
    /// not on Pair.
    /// </summary>
    [Theory]
    [InlineData("2s 9s Kh 4h 7h", "Spades 10, Heart 20, High_Card 10")]
    [InlineData("Ks Ks 2c 4d 7h", "Spades 10, Pair 10")]
    [InlineData("Kc Kd 9c 9d 7h", "Clubs 10, Diamond 10, TwoPair 130")]
    [InlineData("7d 7d 7c 2d Ad", "Diamond 50, ThreeOfKind 200")]
    [InlineData("As 2c 3d 4h 5h", "Heart 10, StraightUp 250")]
    [InlineData("2h 2h 9h Jh Kh", "Heart 500, StraightUp 500")]
    [InlineData("7s 7c 7d 2h 2h", "Heart 10, StraightUp 1000")]
    [InlineData("7s 7c 7d 7h 2h", "Heart 10, StraightUp 1500")]
    [InlineData("7s 7c 7d 7h 7h", "Heart 10, StraightUp 3000")]
    [InlineData("As Ac Ad Ah Ah", "Heart 10, StraightUp 3000")]
    [InlineData("5c 6c 7c 8c 9c", "Clubs 500, StraightUp 4000")]
    [InlineData("Ts Js Qs Ks As", "Spades 500, StraightUp 5000")]
    public void TenChipsOnEverySlotWin(string cards, string wins)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        var bets = _server.RequestStartGame([.. Enum.GetValues<QuintolaBetSlot>().Select(slot => (slot, 10m))])!.Bets;
        Assert.Equal(wins, string.Join(", ", bets.Where(bet => !bet.Result.IsLost).Select(bet => $"{bet.Slot} {bet.Result.Win}")));
        // Win is negative for a lost slot, so the sum over winners and losers is the whole change
        // of the wallet.
        Assert.Equal(before + bets.Sum(bet => bet.Result.Win), Wallet.BankRoll);
    }

    [Fact]
    public void BetsAboveTheBankrollAreRefused()
    {
        decimal before = Wallet.BankRoll;
        // Pair alone could be paid; the one chip more on Heart must sink both bets.
        Assert.Null(_server.RequestStartGame([(QuintolaBetSlot.Pair, before), (QuintolaBetSlot.Heart, 1)]));
        Assert.Equal(before, Wallet.BankRoll);
    }
}
