/*
 * Plays blackjack against the server with a known order of cards and compares the bankroll before
 * and after. Request queues the cards and stakes the ante with three side bets, Do turns one
 * letter into one request, and Play joins them into a whole hand that must end finished. Other
 * tests stop in mid-hand to see what the server refuses, or judge side bets and jackpots straight
 * from the cards.
 */
using Casino.Games.BlackjackFamily;
using Casino.Games.BlackjackFamily.Classic;
using Casino.Games.BlackjackFamily.SideBets;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

/// <summary>Cards are named as they are drawn: the player's two, the dealer's two, then the rest.</summary>
[Trait("Table", SceneName.BlackJack)]
public sealed class BlackjackServerTests : ServerTests
{
    /// <summary>
    /// The test framework builds a new object for each test case, so no hand or shoe carries over
    /// from one case to the next.
    /// </summary>
    readonly BlackjackServer _server = new();

    /// <summary>
    /// Stakes the ante and three side bets of equal size: the two matches with the dealer's cards
    /// share one wager, and the third goes on 21+3. Null means that the deal was refused.
    /// </summary>
    BlackjackDealCardResponse? Request(string cards, decimal ante, decimal sideBets = 0)
    {
        // Empty text queues nothing, which suits a deal that is expected to be refused.
        if (cards != "") NextCards(cards);
        var match = new Wager(sideBets, Spanish21SettingPanel.Blackjack.MatchDealerUp.PayTables[0]);
        return _server.RequestDeal(ante, match, match, new(sideBets, BlackjackPayTables.SideBet213.PayTables[0]));
    }

    /// <summary>Hit, stand, double, split (p), surrender (r), insurance, continue. False when the server refuses.</summary>
    bool Do(char move) => move switch
    {
        'h' => _server.RequestHit() is not null,
        's' => _server.RequestStand(),
        'd' => _server.RequestDouble() is not null,
        'p' => _server.RequestSplit() is not null,
        'r' => _server.RequestSurrender() is not null,
        _ => _server.RequestInsurranceBet(move == 'i') is not null,
    };

    /// <summary>
    /// Blackjack pays 3 to 2 and the half is rounded up: an ante of 5 wins 8. Surrender also rounds
    /// the returned half up, so 5 loses 2 and 1 loses nothing. Insurance keeps its half: 5 won less
    /// 2.5 lost is 2.5. In "pds" the split hands get 3c and 8h, the first doubles to 21 for 20, the
    /// second loses 10 with 16 against 17. Split aces take one card each and no move, and their 21
    /// only ties a dealer's 21.
    /// </summary>
    [Theory]
    [InlineData("As Kd 9c 7h", 10, "", 15)]
    [InlineData("As Kd Ac 7h", 5, "", 8)]
    [InlineData("As Kd Tc Ah", 10, "", 0)]
    [InlineData("Ts Kd Tc Ah", 10, "", -10)]
    [InlineData("Ts 9d Ac Kh", 5, "i", 0)]
    [InlineData("Ts 9d Ac Kh", 10, "c", -10)]
    [InlineData("Ts 9d Ac 7h", 5, "is", 2.5)]
    [InlineData("Ts 8d Tc 8h", 10, "s", 0)]
    [InlineData("Ts 2d Tc 6h Kd", 10, "s", 10)]
    [InlineData("Ts 6d Tc 6h 6c", 10, "h", -10)]
    [InlineData("5s 6d Tc 7h Kd Ah", 10, "hh", -10)]
    [InlineData("2s 3d Tc 7h 4d 4h 5c", 10, "hhh", 10)]
    [InlineData("Ts 4d 2c 3h 2d 2h 4s", 10, "s", 10)]
    [InlineData("2s 3d Tc 7h 6d Kh", 10, "hd", 20)]
    [InlineData("5s 6d Tc 7h 6c", 10, "d", 0)]
    [InlineData("5s 6d Tc 7h 2c", 10, "d", -20)]
    [InlineData("Ts 6d Tc 7h", 5, "r", -2)]
    [InlineData("Ts 6d Tc 7h", 1, "r", 0)]
    [InlineData("8s 8d Tc 7h 3c 8h Kd", 10, "pds", 10)]
    [InlineData("8s 8d Tc 6h Th Td 9c Ks", 10, "phs", 0)]
    [InlineData("As Ad Tc 6h Kh 5d 5c", 10, "p", -10)]
    public void AHandIsPaidAsItWasPlayed(string cards, int ante, string moves, decimal change) => Assert.Equal(change, Play(cards, ante, moves));

