/*
 * Plays Three Card Blackjack with an ante of 10 and one chip on Ace Plus. Request queues the cards
 * and deals, and RequestRaise then either plays for another 10 or folds. Ace Plus is settled on
 * the deal, so it is read from there and not from the final result.
 */
using Casino.Games.BlackjackFamily.ThreeCard;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

/// <summary>Cards are named as they are drawn: the player's three, then the dealer's.</summary>
[Trait("Table", SceneName.ThreeCardBlackjack)]
public sealed class ThreeCardBlackjackServerTests : ServerTests
{
    readonly ThreeCardBlackjackServer _server = new();

    ThreeCardBlackjackDeal Request(string cards)
    {
        NextCards(cards);
        return _server.RequestStartGame(10, new(1, ThreeCardBlackjackPayTables.AcePlus))!;
    }

    /// <summary>
    /// The dealer plays with 17 but not with 16. Against 7c 5h 4d the ante comes back, even to a
    /// hand of 9, but a player's 21 still wins it.
    /// </summary>
    [Theory]
    [InlineData("As Ah Ad Tc 7h 5d", true, -10, -10, 100)]
    [InlineData("As Ah Kd Ac Th 5d", true, 10, 10, 25)]
    [InlineData("As Ah 9d Ac Th 5d", true, -10, -10, 15)]
    [InlineData("As Th Kd 7c 5h 4d", true, 10, 0, 6)]
    [InlineData("As 5h Kd 7c 7h 7d", true, 10, 10, 3)]
    [InlineData("As 9h 5d 7c 5h 4d", true, 0, 0, 1)]
    [InlineData("2s 3h 4d 7c 5h 4s", true, 0, 0, -1)]
    [InlineData("5s 6h 7d Tc 7h 5d", true, 10, 10, -1)]
    [InlineData("Ts 9h 5d 6c 6h 7d", true, 0, 0, -1)]
    [InlineData("As Th Kd 7c 5h 4d", false, -10, 0, 6)]
    public void EveryBetIsPaidOnce(string cards, bool plays, int ante, int play, int acePlus)
    {
        decimal before = Wallet.BankRoll;
        var deal = Request(cards);
        var result = _server.RequestRaise(plays)!;
        Assert.Null(_server.RequestRaise(plays));
        Assert.Equal([ante, play, acePlus], [result.Ante.Win, result.Play.Win, deal.AcePlus.Win]);
        Assert.Equal(before + ante + play + acePlus, Wallet.BankRoll);
    }

    /// <summary>
    /// The cards that make the best total count, which may be two or three: As 9h make 20, where
    /// the 5d would bring them to 15, but three aces make 13 against 12 for two.
    /// </summary>
    [Theory]
    [InlineData("Ks Kh Qd", "Ks Qd")]
    [InlineData("5s Ah Kd", "Ah Kd")]
    [InlineData("As 9h 5d", "As 9h")]
    [InlineData("As Ah Ad", "As Ah Ad")]
    public void TheBestCardsCount(string cards, string counting) => Assert.Equal(Deal.Cards(counting), Request(cards).UserHandRank.Cards);

    [Fact]
    public void PlayNeedsItsStake()
    {
        // Ante and Ace Plus leave 9 chips, one short of the play bet. The refusal must keep the
        // hand open, so that it can still be folded.
        Wallet.BankRoll = 20;
        Request("Ts 9h 5d");
        Assert.Null(_server.RequestRaise(true));
        Assert.NotNull(_server.RequestRaise(false));
        Assert.Equal(9, Wallet.BankRoll);
    }
}
