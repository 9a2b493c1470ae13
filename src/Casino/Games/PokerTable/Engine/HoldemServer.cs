using Casino.Games.PokerTable.Computers;

namespace Casino.Games.PokerTable.Engine;

/// <summary>What Texas Hold'em and Omaha add to the rules of every table with seats: the dealer's button, the blinds, the board.</summary>
public abstract class HoldemServer : PokerTableServer
{
    int? _currentDealerPosition;
    int _maxRaise;

    public int DealerSeat => _currentDealerPosition!.Value;

    public Stud5Player SmallBlind => Players[(DealerSeat + 1) % Players.Count];

    /// <summary>With two seats this is the dealer.</summary>
    public Stud5Player BigBlind => Players[(DealerSeat + 2) % Players.Count];

    /// <summary>The board as far as it has been dealt.</summary>
    public IReadOnlyList<int> Board => [.. CommunityCards.Take(Round == 0 ? 0 : Round + 2)];

    /// <summary>All five cards of the board, drawn at the start of the hand.</summary>
    protected IReadOnlyList<int> CommunityCards { get; private set; } = [];

    protected virtual bool IsPotLimit => false;

    protected override int ForcedStakes => 2;

    /// <summary>Moves the button on, deals, and takes the blinds.</summary>
    /// <param name="firstDealers">The first hand's dealer is drawn among so many numbers; one past the last seat means seat 0, which doubles its chance.</param>
    /// <param name="lineUp">Draws the computer players' characters.</param>
    protected void Deal(int playerCount, int maxRaise, int firstDealers, Func<IReadOnlyList<Stud5AiCharacter>> lineUp)
    {
        int dealer = _currentDealerPosition + 1 ?? Run.Current.Chance.Number(0, firstDealers);
        (_currentDealerPosition, _maxRaise) = (dealer < playerCount ? dealer : 0, maxRaise);
        ResetPlayerStartGame(lineUp());
        CommunityCards = Draw(CardHand.HAND_LIMIT);
        PutIn(SmallBlind, Stake);
        PutIn(BigBlind, 2 * Stake);
        Betting.OpenWithBlinds(BigBlind);
    }

    /// <summary>The big blind speaks last before the flop; later the dealer or, when he has folded, the next player still in.</summary>
    protected override BettingRound MakeBettingRound()
    {
        int last = Round == 0 ? BigBlind.ID : DealerSeat;
        while (Players[last].HasFolded) last = (last + 1) % Players.Count;
        return new BettingRound(Players, Stake, last, Round == LAST_ROUND_INDEX ? int.MaxValue : _maxRaise) { IsPotLimit = IsPotLimit };
    }
}
