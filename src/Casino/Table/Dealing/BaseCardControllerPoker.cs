using static Platform.Time.Wait;

namespace Casino.Table.Dealing;

/// <summary>Shows which cards make a poker hand, and deals the extra card of the Six Card Bonus.</summary>
public sealed class BaseCardControllerPoker(PieceLayer layer) : BaseCardController(layer)
{
    const double BetweenLights = .1;

    /// <summary>Lights at once the cards that make a five-card hand, and dims all others.</summary>
    /// <param name="record">The game whose best hand so far it may be; null for the dealer's hand.</param>
    public void ShowHighestCards(CardHand hand, bool isWin, GameType? record = null)
    {
        Keep(hand, record);
        Light(Making(hand, CardsOnTable), isWin);
    }

    /// <summary>Dims some cards one by one, then lights those that make a five-card hand.</summary>
    /// <inheritdoc cref="ShowHighestCards"/>
    public Sequence AnimShowHighestCardStandardPoker(CardHand hand, bool isWin, IReadOnlyList<Card> listCard, GameType? record = null)
    {
        Keep(hand, record);
        return AnimLight(listCard, Making(hand, listCard), isWin);
    }

    /// <summary>The same for a hand of three cards.</summary>
    public Sequence AnimShowHighestThreeCard(CardHand hand, bool isWin, IReadOnlyList<Card> listAllCard) =>
        AnimLight(listAllCard, MakingThree(hand, listAllCard), isWin);

    /// <summary>Lights at once the cards that make a three-card hand, and dims all others.</summary>
    /// <inheritdoc cref="ShowHighestCards"/>
    public void ShowHighestThreeCards(CardHand hand, bool isWin, GameType? record = null)
    {
        Keep(hand, record);
        Light(MakingThree(hand, CardsOnTable), isWin);
    }

    /// <summary>Dims cards one by one, then goes through them again and lights those that count.</summary>
    public Sequence AnimLight(IReadOnlyList<Card> listCard, IReadOnlyList<Card> counting, bool isWin)
    {
        return Play(Steps([.. listCard]));

        IEnumerable<Wait> Steps(Card[] cards)
        {
            foreach (var card in cards)
            {
                card.DoBlackoutEffect(true);
                yield return Seconds(Speed * BetweenLights);
            }
            foreach (var card in cards)
            {
                if (counting.Contains(card)) card.DoHightLightEffect(isWin);
                yield return Seconds(Speed * BetweenLights);
            }
        }
    }

    /// <summary>Sweeps some cards away, then deals one more beside a full row; it ends as that card begins to turn.</summary>
    public Sequence AnimSixCard(IReadOnlyList<Card> swept, CardRow hand, int sixCardID)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            if (swept.Count > 0) yield return MoveListCardToPot(swept);
            hand.GiveWay();
            yield return Seconds(Speed * TimeCardMove);
            var card = hand.AddBeside(sixCardID);
            yield return Seconds(Speed * TimeCardMove * 1.2);
            card.AnimFlipCard();
        }
    }

    static IReadOnlyList<Card> Making(CardHand hand, IEnumerable<Card> among) =>
        Find(CardHandRanker.GetHighestCards(hand.ListCard, hand).Select(card => card.ID), among);

    static IReadOnlyList<Card> MakingThree(CardHand hand, IEnumerable<Card> among) =>
        Find(ThreeCardPokerHandRanker.GetHighestCards(hand.ListCard, hand).Select(card => card.ID), among);

    static void Keep(CardHand hand, GameType? record)
    {
        if (record is { } game) UserController.GetInstance().LogHighestHand(hand.GetListCardID(), hand.HandRank, game);
    }
}
