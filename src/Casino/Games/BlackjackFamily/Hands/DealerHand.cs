using Avalonia;

namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>The dealer's cards, and the caption at their left that tells their total or what the dealer does.</summary>
public sealed class DealerHand : BaseUiController
{
    const double CaptionLeftOfRow = 34, TimePeek = 1.5;

    readonly HandRankItem _caption = new();

    public DealerHand(Furniture furniture)
    {
        IsHitTestVisible = false;
        furniture.Print.AddRange([this, Row]);
        furniture.Texts.Add(_caption);
    }

    public CardRow Row { get; } = new() { Name = "Dealer", Centre = new Point(960, 158), Widest = 546 };

    public bool IsHoleCardDown => Row[1].IsCardBack();

    public void Say(string text) => Caption().ShowCustom(text);

    /// <summary>Tells what the cards on the felt are worth.</summary>
    public void ShowRank() => Caption().ShowBlackjackRank(BlackjackHandRanker.GetHandInfo([.. Row.Cards.Select(card => card.ID)]));

    public void HideCaption() => _caption.Dissmiss();

    public void ShowDealerCard() => Row.TurnUp();

    /// <summary>The dealer looks under the hole card, and turns it up when it makes a natural.</summary>
    public Sequence AnimCheckBlackjackDealer(bool isBlackjack)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Row.Peek(1, TimePeek);
            if (isBlackjack) ShowDealerCard();
            yield return Wait.Seconds(Speed * .55);
        }
    }

    /// <summary>The hole card is turned, then the dealer draws, and thinks the longer the higher the total is.</summary>
    /// <param name="dealerCards">All of them, the first two included.</param>
    public Sequence AnimateDealerDrawCard(IReadOnlyList<int> dealerCards)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            if (IsHoleCardDown)
            {
                ShowDealerCard();
                yield return Wait.Seconds(Speed * .95);
            }
            ShowRank();
            yield return Wait.Seconds(Speed * .5);
            for (int count = 3; count <= dealerCards.Count; count++)
            {
                HideCaption(); // the row grows to where it stands
                Row.Add(dealerCards[count - 1], isFaceUp: true);
                yield return Wait.Seconds(Speed * .7);
                ShowRank();
                if (count < dealerCards.Count) yield return Wait.Seconds(Speed * (BlackjackHandRanker.GetHandInfo([.. dealerCards.Take(count)]).Point / 10.0 + .6));
            }
        }
    }

    HandRankItem Caption()
    {
        _caption.EndsAt = new Point(Row.PlaceOf(0).X - Row.CardWidth / 2 - CaptionLeftOfRow, Row.Centre.Y);
        return _caption;
    }
}
