using System.Net;
using System.Net.WebSockets;
using System.Threading.Channels;
using Quendrix.Engine;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>
/// One WebSocket connection. It sends and receives in the background and tells what happened on the game's thread, on a later frame.
/// </summary>
/// <param name="ticket">Proves who connects, where nobody logs in after that.</param>
public sealed class GameSocket(Uri address, Stage stage, string? ticket = null) : IDisposable
{
    private readonly ClientWebSocket socket = new();
    private readonly CancellationTokenSource ending = new();
    private readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>();

    /// <summary>How long the other side may give no sign of life. A network that went away tells nobody.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromMinutes(1);

    /// <summary>The other side has no room for this connection.</summary>
    public bool IsTurnedAway => socket.HttpStatusCode == HttpStatusCode.ServiceUnavailable;

    public event Action? Opened;

    public event Action<byte[]>? Received;

    /// <summary>
    /// Raised once when the connection fails or the other side ends it, with the reason; never after <see cref="Dispose"/>.
    /// </summary>
    public event Action<string>? Lost;

    public bool IsOpen => socket.State == WebSocketState.Open && !ending.IsCancellationRequested;

    public void Open() => _ = Run();

    public void Send(byte[] message) => outgoing.Writer.TryWrite(message);

    public void Dispose()
    {
        ending.Cancel();
        outgoing.Writer.TryComplete();
        socket.Dispose();
    }

    private async Task Run()
    {
        try
        {
            if (ticket is not null) socket.Options.SetRequestHeader("Authorization", $"Bearer {ticket}");
            socket.Options.CollectHttpResponseDetails = true;
            socket.Options.KeepAliveInterval = Patience / 4;
            socket.Options.KeepAliveTimeout = Patience;
            await Connect().ConfigureAwait(false);
            Tell(() => Opened?.Invoke());
            var sending = SendAll();
            while (await socket.ReadMessage(ending.Token).ConfigureAwait(false) is { } message) Tell(() => Received?.Invoke(message));
            TellLost($"closed by the server: {socket.CloseStatusDescription}");
            outgoing.Writer.TryComplete();
            await sending.ConfigureAwait(false);
        }
        catch (Exception exception)
        {
            TellLost(exception.Message);
        }
    }

    /// <summary>A server that takes the connection and then says nothing is waited for no longer than anybody else.</summary>
    private async Task Connect()
    {
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(ending.Token);
        waiting.CancelAfter(Patience);
        await socket.ConnectAsync(address, waiting.Token).ConfigureAwait(false);
    }

    private async Task SendAll()
    {
        await foreach (var message in outgoing.Reader.ReadAllAsync(ending.Token).ConfigureAwait(false))
            await socket.SendAsync(message, WebSocketMessageType.Binary, true, ending.Token).ConfigureAwait(false);
    }

    private void TellLost(string reason) => Tell(() =>
    {
        var lost = Lost;
        Lost = null;
        lost?.Invoke(reason);
    });

    private void Tell(Action what) => stage.Post(() =>
    {
        if (!ending.IsCancellationRequested) what();
    });
}
