using static Casino.Table.Betting.BetMemory;

namespace Casino.Table.Betting;

/// <summary>Remembers what was bet along a road, for "Last bet" and "Rebet", and in the wallet for the next visit.</summary>
sealed class LastBets
{
    readonly IReadOnlyList<BetPhase> _phases;

    /// <summary>What "Last bet" places, and what "Rebet" places, for each bet.</summary>
    readonly Dictionary<BetPhase, decimal> _last = [], _repeated = [];

    /// <summary>The bets with which a hand of this visit was dealt.</summary>
    readonly HashSet<BetPhase> _made = [];

    public LastBets(IReadOnlyList<BetPhase> phases)
    {
        _phases = phases;
        foreach (var (place, phase) in phases.Index())
        {
            _repeated[phase] = phase.Memory == ThisVisitOnly ? 0 : Wallet.GetLastBet(phase.Memory.Slot ?? place);
            _last[phase] = _repeated[phase.Memory == MainBetAtFirstAndAfterRefusal ? Main : phase];
        }
    }

    /// <summary>All that a rebet takes from the bankroll.</summary>
    public decimal RebetCost => _phases.Sum(phase => phase.CostOf(RebetOf(phase)));

    static UserController Wallet => UserController.GetInstance();

    BetPhase Main => _phases[0];

    public decimal LastBetOf(BetPhase phase) => phase.Memory == AlwaysMainBet ? Main.Amount : _last[phase];

    public decimal RebetOf(BetPhase phase)
    {
        decimal main = _last[Main];
        if (phase == Main) return main;
        if (!phase.IsOffered || _repeated[phase] == 0) return 0;
        if (phase.EqualsMainBet?.Invoke() == true) return main;
        return phase.Memory == BorrowedUpToMainBet ? Math.Min(_repeated[phase], main) : _repeated[phase];
    }

    /// <summary>A hand was dealt for what lies on the spots.</summary>
    /// <param name="isAutomatic">It started by Rebet, or because no side bet was left to ask for.</param>
    public void Remember(bool isAutomatic)
    {
        foreach (var (place, phase) in _phases.Index())
        {
            var memory = phase.Memory;
            if (phase.Amount > 0)
            {
                _last[phase] = phase.Amount;
                _made.Add(phase);
                if (memory.IsStored) Wallet.SetLastBet(memory.Slot ?? place, phase.Amount);
            }
            else if (!isAutomatic && (memory == MainBetAfterRefusal || memory == MainBetAtFirstAndAfterRefusal)) _last[phase] = Main.Amount;
            _repeated[phase] = memory == OutlastsRefusal && _made.Contains(phase) ? _last[phase] : phase.Amount;
        }
    }
}
