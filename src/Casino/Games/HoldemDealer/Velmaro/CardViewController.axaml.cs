using static Platform.Time.Wait;

namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship's cards: two for the player, two for the dealer, five on the board.</summary>
public sealed partial class CardViewController : BaseCardController
{
    readonly List<Card> _userCards = [], _dealerCards = [], _listCommunityCard = [];

    public CardViewController() => InitializeComponent();

    /// <summary>Deals a hand and turns the player's cards up.</summary>
    public void AnimateStartGame(int userCard0ID, int userCard1ID, int dealerCard0ID, int dealerCard1ID, IReadOnlyList<int> communityCardsID)
    {
        foreach (var hand in (List<Card>[])[_userCards, _dealerCards, _listCommunityCard]) hand.Clear();
        Play(Deal());

        IEnumerable<Wait> Deal()
        {
            DealTo(UserCard0Pos, userCard0ID, _userCards);
            yield return Seconds(Speed * .25);
            DealTo(UserCard1Pos, userCard1ID, _userCards);
            yield return Seconds(Speed * .4);
            foreach (var (place, id) in CommCardPos.Children.Cast<Place>().Zip(communityCardsID))
            {
                DealTo(place, id, _listCommunityCard);
                yield return Seconds(Speed * .175);
            }
            DealTo(DealerCard0Pos, dealerCard0ID, _dealerCards);
            yield return Seconds(.25);
            DealTo(DealerCard1Pos, dealerCard1ID, _dealerCards);
            yield return Seconds(Speed * .25);
            foreach (var wait in TurnUp(_userCards, .2)) yield return wait;
        }
    }

    public Sequence AnimFlopRound() => Play(TurnUp(_listCommunityCard[..3], .2));

    public void ShowTurnCard() => _listCommunityCard[3].AnimFlipCard();

    public void ShowRiverCard() => _listCommunityCard[4].AnimFlipCard();

    /// <summary>Turns the whole board up; ends a moment after its last card.</summary>
    public Sequence ShowCommunityCard() => Play(TurnUpBoard());

    public Sequence ShowDealerCard() => Play(TurnUp(_dealerCards, .2));

    /// <summary>After a fold: the board, then the dealer's cards.</summary>
    public Sequence ShowCardOnFold() => Play(TurnUpBoard().Concat(TurnUp(_dealerCards, .2)));

    public void MoveAllCardToPot() => AnimMoveAllCardToPot();

    /// <summary>The flight takes its time at every speed; only the cards follow one another faster.</summary>
    public override Sequence AnimMoveAllCardToPot() => Sweep(TimeCardMove, Speed * TimeCardMove / 3);

    /// <summary>Lights up what makes the player's hand, and keeps the hand when it is the best so far.</summary>
    public void ShowHighestCardPlayer(CardHand playerHand, bool isWin)
    {
        UserController.GetInstance().LogHighestHand(playerHand.GetListCardID(), playerHand.HandRank, GameType.VELMARO);
        ShowHighestCards(playerHand, isWin);
    }

    public void ShowHighestCardDealer(CardHand dealerHand) => ShowHighestCards(dealerHand, isMyUser: false);

    void DealTo(Place place, int id, List<Card> hand)
    {
        var card = GetCard();
        MakeCardReady(card, id);
        card.MoveToPos(place, Speed * TimeCardMove);
        hand.Add(card);
    }

    void ShowHighestCards(CardHand hand, bool isMyUser)
    {
        var counting = CardHandRanker.GetHighestCards(hand.ListCard, hand);
        foreach (var card in CardsOnTable)
        {
            if (counting.Exists(value => value.ID == card.ID)) card.DoHightLightEffect(isMyUser);
            else card.DoBlackoutEffect(true);
        }
    }

    IEnumerable<Wait> TurnUpBoard() => TurnUp(_listCommunityCard, .3).Append(Seconds(Speed * .3));

    /// <summary>Turns cards up one after another; ends with the last one's turning.</summary>
    IEnumerable<Wait> TurnUp(IReadOnlyList<Card> cards, double interval)
    {
        for (int i = 0; i < cards.Count; i++)
        {
            if (i > 0) yield return Seconds(Speed * interval);
            cards[i].AnimFlipCard();
        }
    }
}
