/*
 * Grades a log message; Log.Write takes Log unless told otherwise.
 */
namespace Casino.Shell;

public enum LogType
{
    Log,
    Warning,
    Error,
}
