namespace Casino.Games.OtherCards.PokerWar;

/// <summary>What the player can do on seeing the card.</summary>
public enum PokerWarAction { Stand, Raise, Trade }
