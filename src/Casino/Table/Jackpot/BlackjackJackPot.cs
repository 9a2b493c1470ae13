/*
 * JackpotPrize.Of looks prizes up by these values; NONE has no entry, so it wins nothing.
 */
namespace Casino.Table.Jackpot;

public enum BlackjackJackPot
{
    TWO_UNSUITED_A = 0,
    TWO_SUITED_A = 1,
    THREE_A_DIFF_SUIT = 2,
    FOUR_A_DIFF_SUIT = 3,
    THREE_A_SAME_SUIT = 4,
    FOUR_RED_BLACK_A = 5,
    NONE = 6,
}
