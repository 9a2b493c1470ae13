/*
 * Holds the strings by which scenes are known: MySceneManager looks them up in TableList.All, and
 * the scene that is opened carries the same string as its name. Each value is the constant's own
 * identifier through nameof, so renaming a constant also changes the string at run time. Anything
 * that stores or spells out the old string would then no longer match.
 */
namespace Casino.Shell.Scenes;

/// <summary>The scenes of the tables.</summary>
public static class SceneName
{
    public const string Velmaro = nameof(Velmaro);
    /// <summary>
    /// Has no method of its own in MySceneManager; such a table is opened by passing its name to
    /// MySceneManager.Load.
    /// </summary>
    public const string BonusSix = nameof(BonusSix);
    public const string StudPoker = nameof(StudPoker);
    /// <summary>
    /// The value is "BlackJack" with a capital J, unlike LoadBlackjack and the other blackjack
    /// names here, so spell it through the constant and not by hand.
    /// </summary>
    public const string BlackJack = nameof(BlackJack);
    public const string BanLuck = nameof(BanLuck);
    public const string Stud5 = nameof(Stud5);
    public const string TexasHoldem = nameof(TexasHoldem);
    public const string Sicbo = nameof(Sicbo);
    public const string Baccarat = nameof(Baccarat);
    public const string LetItRide = nameof(LetItRide);
    public const string MisStud = nameof(MisStud);
    public const string HiLo = nameof(HiLo);
    public const string Spanish21 = nameof(Spanish21);
    public const string ThreeCardPoker = nameof(ThreeCardPoker);
    public const string HorseRace = nameof(HorseRace);
    public const string VideoPoker = nameof(VideoPoker);
    public const string UltimateTexasHoldem = nameof(UltimateTexasHoldem);
    public const string CaribbeanBlackjack = nameof(CaribbeanBlackjack);
    public const string HighCardFlush = nameof(HighCardFlush);
    public const string OmahaPoker = nameof(OmahaPoker);
    public const string RedDog = nameof(RedDog);
    public const string ThreeCardHoldem = nameof(ThreeCardHoldem);
    public const string LuckyLadyBlackjack = nameof(LuckyLadyBlackjack);
    public const string CasinoWar = nameof(CasinoWar);
    public const string BlackjackTrainer = nameof(BlackjackTrainer);
    public const string ThreeCardBlackjack = nameof(ThreeCardBlackjack);
    public const string CrazyFourPoker = nameof(CrazyFourPoker);
    public const string PokerWar = nameof(PokerWar);
    public const string Quintola = nameof(Quintola);
    public const string PaiGowPoker = nameof(PaiGowPoker);
    public const string CrissCrossPoker = nameof(CrissCrossPoker);
    public const string FourCardPoker = nameof(FourCardPoker);
    public const string NineCardFortuneFlush = nameof(NineCardFortuneFlush);
    public const string ThreeCardRummy = nameof(ThreeCardRummy);
    public const string Boston5 = nameof(Boston5);
}
