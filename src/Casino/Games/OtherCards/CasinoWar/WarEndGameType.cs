namespace Casino.Games.OtherCards.CasinoWar;

/// <summary>How two cards have come out, or that the player gave them up.</summary>
public enum WarEndGameType { TIE, USER_WIN, DEALER_WIN, TIE_AFTER_WAR, WIN_AFTER_WAR, SURRENDER }
