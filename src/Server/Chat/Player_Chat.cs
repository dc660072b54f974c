using System.Net.WebSockets;
using System.Threading.Channels;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Chat;

/// <summary>One game that listens. What it is told waits here until it takes it; one that takes nothing is cut off.</summary>
internal sealed class Player_Chat(WebSocket socket, ChatTicket ticket)
{
    /// <summary>A slow reader may be so many messages behind.</summary>
    private const int LongestQueue = 1024;

    /// <summary>After a message the next ones gather so long: in a lively channel they travel together, which costs a fraction.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(30);

    private readonly Channel<byte[]> outgoing = Channel.CreateBounded<byte[]>(new BoundedChannelOptions(LongestQueue) { SingleReader = true });

    public ChatTicket Ticket => ticket;

    public Guid Club => ticket.Club;

    /// <summary>Its <see cref="LoginMessage"/> has come.</summary>
    public bool IsLoggedIn { get; set; }

    /// <summary>The alliance and the world channel that it hears.</summary>
    public HashSet<ChatChannel> Channels { get; } = [];

    public Allowance Allowance { get; } = new();

    public void Send(WireMessage message) => Send(WireFormat.Write(message));

    public void Send(byte[] message)
    {
        if (!outgoing.Writer.TryWrite(message)) Cut();
    }

    public void Cut()
    {
        outgoing.Writer.TryComplete();
        socket.Abort();
    }

    /// <summary>Ends with the connection.</summary>
    public async Task SendAll(CancellationToken stop)
    {
        while (await outgoing.Reader.WaitToReadAsync(stop))
        {
            while (outgoing.Reader.TryRead(out var message))
                await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, stop);
            await Task.Delay(Pause, stop);
        }
    }
}
