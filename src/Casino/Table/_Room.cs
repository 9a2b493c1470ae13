/*
 * An empty static class in the table namespace, with no members.
 */
namespace Casino.Table;

static class _Room;
