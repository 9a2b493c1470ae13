using Casino.Games.BlackjackFamily.MultiHand;
using static Casino.Games.BlackjackFamily.Spanish21.Spanish21BonusType;
using static Casino.Games.BlackjackFamily.Spanish21.Spanish21PayTables;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>The rules of Spanish 21 and of Free Bet Blackjack. Both are dealt from decks without tens.</summary>
public sealed class Spanish21Server : BaseMultiHandServer
{
    const int DealerStandsOn = 17, DealerPushesOn = 22;

    Wager _matchDown = new(0, []);
    bool _isFreeBet;

    /// <summary>How often the hand in play has been doubled. After the first time it can only stand, redouble or be rescued.</summary>
    public int Doubles => CurrentPot?.Doubles ?? 0;

    protected override IReadOnlyList<int> Deck { get; } = [.. CardUtils.GenerateRandomDeck(1).Where(card => CardUtils.GetCardRankNumber(card) != 10)];

    protected override bool PlaysOnAfterDouble => !_isFreeBet;

    protected override bool HasSurrender => !_isFreeBet;

    bool IsPush22 => _isFreeBet && DealerRank.Point == DealerPushesOn;

    /// <summary>An ace counts 1 here, so ace-eight and ace-nine are free too.</summary>
    public override bool CheckCanFreeDouble() =>
        _isFreeBet && Allows(BlackjackAction.Double) && CurrentPot!.Cards.Sum(BlackjackHandRanker.GetPointOfCard) is >= 9 and <= 11;

    public override bool CheckCanFreeSplit() => _isFreeBet && Allows(BlackjackAction.Split) && BlackjackHandRanker.GetPointOfCard(CurrentPot!.Cards[0]) < 10;

    /// <summary>Takes the stakes, deals, and settles the side bets on the open cards.</summary>
    public Spanish21Deal? RequestDeal(BlackjackVariant variant, decimal betMoney, Wager matchUp, Wager matchDown, Wager bet213, Wager anyPair, Wager hot3)
    {
        if (betMoney <= 0 || !OpenHand(betMoney, matchUp.Amount, matchDown.Amount, bet213.Amount, anyPair.Amount, hot3.Amount)) return null;
        GenerateCard();
        (_isFreeBet, _matchDown) = (variant == BlackjackVariant.FreeBetBlackjack, matchDown);
        DealerCards = [NextCard(), NextCard()];
        UserOriginCards = [NextCard(), NextCard()];
        return new Spanish21Deal(BeginTurn(betMoney, new Pot(0, [.. UserOriginCards])),
            GetMatchDealerResult(matchUp, isUpCard: true), Get213Result(bet213), GetAnyPairResult(anyPair), CalculateHot3Result(hot3));
    }

    /// <summary>Gives half of the hand's stake back; after a double, which is called a rescue, half of all that lies there.</summary>
    public BetResult? RequestSurrender()
    {
        if (!Allows(BlackjackAction.Surrender) || CurrentPot is not { } pot) return null;
        Close(pot);
        return pot.Surrender = Settle(pot.Stake, PayRow.Lost, pot.Stake / 2);
    }

    /// <summary>When the player has nothing left to decide: the dealer plays, and the hands and the bet on the hole card are settled.</summary>
    public Spanish21Result? RequestEndGame()
    {
        if (!IsDealersTurn) return null;
        CloseHand();
        Pot[] live = [.. Pots.Where(pot => pot.IsLive)];
        bool dealerPlays = !IsGivenUp && live.Length > 0 && !DealerRank.IsBlackjack && !(live is [var only] && WinsBy21(only));
        if (dealerPlays) DrawDealerCards();
        return new Spanish21Result([.. Pots.Select(SettlePot)], DealerRank, dealerPlays, IsPush22, GetMatchDealerResult(_matchDown, isUpCard: false));
    }

    /// <summary>A first hand of 21 gets no decision. A second hand of 21 gets one, unless the first is 21 too.</summary>
    protected override void OnSplit(Pot first, Pot second)
    {
        first.IsClosed = first.Rank.Point == 21;
        second.IsClosed = first.IsClosed && second.Rank.Point == 21;
    }

    protected override bool CheckCanDouble(Pot pot) => _isFreeBet ? pot.Cards.Count == 2 : pot.Doubles <= Rules.RedoubleCount;

    BlackjackPotResult SettlePot(Pot pot)
    {
        if (pot.Surrender is { } refund) return new(pot.Rank, BlackjackResult.DRAW, refund) { IsSurrender = true };
        if (pot.Rank.IsBlackjack) return new(pot.Rank, BlackjackResult.WIN, SettleNatural());
        return WinsBy21(pot) ? Settle21(pot) : SettlePot(pot, IsPush22 && pot.IsLive ? BlackjackResult.DRAW : Compare(pot));
    }

    bool WinsBy21(Pot pot) => !_isFreeBet && pot.Rank.Point == 21;

    void DrawDealerCards()
    {
        DrawDealerTo(DealerStandsOn);
        if (!(Rules.Hit17 || _isFreeBet) || !BlackjackHandRanker.IsSoft17(DealerCards)) return;
        DealerCards.Add(NextCard());
        DrawDealerTo(DealerStandsOn);
    }

    Spanish21PotResult Settle21(Pot pot)
    {
        if (pot.Doubles > 0) return Pay(None, pot.Stake);
        decimal superBonus = pot.IsSplit ? 0 : GetSuperBonus(pot.Stake, pot.Cards);
        return superBonus > 0 ? Pay(Suited777Dealer7, superBonus) : Pay(GetBonus21Type(pot.Cards), pot.Stake * GetMultiFactorOf21(pot.Cards));

        Spanish21PotResult Pay(Spanish21BonusType type, decimal win) => new(pot.Rank, Settle(pot.Stake, Bonus21[type], pot.Stake + win), type);
    }

    /// <summary>What three sevens of one suit win against a dealer who shows a seven; 0 for any other cards.</summary>
    decimal GetSuperBonus(decimal betMoney, IReadOnlyList<int> listCard) =>
        GetBonus21Type(listCard) is SameSuit777 or Spades777 && BlackjackHandRanker.GetPointOfCard(DealerCards[0]) == 7
            ? Math.Max(betMoney * Bonus21[Suited777Dealer7].Payout, LeastSuperBonus)
            : 0;
}
