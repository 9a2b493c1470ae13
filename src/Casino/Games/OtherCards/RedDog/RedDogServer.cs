namespace Casino.Games.OtherCards.RedDog;

/// <summary>The rules of Red Dog: a bet that a third card falls between the first two.</summary>
public sealed class RedDogServer : BaseGameServer
{
    decimal _currentBetMoney;
    RedDogDeal _deal = null!;

    /// <summary>A refill also brings twice the last ante.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * OrLastBet(_currentBetMoney);

    /// <summary>Takes the ante and deals two cards from a fresh deck.</summary>
    public RedDogDeal? RequestStartGame(decimal ante)
    {
        if (!OpenHand(ante)) return null;
        _currentBetMoney = ante;
        GenerateCard(1);
        return _deal = new RedDogDeal(GetCardFromList(1), GetCardFromList(1));
    }

    /// <summary>Neighbours: the ante comes back.</summary>
    public BetResult? RequestPush() => _deal is { IsPair: false, Spread: <= 0 } && TryCloseHand() ? Settle(_currentBetMoney, PayRow.Push) : null;

    /// <summary>A pair: a third card of its rank wins, any other pushes.</summary>
    public RedDogResult? RequestDuplicateCard() =>
        IsInHand && _deal.IsPair ? SettleByThirdCard(0, rank => rank == _deal.Low ? RedDogPayTables.ThreeCardsMatch : PayRow.Push) : null;

    /// <summary>A spread: takes the raise, if any, and settles both bets by the third card.</summary>
    /// <param name="raiseMoney">At most the ante.</param>
    public RedDogResult? RequestConsecutiveCard(decimal raiseMoney) =>
        IsInHand && _deal.Spread > 0 && raiseMoney <= _currentBetMoney && Wallet.Stake(raiseMoney)
            ? SettleByThirdCard(raiseMoney, rank => _deal.Low < rank && rank < _deal.High ? RedDogPayTables.OfSpread(_deal.Spread) : PayRow.Lost)
            : null;

    RedDogResult SettleByThirdCard(decimal raiseMoney, Func<int, PayRow> rowOfRank)
    {
        CloseHand();
        int card = GetCardFromList(1);
        var row = IsGivenUp ? PayRow.Lost : rowOfRank(CardUtils.GetCardRankNumber(card));
        return new RedDogResult(card, Settle(_currentBetMoney, row), Settle(raiseMoney, row));
    }
}
