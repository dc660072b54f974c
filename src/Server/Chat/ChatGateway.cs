using System.Net.WebSockets;
using Microsoft.AspNetCore.Http;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>The games' second connections. Each comes with a <see cref="ChatTicket"/> that it got on the first one.</summary>
internal sealed class ChatGateway(ChatSystem chat, Store store)
{
    private const string Scheme = "Bearer ";

    /// <summary>A message for a thousand games is a thousand small jobs. Requests of the game don't queue behind them.</summary>
    private static readonly TaskScheduler Aside =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2), maxItemsPerTask: 16).ConcurrentScheduler;

    public async Task Accept(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest || ReadTicket(context) is not { } ticket)
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }

        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var connection = new Player_Chat(socket, ticket);
        var sending = Task.Factory.StartNew(() => connection.SendAll(context.RequestAborted), CancellationToken.None, TaskCreationOptions.None, Aside).Unwrap();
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

    private ChatTicket? ReadTicket(HttpContext context)
    {
        var text = context.Request.Headers.Authorization.ToString();
        return text.StartsWith(Scheme, StringComparison.Ordinal) ? store.Run(work => ChatTicket.Read(work, text[Scheme.Length..])) : null;
    }
}
