namespace Quendrix.Server.Data;

/// <summary>Lets one in at a time, in the order in which they came. A plain lock may let the same one in again and again.</summary>
internal sealed class Turnstile
{
    private readonly object gate = new();
    private long lastTicket;
    private long turn = 1;

    public T Pass<T>(Func<T> run)
    {
        lock (gate)
        {
            var ticket = ++lastTicket;
            while (ticket != turn) Monitor.Wait(gate);
        }
        try
        {
            return run();
        }
        finally
        {
            lock (gate)
            {
                turn++;
                Monitor.PulseAll(gate);
            }
        }
    }
}
