/*
 * Holds the state of one hand and settles it. RequestStartGame takes the stakes, draws all the
 * cards and opens the Flop phase; each check moves the phase one step, and a Play bet or a fold
 * ends in RequestEndGame, which returns it to Bet. Requests that do not fit the phase answer null
 * and change nothing. The ante, side bets and variant are kept from the deal, so the settlement
 * does not depend on later changes at the table.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The rules of Ultimate Texas Hold'em: one Play bet in a hand, which may be the higher the earlier it is made.</summary>
public sealed partial class UltimateTexasHoldemServer : BaseHoldemServer
{
    decimal _anteMoney;
    UltimateSideBets _sideBets = null!;
    UltimateTexasHoldemVariant _gameVariant;

    public UltimateTexasHoldemPhase Phase { get; private set; }

    /// <summary>The Play bets that can be made now, in antes, from the lowest up.</summary>
    public IReadOnlyList<int> BetCounts => Phase switch
    {
        UltimateTexasHoldemPhase.Flop => _gameVariant is UltimateTexasHoldemVariant.HeadUp or UltimateTexasHoldemVariant.JackPotHoldem ? [3] : [3, 4],
        UltimateTexasHoldemPhase.Turn => [2],
        UltimateTexasHoldemPhase.River => [1],
        _ => [],
    };

    protected override decimal RefillAmount => 2 * (OrLastBet(_anteMoney) + GameSetting.DEFAULT_ADS_MONEY);

    /// <summary>Takes the Ante, a Blind as high and the side bets, and deals.</summary>
    public PokerLVStartGameModel? RequestStartGame(decimal anteBet, UltimateSideBets sideBets, UltimateTexasHoldemVariant variant)
    {
        // The ante stands twice, for Ante and Blind: with an ante of 10 the main bets cost 20. A
        // refusal returns before the fields of the last hand are overwritten.
        if (!OpenHand([anteBet, anteBet, .. sideBets.Amounts])) return null;
        (_anteMoney, _sideBets, _gameVariant, Phase) = (anteBet, sideBets, variant, UltimateTexasHoldemPhase.Flop);
        GenerateCard(1);
        (UserCards, CommunityCards, DealerCards) = (Draw(2), Draw(5), Draw(2));
        return new PokerLVStartGameModel(UserCards, DealerCards, CommunityCards);
    }

    /// <summary>A check on the hole cards. Answers with the player's hand on the flop.</summary>
    public CardHand? RequestCheckFlop() => Check(UltimateTexasHoldemPhase.Flop, boardCards: 3);

    /// <summary>A check on the flop. Answers with the player's hand on the whole board.</summary>
    public CardHand? RequestCheckTurn() => Check(UltimateTexasHoldemPhase.Turn, boardCards: 5);

    /// <summary>The Play bet of so many antes, at any of the three decisions. It settles the hand.</summary>
    public UltimateResult? RequestBetFlop(int betCount) =>
        BetCounts.Contains(betCount) && Wallet.Stake(betCount * _anteMoney) ? RequestEndGame(betCount) : null;

    /// <summary>
    /// Folding is open only at the last decision; before it the player can check. The count 0 marks
    /// the fold, and no list in BetCounts contains it.
    /// </summary>
    public UltimateResult? RequestFold() => Phase == UltimateTexasHoldemPhase.River ? RequestEndGame(betCount: 0) : null;

    /// <summary>
    /// The hints call CardHandRanker directly, so the Auckland ranking does not reach them.
    /// </summary>
    protected override CardHand Rank(int[] cards) =>
        _gameVariant == UltimateTexasHoldemVariant.Auckland ? CardHandRanker.CalculateHandRankAucklandVariant(cards) : base.Rank(cards);

    CardHand? Check(UltimateTexasHoldemPhase phase, int boardCards)
    {
        if (Phase != phase) return null;
        // Relies on the enum's order, Flop, Turn, River. A second call for the same decision finds
        // another phase and gets null.
        Phase++;
        return BestHand(UserCards, boardCards);
    }

    /// <summary>
    /// Both hands are ranked on the full board, even when the bet came before the flop. A fold is
    /// compared too, because the side bets below still need the outcome.
    /// </summary>
    UltimateResult RequestEndGame(int betCount)
    {
        Phase = UltimateTexasHoldemPhase.Bet;
        CloseHand();
        CardHand user = BestHand(UserCards, 5), dealer = BestHand(DealerCards, 5);
        var outcome = CardHandComparer.ComparePokerRank(new CardHand(user), new CardHand(dealer));
        bool isFold = betCount == 0, isQualified = dealer.HandRank >= CardHandRank.ONE_PAIR_RANK;
        PayRow won = PayRow.EvenMoney, push = PayRow.Push, lost = PayRow.Lost;
        // The first arm that fits wins, so a fold loses all three whatever the cards say. With an
        // ante of 10 and a count of 3, beating an unqualified dealer returns the Ante, pays 30 on
        // Play and pays the Blind by its table. Losing to that dealer still returns the Ante but
        // costs Play and Blind.
        var (ante, play, blind) = (outcome, isQualified, _gameVariant) switch
        {
            _ when isFold => (lost, lost, lost),
            (CardHandCompareResult.Draw, _, _) => (push, push, push),
            (CardHandCompareResult.Win, true, _) => (won, won, UltimatePayTables.Blind.RowOf(user)),
            (CardHandCompareResult.Win, false, _) => (push, won, UltimatePayTables.Blind.RowOf(user)),
            (_, false, _) => (push, lost, lost),
            (_, true, UltimateTexasHoldemVariant.HeadUp) => (lost, lost, UltimatePayTables.LosingBlind.RowOf(user)),
            (_, true, _) => (lost, lost, lost),
        };
        // Bad Beat is settled on the losing hand: the player's when beaten, otherwise the
        // dealer's.
        bool isBeaten = outcome == CardHandCompareResult.Lose;
        var (trips, badBeat, sixCard, holeCard, _) = _sideBets;
        return new UltimateResult(user, dealer, isFold, outcome, isQualified,
            Ante: Settle(_anteMoney, ante),
            Blind: Settle(_anteMoney, blind),
            Play: Settle(betCount * _anteMoney, play),
            Trips: isBeaten && _gameVariant == UltimateTexasHoldemVariant.Florida ? Lose(trips) : Settle(trips, user),
            BadBeat: isFold || outcome == CardHandCompareResult.Draw ? Lose(badBeat) : Settle(badBeat, isBeaten ? user : dealer),
            SixCard: GetResultSixCard([.. CommunityCards.Take(4), .. UserCards], sixCard, willGetNewCard: false),
            HoleCard: Settle(holeCard, HoleCardBonus.GetWinType(UserCards, DealerCards)),
            Bonus88: CalculateBonus88Result());

        // Takes the last row as the lost one, so a pay table given here must end with it.
        static BetResult Lose(Wager bet) => Settle(bet.Amount, bet.PayTable[^1]);
    }

    UltimateTexasHoldemBonus88BetResult CalculateBonus88Result()
    {
        int inHole = CardUtils.CountRank(UserCards, CardRankNumber.Eight), inAll = inHole + CardUtils.CountRank(CommunityCards, CardRankNumber.Eight);
        // The order ranks the wins: two eights in the hole and one on the board count as Poket8,
        // not Three8. One in each place is Two8, while a single eight pays only from the hole.
        var winType = (inHole, inAll) switch
        {
            (2, 4) => UltimateTexasHoldemBonus88WinType.Four8Poket8,
            (_, 4) => UltimateTexasHoldemBonus88WinType.Four8,
            (2, _) => UltimateTexasHoldemBonus88WinType.Poket8,
            (_, 3) => UltimateTexasHoldemBonus88WinType.Three8,
            (_, 2) => UltimateTexasHoldemBonus88WinType.Two8,
            (1, _) => UltimateTexasHoldemBonus88WinType.One8InHole,
            _ => UltimateTexasHoldemBonus88WinType.Lose,
        };
        return new(Settle(_sideBets.Bonus88, winType), winType);
    }
}
