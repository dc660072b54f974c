using System.Net.WebSockets;

namespace Quendrix.Server.Actions;

/// <summary>Puts messages together from their frames.</summary>
internal sealed class MessageReader(WebSocket socket)
{
    /// <summary>The longest request, a whole squad, has some 10 KB.</summary>
    public const int Limit = 1 << 16;

    private const int UsualLength = 1 << 12;

    private byte[] buffer = new byte[UsualLength];

    /// <summary>
    /// The next message, valid until the one after it; null once the player has left. One that is too long arrives as rubbish
    /// just over the limit.
    /// </summary>
    public async ValueTask<ReadOnlyMemory<byte>?> Next(CancellationToken stop)
    {
        // Most connections wait most of the time, and shouldn't hold on to much.
        if (buffer.Length > UsualLength) buffer = new byte[UsualLength];
        var length = 0;
        var tooLong = false;
        while (true)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(length), stop);
            if (frame.MessageType == WebSocketMessageType.Close) return null;

            length += frame.Count;
            if (frame.EndOfMessage) return buffer.AsMemory(0, tooLong ? buffer.Length : length);
            if (length < buffer.Length) continue;

            tooLong = length > Limit;
            if (tooLong) length = 0;
            else Array.Resize(ref buffer, Math.Min(2 * length, Limit + 1));
        }
    }
}
