/*
 * Checks Stud Poker from the deal to the payout, with the switch of cards in the Oasis variant
 * between them. Request fixes the player's five cards, then the dealer's five, and deals for an
 * ante of 10 and a Power Play of 1. After that a hand may switch cards once, and ends with
 * RequestBet or RequestFold.
 */
using Casino.Games.Carnival.StudPoker;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.StudPoker)]
public sealed class PokerStudServerTests : ServerTests
{
    /// <summary>
    /// Twos is a dealer's hand with a pair, AceKing one that just qualifies without a pair. The
    /// Power Play tells them apart.
    /// </summary>
    const string Twos = "2c 2d 7d 8c Jd", AceKing = "Ac Kd 7d 8c 3d";

    readonly PokerStudServer _server = new();

    PokerStudDeal Request(string cards, decimal sixCard = 0, PokerStudGameVariant variant = PokerStudGameVariant.Oasis)
    {
        NextCards(cards);
        return _server.RequestDealCard(variant, 10, new(sixCard, PayoutTables.SixCard[2]), powerPlayMoney: 1)!;
    }

    /// <summary>What an Ante of 10, its Bet and a Power Play of 1 win.</summary>
    [Theory]
    [InlineData("As Ks Qs Js Ts", Twos, 10, 2000, 6)]
    [InlineData("9s Ks Qs Js Ts", Twos, 10, 1000, 6)]
    [InlineData("9s 9h 9d 9c Ts", Twos, 10, 400, 6)]
    [InlineData("9s 9h 9d Tc Ts", Twos, 10, 140, 6)]
    [InlineData("3s Ks Qs Js Ts", Twos, 10, 100, 6)]
    [InlineData("Ah 2s 3s 4s 5s", Twos, 10, 80, 6)]
    [InlineData("9s 9h 9d 4c Ts", Twos, 10, 60, 6)]
    [InlineData("9s 9h 4d 4c Ts", Twos, 10, 40, 6)]
    [InlineData("2s 2h 4d 5c Ts", AceKing, 10, 20, -1)]
    [InlineData("As Kh 4d 5c Ts", AceKing, 10, 20, -1)]
    [InlineData("As Kh 7s 8h 3s", AceKing, 0, 0, -1)]
    [InlineData("2s 2h 7s 8h Js", Twos, 0, 0, 0)]
    [InlineData("2s 2h 6s 8h Js", Twos, -10, -20, -1)]
    [InlineData("2s 3h 6s 8h Js", "Ac Qd Jd 9c 7d", 10, 0, -1)]
    [InlineData("As Ks Qs Js Ts", "Kc Qd Jd 9c 7d", 10, 0, -1)]
    public void EveryBetIsPaidByItsTable(string user, string dealer, decimal ante, decimal bet, decimal powerPlay)
    {
        // The Bet is twice the ante, so a royal flush pays 2000 on 20. A dealer below ace-king
        // pays the ante only, and the Bet comes back. The Power Play is lost whenever the dealer
        // has no pair, even behind a winning hand; it pays 6 over a pair of twos and comes back on
        // a tie.
        decimal before = Wallet.BankRoll;
        Request($"{user} {dealer}");
        var result = _server.RequestBet()!;
        Assert.Equal([ante, bet, powerPlay], [result.Ante.Win, result.Bet.Win, result.PowerPlay.Win]);
        Assert.Equal(before + ante + bet + powerPlay, Wallet.BankRoll);
    }

    /// <summary>
    /// The dealer's first card turns two nines into three. As his second card the same nine must
    /// not count.
    /// </summary>
    [Theory]
    [InlineData("9c 2d 7d 8c Jd", 5)]
    [InlineData("2d 9c 7d 8c Jd", -1)]
    public void TheSixthCardIsTheDealersOpenOne(string dealer, decimal win) => Assert.Equal(win, Request($"9s 9h 4d 3c Ks {dealer}", sixCard: 1).SixCard.Win);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 10)]
    [InlineData(2, 20)]
    [InlineData(3, 30)]
    [InlineData(4, 20)]
    [InlineData(5, 10)]
    public void CardsAreSwitchedOnceForTheirFee(int count, decimal fee)
    {
        // The fee rises by an ante for each card up to three, then falls again. The wallet is read
        // after the deal, so the fee is all that changes it.
        var deal = Request($"3s Ks Qs Js Ts {Twos}");
        decimal before = Wallet.BankRoll;
        var change = _server.RequestSwitchCard([.. deal.UserCards.Take(count)])!;
        Assert.Null(_server.RequestSwitchCard(change.CardsIn));
        Assert.Equal(before - fee, Wallet.BankRoll);
        Assert.Equal(deal.UserCards.Skip(count).Concat(change.CardsIn).Order(), change.UserHand.GetListCardID().Order());
        // The jackpot goes by the flush first dealt, even when all five cards have been switched.
        Assert.Equal(PokerJackpotType.Flush, _server.GetPokerJackpotType());
    }

    [Fact]
    public void ARequestOutOfTurnOrBeyondTheChipsChangesNothing()
    {
        Wallet.BankRoll = 52;
        Assert.Null(_server.RequestBet());
        var deal = Request($"3s Kh Qs Js 5s {Twos}", variant: PokerStudGameVariant.Standard);
        Assert.Null(_server.RequestSwitchCard([deal.UserCards[0]]));
        _server.RequestFold();
        Assert.Null(_server.RequestFold());
        Request($"3s Kh Qs Js 5s {Twos}");
        Assert.Null(_server.RequestSwitchCard([deal.UserCards[0]])); // fee, Bet and the Power Play's 1 make 31
        // Two deals at 11 each leave 30 of the 52 chips; no refused request has taken any.
        Assert.Equal(30, Wallet.BankRoll);
    }
}
