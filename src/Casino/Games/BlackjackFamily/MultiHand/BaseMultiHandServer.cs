namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>
/// The base of the games with up to four hands, each with a stake of its own: insurance, and the player's turn from
/// hand to hand. A hand ends by itself at 21.
/// </summary>
public abstract class BaseMultiHandServer : BaseGameServerBlackjack
{
    const int LastPotToSplit = 2;

    readonly List<Pot> _pots = [];
    int _current;

    public bool IsInsuranceOffered { get; private set; }

    /// <summary>The place, in the order of play, of the hand that waits for a decision; null when none does.</summary>
    public int? CurrentHand => IsInHand && !IsInsuranceOffered && _current < _pots.Count ? _current : null;

    protected override decimal RefillAmount => 2 * OrLastBet(Ante) + 2 * GameSetting.DEFAULT_ADS_MONEY;

    /// <summary>In the order of play.</summary>
    protected IReadOnlyList<Pot> Pots => _pots;

    protected Pot? CurrentPot => CurrentHand is { } hand ? _pots[hand] : null;

    /// <summary>Nothing is left to decide, and nothing is settled yet.</summary>
    protected bool IsDealersTurn => IsInHand && !IsInsuranceOffered && CurrentHand is null;

    /// <summary>A doubled hand that stays under 21 waits for another decision.</summary>
    protected virtual bool PlaysOnAfterDouble => false;

    protected virtual bool HasSurrender => false;

    /// <summary>What can be done with the hand in play, chips aside; nothing while no hand waits for a decision.</summary>
    public IEnumerable<BlackjackAction> GetListAvailableAction()
    {
        if (CurrentPot is not { } pot) yield break;
        if (pot.Doubles == 0) yield return BlackjackAction.Hit;
        yield return BlackjackAction.Stand;
        if (HasSurrender) yield return BlackjackAction.Surrender;
        if (CheckCanDouble(pot)) yield return BlackjackAction.Double;
        if (CheckCanSplit(pot)) yield return BlackjackAction.Split;
    }

    public bool Allows(BlackjackAction action) => GetListAvailableAction().Contains(action);

    /// <summary>The house puts up the stake for a double of the hand in play.</summary>
    public virtual bool CheckCanFreeDouble() => false;

    /// <summary>The house puts up the stake for a split of the hand in play.</summary>
    public virtual bool CheckCanFreeSplit() => false;

    public decimal GetCurrentPotBetMoney() => CurrentPot?.Bet ?? 0;

    public PotInsurranceResponse? RequestInsurranceBet(bool isBet)
    {
        if (!IsInsuranceOffered || SettleInsurance(isBet) is not { } insurance) return null;
        IsInsuranceOffered = false;
        return new PotInsurranceResponse(insurance, DealerRank.IsBlackjack);
    }

    public PotCardResponse? RequestHit() => Allows(BlackjackAction.Hit) ? TakeCard(CurrentPot!, paid: 0, isLast: false) : null;

    public bool RequestStand()
    {
        if (CurrentPot is not { } pot) return false;
        Close(pot);
        return true;
    }

    public PotCardResponse? RequestDouble()
    {
        if (!Allows(BlackjackAction.Double) || CurrentPot is not { } pot) return null;
        decimal bet = pot.Bet, paid = CheckCanFreeDouble() ? 0 : bet;
        if (paid > 0 && !Wallet.Stake(paid)) return null;
        pot.Stake += paid;
        pot.FreeStake += bet - paid;
        pot.Doubles++;
        return TakeCard(pot, paid, isLast: !PlaysOnAfterDouble);
    }

    public PotSplitResponse? RequestSplit()
    {
        if (!Allows(BlackjackAction.Split) || CurrentPot is not { } pot) return null;
        decimal paid = CheckCanFreeSplit() ? 0 : pot.Bet;
        if (paid > 0 && !Wallet.Stake(paid)) return null;
        var first = new Pot(2 * pot.Number + 1, [pot.Cards[0], NextCard()], IsSplit: true) { Stake = pot.Stake, FreeStake = pot.FreeStake };
        var second = new Pot(2 * pot.Number + 2, [pot.Cards[1], NextCard()], IsSplit: true) { Stake = paid, FreeStake = pot.Bet - paid };
        var split = new PotSplitResponse(_current, first.Rank, second.Rank, paid);
        _pots[_current] = first;
        _pots.Insert(_current + 1, second);
        OnSplit(first, second);
        PassClosedPots();
        return split;
    }

    /// <summary>Pays a hand even money, or gives its stake back, or nothing.</summary>
    protected static BlackjackPotResult SettlePot(Pot pot, BlackjackResult result) => new(pot.Rank, result,
        Settle(pot.Stake, PayRow.Of(result.ToCompareResult()), result switch { BlackjackResult.WIN => pot.Stake + pot.Bet, BlackjackResult.DRAW => pot.Stake, _ => 0 }));

    protected abstract bool CheckCanDouble(Pot pot);

    protected virtual int NextCard() => GetCardFromList();

    /// <summary>Closes those of the two new hands that get no decision.</summary>
    protected abstract void OnSplit(Pot first, Pot second);

    /// <summary>Begins the player's turn, once the stakes are taken and the dealer has two cards.</summary>
    protected PotDealResponse BeginTurn(decimal ante, params IReadOnlyList<Pot> pots)
    {
        (Ante, _current) = (ante, 0);
        _pots.Clear();
        _pots.AddRange(pots);
        foreach (var pot in pots) (pot.Stake, pot.IsClosed) = (ante, pot.Rank.IsBlackjack || DealerRank.IsBlackjack);
        PassClosedPots();
        var deal = new PotDealResponse([.. pots.Select(pot => pot.Rank)], DealerRank);
        IsInsuranceOffered = deal is { IsDealerHaveAce: true, IsAllNaturals: false };
        return deal;
    }

    protected void Close(Pot pot)
    {
        pot.IsClosed = true;
        PassClosedPots();
    }

    protected void DrawDealerTo(int point)
    {
        while (DealerRank.Point < point) DealerCards.Add(NextCard());
    }

    /// <summary>A natural needs no decision, so it is not given up.</summary>
    protected BlackjackResult Compare(Pot pot) =>
        pot.Rank.IsBust || (IsGivenUp && pot.IsLive) ? BlackjackResult.LOSE : BlackjackHandRanker.CompareHand(pot.Rank, DealerRank);

    /// <summary>It takes one rank, not only one value: king and queen stay together.</summary>
    static bool CheckCanSplit(Pot pot) => pot is { Number: <= LastPotToSplit, Cards.Count: 2 } && CardUtils.IsSameRank(pot.Cards);

    PotCardResponse TakeCard(Pot pot, decimal paid, bool isLast)
    {
        pot.Cards.Add(NextCard());
        var card = new PotCardResponse(_current, pot.Rank, paid);
        if (isLast || pot.Rank.Point >= 21) Close(pot);
        return card;
    }

    void PassClosedPots()
    {
        while (_current < _pots.Count && _pots[_current].IsClosed) _current++;
    }
}