    /// <summary>
    /// The dealer's ace and 6 stand as 17 and lose to 18, or take the 4d and win with 21. The last
    /// case reaches a soft 17 only with the fifth card, then goes on through 12 to 21.
    /// </summary>
    [Theory]
    [InlineData("Ts 8d 6c Ah 4d", false, 10)]
    [InlineData("Ts 8d 6c Ah 4d", true, -10)]
    [InlineData("Ts 8d 2c 2h Ad As Ac 5d 9h", true, -10)]
    public void TheDealerHitsASoft17WhenToldTo(string cards, bool hit17, decimal change)
    {
        _server.Rules = new BlackjackRules(Hit17: hit17);
        Assert.Equal(change, Play(cards, 10, "s"));
    }

    /// <summary>
    /// King and queen do not make a pair for splitting. An ace up blocks other moves until
    /// insurance is answered, a hit ends the right to split or surrender, and a split hand cannot
    /// be split again.
    /// </summary>
    [Theory]
    [InlineData("Ks Qd 5c 7h", "", "pic")]
    [InlineData("8s 8d Ac 7h", "", "hsdpr")]
    [InlineData("8s 8d Kc Ah", "", "hsdpri")]
    [InlineData("As Kd Ac 7h", "", "hsdric")]
    [InlineData("2s 2d 5c 7h 2h", "h", "pr")]
    [InlineData("8s 8d 5c 7h 8h 8c", "p", "pr")]
    public void AMoveOutOfTurnChangesNothing(string cards, string moves, string refused)
    {
        Request(cards, 10);
        Assert.True(moves.All(Do));
        decimal before = Wallet.BankRoll;
        // Each letter is tried in turn on the same hand, so a refused move must also leave the
        // hand as it was for the next.
        Assert.DoesNotContain(refused, Do);
        Assert.Null(Request("", 10));
        Assert.Null(_server.GetMatchDealerDownResult());
        Assert.Equal(before, Wallet.BankRoll);
    }

    [Fact]
    public void NothingIsStakedThatThePlayerDoesNotHave()
    {
        Wallet.BankRoll = 100;
        // The ante of 50 and three side bets of 20 come to 110, more than the 100 at hand.
        Assert.Null(Request("", 50, sideBets: 20));
        Request("8s 8d Ac 7h", 60);
        // The refused insurance leaves the question open, so c is still accepted. Doubling and
        // splitting would each need another 60 when only 40 is left.
        Assert.Equal([false, true, false, false], "icdp".Select(Do));
        Assert.Equal(40, Wallet.BankRoll);
    }

    /// <summary>
    /// A match pays 9 in the same suit and 4 in another, for each of the player's cards. Two 8s
    /// against 8s win 9 + 9 = 18, and against 8h 4 + 4 = 8. The poker bet takes the player's two
    /// cards and the dealer's first; king, 2 and ace are no straight.
    /// </summary>
    [Theory]
    [InlineData("8s 8s 8s 8h", 18, 8, 20)]
    [InlineData("8s 8h 8s 2h", 13, -1, 20)]
    [InlineData("Kc 8s 8s Kd", 9, 4, -1)]
    [InlineData("Ts Js Qs Kd", -1, -1, 30)]
    [InlineData("Qh Kc Ad 9c", -1, -1, 10)]
    [InlineData("Ac 2h 3s 2h", -1, 9, 10)]
    [InlineData("Kc 2h As 9d", -1, -1, -1)]
    [InlineData("2h 9h Kh 5d", -1, -1, 5)]
    public void SideBetsGoByTheFirstCardsAndArePaidOnce(string cards, int up, int down, int poker)
    {
        decimal before = Wallet.BankRoll;
        var deal = Request(cards, 10, sideBets: 1)!;
        // Only an ace up asks about insurance. Elsewhere this is refused without harm, so its
        // answer is not checked.
        Do('c');
        Assert.True(Do('r'));
        Assert.Equal([up, down, poker], [deal.MatchDealerUp.Win, _server.GetMatchDealerDownResult()!.Win, deal.Result213.Win]);
        Assert.Null(_server.GetMatchDealerDownResult());
        // The surrendered ante of 10 costs 5, and a side bet of 1 that loses counts as -1.
        Assert.Equal(before - 5 + up + down + poker, Wallet.BankRoll);
    }

