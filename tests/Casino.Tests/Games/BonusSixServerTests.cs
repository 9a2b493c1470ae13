/*
 * Plays Bonus Six hands from the ante to the payout and checks the bankroll. A hand takes the
 * ante, two further bets of the same size and, if it was insured at the start, an optional sixth
 * card before RequestEndGame settles it. The other tests check that a request at the wrong moment
 * or without enough chips is refused and costs nothing.
 */
using Casino.Games.SmallPoker.BonusSix;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.BonusSix)]
public sealed class BonusSixServerTests : ServerTests
{
    readonly BonusSixServer _server = new();

    void Start(string cards, decimal ante, bool isInsured)
    {
        NextCards(cards);
        Assert.NotNull(_server.RequestStartGame(ante, isInsured));
    }

    /// <summary>An ante of 5; a hand of six cards has paid 2.5 for the insurance and 5 for the last card.</summary>
    [Theory]
    [InlineData("As Ks Qs Js Ts", 15000, PokerJackpotType.RoyalFlush)]
    [InlineData("5h 6h 7h 8h 9h", 1500, PokerJackpotType.StraightFlush)]
    [InlineData("5h 5s 5d 5c 9h", 750, PokerJackpotType.FourOfKind)]
    [InlineData("5h 5s 9d 5c 9h", 300, PokerJackpotType.FullHouse)]
    [InlineData("2h 5h 9h Jh Kh", 90, PokerJackpotType.Flush)]
    [InlineData("Ah 2s 3d 4c 5h", 60, PokerJackpotType.None)]
    [InlineData("2h 7s Kd 7c 7h", 45, PokerJackpotType.None)]
    [InlineData("2h 2s 3d 3c 7h", 30, PokerJackpotType.None)]
    [InlineData("6h 2s 7d 6c Kh", 15, PokerJackpotType.None)]
    [InlineData("5h 2s 7d 5c Kh", -15, PokerJackpotType.None)]
    [InlineData("5h 5s 9d 2c 9h 9s", 292.5, PokerJackpotType.None)]
    [InlineData("5h 2s 7d 5c Kh Ah", -22.5, PokerJackpotType.None)]
    public void AllThreeBetsArePaidByTheTable(string cards, decimal change, PokerJackpotType jackpot)
    {
        decimal before = Wallet.BankRoll;
        // A case with six cards is one that insures and buys, so no separate flag is needed in the
        // table.
        bool buys = cards.Split(' ').Length == 6;
        Start(cards, 5, isInsured: buys);
        _server.RequestBet();
        _server.RequestBet();
        // Without insurance the sixth card is refused, and this request then leaves the hand at
        // its five cards.
        Assert.Equal(buys, _server.RequestBuy6Card() is not null);
        _server.RequestEndGame();
        // The three bets make 15, so a full house at 20 to 1 wins 300. With the sixth card it wins
        // 300 - 2.5 - 5 = 292.5 and no longer counts for the jackpot. A pair needs 6s to win.
        Assert.Equal((before + change, jackpot), (Wallet.BankRoll, _server.GetPokerJackpotType()));
    }

    [Fact]
    public void ACardThatCannotBePaidForIsNotDealt()
    {
        // The ante of 10, insurance of 5 and two bets of 10 leave 4, too little for a sixth card
        // at 10.
        Wallet.BankRoll = 39;
        Start("6h 6s 7d 2c Kh 6d", 10, isInsured: true);
        _server.RequestBet();
        _server.RequestBet();
        Assert.Null(_server.RequestBuy6Card());
        // The pair of 6s pays even money on 30, so 60 comes back and the bankroll becomes 4 + 60 =
        // 64.
        Assert.Equal(60, _server.RequestEndGame()!.Back);

        // Staking exactly all 64 is allowed. The bet cannot be matched, and folding is the way
        // out.
        Start("6h 6s 7d", 64, isInsured: false);
        Assert.Null(_server.RequestBet());
        Assert.True(_server.RequestFold());
        Assert.Equal(0, Wallet.BankRoll);
    }

    [Fact]
    public void ARequestOutOfTurnChangesNothing()
    {
        decimal before = Wallet.BankRoll;
        Start("6h 6s 7d 2c Kh", 10, isInsured: true);
        Assert.Null(_server.RequestStartGame(10, false));
        _server.RequestBet();
        // One bet is still open, so neither the sixth card nor the end of the hand can be asked
        // for yet.
        Assert.Null(_server.RequestBuy6Card());
        Assert.Null(_server.RequestEndGame());
        _server.RequestBet();
        Assert.Null(_server.RequestBet());
        Assert.False(_server.RequestFold());
        _server.RequestEndGame();
        Assert.Null(_server.RequestEndGame());
        // The pair wins 30 and the unused insurance of 5 is lost, which makes 25.
        Assert.Equal(before + 25, Wallet.BankRoll);
    }
}
