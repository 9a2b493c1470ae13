/*
 * Numbers the phases in playing order; the table steps through the streets by adding to Across, so
 * those values must stay consecutive.
 */
namespace Casino.Games.SmallPoker.CrissCross;

public enum CrissCrossPokerBettingPhase
{
    Ante = 0,
    FiveCardBonus = 1,
    Across = 2,
    Down = 3,
    Middle = 4,
}
