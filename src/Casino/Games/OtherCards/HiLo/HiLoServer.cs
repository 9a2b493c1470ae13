namespace Casino.Games.OtherCards.HiLo;

/// <summary>
/// The rules of Hi-Lo: each correct call multiplies the running amount, until it is collected or lost. That amount is
/// carried exactly, and shown and paid in whole chips, rounded down.
/// </summary>
public sealed class HiLoServer : BaseGameServer
{
    public const int Ace = 1, King = 13;

    /// <summary>From the two to the queen. Lower pays the same from the other end.</summary>
    static readonly decimal[] _higherRates = [1.1m, 1.15m, 1.2m, 1.3m, 1.5m, 1.7m, 2.1m, 2.6m, 3.5m, 5.3m, 10.7m];

    decimal _stake, _currentBetMoney;
    int _faceUpCard;

    /// <summary>The correct calls of this hand.</summary>
    public int Streak { get; private set; }

    /// <summary>A refill also brings twice what is at stake, or was lost last.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * Math.Floor(OrLastBet(_currentBetMoney));

    /// <summary>An ace or a king is never called on.</summary>
    public static bool CanLieFaceUp(int cardPoint) => cardPoint is > Ace and < King;

    public static decimal GetPayOutHigh(int cardPoint) => _higherRates[CanLieFaceUp(cardPoint) ? cardPoint - 2 : 0];

    public static decimal GetPayOutLow(int cardPoint) => GetPayOutHigh(Ace + King - cardPoint);

    public decimal GetCurrentBetMoney() => Math.Floor(_currentBetMoney);

    public int GetCurrentCardValue() => PointOf(_faceUpCard);

    public decimal GetCurrentPayoutHigh() => GetPayOutHigh(GetCurrentCardValue());

    public decimal GetCurrentPayoutLow() => GetPayOutLow(GetCurrentCardValue());

    /// <summary>Takes the stake and answers with the cards drawn; the last one lies face up.</summary>
    public IReadOnlyList<int>? RequestDeal(decimal money)
    {
        if (money < 1 || !OpenHand(money)) return null;
        (_stake, _currentBetMoney, Streak) = (money, money, 0);
        var cards = GetCardDeal(-1, isDiscardAK: true);
        _faceUpCard = cards[^1];
        return cards;
    }

    /// <summary>Decides a call; a wrong one ends the hand.</summary>
    public HiLoCall? RequestHiLo(bool isReqHigh)
    {
        if (!IsInHand) return null;
        int point = GetCurrentCardValue();
        decimal raised = (isReqHigh ? GetCurrentPayoutHigh() : GetCurrentPayoutLow()) * _currentBetMoney;
        var cards = GetCardDeal(point, isDiscardAK: false);
        var afterAK = CanLieFaceUp(PointOf(cards[^1])) ? [] : GetCardDeal(point, isDiscardAK: true);
        _faceUpCard = cards.Concat(afterAK).Last();
        bool isHigh = PointOf(cards[^1]) > point;
        if (isHigh != isReqHigh)
        {
            CloseHand();
            return new HiLoCall(cards, afterAK, isHigh, IsWin: false, 0);
        }
        decimal gain = Math.Floor(raised - _currentBetMoney);
        _currentBetMoney = raised;
        Streak++;
        return new HiLoCall(cards, afterAK, isHigh, IsWin: true, gain);
    }

    /// <summary>Pays the running amount, after at least one correct call.</summary>
    public BetResult? RequestCollect()
    {
        if (Streak == 0 || !TryCloseHand()) return null;
        decimal collected = GetCurrentBetMoney();
        _currentBetMoney = 0;
        return Settle(_stake, new PayRow("Collect", Odds.For(collected / _stake)), collected);
    }

    static int PointOf(int card) => CardUtils.GetCardRankNumber(card, aceHigh: false);

    /// <summary>Draws until a card will do. The deck runs on from hand to hand, and is renewed only when it is empty.</summary>
    List<int> GetCardDeal(int pointToBeAvoided, bool isDiscardAK)
    {
        List<int> cards = [];
        do cards.Add(GetCardFromList(1));
        while (PointOf(cards[^1]) == pointToBeAvoided || (isDiscardAK && !CanLieFaceUp(PointOf(cards[^1]))));
        return cards;
    }
}
