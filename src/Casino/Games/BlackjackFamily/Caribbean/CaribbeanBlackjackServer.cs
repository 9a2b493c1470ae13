using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Caribbean;

/// <summary>The rules of Caribbean Blackjack: two hands from one fresh deck, a poker bet, and a dealer who stands on 16.</summary>
public sealed class CaribbeanBlackjackServer : BaseMultiHandServer
{
    const int DealerStandsOn = 16;

    IReadOnlyList<int> _pokerCards = [];
    Pot? _firstAfterSplit;

    public override IReadOnlyList<int> GetJackpotCards() => _pokerCards;

    /// <summary>Takes an ante for each hand and the poker bet, deals, and settles the poker bet.</summary>
    public CaribbeanBlackjackDeal? RequestDeal(decimal betMoney, decimal pokerBetMoney)
    {
        if (betMoney <= 0 || pokerBetMoney > betMoney || !OpenHand(betMoney, betMoney, pokerBetMoney)) return null;
        GenerateCard(1);
        DealerCards = Draw(2);
        var dealt = Draw(4);
        Pot first = new(1, [dealt[0], dealt[2]]), second = new(2, [dealt[1], dealt[3]]);
        _pokerCards = [DealerCards[0], .. second.Cards, .. first.Cards];
        return new CaribbeanBlackjackDeal(BeginTurn(betMoney, first, second),
            Settle(new Wager(pokerBetMoney, CaribbeanBlackjackPayTables.PokerBet), CardHandRanker.CalculateHandRankFromListCardID(_pokerCards)));
    }

    /// <summary>When the player has nothing left to decide: the dealer plays, and all hands are settled.</summary>
    public CaribbeanBlackjackResult? RequestEndGame()
    {
        if (!IsDealersTurn) return null;
        CloseHand();
        bool dealerPlays = Pots.Any(pot => pot.IsLive) && !DealerRank.IsBlackjack;
        if (dealerPlays) DrawDealerTo(DealerStandsOn);
        return new CaribbeanBlackjackResult([.. Pots.Select(SettlePot)], DealerRank, dealerPlays);
    }

    /// <summary>On two cards; of the two hands of a split, only the one that is played first.</summary>
    protected override bool CheckCanDouble(Pot pot) => pot.Cards.Count == 2 && (!pot.IsSplit || pot == _firstAfterSplit);

    protected override int NextCard() => GetCardFromList(deckCount: 1);

    /// <summary>Split aces get one card each, and no decision.</summary>
    protected override void OnSplit(Pot first, Pot second)
    {
        foreach (var pot in (Pot[])[first, second]) pot.IsClosed = BlackjackHandRanker.IsAceCard(pot.Cards[0]) || pot.Rank.Point == 21;
        _firstAfterSplit = first.IsClosed ? second : first;
    }

    BlackjackPotResult SettlePot(Pot pot) => pot.Rank.IsBlackjack && !DealerRank.IsBlackjack
        ? new(pot.Rank, BlackjackResult.WIN, Settle(pot.Stake, CaribbeanBlackjackPayTables.Natural))
        : SettlePot(pot, Compare(pot));
}
