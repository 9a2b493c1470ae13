/*
 * Numbers the bets of the Sicbo board in consecutive blocks, whose order carries meaning, since
 * the boxes pick their layout and print by comparing ranges such as up to TRIPLE_6 or from DICE_1.
 */
namespace Casino.Games.Boards.Sicbo;

/// <summary>What can be bet on. Last bets are stored under these numbers.</summary>
public enum SicboBetSlotType
{
    BIG, SMALL, ODD, EVEN,
    TRIPLE_1, TRIPLE_2, TRIPLE_3, TRIPLE_4, TRIPLE_5, TRIPLE_6, TRIPLE_ANY,
    DOUBLE_1, DOUBLE_2, DOUBLE_3, DOUBLE_4, DOUBLE_5, DOUBLE_6,
    TOTAL_4, TOTAL_5, TOTAL_6, TOTAL_7, TOTAL_8, TOTAL_9, TOTAL_10,
    TOTAL_11, TOTAL_12, TOTAL_13, TOTAL_14, TOTAL_15, TOTAL_16, TOTAL_17,
    COMB_1_2, COMB_1_3, COMB_1_4, COMB_1_5, COMB_1_6, COMB_2_3, COMB_2_4, COMB_2_5, COMB_2_6,
    COMB_3_4, COMB_3_5, COMB_3_6, COMB_4_5, COMB_4_6, COMB_5_6,
    DICE_1, DICE_2, DICE_3, DICE_4, DICE_5, DICE_6,
    NONE,
}
