namespace Casino.Games.OtherCards.PokerWar;

/// <summary>The rules of Poker War: one card against the higher of the dealer's two, with a trade and a raise.</summary>
public sealed class PokerWarServer : BaseGameServer
{
    const int DeckCount = 6, FewestCardsInShoe = 100;

    decimal _betMoney, _perfectMatchMoney;
    bool _didTrade;
    int _userCardID;
    List<int> _dealerCards = [];

    /// <summary>A trade costs one ante, and a second must be left for a raise.</summary>
    public decimal NeededForTrade => 2 * _betMoney;

    /// <summary>Takes the stakes and deals. The shoe runs on from hand to hand.</summary>
    public PokerWarDeal? RequestStartGame(decimal betMoney, decimal perfectMatchMoney)
    {
        if (!OpenHand(betMoney, perfectMatchMoney)) return null;
        if (Shoe.Count < FewestCardsInShoe) GenerateCard(DeckCount);
        (_betMoney, _perfectMatchMoney, _didTrade) = (betMoney, perfectMatchMoney, false);
        _userCardID = GetCardFromList(DeckCount);
        _dealerCards = Draw(2, DeckCount);
        return new PokerWarDeal(_userCardID, _dealerCards);
    }

    /// <summary>Takes one more ante and answers with the player's new card, once a hand.</summary>
    public int? RequestTRade()
    {
        if (!IsInHand || _didTrade || !Wallet.CanStake(NeededForTrade)) return null;
        Wallet.Stake(_betMoney);
        _didTrade = true;
        return _userCardID = GetCardFromList(DeckCount);
    }

    /// <summary>Settles all bets after a stand or a raise.</summary>
    public PokerWarResult? RequestEndGame(PokerWarAction action)
    {
        bool isRaise = action == PokerWarAction.Raise;
        if (action == PokerWarAction.Trade || !TryCloseHand(isRaise ? _betMoney : 0)) return null;
        int user = PointOf(_userCardID), dealer = _dealerCards.Max(PointOf);
        bool isLost = IsGivenUp || user < dealer;
        var result = isLost ? CardHandCompareResult.Lose : user > dealer ? CardHandCompareResult.Win : CardHandCompareResult.Draw;
        var match = FindMatch();
        return new PokerWarResult(result, Math.Max(user, dealer),
            Ante: Settle(_betMoney, PayRow.Of(result)),
            Trade: Settle(_didTrade ? _betMoney : 0, isLost ? PayRow.Lost : PayRow.Push),
            Raise: Settle(isRaise ? _betMoney : 0, PayRow.Of(result)),
            PerfectMatch: Settle(_perfectMatchMoney, PokerWarPayTables.PerfectMatch[(int)match]), match);
    }

    static int PointOf(int card) => CardUtils.GetCardRankNumber(card);

    PokerWarPerfectMatchType FindMatch() =>
        (Ranks: _dealerCards.Count(card => PointOf(card) == PointOf(_userCardID)), Twins: _dealerCards.Count(card => card == _userCardID)) switch
        {
            (2, 2) => PokerWarPerfectMatchType.PerfectBothCard,
            (2, _) => PokerWarPerfectMatchType.BothCard,
            (1, 1) => PokerWarPerfectMatchType.PerfectOneCard,
            (1, _) => PokerWarPerfectMatchType.OneCard,
            _ => PokerWarPerfectMatchType.NoMatch,
        };
}
