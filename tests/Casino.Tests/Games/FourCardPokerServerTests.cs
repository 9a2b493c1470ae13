/*
 * Deals arranged hands of five cards to the player and six to the dealer, and checks what a
 * FourCardPokerServer pays. Request stacks both hands and starts a game with an Ante of 10, at
 * which point the side bets are already settled. RequestRaise then settles Ante, Play and bonus
 * against the dealer, while RequestFold gives up the Ante. The Wallet is read before the deal, so
 * each expected change covers the whole game.
 */
using Casino.Games.FourCard.FourCardPoker;
using static Casino.Games.FourCard.FourCardPoker.FourCardPokerVariant;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.FourCardPoker)]
public sealed class FourCardPokerServerTests : ServerTests
{
    const string Weak = "Qc Td 7d 3c 2d 8h", FourTens = "Tc 2d Td 3c Th Ts";

    readonly FourCardPokerServer _server = new();

    /// <summary>
    /// One amount goes on Ace Up, Ace Baby and Prime alike, and the fourth wager stays at zero with
    /// an empty table. The null-forgiving mark means a refused start shows up as a null reference
    /// in the calling test.
    /// </summary>
    FourCardPokerDeal Request(FourCardPokerVariant variant, string user, string dealer = "2c 2d 3c 3d 8c 8d", decimal sideBets = 0, int aceBabyTable = 0)
    {
        NextCardsInTurn(user, dealer);
        return _server.RequestStartGame(variant, 10, new(sideBets, FourCardPokerPayTables.AceUp.PayTable),
            new(sideBets, FourCardPokerPayTables.AceBaby.PayTables[aceBabyTable]), new(sideBets, FourCardPokerPayTables.Prime.PayTable), new(0, []))!;
    }

    /// <summary>
    /// Close hands are paired to pin the limits: a pair of aces pays Ace Up 1 where kings lose, and
    /// As Ks Qs Js pays Ace Baby 50 beside a ten but 30 beside a nine. In these rows Prime pays 1
    /// for four cards of one colour and 6 for five.
    /// </summary>
    [Theory]
    [InlineData("As Ah Ad Ac 4s", 50, 500, -1)]
    [InlineData("Ks Kh Kd Kc As", 50, 100, -1)]
    [InlineData("As Ks Qs Js Th", 40, 50, 1)]
    [InlineData("Ah Ks Qs Js Ts", 40, 50, 1)]
    [InlineData("As Ks Qs Js 9s", 40, 30, 6)]
    [InlineData("As Ah Ad 9c 4s", 7, 20, -1)]
    [InlineData("4s 4h 4d As Ah", 7, 10, -1)]
    [InlineData("4s 9s Js As Ah", 5, 5, 1)]
    [InlineData("4s 5h 6s 7s Ah", 4, 4, -1)]
    [InlineData("4s 4h As Ah 9d", 3, 2, -1)]
    [InlineData("4s 6h As Ah 9d", 1, 1, -1)]
    [InlineData("4s 6h Ks Kh 9d", -1, -1, -1)]
    public void SideBetsArePaidAtTheDeal(string user, decimal aceUp, decimal aceBaby, decimal prime)
    {
        decimal before = Wallet.BankRoll;
        var deal = Request(Standard, user, sideBets: 1);
        Assert.Equal([aceUp, aceBaby, prime], [deal.AceUp.Win, deal.AceBaby.Win, deal.Prime.Win]);
        Assert.Equal(before - 10 + aceUp + aceBaby + prime, Wallet.BankRoll);
    }

    /// <summary>
    /// The amount could not tell the two rows apart on this table, so the name of the row is
    /// compared instead.
    /// </summary>
    [Fact]
    public void FourKingsAreNotTakenForFourAcesWhereBothPayAlike() =>
        Assert.Equal("Four of a kind", Request(Prime, "Ks Kh Kd Kc As", sideBets: 1, aceBabyTable: 2).AceBaby.Row.Name);

    /// <summary>What an Ante of 10, a Play bet of 20 and the bonus win.</summary>
    [Theory]
    [InlineData(Standard, "4s 6h Ks Kh 9d", Weak, 10, 20, 0)]
    [InlineData(Standard, "4s 6h Ks Kh 9d", "Ac Td 7d 3c 2h Ad", -10, -20, 0)]
    [InlineData(Standard, "4s 6h Ks Kh 9d", "Kc Kd 9h 6c 2h 3d", 10, 20, 0)]
    [InlineData(Standard, "4s 4h 4d 4c 9d", Weak, 10, 20, 250)]
    [InlineData(Standard, "4s 4h 4d Kh 9d", FourTens, -10, -20, 20)]
    [InlineData(Standard, "4s 5s 6s 7s Kd", "4h 5h 6h 7h Qd 2c", 10, 20, 200)]
    [InlineData(Prime, "4s 5s 6s 7s Kd", "4h 5h 6h 7h Qd 2c", 10, 20, 0)]
    [InlineData(Prime, "4s 5s 6s 7s Kd", FourTens, 0, -20, 200)]
    [InlineData(Prime, "4s 4h 4d Kh 9d", Weak, 10, 20, 20)]
    [InlineData(Prime, "4s 9s Js As Ah", FourTens, -10, -20, 0)]
    public void APlayedHandIsSettled(FourCardPokerVariant variant, string user, string dealer, decimal ante, decimal play, decimal bonus)
    {
        decimal before = Wallet.BankRoll;
        Request(variant, user, dealer);
        // Raising by 2 antes makes the Play bet 20. Equal hands go to the player, as with K K 9 6
        // on both sides. Under Standard three fours still earn a bonus of 20 when they lose to
        // four tens; under Prime a straight flush beaten by them gets its Ante back and 200.
        var result = _server.RequestRaise(2)!;
        Assert.Equal([ante, play, bonus], [result.Ante.Win, result.Play.Win, result.Bonus.Win]);
        Assert.Equal(before + ante + play + bonus, Wallet.BankRoll);
    }

    [Fact]
    public void AFoldBringsNoBonus()
    {
        decimal before = Wallet.BankRoll;
        // The same four fours earn a bonus of 250 when played, so a loss of exactly 10 shows that
        // folding forfeits it.
        Request(Standard, "4s 4h 4d 4c 9d");
        _server.RequestFold();
        Assert.Equal(before - 10, Wallet.BankRoll);
    }
}
