/*
 * Runs a HorseRaceServer through its fixed order of start, bet and result, and checks the odds,
 * the end of the race and the refused requests. RequestStartGame turns up seven start cards, from
 * which the odds of the suits follow. RequestBet takes the stakes from the Wallet, and
 * RequestResult pays and closes the race.
 */
using Casino.Games.HorseRace;
using static Casino.Cards.CardSuit;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.HorseRace)]
public sealed class HorseRaceServerTests : ServerTests
{
    const string EightSpades = "2s 3s 4s 5s 6s 7s 8s 9s";

    readonly HorseRaceServer _server = new();

    [Theory]
    [InlineData("2h 3h 4h 2c 3c 2d 3d", 1)]
    [InlineData("Ks 3h 4h 2c 3c 2d 3d", 2)]
    [InlineData("Ks Qs 4h 2c 3c 2d 3d", 3)]
    [InlineData("Ks Qs Js 2c 3c 2d 3d", 5)]
    [InlineData("Ks Qs Js Ts 3c 2d 3d", 7)]
    [InlineData("Ks Qs Js Ts 9s 2d 3d  Ks 3h 4h 2c 3c 2d 3d", 2)] // five of a suit: all seven are drawn again
    public void TheWinnerPaysByItsStartCardsAndTheOthersLose(string startCards, int odds)
    {
        decimal before = Wallet.BankRoll;
        // The odds come from how many start cards share the suit: none, one, two, three or four
        // spades give 1, 2, 3, 5 or 7. Eight spades in a row then make that suit win.
        NextCards($"{startCards} {EightSpades}");
        _server.RequestStartGame();
        Assert.True(_server.RequestBet(new Dictionary<CardSuit, decimal> { [Hearts] = 30, [Spades] = 100 }));
        Assert.Equal([(Hearts, 0, 0m), (Spades, odds, 100m * odds)], _server.RequestResult()!.Select(result => (result.SuitCard, result.PayoutRate, result.WinMoney)));
        // WinMoney leaves out the stake. At odds of 3 the bets take 130 and 400 comes back, a
        // change of -30 + 300.
        Assert.Equal(before - 30 + 100 * odds, Wallet.BankRoll);
    }

    [Fact]
    public void EveryRaceEndsOnTheEighthCardOfOneSuit()
    {
        for (int i = 0; i < 300; i++)
        {
            var race = new HorseRaceServer().RequestStartGame()!;
            // Listing the ids 0 to 3 as well proves that those four cards are not dealt, besides
            // ruling out repeats.
            Assert.Distinct([0, 1, 2, 3, .. race.StartCards, .. race.RaceCards]);
            // Single fails if no suit or more than one reaches eight, and the comparison with 8
            // fails if the winner gets a ninth card.
            Assert.Equal((race.WinningSuit, 8), race.RaceCards.CountBy(CardUtils.GetCardSuit).Where(suit => suit.Value >= 8).Select(suit => (suit.Key, suit.Value)).Single());
        }
    }

    [Fact]
    public void RequestsOutOfTurnOrBeyondTheBankrollChangeNothing()
    {
        Wallet.BankRoll = 5;
        // The stake would fit the 5 chips, so this refusal comes from betting before the start.
        Assert.False(Bet(5));
        _server.RequestStartGame();
        Assert.Null(_server.RequestStartGame());
        Assert.Null(_server.RequestResult());
        Assert.False(Bet(500) || Bet(0));
        Assert.True(Bet(2));
        Assert.False(Bet(2));
        Assert.Equal(3, Wallet.BankRoll);
        Assert.NotNull(_server.RequestResult());
        Assert.Null(_server.RequestResult());

        bool Bet(decimal stake) => _server.RequestBet(new Dictionary<CardSuit, decimal> { [Clubs] = stake });
    }

    [Fact]
    public void ARefillBringsThreeOfTheLastBetsMore()
    {
        Wallet.BankRoll = 0;
        // No race is run first, so the amount rests on the starting state of a new server and an
        // empty bankroll.
        _server.RequestGetMoneyAfterWatchAds();
        Assert.Equal(3241, Wallet.BankRoll);
    }
}
