/*
 * Tests how the Pai Gow house ways split seven cards into a low hand of two and a high hand of
 * five. One test runs all ways over many drawn deals and checks general rules; the others fix the
 * joker's rank and the split and rule names for chosen hands. Deals pass through SetHand.AsDealt
 * into PaigowAi.CalculateMove, whose Set and Rules are then examined.
 */
using Casino.Games.PaiGow.HouseWays;
using Casino.Tests.Cards;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.PaiGowPoker)]
public sealed class HouseWayTests : ServerTests
{
    /// <summary>Short decks bring the rare hands: few ranks for fours and full houses, two suits for straight flushes.</summary>
    [Fact]
    public void EveryHouseWaySetsEveryDealLegallyAndStandsByIt()
    {
        // A card's id modulo 4 gives its suit, and four ids in a row share a rank. In the last
        // filter the "or" belongs to the pattern, so the suit test covers both ranges and 16 cards
        // remain: 4 below id 8 and 12 from 28 up.
        Func<int, bool>[] decks = [_ => true, _ => true, card => card < 24, card => card is < 4 or >= 32, card => card % 4 < 2 && card is < 8 or >= 28];
        for (int deal = 0; deal < 2000; deal++)
        {
            List<int> deck = [.. Enumerable.Range(0, 52).Where(decks[deal % decks.Length])];
            // Even deals put the joker at place deal % 7. As there are five decks, an odd number,
            // each comes up both with and without it: deck 0 has the joker in deal 0 and not in
            // deal 5. With an even number of decks, some would never meet the joker.
            List<int> cards = [.. Enumerable.Range(0, 7).Select(place => deal % 2 == 0 && place == deal % 7 ? Joker.Id : CardUtils.GetCardFromList(deck))];
            foreach (var way in Enum.GetValues<PaiGowAiType>())
            {
                var set = PaigowAi.CalculateMove(way, SetHand.AsDealt(cards)).Set;
                // Sorting both lists compares them as collections, so a lost, added or doubled
                // card fails whichever hand it went to.
                bool isSound = set.IsQualified && set.Low.Count == 2 && set.Cards.Order().SequenceEqual(cards.Order());
                // Setting the finished hand again must give no moves, otherwise the way would
                // contradict its own result. The message names the way and the cards, without
                // which a failing deal could not be repeated.
                if (!isSound || PaigowAi.CalculateMove(way, set).ListMove.Count > 0) Assert.Fail($"{way} sets {Deal.Text(cards)} as {Deal.Text([set.Low, set.High])}");
            }
        }
    }

    /// <summary>
    /// The hundreds give the kind of hand and the rest its leading rank, with 14 for an ace; five
    /// aces stand apart at 10000. In 410 the joker is the seven of a straight to the ten. With
    /// three nines it does not become a fourth but plays as an ace, leaving 309.
    /// </summary>
    [Theory]
    [InlineData("Jo 4s 6h 8d 9c Ts Kh", 410)]
    [InlineData("Jo Ts Th Td Ac Qs Jh", 610)]
    [InlineData("Jo As Ah Ad Ac Ks Kh", 10000)]
    [InlineData("Jo 5h 6h 7h 8h Kh 2c", 809)]
    [InlineData("Jo 9s 9h 9d 4c 2s Kh", 309)]
    [InlineData("Jo Ks", 14)]
    [InlineData("Jo As", 114)]
    public void TheJokerCompletesAStraightOrFlushOrIsAnAce(string cards, int rank) => Assert.Equal(rank, Joker.Rank(Deal.Cards(cards)).HandRank);

