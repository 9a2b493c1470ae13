namespace HandPlayer.Windowed;

/// <summary>What one look into the real window finds.</summary>
/// <param name="Place">Where the control that was asked for takes a click; null when it takes none.</param>
/// <param name="HandsPlayed">Those that have come to their end at this table.</param>
public sealed record WindowSight(string Scene, WindowPlace? Place, int HandsPlayed, decimal Chips, string? MoneyFault, string Texts);
