namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>
/// The rules of Jacks or Better on one to ten hands. Credits are a part of the bankroll that is set aside at a price:
/// buying them moves no chips, and every credit that is staked or won moves the bankroll by its price.
/// </summary>
/// <param name="isAllInOne">False in the edition of this game alone, where every chip of the bankroll is a credit.</param>
public sealed class VideoPokerServer(bool isAllInOne) : BaseGameServer
{
    List<int> _listOriginCard = [];
    decimal _totalCredit;
    int _handCount, _betCreditCount;

    public static IReadOnlyList<int> HandCounts { get; } = [1, 3, 5, 10];

    /// <summary>Chips for one credit.</summary>
    public decimal CreditPrice { get; private set; } = isAllInOne ? 100 : 1;

    /// <summary>What the bought credits are worth in chips.</summary>
    public decimal SetAside => _totalCredit * CreditPrice;

    protected override decimal RefillAmount => (isAllInOne || GetTotalCredit() == 0 ? 2 : 1) * GameSetting.DEFAULT_ADS_MONEY;

    public decimal GetTotalCredit() => isAllInOne ? _totalCredit : Math.Floor(Wallet.BankRoll);

    /// <summary>Replaces the credits and their price. False during a game, and when the chips do not suffice.</summary>
    public bool RequestRebuy(decimal price, decimal credits)
    {
        if (!isAllInOne || IsInHand || price < 1 || credits < 1 || credits > Wallet.BankRoll / price) return false;
        (CreditPrice, _totalCredit) = (price, credits);
        return true;
    }

    /// <summary>Takes the stake of all hands and deals the five cards that they begin with.</summary>
    public IReadOnlyList<int>? RequestStartGame(int betCredit, int handCount)
    {
        int stake = betCredit * handCount;
        if (betCredit is < 1 or > VideoPokerPayTables.MostCredits || !HandCounts.Contains(handCount)) return null;
        if (stake > GetTotalCredit() || !OpenHand(stake * CreditPrice)) return null;
        (_betCreditCount, _handCount, _listOriginCard) = (betCredit, handCount, []);
        AddCredits(-stake);
        _listOriginCard = GetListCardOfHand([]);
        return _listOriginCard;
    }

    /// <summary>Fills and pays every hand, the front one first.</summary>
    /// <param name="held">The places of the cards that stay.</param>
    public IReadOnlyList<VideoPokerHandResult>? RequestDraw(IReadOnlyList<int> held)
    {
        if (!TryCloseHand()) return null;
        VideoPokerHandResult[] results = [.. Enumerable.Range(0, _handCount).Select(_ => GetHandResult(GetListCardOfHand(held)))];
        AddCredits(results.Sum(result => result.WinCredit));
        return results;
    }

    /// <summary>Unlike at other tables, the refill counts as free chips only for a player who has no credits left.</summary>
    public override void RequestGetMoneyAfterWatchAds()
    {
        decimal amount = RefillAmount;
        if (GetTotalCredit() == 0) Wallet.IncChipFromFreeBankroll(amount);
        Wallet.Refill(amount);
        Messenger.Broadcast(MessengerDefine.RequestGetMoneyAfterWatchAds);
    }

    /// <summary>The deck runs on from hand to hand and from game to game. A new one lacks the cards that this hand has seen.</summary>
    List<int> GetListCardOfHand(IReadOnlyList<int> held)
    {
        List<int> cards = [];
        for (int place = 0; place < CardHand.HAND_LIMIT; place++) cards.Add(held.Contains(place) ? _listOriginCard[place] : DrawCard());
        return cards;

        int DrawCard()
        {
            if (Shoe.Count == 0) Shoe = [.. CardUtils.GenerateRandomDeck(1).Except(_listOriginCard).Except(cards)];
            return GetCardFromList(1);
        }
    }

    VideoPokerHandResult GetHandResult(List<int> cards)
    {
        var hand = CardHandRanker.CalculateHandRankFromListCardID(cards);
        var bet = Settle(new Wager(_betCreditCount * CreditPrice, [.. VideoPokerPayTables.For(_betCreditCount), PayRow.Lost]), hand);
        return new VideoPokerHandResult(cards, hand, bet.Row, (int)bet.Row.Odds.Back(_betCreditCount));
    }

    /// <summary>The wallet shrinks the wins of the very rich, and credits are never worth more than it holds.</summary>
    void AddCredits(int credits)
    {
        if (isAllInOne) _totalCredit = Math.Min(_totalCredit + credits, Math.Floor(Wallet.BankRoll / CreditPrice));
    }
}
