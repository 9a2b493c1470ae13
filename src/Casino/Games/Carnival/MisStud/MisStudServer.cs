using Casino.Games.Flush.Rush;

namespace Casino.Games.Carnival.MisStud;

/// <summary>
/// The rules of Mississippi Stud: two of five cards are seen, and each of the other three costs a raise of one to three
/// antes. The table also plays Flush Rush.
/// </summary>
public sealed class MisStudServer : BaseFlushRushServer
{
    public const int MAX_CARD_COUNT = 5, HighestRaiseCount = 3;
    const int StreetCount = 3;

    readonly List<int> _betStreetCounts = [];
    Wager _threeCard = null!, _sixCard = null!;

    /// <summary>How many streets have been raised.</summary>
    public int Streets => _betStreetCounts.Count;

    /// <summary>True while a hand of five cards waits for a raise or a fold.</summary>
    public bool CanBetStreet => IsInHand && !IsFlushRush && Streets < StreetCount;

    /// <summary>A refill also brings three of the last antes.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 3 * OrLastBet(Ante);

    CardHand Hand => CardHandRanker.CalculateHandRankFromListCardID(UserCards);

    /// <summary>In Flush Rush the best five of the seven. They count after a fold too.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => Hand.GetListCardID();

    /// <summary>Takes the stakes and deals five cards.</summary>
    public IReadOnlyList<int>? RequestStartGame(decimal betMoney, Wager threeCard, Wager sixCard) =>
        Deal(isFlushRush: false, betMoney, threeCard, sixCard, 0) ? UserCards : null;

    /// <summary>Takes the stakes, deals seven cards and settles All or Nothing.</summary>
    public FlushRushDeal? RequestStartGameFlushRush(decimal betMoney, Wager threeCard, Wager sixCard, decimal allOrNothing) =>
        Deal(isFlushRush: true, betMoney, threeCard, sixCard, allOrNothing) ? new(UserCards, CalculateAllOrNothing(allOrNothing)) : null;

    /// <summary>Takes the raise for the next card. False when it is out of turn or the chips do not suffice.</summary>
    public bool RequestBetStreet(int betCount)
    {
        if (!CanBetStreet || betCount is < 1 or > HighestRaiseCount || !Wallet.Stake(betCount * Ante)) return false;
        _betStreetCounts.Add(betCount);
        return true;
    }

    /// <summary>Settles the hand once all three streets are raised.</summary>
    public MisStudResult? RequestEndGame() => IsInHand && Streets == StreetCount ? Close(MisStudPayTables.Main) : null;

    /// <summary>The ante and the raises so far are lost; the side bets are settled on the cards that were dealt.</summary>
    public MisStudResult? RequestEndGameFold() => CanBetStreet ? Close([PayRow.Lost]) : null;

    public (FlushRushBets Main, MisStudBonuses Bonuses)? RequestEndGameFlushRush(bool isFold) =>
        CloseFlushRush(isFold) is { } main ? (main, SettleBonuses()) : null;

    /// <summary>The advice for the decision that is open.</summary>
    public MisStudAction GetHintAction() => (IsFlushRush, IsFlushRush ? FlushRushRaises : Streets) switch
    {
        (true, 0) => MisStudHints.GetHintFlushRush4Card(UserCards[..4]),
        (true, _) => MisStudHints.GetHintFlushRush6Card(UserCards[..6]),
        (_, 0) => MisStudHints.GetHint2Card(UserCards[..2]),
        (_, 1) => MisStudHints.GetHint3Card(UserCards[..3]),
        _ => MisStudHints.GetHint4Card(UserCards[..4], _betStreetCounts.Contains(HighestRaiseCount)),
    };

    bool Deal(bool isFlushRush, decimal betMoney, Wager threeCard, Wager sixCard, decimal allOrNothing)
    {
        if (!OpenHand(isFlushRush, betMoney, threeCard.Amount, sixCard.Amount, allOrNothing)) return false;
        (_threeCard, _sixCard) = (threeCard, sixCard);
        _betStreetCounts.Clear();
        UserCards = Draw(isFlushRush ? FlushRushCardCount : MAX_CARD_COUNT);
        return true;
    }

    MisStudResult Close(IReadOnlyList<PayRow> payTable)
    {
        CloseHand();
        var hand = Hand;
        return new MisStudResult(hand, Settle(new Wager((1 + _betStreetCounts.Sum()) * Ante, payTable), hand), SettleBonuses());
    }

    /// <summary>On the last three cards, and on the first six; a hand of five gets a sixth for it.</summary>
    MisStudBonuses SettleBonuses() =>
        new(GetResultThreeCard(UserCards[^3..], _threeCard), GetResultSixCard([.. UserCards.Take(6)], _sixCard, willGetNewCard: !IsFlushRush));
}
