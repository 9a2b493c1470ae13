namespace Casino.Games.Flush;

/// <summary>The flush games, by the number under which the choice is stored.</summary>
public enum HighCardflushVariant
{
    HIGH_CARD_FLUSH = 0,
    NINE_CARD_FORTUNE_FLUSH = 1,
    FLUSH_RUSH = 2,
}
