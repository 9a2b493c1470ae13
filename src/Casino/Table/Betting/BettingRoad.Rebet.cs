namespace Casino.Table.Betting;

// The short way to the deal: the bets of the last hand again, by the button or by themselves.
public sealed partial class BettingRoad
{
    /// <summary>The bets are those of a rebet, not laid one by one.</summary>
    public bool IsRebet { get; private set; }

    TableAction RebetButton => new("Rebet", () => Rebet(isWanted: () => true), _lastBets.RebetCost, IsGold: true);

    /// <summary>The automatic rebet, after so many seconds at normal speed. Up to the deal, the switch in the settings calls it off.</summary>
    /// <inheritdoc cref="Open"/>
    public void RebetAfter(double seconds, Action? clearTable = null)
    {
        foreach (var phase in _phases) phase.Amount = 0;
        (_isUnderWay, _clearTable) = (true, clearTable);
        After(seconds, () => Rebet(isWanted: () => _scene.Settings.AutoRebet));
    }

    /// <summary>Repeats the bets of the last hand and deals. When they do not fit, the table stays as it is.</summary>
    void Rebet(Func<bool> isWanted)
    {
        (IsRebet, _confirmedCost) = (true, 0);
        if (!isWanted() || !CanPay(_lastBets.RebetCost + ReserveOf(_lastBets.RebetOf(Main))))
        {
            if (!IsOpen) Open(_clearTable); // an automatic rebet must not leave a table without buttons
            return;
        }
        Close();
        foreach (var phase in _phases.Where(phase => _lastBets.RebetOf(phase) > 0))
        {
            Lay(phase, _lastBets.RebetOf(phase));
            Mark(phase);
        }
        After(.5, () =>
        {
            if (isWanted()) Deal(isAutomatic: true);
            else Restart();
        });
    }
}
