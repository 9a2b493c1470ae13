/*
 * Tells the two rule sets apart; the numbers follow the order of the table's variant names.
 */
namespace Casino.Games.FourCard.FourCardPoker;

public enum FourCardPokerVariant
{
    Standard = 0,
    Prime = 1,
}
