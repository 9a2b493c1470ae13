/*
 * Numbers the two games in the order of the table's variant names.
 */
namespace Casino.Games.BlackjackFamily.Spanish21;

public enum BlackjackVariant
{
    Standard = 0,
    FreeBetBlackjack = 1,
}
