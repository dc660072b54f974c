using System.Diagnostics;

namespace Quendrix.Engine;

/// <summary>Brings into the log what is traced by code that doesn't know the engine.</summary>
internal sealed class TraceToLog : TraceListener
{
    public override void Write(string? message) => WriteLine(message);

    public override void WriteLine(string? message) => Log.Info(message ?? "");

    public override void TraceEvent(TraceEventCache? cache, string source, TraceEventType type, int id, string? message)
    {
        switch (type)
        {
            case TraceEventType.Critical or TraceEventType.Error:
                Log.Error(message ?? "");
                break;
            case TraceEventType.Warning:
                Log.Warning(message ?? "");
                break;
            default:
                Log.Info(message ?? "");
                break;
        }
    }
}
