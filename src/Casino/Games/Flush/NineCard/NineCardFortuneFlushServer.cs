namespace Casino.Games.Flush.NineCard;

/// <summary>The rules of Nine Card Fortune Flush: every bet is decided by the longest suit of the colour that the player has chosen.</summary>
public sealed class NineCardFortuneFlushServer : BaseGameServer
{
    const int CardCount = 9, FirstCards = 3, Red = 1, Black = 2;

    List<int> _listUserCard = [];
    Wager _player6 = null!, _nineCardBonus = null!;
    int _color;

    /// <summary>The ante of the hand, or of the last one; the raise is as high.</summary>
    public decimal BetMoneyAnte { get; private set; }

    /// <summary>A refill also brings the last ante.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + OrLastBet(BetMoneyAnte);

    /// <summary>Takes the stakes, deals and settles First 3.</summary>
    public NineCardFortuneFlushDeal? RequestStartGame(decimal betMoney, Wager first3, Wager player6, Wager nineCardBonus, bool isRed)
    {
        if (!OpenHand(betMoney, first3.Amount, player6.Amount, nineCardBonus.Amount)) return null;
        (BetMoneyAnte, _player6, _nineCardBonus, _color) = (betMoney, player6, nineCardBonus, isRed ? Red : Black);
        GenerateCard(1);
        _listUserCard = Draw(CardCount);
        return new NineCardFortuneFlushDeal(_listUserCard[..FirstCards], SettleOn(..FirstCards, first3));
    }

    /// <summary>Takes the raise or the fold, and settles all that is left. A fold does not give the side bets up.</summary>
    public NineCardFortuneFlushResult? RequestEndGame(bool isRaise)
    {
        if (!TryCloseHand(isRaise ? BetMoneyAnte : 0)) return null;
        var main = isRaise ? new Wager(2 * BetMoneyAnte, NineCardFortuneFlushPayTables.Main) : new Wager(BetMoneyAnte, [PayRow.Lost]);
        return new NineCardFortuneFlushResult(_listUserCard[FirstCards..], SettleOn(.., main), SettleOn(FirstCards.., _player6), SettleOn(.., _nineCardBonus));
    }

    FlushBetResult SettleOn(Range cards, Wager bet)
    {
        var flush = FlushGames.Rank(_listUserCard.Take(cards), _color).HighestFlush;
        return new FlushBetResult(Settle(bet.Amount, bet.PayTable.RowOf(flush)), flush);
    }
}
