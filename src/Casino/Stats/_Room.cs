/*
 * Declares an empty static class, which holds no state and cannot be instantiated.
 */
namespace Casino.Stats;

static class _Room;
