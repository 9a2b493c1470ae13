/*
 * Settles a hand in two calls. RequestStartGame takes the stakes, draws the cards and settles Pair
 * Plus and the Bonus at once; RequestRaise then closes the hand and settles Ante, Raise and Six
 * Card. The fields carry cards, ante, points and the Six Card wager from the first call to the
 * second. Either call returns null when the base class refuses to open or close the hand.
 */
namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>The rules of Three Card Rummy: three cards against three, and fewer points win.</summary>
public sealed class ThreeCardRummyServer : BaseGameServerPoker
{
    /// <summary>
    /// The most points with which the dealer still qualifies: 20 does, 21 does not.
    /// </summary>
    const int DealerQualifiesWith = 20;

    List<int> _listUserCard = [], _listDealerCard = [];
    decimal _currentBetMoney;
    int _playerPoint;
    Wager _sixCard = null!;

    /// <summary>A refill also brings the ante of the last hand.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + OrLastBet(_currentBetMoney);

    /// <summary>The jackpot is decided by the player's cards and the dealer's first two.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => [.. _listUserCard, .. _listDealerCard.Take(2)];

    /// <summary>Takes the stakes, deals, and settles Pair Plus and the Bonus.</summary>
    public ThreeCardRummyDeal? RequestStartGame(decimal betMoney, decimal pairPlusBet, decimal bonusBet, Wager sixCard)
    {
        // Checked before any field is written, so a refused start leaves the last hand's data as
        // it was.
        if (betMoney <= 0 || !OpenHand(betMoney, pairPlusBet, bonusBet, sixCard.Amount)) return null;
        (_currentBetMoney, _sixCard) = (betMoney, sixCard);
        GenerateCard(1);
        (_listUserCard, _listDealerCard) = (Draw(3), Draw(3));
        // The ace is ranked low here, which GetBonusWinType relies on to know a suited A-2-3 by
        // its three. Pair Plus is settled on the same ranking.
        var hand = ThreeCardPokerHandRanker.CalculateHandRank(new CardHand(_listUserCard), isAceAlwaysLow: true);
        _playerPoint = ThreeCardRummyHandRanker.CalculateHandRank(hand);
        var bonusWinType = bonusBet > 0 ? GetBonusWinType(hand, _playerPoint) : ThreeCardRummyBonusBetWinType.Lose;
        return new ThreeCardRummyDeal(_listUserCard, _listDealerCard, _playerPoint,
            PairPlus: Settle(new Wager(pairPlusBet, ThreeCardRummyPayTables.PairPlus.PayTable), hand),
            Bonus: Settle(bonusBet, ThreeCardRummyPayTables.BonusRow(bonusWinType)), bonusWinType);
    }

    /// <summary>Takes a raise of one ante, or folds, and settles the hand.</summary>
    public ThreeCardRummyResult? RequestRaise(bool isRaise)
    {
        decimal raise = isRaise ? _currentBetMoney : 0;
        if (!TryCloseHand(raise)) return null;
        int dealerPoint = ThreeCardRummyHandRanker.CalculateHandRank(new CardHand(_listDealerCard));
        // The cases below are tried in order. A dealer with 21 points loses even to a player with
        // 30: the ante is settled as a win and the raise is a push. Against a dealer with 18, 5
        // points win by the raise table, 18 draw and 19 lose.
        bool isQualified = dealerPoint <= DealerQualifiesWith;
        var (outcome, raiseRow) =
            !isRaise ? (CardHandCompareResult.Lose, PayRow.Lost)
            : !isQualified ? (CardHandCompareResult.Win, PayRow.Push)
            : _playerPoint < dealerPoint ? (CardHandCompareResult.Win, ThreeCardRummyPayTables.RaiseRow(_playerPoint))
            : _playerPoint == dealerPoint ? (CardHandCompareResult.Draw, PayRow.Push)
            : (CardHandCompareResult.Lose, PayRow.Lost);
        // The Six Card Bonus is settled from all six cards after a fold as well.
        return new ThreeCardRummyResult(outcome, _playerPoint, dealerPoint, isQualified,
            Ante: Settle(_currentBetMoney, PayRow.Of(outcome)),
            Raise: Settle(raise, raiseRow),
            SixCard: GetResultSixCard([.. _listUserCard, .. _listDealerCard], _sixCard, willGetNewCard: false));
    }

    /// <summary>
    /// The guarded case must stand before the plain 0. Suited 5-6-7 has 0 points but fails the
    /// guard, so it is Point0; 8 points give Point7_10, and 13 or more give Lose.
    /// </summary>
    static ThreeCardRummyBonusBetWinType GetBonusWinType(CardHand hand, int points) => points switch
    {
        0 when hand.HandRank == ThreeCardHandRank.STRAIGHT_FLUSH_RANK + CardRankNumber.Three => ThreeCardRummyBonusBetWinType.SuitedA23,
        0 => ThreeCardRummyBonusBetWinType.Point0,
        <= 6 => ThreeCardRummyBonusBetWinType.Point16,
        <= 10 => ThreeCardRummyBonusBetWinType.Point7_10,
        <= 12 => ThreeCardRummyBonusBetWinType.Point11_12,
        _ => ThreeCardRummyBonusBetWinType.Lose,
    };
}
