using Microsoft.AspNetCore.Http;

namespace Quendrix.Server.Transport;

/// <summary>
/// As many connections of one kind as there is room for. A game that comes too late is told so, and nobody else notices. All end with the server,
/// which would wait for them.
/// </summary>
internal sealed class Places(int count, CancellationToken stop, RequestDelegate accept)
{
    private int taken;

    public async Task Accept(HttpContext context)
    {
        await using var end = stop.Register(context.Abort);
        try
        {
            if (Interlocked.Increment(ref taken) <= count) await accept(context);
            else SendAway(context.Response);
        }
        finally
        {
            Interlocked.Decrement(ref taken);
        }
    }

    /// <summary>Closes the connection too, which would otherwise stay open for further requests.</summary>
    private static void SendAway(HttpResponse response)
    {
        response.StatusCode = StatusCodes.Status503ServiceUnavailable;
        response.Headers.Connection = "close";
    }
}
