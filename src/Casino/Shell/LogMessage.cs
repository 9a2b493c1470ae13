/*
 * Carries one log entry, with its stack trace, to Run's LogListener.
 */
namespace Casino.Shell;

public readonly record struct LogMessage(string Message, string StackTrace, LogType Type);
