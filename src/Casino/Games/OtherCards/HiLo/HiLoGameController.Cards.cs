namespace Casino.Games.OtherCards.HiLo;

public sealed partial class HiLoGameController
{
    const double TimeSeeCard = 1.02;

    /// <summary>The face-down card is drawn only once the player has called; until then any card's back stands for it.</summary>
    const int Placeholder = 1;

    /// <summary>Turns up cards until one stays, then deals the card to call.</summary>
    IEnumerable<Wait> AnimDealListCardFaceUp(IReadOnlyList<int> listCard)
    {
        yield return Play(DealUntilLast(FaceUp, listCard));
        yield return Pause(TimeSeeCard);
        yield return FaceDown.Deal([Placeholder], Cards.TimeCardMove);
    }

    /// <summary>Turns up the called card, and others in its place until one decides.</summary>
    IEnumerable<Wait> AnimDealListCardFaceDown(IReadOnlyList<int> listCard)
    {
        AnimShowFaceDownCard(listCard[0]);
        yield return Pause(TimeSeeCard);
        if (listCard.Count == 1) yield break;
        yield return Discard(FaceDown);
        yield return Play(DealUntilLast(FaceDown, [.. listCard.Skip(1)]));
    }

    void AnimShowFaceDownCard(int id)
    {
        FaceDown[0].ID = id;
        FaceDown.TurnUp();
    }

    /// <summary>The card that has decided is the next one to call on, unless it is an ace or a king.</summary>
    IEnumerable<Wait> AnimNextCard(IReadOnlyList<int> listCardAfterAK)
    {
        Discard(FaceUp);
        yield return Pause(.45);
        FaceUp.Take(FaceDown[0]);
        yield return Pause(.45);
        if (listCardAfterAK.Count > 0)
        {
            Discard(FaceUp);
            yield return Pause(.45);
            yield return Play(AnimDealListCardFaceUp(listCardAfterAK));
        }
        else FaceDown.Add(Placeholder);
        yield return Pause(.5);
    }

    /// <summary>Each card but the last is shown and thrown away; it ends as the last begins to turn.</summary>
    IEnumerable<Wait> DealUntilLast(CardRow place, IReadOnlyList<int> listCard)
    {
        foreach (var (index, card) in listCard.Index())
        {
            yield return place.Deal([card], Cards.TimeCardMove, isFaceUp: true);
            if (index == listCard.Count - 1) yield break;
            yield return Pause(TimeSeeCard);
            yield return Discard(place);
        }
    }

    Sequence Discard(CardRow place) => Cards.MoveListCardToPot(place.Cards);
}
