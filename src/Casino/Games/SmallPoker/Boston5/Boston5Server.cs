namespace Casino.Games.SmallPoker.Boston5;

/// <summary>The rules of Boston 5: an ante of one unit and two wagers of two, on five cards against the dealer's five.</summary>
public sealed class Boston5Server : BaseGameServerPoker
{
    List<int> _listUserCard = [], _listDealerCard = [];
    decimal _currentBetMoney;

    /// <summary>What each of the two wagers is in this hand.</summary>
    public decimal WagerMoney => 2 * _currentBetMoney;

    /// <summary>A refill also brings two units of the last hand.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * OrLastBet(_currentBetMoney);

    /// <summary>Takes ante, first wager and bonus, deals, and settles the bonus.</summary>
    /// <param name="betMoney">The unit.</param>
    public Boston5Deal? RequestStartGame(decimal betMoney, bool betBonus)
    {
        var bonus = new Wager(betBonus ? betMoney : 0, Boston5PayTables.ThreeCard);
        if (betMoney <= 0 || !OpenHand(3 * betMoney, bonus.Amount)) return null;
        _currentBetMoney = betMoney;
        GenerateCard(1);
        (_listDealerCard, _listUserCard) = (Draw(CardHand.HAND_LIMIT), Draw(CardHand.THREE_CARD_HAND_LIMIT));
        return new Boston5Deal(_listUserCard, _listDealerCard, GetResultThreeCard(_listUserCard, bonus));
    }

    /// <summary>Takes the second wager, deals the last two cards and settles. A win pays the wagers; the ante only comes back.</summary>
    public Boston5Result? RequestBet()
    {
        if (!TryCloseHand(WagerMoney)) return null;
        var lastCards = Draw(2);
        var user = CardHandRanker.CalculateHandRankFromListCardID([.. _listUserCard, .. lastCards]);
        var dealer = CardHandRanker.CalculateHandRankFromListCardID(_listDealerCard);
        var outcome = CardHandComparer.ComparePokerRank(user, dealer);
        return new Boston5Result(lastCards, user, dealer, outcome,
            Ante: Settle(_currentBetMoney, outcome == CardHandCompareResult.Lose ? PayRow.Lost : PayRow.Push),
            FirstWager: Settle(WagerMoney, PayRow.Of(outcome)),
            SecondWager: Settle(WagerMoney, PayRow.Of(outcome)),
            AnteBonus: SettleAnteBonus(_currentBetMoney, Boston5PayTables.AnteBonus, user));
    }

    /// <summary>Gives up ante and first wager. False when no hand is open.</summary>
    public bool RequestFold() => TryCloseHand();
}
