namespace Casino.Games.HoldemDealer;

/// <summary>What the <see cref="HoleCardBonus"/> pays for: the player's two hole cards.</summary>
public enum PokerLVBonusBetWinType
{
    PlayerAA_DealerAA = 0,
    AA = 1,
    AkSuited = 2,
    AqAjSuited = 3,
    AkUnsuited = 4,
    KKQQJJ = 5,
    AqAjUnsuited = 6,
    Pair221010 = 7,
    Loss = 8,
}
