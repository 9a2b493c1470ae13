/*
 * Declares an empty static class, which holds no state or behaviour.
 */
namespace Casino.Look;

static class _Room;
