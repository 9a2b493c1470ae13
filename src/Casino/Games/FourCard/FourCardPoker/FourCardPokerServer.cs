/*
 * Settles a hand in two steps. RequestStartGame takes the stakes, deals and settles the side bets,
 * which depend on the player's cards alone. The inherited raise or fold request then ends the
 * hand, and a raise reaches SettlePlay with the comparison already made. The win types follow the
 * rows of the pay tables, so enum and table must keep one order.
 */
using static Casino.Games.FourCard.CrazyFourPokerHandRank;

namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>The rules of Four Card Poker and Four Card Prime: the dealer has six cards and always plays, the player wins ties.</summary>
public sealed class FourCardPokerServer : BaseFourCardServer
{
    const int Ace = CardRankNumber.Ace;

    /// <summary>
    /// Kept from the deal, so that SettlePlay uses the variant the hand was dealt under even if the
    /// setting changes meanwhile.
    /// </summary>
    FourCardPokerVariant _variant;

    /// <summary>Takes the stakes, deals and settles Ace Up, Ace Baby and Prime.</summary>
    public FourCardPokerDeal? RequestStartGame(FourCardPokerVariant variant, decimal anteBet, Wager aceUp, Wager aceBaby, Wager prime, Wager sixCard)
    {
        // If the stakes are not taken, it stops before anything is dealt or _variant changes.
        if (!OpenHand(anteBet, aceUp.Amount, aceBaby.Amount, prime.Amount, sixCard.Amount)) return null;
        _variant = variant;
        var cards = DealCards(anteBet, sixCard, hasDealerSix: true);
        // Has to follow DealCards, which sets UserHand. Ace Baby and Prime also get the five
        // cards, as UserHand leaves one out.
        return new FourCardPokerDeal(cards,
            AceUp: Settle(aceUp, GetAceUpWinType(UserHand)),
            AceBaby: Settle(aceBaby, GetAceBabyWinType(UserHand, cards.UserCards)),
            Prime: Settle(prime, GetPrimeWinType(cards.UserCards)));
    }

    protected override FourCardResult SettlePlay(decimal playMoney, CardHandCompareResult result)
    {
        // Standard offers its bonus whatever the result; Prime has no rows for a tie.
        var bonusTable = (_variant, result) switch
        {
            (FourCardPokerVariant.Standard, _) => FourCardPokerPayTables.Bonus,
            (_, CardHandCompareResult.Win) => FourCardPokerPayTables.Copy,
            (_, CardHandCompareResult.Lose) => FourCardPokerPayTables.BadBeat,
            _ => [],
        };
        // Compares the lists by reference: the three tables pay alike, so they must stay separate
        // objects. Losing with three fours, 504, reaches the lowest row at 500. With an Ante of 10
        // and a Play of 30, the Ante is pushed, Play is lost and the bonus pays 2 to 1 on 10.
        bool isBadBeat = bonusTable == FourCardPokerPayTables.BadBeat && bonusTable.Any(row => UserHand.HandRank >= row.LeastHandRank);
        var row = result == CardHandCompareResult.Lose ? PayRow.Lost : PayRow.EvenMoney;
        return new FourCardResult(UserHand, DealerHand, result,
            Ante: Settle(AnteMoney, isBadBeat ? PayRow.Push : row),
            Play: Settle(playMoney, row),
            Bonus: SettleAnteBonus(AnteMoney, bonusTable, UserHand));
    }

    /// <summary>
    /// The arms run from high to low, so each takes what those above it left. The pair is matched
    /// exactly, since a lower one, such as 104 for fours, does not pay.
    /// </summary>
    static FourCardPokerAceUPWinType GetAceUpWinType(CardHand userHand) => userHand.HandRank switch
    {
        >= FOUR_OF_KIND => FourCardPokerAceUPWinType.FOUR_KIND,
        >= STRAIGHT_FLUSH_RANK => FourCardPokerAceUPWinType.STRAIGHT_FLUSH,
        >= THREE_OF_KIND_RANK => FourCardPokerAceUPWinType.THREE_KIND,
        >= FLUSH_RANK => FourCardPokerAceUPWinType.FLUSH,
        >= STRAIGHT_RANK => FourCardPokerAceUPWinType.STRAIGHT,
        >= TWO_PAIR_RANK => FourCardPokerAceUPWinType.TWO_PAIR,
        ONE_PAIR_RANK + Ace => FourCardPokerAceUPWinType.PAIR_ACE,
        _ => FourCardPokerAceUPWinType.NONE,
    };

    /// <summary>A straight flush is royal with any ten and any ace among the five cards.</summary>
    static FourCardPokerAceBabyWinType GetAceBabyWinType(CardHand userHand, IReadOnlyList<int> cards) => userHand.HandRank switch
    {
        FOUR_OF_KIND + Ace => FourCardPokerAceBabyWinType.FOUR_ACE,
        >= FOUR_OF_KIND => FourCardPokerAceBabyWinType.FOUR_2K,
        >= STRAIGHT_FLUSH_RANK when CardUtils.HasAce(cards) && CardUtils.ContainsCardRank(CardRankNumber.Ten, cards) =>
            FourCardPokerAceBabyWinType.ROYAL_FLUSH,
        >= STRAIGHT_FLUSH_RANK => FourCardPokerAceBabyWinType.STRAIGHT_FLUSH,
        THREE_OF_KIND_RANK + Ace => FourCardPokerAceBabyWinType.THREE_ACES,
        >= THREE_OF_KIND_RANK => FourCardPokerAceBabyWinType.THREE_2K,
        >= FLUSH_RANK => FourCardPokerAceBabyWinType.FLUSH,
        >= STRAIGHT_RANK => FourCardPokerAceBabyWinType.STRAIGHT,
        >= TWO_PAIR_RANK => FourCardPokerAceBabyWinType.TWO_PAIR,
        ONE_PAIR_RANK + Ace => FourCardPokerAceBabyWinType.PAIR_ACE,
        _ => FourCardPokerAceBabyWinType.NONE,
    };

    static FourCardPokerPrimeWinType GetPrimeWinType(IReadOnlyList<int> cards) => CardUtils.FindListHighestFlush(cards).Count switch
    {
        5 => FourCardPokerPrimeWinType.FIVE_CARD,
        4 => FourCardPokerPrimeWinType.FOUR_CARD,
        _ => FourCardPokerPrimeWinType.NONE,
    };
}
