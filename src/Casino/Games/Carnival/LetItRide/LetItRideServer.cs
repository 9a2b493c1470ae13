namespace Casino.Games.Carnival.LetItRide;

/// <summary>The rules of Let It Ride: three equal bets on five cards, two of which the player may take back.</summary>
public sealed class LetItRideServer : BaseGameServerPoker
{
    public const int MAX_CARD_COUNT = 5;
    const int UserCardCount = 3, BetCount = 3, DecisionCount = 2;

    List<int> _listCurrentCard = [];
    decimal _betMoneyAnte;
    Wager _fiveCard = null!, _sixCard = null!;
    int _decided, _riding;

    /// <summary>A refill also brings the three bets of the last hand.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + BetCount * OrLastBet(_betMoneyAnte);

    public override IReadOnlyList<int> GetJackpotCards() => _listCurrentCard;

    /// <summary>Takes the stakes, deals and settles the Three Card Bonus.</summary>
    /// <param name="betMoney">Each of the three equal bets.</param>
    public LetItRideDeal? HandleStartGame(decimal betMoney, Wager threeCard, Wager sixCard, Wager fiveCard)
    {
        if (!OpenHand(BetCount * betMoney, threeCard.Amount, sixCard.Amount, fiveCard.Amount)) return null;
        (_betMoneyAnte, _fiveCard, _sixCard, _decided, _riding) = (betMoney, fiveCard, sixCard, 0, BetCount);
        GenerateCard(1);
        _listCurrentCard = Draw(MAX_CARD_COUNT);
        var userCards = _listCurrentCard[..UserCardCount];
        return new LetItRideDeal(userCards, _listCurrentCard[UserCardCount..], GetResultThreeCard(userCards, threeCard));
    }

    /// <summary>Gives bet 1 or bet 2 back.</summary>
    public BetResult? RequestWithdraw(bool isPos1)
    {
        if (!Decide(isPos1)) return null;
        _riding--;
        return Settle(_betMoneyAnte, PayRow.Push);
    }

    /// <summary>Lets bet 1 or bet 2 ride. False when it is not that bet's turn.</summary>
    public bool RequestContinue(bool isPos1) => Decide(isPos1);

    /// <summary>Settles what is left, once both bets are decided.</summary>
    public LetItRideResult? HandleEndGame()
    {
        if (_decided < DecisionCount || !TryCloseHand()) return null;
        var hand = CardHandRanker.CalculateHandRankFromListCardID(_listCurrentCard);
        return new LetItRideResult(hand,
            Riding: Settle(new Wager(_riding * _betMoneyAnte, IsGivenUp ? [PayRow.Lost] : LetItRidePayTables.Main), hand),
            SixCard: GetResultSixCard(_listCurrentCard, _sixCard, willGetNewCard: true),
            FiveCard: CalculateFiveCardResult(hand));
    }

    bool Decide(bool isPos1)
    {
        if (!IsInHand || _decided != (isPos1 ? 0 : 1)) return false;
        _decided++;
        return true;
    }

    LetItRideFiveCardBonusResult CalculateFiveCardResult(CardHand hand)
    {
        if (_fiveCard.Amount <= 0) return new(BetResult.None);
        var bet = Settle(_fiveCard, hand);
        return new(bet) { WinType = (LetItRideFiveCardBonusWinType)_fiveCard.PayTable.TakeWhile(row => row != bet.Row).Count() };
    }
}
