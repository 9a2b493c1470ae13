using Casino.Stats.StatReporter;
using static Casino.Stats.StatController;

namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>The record that a game's hands are counted in. A game that has none gets one that keeps nothing.</summary>
    public static BaseStatReporter GetStatReporterFromGameType(GameType gameType) => gameType switch
    {
        GameType.VELMARO => PokerLV,
        GameType.CARIBEAN_POKER => CaribeanStud,
        GameType.BLACKJACK => Blackjack,
        GameType.BAN_LUCK => BanLuck,
        GameType.TEXAS_HOLDEM => TexasHoldem,
        GameType.SICBO => Sicbo,
        GameType.BACCARAT => Baccarat,
        GameType.PAI_GOW_POKER => PaiGowPoker,
        GameType.THREE_CARD_POKER => ThreeCardPoker,
        GameType.THREE_CARD_HOLDEM => ThreeCardHoldem,
        GameType.HIGH_LOW => HighLow,
        GameType.HORSE_RACE => HorseRace,
        GameType.LET_IT_RIDE => LetItRide,
        GameType.WAR => CasinoWar,
        GameType.MIS_STUD or GameType.FLUSH_RUSH => MisStud,
        GameType.SPANISH21 => Spanish21,
        GameType.CARIBBEAN_BLACKJACK => CaribbeanBlackjack,
        GameType.BONUS_SIX => BonusSix,
        GameType.STUD5 => Stud5,
        GameType.OMAHA_POKER => OmahaPoker,
        GameType.RED_DOG => RedDog,
        GameType.VIDEO_POKER => VideoPoker,
        GameType.ULTIMATE_TEXAS_HOLDEM => UltimateTexasHoldem,
        GameType.HIGH_CARD_FLUSH => HighCardFlush,
        GameType.LUCKY_LADY_BLACKJACK => LuckyLadyBlackjack,
        GameType.THREE_CARD_BLACKJACK => ThreeCardBlackjack,
        GameType.CRAZY_FOUR => CrazyFour,
        GameType.POKER_WAR => PokerWar,
        GameType.QUINTOLA => Quintola,
        GameType.CRISS_CROSS_POKER => CrissCrossPoker,
        GameType.NINE_CARD_FORTUNE_FLUSH => NineCardFortuneFlush,
        GameType.THREE_CARD_RUMMY => ThreeCardRummy,
        GameType.FOUR_CARD_POKER => FourCardPoker,
        _ => new NoRecord(gameType),
    };

    /// <summary>The records that the charts compare.</summary>
    public static IReadOnlyList<BaseStatReporter> GetListReporter() => Run.Current.Get<List<BaseStatReporter>>(list => list.AddRange(
    [
        Baccarat, BanLuck, Blackjack, CaribeanStud, HighLow, LetItRide,
        MisStud, PokerLV, Sicbo, Spanish21, Stud5, TexasHoldem,
        ThreeCardPoker, HorseRace, VideoPoker, UltimateTexasHoldem, HighCardFlush, CaribbeanBlackjack,
        RedDog, ThreeCardHoldem, LuckyLadyBlackjack, CasinoWar, BonusSix, ThreeCardBlackjack,
        CrazyFour, PokerWar, NineCardFortuneFlush, Quintola, FourCardPoker,
    ]));
}
