/*
 * Plays Spanish 21 and its Free Bet variant from named cards and a string of moves, and compares
 * the change in chips. Request deals a hand with up to five equal side bets, and the local Play
 * hands that deal, the moves and the server's end request to the inherited Play. Only the test for
 * tens lets chance choose the cards and calls the moves itself.
 */
using Casino.Games.BlackjackFamily;
using Casino.Games.BlackjackFamily.SideBets;
using Casino.Games.BlackjackFamily.Spanish21;

namespace Casino.Tests.Games;

/// <summary>Cards are named as they are drawn: the dealer's two, the player's two, then the rest.</summary>
[Trait("Table", SceneName.Spanish21)]
public sealed class Spanish21ServerTests : MultiHandServerTests
{
    /// <summary>
    /// Two redoubles after the first double let a stake of 10 grow to 20, 40 and 80, as the dHddDs
    /// row needs.
    /// </summary>
    protected override Spanish21Server Server { get; } = new() { Rules = new BlackjackRules(RedoubleCount: 2) };

    /// <summary>
    /// A 21 pays more by its make-up: five cards 3 to 2, six cards 2 to 1, seven cards 3 to 1, but
    /// a doubled 21 only even money. Three suited sevens pay the large bonus only when the dealer's
    /// first card is a seven: 7c Kh gives 2000, Kc 7h gives 30.
    /// </summary>
    [Theory]
    [InlineData("Ac Kh As Kd", 5, "I", 8)]
    [InlineData("Kh Ac Qs Kd", 10, "H", -10)]
    [InlineData("Ac Kh Qs Kd", 10, "HiH", 0)]
    [InlineData("Ac 6h Qs 8d", 5, "is", 2.5)]
    [InlineData("Kc 8h Qs 8d", 10, "Ps", 0)]
    [InlineData("Kc 6h Qs 6d Kd", 10, "h", -10)]
    [InlineData("Kc 6h Qs 6d 6s", 10, "s", 10)]
    [InlineData("Kc 7h Qs 6d", 5, "r", -2.5)]
    [InlineData("Kc 7h 2s 3d 4c 5h 7d", 5, "hhh", 7.5)]
    [InlineData("Kc 7h 2s 3d 4c 5h 2d 5d", 10, "hhhh", 20)]
    [InlineData("Kc 7h 2s 3d 4c 3h 2d 2c 5d", 10, "hhhhh", 30)]
    [InlineData("Kc 7h 2s 3d 4c 5h 7d", 10, "hhd", 20)]
    [InlineData("Kc 7h 6s 8d 7d", 10, "h", 15)]
    [InlineData("Kc 7h 6d 8d 7d", 10, "h", 20)]
    [InlineData("Kc 7h 6s 8s 7s", 10, "h", 30)]
    [InlineData("7c Kh 7s 7d 7d", 10, "h", 15)]
    [InlineData("Kc 7h 7d 7d 7d", 10, "h", 20)]
    [InlineData("Kc 7h 7s 7s 7s", 10, "h", 30)]
    [InlineData("7c Kh 7s 7s 7s", 10, "h", 2000)]
    [InlineData("7c Kh 7d 7d 7d", 2, "h", 1000)]
    [InlineData("7c Kh 7s 7s 7s", 10, "d", 20)]
    [InlineData("7c Kh 7s 7s 7s Kd 7s", 10, "phs", 30)]
    [InlineData("Kc 6h Qs 5d 6s 5c", 10, "h", 10)]
    [InlineData("Kc 7h 2s 3d 2c 3c Kd", 10, "dHddDs", 80)]
    [InlineData("Kc 7h 2s 3d 2c 3c", 10, "ddr", -20)]
    [InlineData("Kc 6h As Ad Kd Qd 5c", 10, "p", 20)]
    [InlineData("Kc 8h 9s 9d 9c 9h 9s Kd Qd 8d", 10, "ppPsspsr", 15)]
    public void Spanish21IsPaidAsItWasPlayed(string cards, int ante, string moves, decimal change) =>
        Assert.Equal(change, Play(BlackjackVariant.Standard, cards, ante, moves));

