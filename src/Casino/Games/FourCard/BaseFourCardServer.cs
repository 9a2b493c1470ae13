namespace Casino.Games.FourCard;

/// <summary>
/// What the four-card games share: five cards for the player, one decision between folding and playing for some antes,
/// and the Six Card Bonus on a card that is drawn at the end.
/// </summary>
public abstract class BaseFourCardServer : BaseGameServerPoker
{
    const int UserCardCount = 5;

    List<int> _listUserCard = [];
    Wager _sixCard = null!;

    /// <summary>The highest Play bet that the hand allows, in antes.</summary>
    public virtual int MostAntes => 3;

    protected decimal AnteMoney { get; private set; }

    protected CardHand UserHand { get; private set; } = new();

    protected CardHand DealerHand { get; private set; } = new();

    /// <summary>A refill is twice the usual one, and brings two antes.</summary>
    protected override decimal RefillAmount => 2 * (GameSetting.DEFAULT_ADS_MONEY + OrLastBet(AnteMoney));

    public override IReadOnlyList<int> GetJackpotCards() => _listUserCard;

    /// <summary>Takes a Play bet of so many antes and settles.</summary>
    public FourCardResult? RequestRaise(int betCount) =>
        IsInHand && betCount >= 1 && betCount <= MostAntes && Wallet.Stake(betCount * AnteMoney) ? RequestEndGame(betCount) : null;

    public FourCardResult? RequestFold() => IsInHand ? RequestEndGame(0) : null;

    /// <summary>What a fold gives up beside the Ante.</summary>
    protected virtual BetResult FoldedBonus => BetResult.None;

    /// <summary>Pays Ante, Play and bonus of a hand that was played.</summary>
    protected abstract FourCardResult SettlePlay(decimal playMoney, CardHandCompareResult result);

    /// <summary>Deals to player and dealer in turn, once the stakes are taken.</summary>
    /// <param name="hasDealerSix">The dealer gets one card more.</param>
    protected FourCardDeal DealCards(decimal ante, Wager sixCard, bool hasDealerSix)
    {
        (AnteMoney, _sixCard) = (ante, sixCard);
        GenerateCard(1);
        (_listUserCard, var dealerCards) = DrawInTurn(UserCardCount);
        if (hasDealerSix) dealerCards.Add(GetCardFromList(1));
        UserHand = CrazyFourPokerHandRanker.CalculateHand5Card(_listUserCard);
        DealerHand = hasDealerSix ? CrazyFourPokerHandRanker.CalculateHand6Card(dealerCards) : CrazyFourPokerHandRanker.CalculateHand5Card(dealerCards);
        return new FourCardDeal(_listUserCard, dealerCards, UserHand);
    }

    /// <param name="betCount">The Play bet that has been taken, in antes; 0 is a fold.</param>
    FourCardResult RequestEndGame(int betCount)
    {
        CloseHand();
        var result = betCount > 0
            ? SettlePlay(betCount * AnteMoney, CardHandComparer.CompareCrazyFourPokerRank(UserHand, DealerHand))
            : new FourCardResult(UserHand, DealerHand, CardHandCompareResult.Lose, Settle(AnteMoney, PayRow.Lost), BetResult.None, FoldedBonus);
        return result with { SixCard = GetResultSixCard(_listUserCard, _sixCard, willGetNewCard: true) };
    }
}
