using System.Net.WebSockets;
using Microsoft.AspNetCore.Http;
using Quendrix.Server.Data;
using Quendrix.Server.Transport;

namespace Quendrix.Server.Chat;

/// <summary>The games' second connections. Each comes with a <see cref="ChatTicket"/> that it got on the first one.</summary>
internal sealed class ChatGateway(ChatSystem chat, Store store)
{
    private const string Scheme = "Bearer ";

    public async Task Accept(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest || FindClub(context) is not { } club)
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }

        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var connection = new ChatConnection(socket, club);
        var sending = connection.SendAll(context.RequestAborted);
        try
        {
            var messages = new MessageReader(socket);
            while (await messages.Next(context.RequestAborted) is { } message) chat.Receive(connection, message);
        }
        catch (Exception lost) when (lost is WebSocketException or OperationCanceledException)
        {
            // The player is gone.
        }
        finally
        {
            chat.Leave(connection);
            await sending.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    private Guid? FindClub(HttpContext context)
    {
        var ticket = context.Request.Headers.Authorization.ToString();
        return ticket.StartsWith(Scheme, StringComparison.Ordinal) ? store.Run(work => ChatTicket.Read(work, ticket[Scheme.Length..])) : null;
    }
}
