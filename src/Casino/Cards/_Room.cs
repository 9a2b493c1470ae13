/*
 * Declares an empty static class, with no members and no state.
 */
namespace Casino.Cards;

static class _Room;
