namespace Casino.Table;

/// <summary>
/// The base of a table's rules: deals, ranks, settles and answers at once. It knows no control, place, time or setting,
/// so it can be tested alone. A request that is out of turn, or that the chips do not suffice for, is answered with
/// null and changes nothing.
/// </summary>
public abstract class BaseGameServer
{
    /// <summary>True from the deal until the hand is settled.</summary>
    public bool IsInHand { get; private set; }

    /// <summary>The player has left at a decision: the main bets are lost whatever the cards say, the side bets are settled as ever.</summary>
    public bool IsGivenUp { get; private set; }

    protected static UserController Wallet => UserController.GetInstance();

    /// <summary>The shoe: the cards still to be drawn, in no particular order.</summary>
    protected List<int> Shoe { get; set; } = [];

    /// <summary>What a refill for an ad brings.</summary>
    protected virtual decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY;

    /// <summary>The poker jackpot that the current hand wins.</summary>
    public virtual PokerJackpotType GetPokerJackpotType() => GetJackpotCards() is { Count: CardHand.HAND_LIMIT } cards
        ? JackpotController.HandTypeToPokerJackpotType(CardHandRanker.FindHandTypeFromHand(CardHandRanker.CalculateHandRankFromListCardID(cards)))
        : PokerJackpotType.None;

    /// <summary>The cards that decide the jackpot.</summary>
    public virtual IReadOnlyList<int> GetJackpotCards() => [];

    /// <summary>Grants the chips that the player has watched an ad for, and tells the table.</summary>
    public virtual void RequestGetMoneyAfterWatchAds()
    {
        decimal amount = RefillAmount;
        Wallet.Refill(amount);
        Wallet.ChipFromFreeBankroll += amount;
        Messenger.Broadcast(MessengerDefine.RequestGetMoneyAfterWatchAds);
    }

    /// <inheritdoc cref="IsGivenUp"/>
    public virtual void GiveUp() => IsGivenUp = IsInHand;

    /// <summary>Replaces the shoe with complete decks.</summary>
    public void GenerateCard(int deckCount) => Shoe = CardUtils.GenerateRandomDeck(deckCount);

    /// <summary>Draws one card; an empty shoe is filled first.</summary>
    public int GetCardFromList(int deckCount)
    {
        if (Shoe.Count == 0) GenerateCard(deckCount);
        return CardUtils.GetCardFromList(Shoe);
    }

    /// <summary>The main bet of this visit's last hand; before the first, the one that the wallet remembers.</summary>
    protected static decimal OrLastBet(decimal mainBet) => mainBet < 1 ? Wallet.LastBet : mainBet;

    /// <summary>Pays a bet by a row of its pay table.</summary>
    protected static BetResult Settle(decimal stake, PayRow row) => Settle(stake, row, row.Odds.Back(stake));

    /// <summary>Pays a bet by the first row of its table that a hand reaches.</summary>
    protected static BetResult Settle(Wager bet, CardHand hand) => Settle(bet.Amount, bet.PayTable.RowOf(hand)) with { Hand = hand };

    /// <summary>Pays a bet whose table is in the order of its win types. A win type without a row is lost.</summary>
    protected static BetResult Settle(Wager bet, Enum winType) => Settle(bet.Amount, bet.PayTable.ElementAtOrDefault(Convert.ToInt32(winType)) ?? PayRow.Lost);

    /// <summary>Pays so many antes as a hand earns by a bonus table. The bonus has no stake of its own.</summary>
    protected static BetResult SettleAnteBonus(decimal ante, IReadOnlyList<PayRow> table, CardHand hand) =>
        table.FirstOrDefault(row => hand.HandRank >= row.LeastHandRank) is { } bonus ? Settle(0, bonus, ante * bonus.Payout) : BetResult.None;

    /// <summary>Pays a bet whose amount the row alone does not tell: a surrender, a win that is rounded.</summary>
    /// <param name="back">All that the player gets, the returned stake included.</param>
    protected static BetResult Settle(decimal stake, PayRow row, decimal back)
    {
        if (back > 0) Wallet.BankRoll += back;
        return new BetResult(stake, row, back);
    }

    /// <summary>Begins a hand and takes its stakes. False while a hand is open or when they do not fit.</summary>
    protected bool OpenHand(params IReadOnlyList<decimal> stakes)
    {
        if (IsInHand || stakes.Any(stake => stake < 0) || !Wallet.CanStake(stakes.Sum())) return false;
        (IsInHand, IsGivenUp) = (true, false);
        ResetStartGame();
        Wallet.BeginHand();
        return Wallet.Stake(stakes.Sum());
    }

    /// <summary>All is settled: the next hand can be asked for.</summary>
    protected void CloseHand() => IsInHand = false;

    /// <summary>The last decision of a hand: takes what it costs and closes the hand. False when none is open or the chips do not suffice.</summary>
    protected bool TryCloseHand(decimal raise = 0)
    {
        if (!IsInHand || (raise != 0 && !Wallet.Stake(raise))) return false;
        CloseHand();
        return true;
    }

    /// <summary>Forgets what belongs to the last hand.</summary>
    protected virtual void ResetStartGame()
    {
    }

    /// <summary>Draws several cards, as <see cref="GetCardFromList"/> does.</summary>
    protected List<int> Draw(int count, int deckCount = 1) => [.. Enumerable.Range(0, count).Select(_ => GetCardFromList(deckCount))];

    /// <summary>Draws so many cards each for the player and the dealer, in turn.</summary>
    protected (List<int> User, List<int> Dealer) DrawInTurn(int count)
    {
        int[][] rounds = [.. Draw(2 * count).Chunk(2)];
        return ([.. rounds.Select(round => round[0])], [.. rounds.Select(round => round[1])]);
    }
}
