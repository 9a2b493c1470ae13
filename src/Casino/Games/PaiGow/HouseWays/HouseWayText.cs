namespace Casino.Games.PaiGow.HouseWays;

/// <summary>A house way's own rules in plain words, in the markup of <see cref="RuleText"/>.</summary>
/// <param name="Straight">The exceptions to keeping a straight; they hold for the other complete hands too, unless those have their own.</param>
public sealed record HouseWayText(string TwoPair, string Straight, string FullHouse, string FourOfKind)
{
    public string? Flush { get; init; }

    public string? StraightFlush { get; init; }

    public string? RoyalFlush { get; init; }

    /// <summary>The whole rule card, with a top heading for each kind of hand.</summary>
    public static string Of(HouseWay way) => $"""
        # No pair
        The highest card stays in the high hand; the second and the third highest go to the low hand.
        # One pair
        The pair stays in the high hand; the two highest other cards go to the low hand.
        # Two pair
        To **split** is to play the lower pair in the low hand. To **keep** is to leave both in the high hand, with the two highest other cards in the low one.
        {way.Text.TwoPair}
        - With three pairs, the highest goes to the low hand.
        # Three of a kind
        They stay in the high hand; the two highest other cards go to the low hand. Of three aces, one goes to the low hand with the next highest card.
        # Straight
        Of all ways to keep a straight or a flush in the high hand, take the one with the best low hand. What that leaves in the high hand decides which exceptions hold:
        {way.Text.Straight}
        # Flush
        {way.Text.Flush ?? "As a straight."}
        # Full house
        {way.Text.FullHouse}
        - With three of a kind twice, two of the higher three go to the low hand.
        # Four of a kind
        To **split** is to play two of the four in the low hand.
        {way.Text.FourOfKind}
        - Five aces: two go to the low hand{(way.AlwaysSplitsFiveAces ? "" : ", unless a pair of kings can")}.
        # Straight flush
        {way.Text.StraightFlush ?? "As a straight: it is given up for a lesser straight or flush that leaves a better low hand."}
        # Royal flush
        {way.Text.RoyalFlush ?? "As a straight flush."}
        """;
}