    /// <summary>
    /// Several rows give the same cards, or nearly the same, to different rules. With nines, fours
    /// and an ace, GoldenNugget plays A7 in front and keeps both pairs behind, while FlamingoHilton
    /// plays the fours. For GreatBritain, changing a king to a queen turns AK in front into the
    /// pair of twos.
    /// </summary>
    [Theory]
    [InlineData(PaiGowAiType.Canterbury, "2s 4h 6d 8c Ts Qh Kd", "QT", "High card")]
    [InlineData(PaiGowAiType.Canterbury, "3s 3h 5d 7c 9s Jh Kd", "KJ", "One Pair")]
    [InlineData(PaiGowAiType.Canterbury, "As Ah Ad 9c 7s 5h 2d", "A9", "Three Of A Kind")]
    [InlineData(PaiGowAiType.Canterbury, "2s 2h 5d 5c 9s 9h Kd", "99", "Three pair")]
    [InlineData(PaiGowAiType.Canterbury, "Ks Kh 4d 4c As 9h 2d", "44", "Two Pair")]
    [InlineData(PaiGowAiType.Canterbury, "5s 5h 3d 3c Ks 8h 2d", "K8", "Two Pair")]
    [InlineData(PaiGowAiType.Canterbury, "8s 8h 8d 8c 6s 6h 2d", "88", "Four Of A Kind")]
    [InlineData(PaiGowAiType.Canterbury, "Jo 2c 3c 4h 5c 6c Qc", "AQ", "Straight")]
    [InlineData(PaiGowAiType.Canterbury, "Jo As Ah Ad Ac Ks Kh", "AA", "Five Aces")]
    [InlineData(PaiGowAiType.SimpleStrategy, "Jo As Ah Ad Ac Ks Kh", "KK", "Five Aces")]
    [InlineData(PaiGowAiType.Foxwoods, "9s 9h 9d 9c Ks 5h 3d", "K5", "Four Of A Kind")]
    [InlineData(PaiGowAiType.Foxwoods, "5s 6h 7d 8c 9s 9h 5d", "55", "Straight, Two Pair")]
    [InlineData(PaiGowAiType.BritishColumbia, "As Ah Ad Ac Ks Kh Kd", "KK", "FOUR of a kind (with three of a kind)")]
    [InlineData(PaiGowAiType.BritishColumbia, "As Ah Ad Ac Qs Qh Qd", "AA", "FOUR of a kind (with three of a kind)")]
    [InlineData(PaiGowAiType.GreatBritain, "9s 9h 9d 2c 2s Ah Kd", "AK", "Full House")]
    [InlineData(PaiGowAiType.GreatBritain, "9s 9h 9d 2c 2s Ah Qd", "22", "Full House")]
    [InlineData(PaiGowAiType.GreatBritain, "Jo 3c 4s 5s 5d 6h 7s", "55", "Straight")]
    [InlineData(PaiGowAiType.SantaAna, "9s 9h 9d 4c 4s Kh Kd", "44", "Full House")]
    [InlineData(PaiGowAiType.AtlanticCity, "3s 3h 2d 2c As 9h 7d", "A9", "Two Pair")]
    [InlineData(PaiGowAiType.AtlanticCity, "Ah 9h 7h 4h 2h 9s 7d", "77", "Flush, Two Pair")]
    [InlineData(PaiGowAiType.FourQueens, "9s 9h 9d 9c As 4h 2d", "99", "Four Of A Kind")]
    [InlineData(PaiGowAiType.FourQueens, "Jo Kh Jh 8h 6h As 7d", "A7", "Flush")]
    [InlineData(PaiGowAiType.FourQueens, "8h 9h Th Jh Qh Kh As", "AK", "Straight Flush")]
    [InlineData(PaiGowAiType.GoldenNugget, "Ks Kh 8d 8c As 4h 2d", "88", "Two Pair")]
    [InlineData(PaiGowAiType.GoldenNugget, "9s 9h 4d 4c As 7h 2d", "A7", "Two Pair")]
    [InlineData(PaiGowAiType.FlamingoHilton, "9s 9h 4d 4c As 7h 2d", "44", "Two Pair")]
    [InlineData(PaiGowAiType.FlamingoHilton, "Ks Kh Kd Kc Ts Th 2d", "TT", "Four Of A Kind")]
    [InlineData(PaiGowAiType.MgmGrand, "Kd Td 8d 4d 3d Ah Kc", "AK", "Flush")]
    [InlineData(PaiGowAiType.MgmGrand, "Ad Kd 8d 4d 3d Kc 9s", "A9", "Flush")]
    [InlineData(PaiGowAiType.MgmGrand, "2s 3h 4d 5c 6s 2h 3d", "32", "Straight")]
    [InlineData(PaiGowAiType.MgmGrand, "8h 8s 8c Kd Kh Ks 2c", "KK", "Full House")]
    [InlineData(PaiGowAiType.MgmGrand, "Jo Ah Kh Qh Th Ts Td", "AA", "Royal Flush, Full House")]
    public void TheRuleCardDecidesWhatPlaysInFront(PaiGowAiType way, string cards, string low, string rules)
    {
        var setting = PaigowAi.CalculateMove(way, SetHand.AsDealt(Deal.Cards(cards)));
        var (higher, lower) = LowHand.Of(setting.Set);
        // Ranks run from 2 to 14, so subtracting 2 gives the place in the string: 14 picks A. A
        // joker in front reads as an ace, and several rule names are joined in the order they were
        // applied.
        Assert.Equal((low, rules), ($"{"23456789TJQKA"[higher - 2]}{"23456789TJQKA"[lower - 2]}", string.Join(", ", setting.Rules.Select(rule => rule.Name))));
    }
}
