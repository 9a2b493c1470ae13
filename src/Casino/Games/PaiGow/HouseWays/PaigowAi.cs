/*
 * Finds which two of seven cards a house way puts in the low hand. CalculateMove ranks the cards
 * and sends a straight or flush directly to the house way; other hands go through Rule, which
 * answers the common cases itself and asks the house way about two pair, a full house and four of
 * a kind. The answer is a Ruling in ranks only, so CalculateMove then looks for real cards of
 * those ranks among all settings.
 */
using static Casino.Cards.CardRankNumber;

namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Sets seven cards as a dealer must. What all house ways do alike stands here.</summary>
public static class PaigowAi
{
    /// <summary>In the order of <see cref="PaiGowAiType"/>.</summary>
    static readonly HouseWay[] _houseWays =
    [
        new Canterbury(), new Foxwoods(), new BritishColumbia(), new GreatBritain(), new SantaAna(), new AtlanticCity(),
        new FourQueens(), new GoldenNugget(), new MgmGrand(), new FlamingoHilton(), new SimpleStrategy(),
    ];

    /// <summary>
    /// The number of the type is the index, so the enum and the array must change together.
    /// </summary>
    public static HouseWay Of(PaiGowAiType type) => _houseWays[(int)type];

    /// <summary>Among cards of one rank, the low hand gets those that leave the best high hand; on a tie, those that are in it already.</summary>
    public static HouseWaySetting CalculateMove(PaiGowAiType type, SetHand given)
    {
        // An array, so that the later steps share the same SetHand objects and the ranks these
        // have already worked out. Its order, fewest moves first, settles ties in SetHand.Best.
        SetHand[] settings = [.. given.AllSettings()];
        var ranks = new Ranks(given.Cards.Select(Joker.RankAsAce));
        var hand = Joker.Rank(given.Cards);
        var complete = Joker.IsStraightOrFlush(hand) ? new CompleteHand(ranks, settings) : null;
        // The type is then that of the straight or flush kept in the high hand, which can be lower
        // than the best one among the seven cards. Name and result both rest on it.
        hand = complete?.Held.HighRank ?? hand;
        var handType = CardHandRanker.FindHandTypeFromHand(hand);
        // Complete hands must not reach Rule: its last arm would set them as a high card.
        var ruling = complete is null ? Rule(Of(type), handType, ranks) : Of(type).Set(complete);

        List<(string, string)> rules = [(ruling.Name ?? NameOf(handType), ruling.Text)];
        // Because gives the rule referred to a name, so it is not null here. One reference is
        // followed, which makes two entries at most.
        if (ruling.Then is { } then) rules.Add((then.Name!, then.Text));
        // LowHand.Of puts the higher rank first, so a ruling has to do so too; a ruling that
        // matches no setting makes Best throw on an empty sequence.
        return new(type, given, SetHand.Best(settings.Where(set => LowHand.Of(set) == ruling.Low)), hand, rules);
    }

    /// <summary>What the rules call a kind of hand.</summary>
    public static string NameOf(PokerHandType type) => type switch
    {
        PokerHandType.FiveAce => "Five Aces",
        PokerHandType.RoyalFlush => "Royal Flush",
        PokerHandType.StraightFlush => "Straight Flush",
        PokerHandType.FourOfKind => "Four Of A Kind",
        PokerHandType.FullHouse => "Full House",
        PokerHandType.Flush => "Flush",
        PokerHandType.Straight => "Straight",
        PokerHandType.ThreeOfKind => "Three Of A Kind",
        PokerHandType.TwoPair => "Two Pair",
        PokerHandType.OnePair => "One Pair",
        _ => "High card",
    };

    /// <summary>
    /// Carries its own name because three pairs rank as two pair.
    /// </summary>
    internal static Ruling ThreePair(Ranks ranks) => new(LowHand.Pair(ranks.Pairs[0]), "Always play the highest pair in the Low Hand.") { Name = "Three pair" };

    /// <summary>
    /// Guarded arms stand before the general ones of the same type. A full house without an exact
    /// pair is three of a kind twice: 9, 9, 9, 5, 5, 5, K puts two 9s in front. In three of a kind,
    /// PairRank is the rank of the three, since it accepts two or more.
    /// </summary>
    static Ruling Rule(HouseWay way, PokerHandType type, Ranks ranks) => type switch
    {
        PokerHandType.FiveAce when way.AlwaysSplitsFiveAces => new(LowHand.Pair(Ace), "Always play a pair of Aces in the Low hand."),
        PokerHandType.FiveAce => new(LowHand.Pair(ranks.CountOf(King) == 2 ? King : Ace), "Split unless pair of Kings can be played in front."),
        PokerHandType.FourOfKind => way.Set(new FourAlike(ranks.Held(4)[0], ranks.Without(ranks.Held(4)[0]))),
        PokerHandType.FullHouse when ranks.Pairs.Count == 0 =>
            new(LowHand.Pair(ranks.Held(3)[0]), "Play the lowest 3 of a kind as the high hand and split the higher 3 of a kind") { Name = way.TwoThreesName },
        PokerHandType.FullHouse => way.Set(FullHouse.Of(ranks)),
        PokerHandType.ThreeOfKind => new(ranks.CountOf(Ace) == 3 ? new(Ace, ranks.Without(Ace)[0]) : ranks.Without(ranks.PairRank).TwoHighest,
            "Always play in high hand. Exception: Split three aces, leaving a pair of aces in the high hand."),
        PokerHandType.TwoPair when ranks.Pairs.Count == 3 => ThreePair(ranks),
        PokerHandType.TwoPair => way.Set(TwoPairs.Of(ranks)),
        PokerHandType.OnePair => new(ranks.Without(ranks.PairRank).TwoHighest,
            "Use the highest two single cards in the Low Hand; place the pair and all remaining cards in the High Hand."),
        _ => new(new(ranks[1], ranks[2]),
            "The second and the third high card will be placed in the Low Hand; the highest and all remaining cards will be played in the High Hand."),
    };
}
