/*
 * Chooses what a pie counts; TOTAL means hands, not a sum of the other three.
 */
namespace Casino.Stats.Charts;

public enum WinLosePieType
{
    WIN, LOSE, DRAW, TOTAL,
}
