namespace Casino.Games.OtherCards.PokerWar;

/// <summary>How the dealer's two cards match the player's: in rank, or perfectly, in rank and suit.</summary>
public enum PokerWarPerfectMatchType { PerfectBothCard, BothCard, PerfectOneCard, OneCard, NoMatch }
