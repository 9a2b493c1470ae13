using static Casino.Games.Flush.Rush.MisStudFlushRushWinType;

namespace Casino.Games.Flush.Rush;

/// <summary>
/// The rules of Flush Rush, for the tables that offer it beside their own game: four of seven cards are seen, a raise
/// of one ante shows two more, a second one the last.
/// </summary>
public abstract class BaseFlushRushServer : BaseGameServerPoker
{
    protected const int FlushRushCardCount = 7;
    const int FirstCards = 4, RaiseCount = 2;

    /// <summary>The ante of the hand, or of the last one.</summary>
    public decimal Ante { get; private set; }

    /// <summary>The raises of a hand of Flush Rush so far.</summary>
    public int FlushRushRaises { get; private set; }

    /// <summary>What the cards that the player has seen are worth.</summary>
    public MisStudFlushRushResult SeenFlushRushHand => CalculateFlushRushHand(FlushRushRaises switch { 0 => FirstCards, 1 => 6, _ => FlushRushCardCount });

    /// <summary>True while a hand of Flush Rush waits for a raise or a fold.</summary>
    public bool CanRaiseFlushRush => IsInHand && IsFlushRush && FlushRushRaises < RaiseCount;

    protected bool IsFlushRush { get; private set; }

    /// <summary>The player's, in the order of their dealing.</summary>
    protected List<int> UserCards { get; set; } = [];

    public static MisStudFlushRushResult CalculateFlushRushHand(IReadOnlyCollection<int> cards)
    {
        var run = CardUtils.FindListHighestStraight(cards, requireSameSuit: true);
        var flush = CardUtils.FindListHighestFlush(cards);
        return (run.Count, flush.Count) switch
        {
            (7, _) => new(StraightFlush7, run),
            (6, _) => new(StraightFlush6, run),
            (_, 7) => new(Flush7, flush),
            (5, _) => new(StraightFlush5, run),
            (_, 6) => new(Flush6, flush),
            (4, _) => new(StraightFlush4, run),
            (_, 5) => new(Flush5, flush),
            (_, 4) => new(Flush4, flush),
            _ => new(Lose, flush),
        };
    }

    /// <summary>Pays All or Nothing on four cards; its stake has been taken before.</summary>
    public static MisStudFlushRushAllOrNothingResult CalculateAllOrNothingSideBetResult(decimal bet, IReadOnlyCollection<int> cards)
    {
        var winType = HighCardFlushHandRanker.FindListFlush(cards).Max(suit => suit.Count) switch
        {
            FirstCards => MisStudAllOrNothingWinType.All,
            1 => MisStudAllOrNothingWinType.Nothing,
            _ => MisStudAllOrNothingWinType.Lose,
        };
        return new(Settle(bet, FlushRushPayTables.AllOrNothing[(int)winType]), winType);
    }

    /// <summary>What the hand's first so many cards are worth.</summary>
    public MisStudFlushRushResult CalculateFlushRushHand(int cardIndex) => CalculateFlushRushHand(UserCards[..cardIndex]);

    /// <summary>Takes one more ante. False when it is out of turn or the chips do not suffice.</summary>
    public bool RequestRaiseFlushRush()
    {
        if (!CanRaiseFlushRush || !Wallet.Stake(Ante)) return false;
        FlushRushRaises++;
        return true;
    }

    /// <summary>Begins a hand of either game with a fresh deck.</summary>
    protected bool OpenHand(bool isFlushRush, decimal ante, params IReadOnlyList<decimal> sideBets)
    {
        if (!OpenHand([ante, .. sideBets])) return false;
        (IsFlushRush, Ante, FlushRushRaises) = (isFlushRush, ante, 0);
        GenerateCard(1);
        return true;
    }

    /// <summary>Settles All or Nothing on the hand's first four cards.</summary>
    protected MisStudFlushRushAllOrNothingResult CalculateAllOrNothing(decimal bet) => CalculateAllOrNothingSideBetResult(bet, UserCards[..FirstCards]);

    /// <summary>Ends the hand and settles its main bets: by a fold while a raise is open, else after the second raise.</summary>
    protected FlushRushBets? CloseFlushRush(bool isFold)
    {
        if (!IsFlushRush || isFold != CanRaiseFlushRush || !TryCloseHand()) return null;
        var ante = Settle(Ante, isFold ? FlushRushPayTables.Main[(int)Lose] : SeenFlushRushHand.Row);
        return new FlushRushBets(ante, Settle(FlushRushRaises * Ante, ante.IsWin ? PayRow.EvenMoney : PayRow.Lost));
    }
}