    /// <summary>
    /// The hot three counts the player's two cards with the dealer's first, while the pair looks at
    /// the first two alone: ace, 9, 9 makes 19 but no pair.
    /// </summary>
    [Theory]
    [InlineData("7h 7h 7h", BlackjackHot3WinType.ThreeSevens, BlackjackAnyPairWinType.SuitedPair)]
    [InlineData("Th 5h 6h", BlackjackHot3WinType.Suited21, BlackjackAnyPairWinType.Loss)]
    [InlineData("As Ad 9c", BlackjackHot3WinType.Point21, BlackjackAnyPairWinType.NonSuitedPair)]
    [InlineData("As 4d 5c", BlackjackHot3WinType.Point20, BlackjackAnyPairWinType.Loss)]
    [InlineData("As 9d 9c", BlackjackHot3WinType.Point19, BlackjackAnyPairWinType.Loss)]
    [InlineData("Ts Ks 2c", BlackjackHot3WinType.Loss, BlackjackAnyPairWinType.Loss)]
    public void Hot3AndAnyPairAreJudged(string cards, BlackjackHot3WinType hot3, BlackjackAnyPairWinType pair)
    {
        int[] three = [.. Deal.Cards(cards)];
        Assert.Equal((hot3, pair), (BlackjackSideBets.GetHot3WinType(three), BlackjackSideBets.GetAnyPairWinType(three[..2])));
    }

    /// <summary>
    /// Cards other than aces are passed over, so a 4d between three aces of spades does no harm. A
    /// fifth, black ace does not spoil four red ones.
    /// </summary>
    [Theory]
    [InlineData("As As Kd", BlackjackJackPot.NONE)]
    [InlineData("As As 4d As", BlackjackJackPot.THREE_A_SAME_SUIT)]
    [InlineData("As Ac As", BlackjackJackPot.THREE_A_DIFF_SUIT)]
    [InlineData("Ad Ah Ad Ah As", BlackjackJackPot.FOUR_RED_BLACK_A)]
    [InlineData("As Ah Ad Ac", BlackjackJackPot.FOUR_A_DIFF_SUIT)]
    public void TheJackpotTakesThreeAces(string cards, BlackjackJackPot type) => Assert.Equal(type, BaseGameServerBlackjack.GetJackpotType(Deal.Cards(cards)));

    /// <summary>Four decks are shuffled at 75 % when 52 cards are gone; a hand that is surrendered takes four.</summary>
    [Theory]
    [InlineData(75, true)]
    [InlineData(0, false)]
    public void AShuffleInMidHandIsTold(int shuffleMode, bool isTold)
    {
        _server.Rules = new BlackjackRules(DeckCount: 4, shuffleMode);
        // Twelve hands of four cards use up 48. Aces are left out, so that neither a blackjack nor
        // an insurance question stands in the way of the surrender.
        for (int rank = 0; rank < 12; rank++) Play(string.Join(' ', "shdc".Select(suit => $"{"23456789TJQK"[rank]}{suit}")), 1, "r");
        // These four cards make it 52, but the shuffle is told only when the next card is drawn.
        Request("2s 3s 4s 5s 6s", 1);
        Assert.False(_server.TakeShuffleNews());
        Do('h');
        // Taking the news clears it, so a second call gives false in both cases.
        Assert.Equal([isTold, false], [_server.TakeShuffleNews(), _server.TakeShuffleNews()]);
    }

    /// <summary>
    /// Returns what the whole hand won or lost. ProcessUserHaveBj comes before the moves to settle
    /// a dealt blackjack, and ProcessFinish after them to settle the rest.
    /// </summary>
    decimal Play(string cards, int ante, string moves)
    {
        decimal before = Wallet.BankRoll;
        Request(cards, ante);
        _server.ProcessUserHaveBj();
        Assert.True(moves.All(Do));
        _server.ProcessFinish();
        Assert.False(_server.IsInHand);
        return Wallet.BankRoll - before;
    }
}
