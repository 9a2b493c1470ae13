/*
 * Fills one line of the extra card's details in two stages. SetInfo writes the chance and lays out
 * the player's cards at once, but only stores the possible cards and the timeline. The button's
 * handler uses them later: its first click starts AddPossibleCards on that timeline, and further
 * clicks fade or hide what is already there.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Casino.Table.ExtraCard;

/// <summary>One hand that the extra card could make: its chance, the player's cards that count for it, and on request the cards that would do it.</summary>
public sealed partial class HigherHandRankDetailItem : UserControl
{
    const double CardWidth = 56;
    const string Accent = "00FF00";

    IReadOnlyList<int> _listPossibleCardID = [];
    Timeline? _timeline;

    public HigherHandRankDetailItem() => InitializeComponent();

    /// <summary>
    /// Cards are added without clearing the container, so call it once for each new item.
    /// </summary>
    public void SetInfo(PokerHandType type, List<int> listCardID, IReadOnlyList<int> listPossibleCard, int cardsLeft, Timeline timeline)
    {
        (_listPossibleCardID, _timeline) = (listPossibleCard, timeline);
        // Cards whose rank occurs more than once: of 9 9 5 5 K, both nines and both fives.
        var repeated = listCardID.GroupBy(id => new CardValue(id).Rank).Where(rank => rank.Count() > 1).SelectMany(rank => rank);
        // Other types count by suit, read from the first possible card, so that list must not be
        // empty; the panel skips empty ones.
        var (name, counting) = type switch
        {
            PokerHandType.FourOfKind => ("Four Of Kind", repeated),
            PokerHandType.FullHouse => ("Full House", repeated),
            _ => ("Flush", CardUtils.GetListCardHaveSuit(listCardID, CardUtils.GetCardSuit(listPossibleCard[0]))),
        };
        string chance = $"{Utility.ConvertToPercentString(listPossibleCard.Count, cardsLeft)}%";
        ChanceText.Text = $"You have {Utility.InsertColorToText(chance, Accent)} to have a\n{Utility.InsertColorToText(name, Accent)}";
        AutomationProperties.SetName(PossibleButton, $"{name} cards");
        foreach (int id in listCardID)
        {
            var card = Card.FaceUp(id, CardWidth);
            CardContainer.Children.Add(card);
            if (counting.Contains(id)) card.DoHightLightEffect(true);
            else card.DoBlackoutEffect(false);
        }
    }

    /// <summary>Shows the cards, or puts them away again.</summary>
    void OnClickPossibleCard(object? sender, RoutedEventArgs e)
    {
        // The button's "selected" class is the only record of whether the cards are shown.
        bool isShown = !PossibleButton.Classes.Contains("selected");
        PossibleButton.Classes.Set("selected", isShown);
        if (isShown) Utility.AnimFadeIn(PossibleCardContainer);
        else Utility.AnimHide(PossibleCardContainer);
        // Filled only while empty, so reopening doesn't add the cards twice.
        if (PossibleCardContainer.Children.Count == 0) _timeline?.Play(AddPossibleCards());
    }

    IEnumerable<Wait> AddPossibleCards()
    {
        foreach (int id in _listPossibleCardID)
        {
            PossibleCardContainer.Children.Add(Card.FaceUp(id, CardWidth));
            yield return Wait.Seconds(.05);
        }
    }
}
