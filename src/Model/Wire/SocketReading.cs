using System.Net.WebSockets;

namespace Quendrix.Model.Wire;

public static class SocketReading
{
    private const int LongestMessage = 16 << 20;

    /// <returns>The next whole message; texts are passed over. Null when the other side has ended the connection.</returns>
    public static async Task<byte[]?> ReadMessage(this WebSocket socket, CancellationToken cancellation = default)
    {
        using var message = new MemoryStream();
        var buffer = new byte[16 << 10];
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer, cancellation).ConfigureAwait(false);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            message.Write(buffer, 0, part.Count);
            if (message.Length > LongestMessage) throw new InvalidDataException("The other side sends a message without end.");
            if (!part.EndOfMessage) continue;
            if (part.MessageType == WebSocketMessageType.Binary) return message.ToArray();
            message.SetLength(0);
        }
    }
}
