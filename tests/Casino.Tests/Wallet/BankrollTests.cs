/*
 * Follows fractions of a chip through play, a restart, a refill and changes of bankroll. Two runs
 * share one temporary home, so the second reads what the first stored when it was disposed.
 */
namespace Casino.Tests.Wallet;

public sealed class BankrollTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("casino-bankroll-").FullName;

    static UserController User => UserController.GetInstance();

    public void Dispose() => Directory.Delete(_home, recursive: true);

    /// <summary>2345 chips, of which some go to the table and are played with; then a restart, and a refill before anything is chosen.</summary>
    [Theory]
    [InlineData(500, .5, 2445.5)]
    [InlineData(500, -.5, 2444.5)]
    [InlineData(500, -500, 1945)]
    [InlineData(500, -499.5, 1945.5)]
    [InlineData(2345, -2345, 2445)]
    public void NotHalfAChipIsMadeOrLost(decimal bankroll, decimal won, decimal inTheEnd)
    {
        var settings = new RunSettings { Home = _home, SingleGame = GameType.VELMARO };
        using (new Run(settings))
        {
            User.SetBankRoll(bankroll);
            User.BankRoll += won;
        }
        using (new Run(settings))
        {
            // With 500 at the table and .5 won, 2345 becomes 2345.5, and the refill makes it
            // 2445.5. Money shows whole chips, so half a chip appears in BankRoll alone.
            User.Refill(100);
            Assert.Equal(Math.Round(inTheEnd), User.Money);
            // Moves the chips back and forth and ends on option 4, which must bring the whole
            // amount to the table, fraction included.
            foreach (int option in new[] { 1, 3, 2, 0, 4 }) User.SetBankRoll(Casino.Wallet.Bankroll.BankrollChoice.AmountOf(option));
            Assert.Equal((inTheEnd, Math.Round(inTheEnd)), (User.BankRoll, User.Money));
        }
    }
}
