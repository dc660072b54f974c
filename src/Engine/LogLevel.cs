/*
 * Grades the lines that Log passes to listeners of Written.
 */
namespace Quendrix.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
