/*
 * Checks Pai Gow Poker in its variants: the ante, the side bets, and the guard around settling a
 * deal. Request fixes both hands and starts a game. The set hand it returns in User goes back to
 * RequestEndGame, which compares it with the dealer's and pays. Some side bets are already settled
 * in the deal, others only in the result, so the tests read from both and then compare the wallet.
 */
using Casino.Games.PaiGow;
using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.SideBets;
using Casino.Tests.Cards;
using static Casino.Games.PaiGow.PaiGowPokerVariant;

namespace Casino.Tests.Games;

/// <summary>The player's cards are set as they are written: the first two are the low hand.</summary>
[Trait("Table", SceneName.PaiGowPoker)]
public sealed class PaiGowPokerServerTests : ServerTests
{
    /// <summary>
    /// The same seven cards set in three ways. Strong has queens in front of kings, Split leaves
    /// 3-2 in front of two pairs, and Foul has its kings in front of the weaker queens, which loses
    /// the ante under Standard.
    /// </summary>
    const string Strong = "Qs Qh Ks Kh 4d 3c 2h", Split = "3c 2h Ks Kh Qs Qh 4d", Foul = "Ks Kh Qs Qh 4d 3c 2h";
    /// <summary>
    /// Dealer hands by strength: a pair of sevens with J-T to set low, then no pair with an ace,
    /// then no pair with a nine. The last two matter where a variant pushes on a certain dealer
    /// hand.
    /// </summary>
    const string Sevens = "7s 7d Js Td 6c 5s 2d", AceHigh = "Ad Js Td 7s 6c 5s 2d", NineHigh = "9s 8d 7s 5d 4c 3s 2d";

    readonly PaiGowPokerServer _server = new();

    PaiGowDeal Request(PaiGowBets bets, string user, string dealer, PaiGowPokerVariant variant = Standard, string extra = "")
    {
        // Both hands have seven cards, so the extra ones stand behind them. NoPush needs them to
        // decide a tie.
        NextCardsInTurn(user, $"{dealer} {extra}");
        return _server.RequestStartGame(bets, variant, PaiGowAiType.Canterbury, 5)!;
    }

    /// <summary>
    /// Standard takes 2 off a win of 30 and nothing off a win of 10. A hand that wins only one side
    /// pushes, and an equal low hand (J-T against J-T) goes to the dealer. FaceUp pushes on an
    /// ace-high dealer, even for a foul hand, and ComissionFree on a nine-high one. NoPush settles
    /// a push by one more card each, the player's first: the joker beats a king, but nine against
    /// nine loses. Its last row wins outright, so the worse 2c does no harm.
    /// </summary>
    [Theory]
    [InlineData(Standard, 30, Strong, Sevens, "", 28)]
    [InlineData(Standard, 10, Strong, Sevens, "", 10)]
    [InlineData(Standard, 30, Split, Sevens, "", 0)]
    [InlineData(Standard, 30, Foul, Sevens, "", -30)]
    [InlineData(Standard, 30, "Jh Th Ks Kh 4d 3c 2h", Sevens, "", 0)]
    [InlineData(Standard, 30, "As Kd Ah Kc 8h 4d 3c", NineHigh, "", -30)]
    [InlineData(Standard, 30, "As Ac Ah Jo 9h 6d 2h", Sevens, "", 28)]
    [InlineData(FaceUp, 30, Strong, Sevens, "", 30)]
    [InlineData(FaceUp, 30, Strong, AceHigh, "", 0)]
    [InlineData(FaceUp, 30, Foul, AceHigh, "", 0)]
    [InlineData(ComissionFree, 30, Strong, AceHigh, "", 30)]
    [InlineData(ComissionFree, 30, Strong, NineHigh, "", 0)]
    [InlineData(NoPush, 30, Split, Sevens, "Jo Kd", 30)]
    [InlineData(NoPush, 30, Split, Sevens, "9h 9d", -30)]
    [InlineData(NoPush, 30, Strong, Sevens, "2c Kd", 30)]
    public void TheAnteFollowsTheVariant(PaiGowPokerVariant variant, int ante, string user, string dealer, string extra, int win)
    {
        decimal before = Wallet.BankRoll;
        var result = _server.RequestEndGame(Request(new(ante), user, dealer, variant, extra).User)!;
        Assert.Equal((win, before + win), (result.Ante.Win, Wallet.BankRoll));
    }