    /// <summary>
    /// A free double on 5s 6d wins 20 but loses only 10, while doubling 5s 7d costs real chips and
    /// loses 20. Splitting eights is free, splitting jacks is not. A dealer's 22 pushes against
    /// hands still standing, but a hand that went bust before still loses.
    /// </summary>
    [Theory]
    [InlineData("Kc 7h 5s 6d 9c", "Rd", 20)]
    [InlineData("Kc 7h 5s 6d 6c", "d", 0)]
    [InlineData("Kc 7h 5s 6d 2c", "d", -10)]
    [InlineData("Kc 7h As 8d 3c", "d", -10)]
    [InlineData("Kc 7h 5s 7d 2c", "d", -20)]
    [InlineData("Kc 7h 2s 3d 5c", "hDs", -10)]
    [InlineData("Kc 7h 8s 8d Kd Qd", "pss", 20)]
    [InlineData("Kc 8h 8s 8d Kd Qd", "pss", 0)]
    [InlineData("Kc 9h 8s 8d Kd Qd", "pss", -10)]
    [InlineData("Kc 9h Js Jd 8d 8c", "pss", -20)]
    [InlineData("Kc 8h 8s 8d Kd 3d 9c", "psd", 20)]
    [InlineData("Kc 8h 8s 8d Kd 3d 7c", "psd", 0)]
    [InlineData("Kc 8h 8s 8d Kd 4d 8c", "psd", 20)]
    [InlineData("Kc 8h 8s 8d Kd 4d 2c", "psd", -10)]
    [InlineData("Kc 6h 6s 8s 7s 6c", "h", 0)]
    [InlineData("Kc 6h 6s 8s 7s 5c", "h", 0)]
    [InlineData("Kc 6h 8s 8d Kd Qd Kh 6c", "phs", -10)]
    [InlineData("6c Ah Ks 8d 2c", "s", -10)]
    public void FreeBetPaysTheWinsOfItsTokensButNeverTheTokens(string cards, string moves, decimal change) =>
        Assert.Equal(change, Play(BlackjackVariant.FreeBetBlackjack, cards, 10, moves));

    /// <summary>
    /// The sums list the results of the five side bets of 1 chip. The further 5 is half the ante,
    /// lost by giving up the hand.
    /// </summary>
    [Theory]
    [InlineData("7h 7c 7h 7d", 13 + 8 + 20 + 10 + 100)]
    [InlineData("9h 8c 5h 5h", -1 - 1 + 5 + 12 + 1)]
    [InlineData("Kh 8c 2s 5d", -5)]
    public void SideBetsArePaidWhateverBecomesOfTheHand(string cards, decimal change) =>
        Assert.Equal(change - 5, Play(BlackjackVariant.Standard, cards, 10, "r", sideBets: 1));

    [Fact]
    public void OnlyFreeBetsAreMadeWithoutChips()
    {
        // The expected value is read before Play runs, so it is the full bankroll. The ante takes
        // all of it, and the later split and double must work with nothing left; both hands then
        // lose to 20.
        Assert.Equal(-Wallet.BankRoll, Play(BlackjackVariant.FreeBetBlackjack, "Ac 9h 8s 8d 3d Qd 2c", Wallet.BankRoll, "IcpdDs"));
    }

    [Fact]
    public void NoTenIsDealt()
    {
        for (int hand = 0; hand < 200; hand++)
        {
            var cards = Request(BlackjackVariant.Standard, .01m, 0)!.Cards;
            Assert.DoesNotContain(cards.Hands[0].Cards.Concat(cards.Dealer.Cards), card => CardUtils.GetCardRankNumber(card) == 10);
            // These moves bring the hand to its end, so that it can be settled and the next one
            // dealt.
            Do('c');
            Do('s');
            Server.RequestEndGame();
        }
    }

    Spanish21Deal? Request(BlackjackVariant variant, decimal ante, decimal sideBets)
    {
        var match = On(Spanish21SettingPanel.Spanish21.MatchDealerUp);
        return Server.RequestDeal(variant, ante, match, match, On(BlackjackPayTables.SideBet213), On(BlackjackPayTables.AnyPair), On(BlackjackPayTables.Hot3));

        Wager On(SettingSideBet bet) => new(sideBets, bet.PayTables[0]);
    }

    decimal Play(BlackjackVariant variant, string cards, decimal ante, string moves, decimal sideBets = 0) =>
        Play(cards, moves, () => Request(variant, ante, sideBets), Server.RequestEndGame);
}
