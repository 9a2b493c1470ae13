/*
 * Deals and settles the Standard, Face Up and Ultimate variants, and passes Hold'em deals on to a
 * server of their own. RequestStartGame opens the hand, stores its ante, variant, Six Card wager
 * and cards, and settles what the player's cards decide alone. RequestPlay then closes the hand
 * and settles the rest from that stored state, so it has to follow a successful start. Both return
 * null when the request is refused.
 */
using Casino.Games.HoldemDealer;

namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>The rules of Three Card Poker: three cards against three, and one decision.</summary>
public sealed class ThreeCardPokerServer : BaseGameServerPoker
{
    const decimal FaceUpFee = .01m;

    List<int> _userCards = [], _dealerCards = [];
    decimal _anteMoney;
    int _raiseCountAllow;
    /// <summary>
    /// Holds no wager until the first hand is opened; RequestStartGame sets it before RequestPlay
    /// reads it.
    /// </summary>
    Wager _sixCard = null!;
    ThreeCardPokerVariant _variant;

    /// <summary>The Hold'em variant is another game: it takes the decisions of the hands that it has dealt.</summary>
    public ThreeCardHoldemServer Holdem { get; } = new();

    /// <summary>
    /// Based on the ante of the last hand opened, in Hold'em as well as in the other variants.
    /// </summary>
    protected override decimal RefillAmount => _anteMoney + GameSetting.DEFAULT_ADS_MONEY;

    /// <summary>What a hand costs beside its stakes.</summary>
    public static decimal GetFee(decimal ante, ThreeCardPokerVariant variant) =>
        variant == ThreeCardPokerVariant.FaceUp ? Math.Round(ante * FaceUpFee, MidpointRounding.ToEven) : 0;

    /// <summary>Takes stakes and fee, deals, and pays Pair Plus and the Ante Bonus.</summary>
    public ThreeCardPokerDeal? RequestStartGame(decimal betMoney, Wager pairPlus, Wager sixCard, ThreeCardPokerVariant variant)
    {
        // Nothing is stored until the hand is open, so a refusal leaves the fields of the previous
        // hand as they were.
        if (!OpenHand(betMoney, BlindOf(betMoney, variant), GetFee(betMoney, variant), pairPlus.Amount, sixCard.Amount)) return null;
        (_anteMoney, _sixCard, _variant) = (betMoney, sixCard, variant);
        GenerateCard(1);
        (_userCards, _dealerCards) = (Draw(3), Draw(3));
        var hand = ThreeCardPokerHandRanker.CalculateHandRankFromListCardID(_userCards);
        // Only an Ultimate hand with a pair or better may raise up to three antes; any other hand
        // may raise one.
        _raiseCountAllow = variant == ThreeCardPokerVariant.Ultimate && hand.HandRank >= ThreeCardHandRank.ONE_PAIR_RANK ? 3 : 1;
        return new ThreeCardPokerDeal(_userCards, _dealerCards, hand, GetResultThreeCard(_userCards, pairPlus), SettleAnteBonus(hand), _raiseCountAllow);
    }

    public ThreeCardHoldemDeal? RequestStartGame3CardHoldem(decimal betMoney, decimal pairSuitedBet, decimal straightUpBet, Wager sixCard)
    {
        var deal = Holdem.RequestFlopRound(betMoney, pairSuitedBet, straightUpBet, sixCard);
        // The Hold'em server keeps its own hand, but RefillAmount reads the ante from here, so it
        // is copied once the deal is made.
        if (deal is not null) _anteMoney = betMoney;
        return deal;
    }

    /// <summary>Takes a Play bet of so many antes and settles the hand; 0 folds.</summary>
    public ThreeCardPokerResult? RequestPlay(int raiseCount)
    {
        // TryCloseHand stands last, so a count out of range is refused before it is called. With
        // an ante of 10 and a limit of 3, a count of 2 asks for 20 and a count of 4 gets null.
        if (raiseCount < 0 || raiseCount > _raiseCountAllow || !TryCloseHand(raiseCount * _anteMoney)) return null;
        var user = ThreeCardPokerHandRanker.CalculateHandRankFromListCardID(_userCards);
        var dealer = ThreeCardPokerHandRanker.CalculateHandRankFromListCardID(_dealerCards);
        // A fold loses without any comparison of the cards.
        var byCards = raiseCount == 0 ? PayRow.Lost : PayRow.Of(CardHandComparer.ComparePokerRank(user, dealer));
        bool isQualified = dealer.HandRank >= CardRankNumber.Queen, isBetter = byCards == PayRow.EvenMoney;
        // The first arm must stay first: it settles by the cards when the dealer qualifies or the
        // player folds. The others are for a dealer below queen high. With ante and Play at 10
        // each, Standard then wins 10 on the ante and pushes Play, even if the dealer's cards are
        // better.
        var (ante, play) = _variant switch
        {
            _ when isQualified || raiseCount == 0 => (byCards, byCards),
            ThreeCardPokerVariant.FaceUp => (isBetter ? PayRow.EvenMoney : PayRow.Push, PayRow.Push),
            ThreeCardPokerVariant.Ultimate => (PayRow.Push, byCards),
            _ => (PayRow.EvenMoney, PayRow.Push),
        };
        return new ThreeCardPokerResult(user, dealer, isQualified,
            Ante: Settle(_anteMoney, ante),
            Play: Settle(raiseCount * _anteMoney, play),
            Blind: Settle(BlindOf(_anteMoney, _variant), isBetter ? ThreeCardPokerPayTables.Blind.RowOf(user) : PayRow.Lost),
            SixCard: GetResultSixCard([.. _userCards, .. _dealerCards], _sixCard, willGetNewCard: false));
    }

    /// <summary>
    /// The open hand may belong to either server, so giving up has to reach both.
    /// </summary>
    public override void GiveUp()
    {
        base.GiveUp();
        Holdem.GiveUp();
    }

    /// <summary>The jackpot is decided by the player's cards and the dealer's first two.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => [.. _userCards, .. _dealerCards.Take(2)];

    static decimal BlindOf(decimal ante, ThreeCardPokerVariant variant) => variant == ThreeCardPokerVariant.Ultimate ? ante : 0;

    /// <summary>
    /// Reads _anteMoney and _variant, so RequestStartGame must store them before it calls this.
    /// </summary>
    BetResult SettleAnteBonus(CardHand hand) =>
        _variant == ThreeCardPokerVariant.Standard ? SettleAnteBonus(_anteMoney, ThreeCardPokerPayTables.AnteBonus, hand) : BetResult.None;
}
