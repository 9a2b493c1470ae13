/*
 * Numbers the two games, so that Settings.GameVariant can be compared with them.
 */
namespace Casino.Games.Carnival.MisStud;

public enum MisStudGameVariant
{
    Standard = 0,
    FlushRush = 1,
}
