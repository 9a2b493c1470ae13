/*
 * Advises the player at each decision by fixed rules, without working out odds. Before the flop
 * the two hole cards decide; later SeenHand ranks them with the part of the board that is open,
 * and IsMadeWithHoleCard tells a hand of the player's own from one that lies on the board. The
 * methods only read the cards and do not check Phase, so the caller picks the one that fits.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The advice for each decision, from the cards that the player has seen. It is the same in every variant.</summary>
public sealed partial class UltimateTexasHoldemServer
{
    public UltimateTexasHoldemAction GetHintFlop()
    {
        int high = CardUtils.GetMaxRank(UserCards), low = CardUtils.GetMinRank(UserCards);
        bool isSuited = CardUtils.IsSameSuit(UserCards);
        // The pair test comes first, so a pair of twos checks although other arms go by the high
        // card. King-five raises in any suits, king-four only suited; queen-eight raises suited
        // but checks unsuited.
        return RaiseIf(high switch
        {
            _ when high == low => high >= CardRankNumber.Three,
            CardRankNumber.Ace => true,
            CardRankNumber.King => isSuited || low >= CardRankNumber.Five,
            CardRankNumber.Queen => low >= (isSuited ? CardRankNumber.Six : CardRankNumber.Nine),
            CardRankNumber.Jack => low >= (isSuited ? CardRankNumber.Eight : CardRankNumber.Ten),
            _ => false,
        });
    }

    public UltimateTexasHoldemAction GetHintTurn()
    {
        var hand = SeenHand(boardCards: 3);
        return hand.HandRank switch
        {
            > CardHandRank.TWO_PAIR_RANK => UltimateTexasHoldemAction.Raise,
            > CardHandRank.ONE_PAIR_RANK => RaiseIf(IsMadeWithHoleCard(hand) && CardUtils.GetCardRankNumber(UserCards[0]) != CardRankNumber.Two),
            _ => GetHintFlushTurn(hand.GetListCardID()),
        };
    }

    public UltimateTexasHoldemAction GetHintRiver()
    {
        var hand = SeenHand(boardCards: 5);
        // A pair that uses a hole card is enough to call. When the board alone makes the hand, it
        // takes a flush or better.
        bool isWorthIt = hand.HandRank >= (IsMadeWithHoleCard(hand) ? CardHandRank.ONE_PAIR_RANK : CardHandRank.FLUSH_RANK);
        return isWorthIt ? UltimateTexasHoldemAction.Call : UltimateTexasHoldemAction.Fold;
    }

    static UltimateTexasHoldemAction RaiseIf(bool isStrong) => isStrong ? UltimateTexasHoldemAction.Raise : UltimateTexasHoldemAction.Check;

    /// <summary>Four to a flush with a hole card of ten or higher. Of two such cards only the second is looked at.</summary>
    UltimateTexasHoldemAction GetHintFlushTurn(List<int> cards) => RaiseIf(
        CardUtils.GetListCardHaveRankHigherThan(UserCards, CardRankNumber.Ten) is [.., var high] && CardUtils.CountSuit(cards, CardUtils.GetCardSuit(high)) == 4);

    /// <summary>
    /// The whole board is drawn at the start, so Take keeps cards still face down out of the
    /// advice: 3 gives a hand from five cards, 5 from seven.
    /// </summary>
    CardHand SeenHand(int boardCards) =>
        CardHandRanker.CalculateHandRankFromListCardID([UserCards[1], UserCards[0], .. CommunityCards.Take(boardCards)]);

    bool IsMadeWithHoleCard(CardHand hand) => CardHandRanker.GetHighestCards(hand.ListCard, hand).Exists(card => UserCards.Contains(card.ID));
}
