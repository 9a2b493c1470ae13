/*
 * Checks the ranking of Ban Luck hands on their own, then plays whole rounds in which the player
 * is the banker against six seats. Start queues cards and chance numbers and opens a round, and
 * the server's answers carry results that move chips only when they go through Pay. Five seats
 * hold a neutral 15, so a change in the bankroll comes from the last seat alone. A round runs from
 * Start through hits to RevealAll, with Pay after each answer.
 */
using Casino.Games.OtherCards.BanLuck;
using Casino.Tests.Cards;
using static Casino.Games.OtherCards.BanLuck.BanLuckHandCompareResult;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.BanLuck)]
public sealed class BanLuckServerTests : ServerTests
{
    /// <summary>Five seats with 15, which keep it and so neither win nor lose.</summary>
    const string FreeHands = "7s 8s 7c 8c 7d 8d 7h 8h 9h 6h";

    readonly BanLuckServer _server = new();

    static BanLuckHandInfo Hand(string cards) => BanLuckHandRanker.GetHandInfo(Deal.Cards(cards));

    /// <summary>The last seat stakes 150 and gets the given cards.</summary>
    BanLuckAnswer Start(string seat, string banker)
    {
        // The order matters: ten cards fill the five neutral seats, then come the tested seat's
        // cards with its draws, then the banker's.
        NextCards($"{FreeHands} {seat} {banker}");
        Run.Current.Chance.NextNumbers([.. new int[10], 500_000, 0]);
        return _server.RequestStartGame(100)!;
    }

    /// <summary>
    /// A refused request is null and counts as 0, so a caller can pay an answer without checking
    /// it.
    /// </summary>
    decimal Pay(BanLuckAnswer? answer) => answer?.ListComResult.Sum(_server.Pay) ?? 0;

    /// <summary>
    /// An ace is worth less as the hand grows. With 5h it is 11 (16), with 6h 5c it is 10 (21),
    /// with 7h 5c it is 1 (13), and from four cards on it is 1.
    /// </summary>
    [Theory]
    [InlineData("As Ah", 21, BLHandRank.BanBan)]
    [InlineData("As Kh", 21, BLHandRank.BanLuck)]
    [InlineData("As 5h", 16, BLHandRank.License)]
    [InlineData("As 4h", 15, BLHandRank.FreeHand)]
    [InlineData("As 3h", 14, BLHandRank.none)]
    [InlineData("As 5h 5c", 21, BLHandRank.License)]
    [InlineData("As 6h 5c", 21, BLHandRank.License)]
    [InlineData("As 7h 5c", 13, BLHandRank.none)]
    [InlineData("As Ah 9c", 21, BLHandRank.License)]
    [InlineData("As Ah Kc", 21, BLHandRank.License)]
    [InlineData("As Ah Ac", 13, BLHandRank.none)]
    [InlineData("As 2h 3c 4c", 10, BLHandRank.none)]
    [InlineData("As 2h 3c 4c 5c", 15, BLHandRank.FiveDragon)]
    [InlineData("2s 3h 4c 5c 9c", 23, BLHandRank.Bust)]
    public void AnAceCountsByTheNumberOfCards(string cards, int point, BLHandRank rank) =>
        Assert.Equal((point, rank), (Hand(cards).Point, Hand(cards).HandRank));

    /// <summary>
    /// Points decide only between hands of like rank. Two five-card hands of 15 and 21 draw, as do
    /// two busts of 25 and 22, while a five-card 15 beats a three-card 21.
    /// </summary>
    [Theory]
    [InlineData("As 2h 3c 4c 5c", "2s 3s 4s 5s 7s", DRAW)]
    [InlineData("Ks Qs 5s", "Kh Qh 2h", DRAW)]
    [InlineData("Ks Qs", "Kh 8h", WIN)]
    [InlineData("Ks 3s", "Kh 4h", LOSE)]
    [InlineData("2s 3s", "Kh Qh 2h", WIN)]
    [InlineData("Ks 5s 6s", "As 2h 3c 4c 5c", LOSE)]
    public void HandsAreComparedByRankAndThenByPoints(string one, string other, BanLuckHandCompareResult result) =>
        Assert.Equal(result, BanLuckHandRanker.CompareHand(Hand(one), Hand(other)));

    /// <summary>
    /// Changes are multiples of the stake of 150: 450 is three stakes, 300 two. The banker's hand
    /// sets the factor, so a seat's pair of aces loses to nobody's triple: against the banker's ace
    /// and king it wins 2 x 150 = 300.
    /// </summary>
    [Theory]
    [InlineData("As Ah", "Ks Qs", -450)]
    [InlineData("As Kh", "Ks Qs", -300)]
    [InlineData("Kh 5h", "Ks Qs", 0)]
    [InlineData("As 4h Qh 5h", "Ks Js", 0)] // with an ace a seat draws on 15
    [InlineData("Kh Qh", "As Ah", 450)]
    [InlineData("Kh Qh", "As Ks", 300)]
    [InlineData("Ac Ah", "As Ks", -300)] // the banker's factor holds both ways
    [InlineData("Ac Kh", "As Ks", 0)]
    [InlineData("Kh Qh", "2s 3s 4s 5s 6s", 300)]
    [InlineData("Kh Qh", "2s 3s 4s 2c Ts", 450)]
    [InlineData("2h 3h 4h 2d Th", "Ks Qs", -150)]
    [InlineData("Kh 4h Qh", "Ks 2s Qs", 0)]
    [InlineData("Kh 9c", "Ks 2s Qs", -150)]
    [InlineData("Kh 9c", "Ks Qs", 150)]
    public void AHandEndsOnTheExactBankroll(string seat, string banker, decimal change)
    {
        decimal before = Wallet.BankRoll;
        var start = Start(seat, banker);
        // Opening the round may already bring results, but the bankroll must stand still until
        // they are paid.
        Assert.Equal(before, Wallet.BankRoll);
        Pay(start);
        while (_server.UserHandInfo.Cards.Count < Deal.Cards(banker).Count()) Pay(_server.RequestHit());
        Pay(_server.RevealAll());
        // Paying the first answer again must yield 0, which shows that a result already settled
        // cannot move chips twice.
        Assert.Equal(0, Pay(start));
        Assert.Equal(before + change, Wallet.BankRoll);
    }

    [Fact]
    public void ARevealedSeatIsSettledOnceAtOneStake()
    {
        Pay(Start("2h 3h 4h 2d Th", "Ks Qs"));
        // The ?? chain goes on only while the answer is null, so one assertion proves all three
        // requests refused: seats 0 and 6, and a new round during this one.
        Assert.Null(_server.RequestReveal(0) ?? _server.RequestReveal(6) ?? _server.RequestStartGame(100));
        Assert.False(_server.RequestEscape());
        Assert.Equal(-150, Pay(_server.RequestReveal(5)));
        // With the last seat settled the round is over, and the same chain shows that nothing more
        // can be revealed or drawn.
        Assert.Null(_server.RequestReveal(5) ?? _server.RequestHit() ?? _server.RevealAll());
    }

    [Fact]
    public void TheBankerPaysNoMoreThanTheBankroll()
    {
        Wallet.BankRoll = 400;
        // A pair of aces would cost 3 x 150 = 450, but the payment stops at the 400 the banker
        // has.
        Assert.Equal(-400, Pay(Start("As Ah", "Ks Qs")));
        Assert.Equal(0, Wallet.BankRoll);
    }
}
