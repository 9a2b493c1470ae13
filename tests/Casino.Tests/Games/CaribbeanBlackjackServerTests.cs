/*
 * Plays Caribbean Blackjack, where the player holds two hands against one dealer, through the
 * shared Play of the base class. One test runs whole hands by their letters and compares the
 * change in the bankroll. The other only deals, because the poker bet is settled by the first
 * cards.
 */
using Casino.Games.BlackjackFamily.Caribbean;

namespace Casino.Tests.Games;

/// <summary>Cards are named as they are drawn: the dealer's two, then one to each hand in turn.</summary>
[Trait("Table", SceneName.CaribbeanBlackjack)]
public sealed class CaribbeanBlackjackServerTests : MultiHandServerTests
{
    protected override CaribbeanBlackjackServer Server { get; } = new();

    /// <summary>
    /// Blackjack pays 6 to 5: two at an ante of 3 win 7.2. The dealer stands on ace and 5 as 16, so
    /// 17 wins 10, 16 ties and the insurance costs 5. In "dhDs" the first hand wins 20 and the
    /// second loses 10, so D adds no stake. In "pds" a split ten with an ace is 21 at even money:
    /// 10 + 20 + 10 = 40.
    /// </summary>
    [Theory]
    [InlineData("9c 8h As Ad Ks Kd", 3, "H", 7.2)]
    [InlineData("Ac Kh As Ad Ks Kd", 10, "I", 0)]
    [InlineData("Ac Kh As Qd Ks Kd", 10, "iH", 0)]
    [InlineData("Kh Ac Qs Qd Ks Kd", 10, "H", -20)]
    [InlineData("Ac 5h Ts Td 7s 6d", 10, "iss", 5)]
    [InlineData("4h Ac Ts Td 7s 9d 3c", 10, "ss", 0)]
    [InlineData("9c 8h 5s 2d 6s 3d Kc 4c", 10, "dhDs", 10)]
    [InlineData("9c 6h Ts Td 6s 5d Kc 6c Kh", 10, "hh", 0)]
    [InlineData("9c 8h Ks Qd Qs Jd", 10, "PsPs", 20)]
    [InlineData("9c 8h 8s 9s 8d 9d 3c 8c Kc 2c Kd", 10, "pdPDspss", 10)]
    [InlineData("9c 8h As Ac Ad Kd Ks 2c", 10, "p", 12)]
    [InlineData("9c 8h Ts 9s Td 9d Ac 2c 7c", 10, "pds", 40)]
    public void BothHandsArePaidAsTheyWerePlayed(string cards, int ante, string moves, decimal change) =>
        Assert.Equal(change, Play(cards, moves, () => Server.RequestDeal(ante, 0), Server.RequestEndGame));

    /// <summary>
    /// The dealer's second card, here the 2c, is closed and does not count. With 9s 9c the pair
    /// lies partly in that card, so the bet loses.
    /// </summary>
    [Theory]
    [InlineData("Ts 2c Js Qs Ks As", 250)]
    [InlineData("9s 2c Js Qs Ks Ts", 150)]
    [InlineData("9s 2c 9h 9d 9c Ts", 50)]
    [InlineData("9s 2c 9h 9d Tc Ts", 25)]
    [InlineData("9s 2c 2s 4s Ks Ts", 7)]
    [InlineData("5s 2c As 2d 3s 4s", 4)]
    [InlineData("9s 2c 9h 9d Kc Ts", 3)]
    [InlineData("9s 2c 9h Kd Kc Ts", 2)]
    [InlineData("9s 2c Th 3d Kc Ts", 1)]
    [InlineData("9s 2c 9h 3d Kc Ts", 0)]
    [InlineData("9s 9c 2h 3d Kc Ts", -1)]
    public void ThePokerBetGoesByTheFiveOpenCards(string cards, int payout)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        // A poker bet of 11 beside an ante of 10 is refused and uses up no cards, so the next deal
        // gets those queued above.
        Assert.Null(Server.RequestDeal(10, 11));
        Server.RequestDeal(10, 4);
        // Both hands have staked 10 and are still being played, which accounts for the 20.
        Assert.Equal(before - 20 + 4 * payout, Wallet.BankRoll);
    }
}
