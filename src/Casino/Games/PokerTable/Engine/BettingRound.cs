using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.Engine;

/// <summary>One round of betting: whose turn it is, what may be done, and how high the bet stands. It moves no chips.</summary>
/// <param name="players">In seat order.</param>
/// <param name="lastSeat">The seat after which the first turn is looked for.</param>
/// <param name="maxRaise">Bets and all-ins do not count towards it.</param>
public sealed class BettingRound(IReadOnlyList<Stud5Player> players, decimal stake, int lastSeat, int maxRaise)
{
    int _currentTurnIndex = lastSeat, _raiseCount;
    Stud5Player? _bigBlind;

    /// <summary>The level: what everybody must have put in during this round to stay in.</summary>
    public decimal CurrentRaise { get; private set; }

    /// <summary>The level before this one; the stake after a first bet.</summary>
    public decimal LastRaise { get; private set; }

    /// <summary>The last action that was no fold.</summary>
    public Stud5Action LastAction { get; private set; } = NONE;

    /// <summary>Whoever can call and raise may not go all in.</summary>
    public bool IsPotLimit { get; init; }

    /// <summary>The least total to which a bet or raise goes.</summary>
    public decimal MinRaise => CurrentRaise == 0 ? stake : CurrentRaise + LastRaise;

    /// <summary>Somebody who can still act has put in less than the level.</summary>
    bool IsOwed => players.Any(player => player.CanAct && player.RoundTotal < CurrentRaise);

    /// <summary>One player is left, or all who can act have spoken and stand at the level.</summary>
    bool IsEndOfRoundVer2 => players.Count(player => !player.HasFolded) < 2 || !IsOwed && !players.Any(player => player is { CanAct: true, LastAction: NONE });

    /// <summary>The big blind stands as a raise over the small one, and has not spoken yet.</summary>
    public void OpenWithBlinds(Stud5Player bigBlind) => (_bigBlind, CurrentRaise, LastRaise, LastAction) = (bigBlind, 2 * stake, stake, RAISE);

    /// <summary>Null when the round is over.</summary>
    public Turn? NextTurn()
    {
        if (IsEndOfRoundVer2) return null;
        while (true)
        {
            _currentTurnIndex = (_currentTurnIndex + 1) % players.Count;
            var next = players[_currentTurnIndex];
            if (next.CanAct) return new Turn(next.ID, GetListPossibleAction(next));
            // The last player with chips has nobody left to bet against, but must answer a bet.
            if (!next.HasFolded && !IsOwed && players.Count(player => player.CanAct) < 2) return null;
        }
    }

    /// <summary>Takes note of an action whose chips are in the player's total already.</summary>
    public void Record(Stud5Player player, Stud5Action action)
    {
        decimal total = player.RoundTotal;
        bool isShortRaise = action == ALL_IN && total > CurrentRaise && total < CurrentRaise + LastRaise;
        if (action is BET or RAISE || action == ALL_IN && total >= CurrentRaise + LastRaise) LastRaise = CurrentRaise == 0 ? stake : CurrentRaise;
        CurrentRaise = Math.Max(CurrentRaise, total);
        if (action == RAISE) _raiseCount++;
        player.LastAction = action != ALL_IN ? action : isShortRaise ? CALL : RAISE;
        if (action != FOLD) LastAction = player.LastAction;
    }

    List<Stud5Action> GetListPossibleAction(Stud5Player player)
    {
        if (CurrentRaise == 0) return [FOLD, CHECK, BET];
        if (player == _bigBlind && players.All(seat => seat.RoundTotal == 2 * stake)) return [CHECK, RAISE];
        if (!CanCall(player)) return [FOLD, ALL_IN];
        if (!CanRaise(player)) return [FOLD, CALL];
        return IsPotLimit ? [FOLD, CALL, RAISE] : [FOLD, CALL, RAISE, ALL_IN];
    }

    /// <summary>The player's chips must exceed the whole level, not only what he still owes of it.</summary>
    bool CanCall(Stud5Player player) => player.MoneyLeft > CurrentRaise;

    bool CanRaise(Stud5Player player) => _raiseCount < maxRaise && player.MoneyLeft >= MinRaise && players.Any(other => other != player && other.CanAct);
}
