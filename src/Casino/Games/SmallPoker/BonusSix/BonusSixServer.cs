namespace Casino.Games.SmallPoker.BonusSix;

/// <summary>The rules of Bonus Six: the fourth and fifth card cost a bet each, and an insured player may buy a sixth.</summary>
public sealed class BonusSixServer : BaseGameServer
{
    public const int BetCount = 3;
    const int FirstCards = 3;

    List<int> _listUserCard = [];
    decimal _currentBetMoney;
    bool _isBetInsurrance;
    int _cardsOut;

    /// <summary>A refill also brings two antes of the last hand.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * OrLastBet(_currentBetMoney);

    bool IsBetting => IsInHand && _cardsOut < CardHand.HAND_LIMIT;

    CardHand? Hand => _cardsOut < CardHand.HAND_LIMIT ? null : CardHandRanker.CalculateHandRankFromListCardID(_listUserCard[.._cardsOut]);

    public static decimal GetInsurrance(decimal ante) => ante / 2;

    /// <summary>What the three bets pay to 1 on a hand; -1 when they are lost.</summary>
    public static int GetWinMoneMultilierFactor(CardHand hand) => (int)BonusSixPayTables.Main.RowOf(hand).Odds.Back(1) - 1;

    /// <summary>A sixth card never counts for the jackpot.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => [.. _listUserCard.Take(CardHand.HAND_LIMIT)];

    /// <summary>Takes ante and insurance, and tells the first three cards.</summary>
    public IReadOnlyList<int>? RequestStartGame(decimal betMoney, bool insurranceBet)
    {
        if (betMoney <= 0 || !OpenHand(betMoney, insurranceBet ? GetInsurrance(betMoney) : 0)) return null;
        (_currentBetMoney, _isBetInsurrance, _cardsOut) = (betMoney, insurranceBet, FirstCards);
        GenerateCard(1);
        _listUserCard = Draw(CardHand.HAND_LIMIT + 1);
        return _listUserCard[..FirstCards];
    }

    /// <summary>Takes the bet for the fourth or the fifth card.</summary>
    public BonusSixCard? RequestBet() => IsBetting ? SellCard() : null;

    /// <summary>Gives the hand up in place of a bet. False when no bet is due.</summary>
    public bool RequestFold() => IsBetting && TryCloseHand();

    public bool CanBuySixCard() => IsInHand && _isBetInsurrance && _cardsOut == CardHand.HAND_LIMIT;

    /// <summary>Takes the price of the sixth card, which is no bet and never comes back.</summary>
    public BonusSixCard? RequestBuy6Card() => CanBuySixCard() ? SellCard() : null;

    /// <summary>Settles the three bets as one. Five cards have decided them, so a player who has left is paid too.</summary>
    public BetResult? RequestEndGame()
    {
        if (!IsInHand || Hand is not { } hand) return null;
        CloseHand();
        return Settle(new Wager(BetCount * _currentBetMoney, BonusSixPayTables.Main), hand);
    }

    BonusSixCard? SellCard() => Wallet.Stake(_currentBetMoney) ? new BonusSixCard(_listUserCard[_cardsOut++], Hand) : null;
}
