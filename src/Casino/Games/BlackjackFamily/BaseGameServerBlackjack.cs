using Casino.Games.BlackjackFamily.SideBets;

namespace Casino.Games.BlackjackFamily;

/// <summary>The base of the servers that deal from a shoe of several decks: the shoe, and the side bets on the first cards.</summary>
public abstract class BaseGameServerBlackjack : BaseGameServer
{
    static readonly PayRow _natural = new("Blackjack", Odds.To(3, 2)), _insured = new("Insurance", 2);

    bool _wasShuffled;

    /// <summary>They hold from the next card on; another number of decks, from the next shuffle.</summary>
    public BlackjackRules Rules { get; set; } = new();

    /// <summary>The first stake of one hand.</summary>
    public decimal Ante { get; protected set; }

    /// <summary>The player's first two cards, whatever has become of them.</summary>
    protected IReadOnlyList<int> UserOriginCards { get; set; } = [];

    /// <summary>The up card, the hole card, then those that were drawn.</summary>
    protected List<int> DealerCards { get; set; } = [];

    /// <summary>The cards of one deck.</summary>
    protected virtual IReadOnlyList<int> Deck { get; } = CardUtils.GenerateRandomDeck(1);

    protected BlackjackHandRank DealerRank => CalculateRank(DealerCards, isSplitCard: false);

    bool IsShoeSpent => Rules.ShuffleMode == 0 || Shoe.Count * 100 <= Rules.ShuffleMode * Rules.DeckCount * Deck.Count;

    /// <param name="isSplitCard">Two cards that make 21 after a split are no natural.</param>
    public static BlackjackHandRank CalculateRank(IReadOnlyList<int> listCard, bool isSplitCard)
    {
        var rank = BlackjackHandRanker.GetHandInfo(listCard);
        return isSplitCard ? rank with { IsBlackjack = false } : rank;
    }

    /// <summary>The prize for the aces of one hand: it takes three, and the first four count.</summary>
    public static BlackjackJackPot GetJackpotType(IEnumerable<int> listCard)
    {
        int[] aces = [.. listCard.Where(BlackjackHandRanker.IsAceCard).Take(4)];
        int red = aces.Count(ace => CardUtils.GetCardSuit(ace) is CardSuit.Diamonds or CardSuit.Hearts);
        return aces.Length switch
        {
            4 => red is 0 or 4 ? BlackjackJackPot.FOUR_RED_BLACK_A : BlackjackJackPot.FOUR_A_DIFF_SUIT,
            3 => CardUtils.IsSameSuit(aces) ? BlackjackJackPot.THREE_A_SAME_SUIT : BlackjackJackPot.THREE_A_DIFF_SUIT,
            _ => BlackjackJackPot.NONE,
        };
    }

    /// <summary>True once after the shoe was shuffled in the middle of a hand.</summary>
    public bool TakeShuffleNews()
    {
        bool wasShuffled = _wasShuffled;
        _wasShuffled = false;
        return wasShuffled;
    }

    /// <summary>Fills the shoe again when it has reached its shuffle point. Every deal begins with it.</summary>
    protected void GenerateCard()
    {
        if (IsShoeSpent) Shoe = [.. Enumerable.Repeat(Deck, Rules.DeckCount).SelectMany(deck => deck)];
    }

    protected int GetCardFromList()
    {
        _wasShuffled |= IsShoeSpent && Rules.ShuffleMode > 0;
        GenerateCard();
        return CardUtils.GetCardFromList(Shoe);
    }

    /// <summary>Pays the ante 3 to 2, rounded up to a whole chip.</summary>
    protected BetResult SettleNatural() => Settle(Ante, _natural, Ante + Math.Ceiling(Ante * _natural.Payout));

    /// <summary>
    /// Takes and settles the insurance, or none. It costs half an ante, but is sold only to a player who has a whole one
    /// left; any other gets null.
    /// </summary>
    protected BetResult? SettleInsurance(bool isBet)
    {
        decimal stake = isBet ? Ante / 2 : 0;
        if (isBet && !(Wallet.CanStake(Ante) && Wallet.Stake(stake))) return null;
        return Settle(stake, DealerRank.IsBlackjack ? _insured : PayRow.Lost);
    }

    protected BetResult GetMatchDealerResult(Wager bet, bool isUpCard) =>
        Settle(bet.Amount, BlackjackPayTables.RowOf(bet.PayTable, BlackjackSideBets.GetMatchTheDealerKind(UserOriginCards, DealerCards[isUpCard ? 0 : 1])));

    protected BetResult Get213Result(Wager bet) => Settle(bet, BlackjackSideBets.Get213WinType([.. UserOriginCards, DealerCards[0]]));

    protected BetResult GetAnyPairResult(Wager bet) => Settle(bet, BlackjackSideBets.GetAnyPairWinType(UserOriginCards));

    protected BetResult CalculateHot3Result(Wager bet) => Settle(bet, BlackjackSideBets.GetHot3WinType([.. UserOriginCards, DealerCards[0]]));
}
