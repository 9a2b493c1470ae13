namespace Casino.Games.OtherCards.BanLuck;

/// <summary>A computer seat's stake and its whole hand.</summary>
/// <param name="ComID">The seat, from 0.</param>
public sealed record BLComHandInfo(int ComID, decimal BetMoney, BanLuckHandInfo HandInfo)
{
    /// <summary>True until the seat is settled.</summary>
    public bool CanBeChecked { get; internal set; } = true;
}