    /// <summary>What one chip wins on Fortune, Emperor Challenge, Insurance, Lucky 8s and Jokolo.</summary>
    [Theory]
    [InlineData("Ah 2h 3h 4h 5h 6h 7h", 2500, 5000, -1, 8888, 10)]
    [InlineData("2h 4h 5h 6h 7h 8h Jo", 750, 1000, -1, 1000, 30)]
    [InlineData("As Ks Qs Js Ts Kh Qh", 1000, 150, -1, 150, -1)]
    [InlineData("As Ks Qs Js Jo Kh Qd", 125, 150, -1, 150, 5)]
    [InlineData("As Ah Ad Ac Jo 2h 7d", 250, 500, -1, 400, 5)]
    [InlineData("5s 6s 7s 8s 9s Kh Qd", 50, 50, -1, 50, -1)]
    [InlineData("8s 8h 8d 8c Jo 2h Kd", 25, 25, -1, 888, 5)]
    [InlineData("8s 8h 8d 8c 3s 2h Kd", 25, 25, -1, 400, -1)]
    [InlineData("9s 9h 9d 9c 3s 2h Kd", 25, 25, -1, 25, -1)]
    [InlineData("Jo Ts Th Td Ac Qs Jh", 5, 5, -1, 4, 5)]
    [InlineData("2s 4s 7s 9s Qs Ks Jo", 4, 4, -1, 5, 30)]
    [InlineData("2s 4s 7s 9s Qs Kh Jo", 4, 4, -1, 5, 5)]
    [InlineData("Jo 4s 6h 8d 9c Ts Kh", 2, 2, -1, -1, 5)]
    [InlineData("9s 9h 9d 4c 3s 2h Kd", 3, 3, -1, 1, -1)]
    [InlineData("9c 8d 7s 5h 4c 3d 2s", -1, 40, 100, -1, -1)]
    [InlineData("Tc 8d 7s 5h 4c 3d 2s", -1, 5, 25, -1, -1)]
    [InlineData("Jc 8d 7s 5h 4c 3d 2s", -1, 2, 15, -1, -1)]
    [InlineData("Qc 8d 7s 5h 4c 3d 2s", -1, -1, 7, -1, -1)]
    [InlineData("Jo Kd Js 8h 7c 3d 2s", -1, -1, 3, -1, 5)]
    public void SideBetsGoByTheSevenCards(string user, int fortune, int emperor, int insurance, int lucky, int jokolo)
    {
        decimal before = Wallet.BankRoll;
        // The ante is 0, so nothing but the five side bets of one chip moves the wallet.
        var bets = new PaiGowBets(0) { Fortune = new(1, PaiGowPayTables.Fortune.PayTable), EmperorChallenge = 1, Insurrance = 1, Lucky8s = 1, Jokolo = 1 };
        // The dealer's cards come from what the player's hand leaves of the 52, so no card is
        // dealt twice. Insurance rises as the hand gets worse: 7 on queen high, 15 on jack high,
        // 25 on ten high, 100 on nine high.
        var deal = Request(bets, user, Deal.Text(Enumerable.Range(0, 52).Except(Deal.Cards(user))));
        // Only Fortune waits for the end of the game; the other four are read from the deal.
        PaiGowSideBetResult[] results = [_server.RequestEndGame(deal.User)!.Fortune, deal.EmperorChallenge, deal.Insurrance, deal.Lucky8s, deal.Jokolo];
        Assert.Equal([fortune, emperor, insurance, lucky, jokolo], results.Select(result => result.Bet.Win));
        Assert.Equal(before + fortune + emperor + insurance + lucky + jokolo, Wallet.BankRoll);
    }

    /// <summary>
    /// Against an ace-high dealer the bet pays 40 if the player's seven cards are no better than
    /// ace high themselves, 15 if the dealer's ace is the joker, and otherwise 5. Any pair,
    /// straight or flush of the player rules out the 40, however the cards are set. A dealer with a
    /// pair wins the chip.
    /// </summary>
    [Theory]
    [InlineData("Kh Qh As 9h 8c 4d 2h", AceHigh, 40)]
    [InlineData("As Kh Qh 9h 8c 4d 2h", AceHigh, 40)] // the ace is set low
    [InlineData("Kh Qh Jo 9h 8c 4d 3c", AceHigh, 40)]
    [InlineData("9c 3c As Kh 9h 8c 4d", AceHigh, 5)] // a pair that is split
    [InlineData("Jo 3c As Kh 9h 8c 4d", AceHigh, 5)] // the joker is a second ace
    [InlineData("Jo 3h Ah Kh 9h 8c 4d", AceHigh, 5)] // or completes a flush
    [InlineData(Strong, "Jo Kd Js 8h 7c 3d 2s", 15)]
    [InlineData(Strong, AceHigh, 5)]
    [InlineData(Strong, Sevens, -1)]
    public void PushAceHighGoesByTheDealer(string user, string dealer, int win) =>
        Assert.Equal(win, _server.RequestEndGame(Request(new(10) { PushAceHigh = 1 }, user, dealer, FaceUp).User)!.PushAceHigh.Bet.Win);

    [Fact]
    public void ADealIsSettledOnceAndOnlyWithItsOwnCards()
    {
        decimal before = Wallet.BankRoll;
        Assert.Null(_server.RequestEndGame(SetHand.AsDealt(Deal.Cards(Strong))));
        var deal = Request(new(20) { LowHand = 5, HighHand = 10 }, Split, Sevens, HiLo);
        Assert.True(deal.MustUseHouseWay);
        // Other cards than those dealt are refused, and the deal stays open for the right ones.
        Assert.Null(_server.RequestEndGame(SetHand.AsDealt(Deal.Cards(AceHigh))));
        var result = _server.RequestEndGame(deal.User)!;
        Assert.Null(_server.RequestEndGame(deal.User));
        // Split pushes the ante of 20, loses the 5 on the low hand and wins the 10 on the high
        // hand.
        Assert.Equal(before - 5 + 10, Wallet.BankRoll);
        // With queens in front of kings both hands would have beaten the dealer, so the push has
        // cost the ante's win of 20.
        Assert.Equal((CardHandCompareResult.Win, 20m), _server.CheckChipLostWrongPlay(result, PaiGowAiType.Canterbury));
    }
}
