namespace Casino.Games.BlackjackFamily;

/// <summary>The house rules that the player has chosen, as a server is told them.</summary>
/// <param name="ShuffleMode">The shoe is shuffled when no more than so many percent of it are left; with 0, for every card.</param>
public sealed record BlackjackRules(int DeckCount = 6, int ShuffleMode = 25, bool Hit17 = false, int RedoubleCount = 0);
