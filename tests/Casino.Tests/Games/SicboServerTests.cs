/*
 * Compares the Sicbo server with a second, independent reckoning of the odds. Pays works out each
 * slot from its name, and the main test runs through the 216 possible throws with a bet on every
 * slot it covers. Each round places bets, fixes the dice and throws, and the throw uses up the
 * bets. The other tests cover the order of winners and the return of stakes.
 */
using Casino.Games.Boards.Sicbo;
using static Casino.Games.Boards.Sicbo.SicboBetSlotType;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.Sicbo)]
public sealed class SicboServerTests : ServerTests
{
    readonly SicboServer _server = new();

    /// <summary>What a slot pays to 1, read from its name alone; 0 when it loses.</summary>
    static int Pays(SicboBetSlotType slot, int[] dice)
    {
        int sum = dice.Sum();
        int Showing(string face) => dice.Count(die => $"{die}" == face);
        // The arms test the name's parts and then the dice. BIG stops at 17 and SMALL starts at 4,
        // so 6 6 6 and 1 1 1 lose there, but 4 4 4 wins on BIG. Totals are symmetric around 10.5:
        // 17 becomes 21 - 17 = 4 and pays 62, like 4 itself.
        return $"{slot}".Split('_') switch
        {
            ["BIG"] when sum is >= 11 and <= 17 => 1,
            ["SMALL"] when sum is >= 4 and <= 10 => 1,
            ["ODD"] when int.IsOddInteger(sum) => 1,
            ["EVEN"] when int.IsEvenInteger(sum) => 1,
            ["TRIPLE", "ANY"] when dice.Min() == dice.Max() => 31,
            ["TRIPLE", var face] when Showing(face) == 3 => 180,
            ["DOUBLE", var face] when Showing(face) >= 2 => 11,
            ["TOTAL", var total] when total == $"{sum}" => Math.Min(sum, 21 - sum) switch { 4 => 62, 5 => 31, 6 => 18, 7 => 12, 8 => 8, 9 => 7, _ => 6 },
            ["COMB", var one, var other] when Showing(one) > 0 && Showing(other) > 0 => 6,
            ["DICE", var face] => Showing(face) == 3 ? 12 : Showing(face),
            _ => 0,
        };
    }

    [Fact]
    public void EverySlotIsSettledRightForEveryThrow()
    {
        var slots = Enum.GetValues<SicboBetSlotType>()[..52];
        Wallet.Refill(1_000_000);
        for (int number = 0; number < 216; number++)
        {
            // Reads the number as three base-6 digits, each raised by 1: 0 gives 1 1 1, 100 gives
            // 3 5 5 and 215 gives 6 6 6.
            int[] dice = [number / 36 + 1, number / 6 % 6 + 1, number % 6 + 1];
            decimal before = Wallet.BankRoll;
            foreach (var slot in slots) Assert.True(_server.RequestBet(slot, 10));
            Run.Current.Chance.NextNumbers(dice);
            var thrown = _server.RequestStartGame()!;
            // A losing slot is missing from Wins and is read as 0 here; its lost stake shows only
            // in the balance below.
            Assert.Equal(slots.Select(slot => 10m * Pays(slot, dice)), slots.Select(slot => thrown.Wins.GetValueOrDefault(slot)?.Win ?? 0));
            Assert.Equal(before + slots.Sum(slot => Pays(slot, dice) is > 0 and var factor ? 10 * factor : -10), Wallet.BankRoll);
            Assert.Null(_server.RequestStartGame());
        }
    }

    [Fact]
    public void WinnersAreListedInTheOrderOfPayment() =>
        Assert.Equal([BIG, EVEN, TRIPLE_4, TRIPLE_ANY, DOUBLE_4, TOTAL_12, DICE_4], SicboServer.GetListBetSlotWinFromDices([4, 4, 4]));

    [Fact]
    public void AStakeComesBackWholeAndOnlyOnce()
    {
        Wallet.Refill(9_000_000_000); // here wins shrink, stakes must not
        decimal before = Wallet.BankRoll;
        Assert.False(_server.RequestBet(BIG, before + 1));
        _server.RequestBet(BIG, 50_000_000);
        _server.RequestBet(ODD, 50_000_000);
        // ToArray carries out the take-backs once and before the balance is read. The second BIG
        // finds no stake left and gives 0.
        Assert.Equal([50_000_000, 0, 50_000_000], new[] { BIG, BIG, ODD }.Select(_server.RequestTakeBack).ToArray());
        Assert.Equal(before, Wallet.BankRoll);
    }
}
