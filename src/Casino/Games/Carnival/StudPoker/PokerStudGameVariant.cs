/*
 * Numbers the variants for the settings; the server allows switching only in Oasis.
 */
namespace Casino.Games.Carnival.StudPoker;

public enum PokerStudGameVariant
{
    Standard = 0,
    Oasis = 1,
}
