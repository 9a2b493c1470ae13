namespace Casino.Stats.Pages;

/// <summary>What a game's statistics page shows.</summary>
public sealed record StatPage(IReadOnlyList<StatRow> Rows, bool HasBestHand = false, bool HasLowHand = false);
