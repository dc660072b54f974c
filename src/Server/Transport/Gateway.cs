using System.Net.WebSockets;
using Microsoft.AspNetCore.Http;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Transport;

/// <summary>The players' connections. On each, every request is answered once, in order, and nothing is sent unasked.</summary>
internal sealed class Gateway(ActionTable actions)
{
    private readonly Guesses guesses = new();
    private readonly ErrorReports reports = new();

    public async Task Accept(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        try
        {
            await Serve(socket, new Session(guesses, reports, $"{context.Connection.RemoteIpAddress}"), context.RequestAborted);
        }
        catch (Exception lost) when (lost is WebSocketException or OperationCanceledException)
        {
            // The player is gone. What was answered is stored; there is nobody left to tell.
        }
    }

    private async Task Serve(WebSocket socket, Session session, CancellationToken stop)
    {
        var messages = new MessageReader(socket);
        while (await messages.Next(stop) is { } message)
        {
            var reply = await actions.Answer(message, session);
            await socket.SendAsync(reply, WebSocketMessageType.Binary, endOfMessage: true, stop);
        }
        await socket.CloseAsync(WebSocketCloseStatus.NormalClosure, null, stop);
    }
}
