/*
 * Declares an empty static class, without members, state or behaviour.
 */
namespace Casino.Wallet;

static class _Room;
