/*
 * Plays Poker War hands with named cards and checks the exact chips they leave. Start queues the
 * cards, deals with an ante of 10 and trades once if a fourth card is named; the test then ends
 * the hand. The chip-limit test deals without Start, since there only the balance matters.
 */
using Casino.Games.OtherCards.PokerWar;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.PokerWar)]
public sealed class PokerWarServerTests : ServerTests
{
    readonly PokerWarServer _server = new();

    public PokerWarServerTests() => Wallet.BankRoll = 1000;

    /// <summary>The player's card, the dealer's two, and a fourth where the player trades; an ante of 10.</summary>
    [Theory]
    [InlineData("As 5h Kh", PokerWarAction.Stand, 10)]
    [InlineData("As 5h Kh", PokerWarAction.Raise, 20)]
    [InlineData("2s Kh 5h As", PokerWarAction.Stand, 10)]
    [InlineData("2s Kh 5h As", PokerWarAction.Raise, 20)]
    [InlineData("2s Ah 2h As", PokerWarAction.Raise, 0)]
    [InlineData("7s 5h Kh", PokerWarAction.Stand, -10)]
    [InlineData("As 5h Kh 7s", PokerWarAction.Raise, -30)]
    public void TheMainBetsEndOnTheExactBankroll(string cards, PokerWarAction action, decimal change)
    {
        Start(cards, 0);
        Assert.NotNull(_server.RequestEndGame(action));
        // The second end must answer null, so the balance below also shows that the hand was paid
        // once.
        Assert.Null(_server.RequestEndGame(action));
        Assert.Equal(1000 + change, Wallet.BankRoll);
    }

    /// <summary>
    /// Back includes the stake of 5, so three Qs give 5 + 100 * 5 = 505. After a trade only the new
    /// card is matched: Qs Qd 4c 5c gives 0 although the first card paired.
    /// </summary>
    [Theory]
    [InlineData("Qs Qs Qs", 505)]
    [InlineData("Qs Qh Qd", 155)]
    [InlineData("Qs Qs Qh", 155)]
    [InlineData("Qs 4c Qs", 55)]
    [InlineData("Qs Qd 4c", 20)]
    [InlineData("Qs 9d 9c", 0)]
    [InlineData("Qs Qd 4c 4c", 55)]
    [InlineData("Qs Qd 4c 5c", 0)]
    public void PerfectMatchPaysOnTheLastCard(string cards, decimal back)
    {
        Start(cards, 5);
        Assert.Equal(back, _server.RequestEndGame(PokerWarAction.Stand)!.PerfectMatch.Back);
    }

    /// <summary>
    /// After the ante, 30 chips leave 20 and allow a trade, 29 leave 19 and allow only the raise,
    /// and 19 leave 9 and allow neither.
    /// </summary>
    [Theory]
    [InlineData(30, true, true)]
    [InlineData(29, false, true)]
    [InlineData(19, false, false)]
    public void ATradeNeedsTwoAntesAndARaiseOne(decimal chips, bool canTrade, bool canRaise)
    {
        Wallet.BankRoll = chips;
        _server.RequestStartGame(10, 0);
        Assert.Equal(canTrade, _server.RequestTRade() is not null);
        Assert.Equal(canRaise, _server.RequestEndGame(PokerWarAction.Raise) is not null);
    }

    void Start(string cards, decimal perfectMatch)
    {
        NextCards(cards);
        _server.RequestStartGame(10, perfectMatch);
        if (cards.Split(' ').Length < 4) return;
        Assert.NotNull(_server.RequestTRade());
        Assert.Null(_server.RequestTRade());
    }
}
