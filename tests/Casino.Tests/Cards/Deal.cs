/*
 * Translates between the tests' card text and card ids, so that expectations can be written and
 * compared as plain strings.
 */
namespace Casino.Tests.Cards;

/// <summary>Cards as they are written in the tests: "Ks Td 2c Jo".</summary>
static class Deal
{
    const string Ranks = "A23456789TJQK", Suits = "scdh";

    /// <summary>
    /// An id is the place in Ranks times four plus the place in Suits: "As" is 0, "2h" is 1 * 4 + 3
    /// = 7, "Ks" is 48.
    /// </summary>
    public static List<int> Cards(string cards) => [.. cards.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(card => card == "Jo" ? CardValue.JOKER_ID : Ranks.IndexOf(card[0]) * 4 + Suits.IndexOf(card[1]))];

    public static CardHand Hand(string cards) => CardHandRanker.CalculateHandRankFromListCardID(Cards(cards));

    public static string Text(IEnumerable<int> cards) => string.Join(' ',
        cards.Select(card => card == CardValue.JOKER_ID ? "Jo" : $"{Ranks[card / 4]}{Suits[card % 4]}"));

    public static string Text(IEnumerable<CardValue> cards) => Text(cards.Select(card => card.ID));

    public static string Text(IEnumerable<IEnumerable<int>> lists) => string.Join(" | ", lists.Select(Text));
}
