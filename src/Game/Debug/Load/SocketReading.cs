using System.Net.WebSockets;

namespace Quendrix.Game.Debug.Load;

internal static class SocketReading
{
    /// <returns>The next whole message; null when the other side has ended the connection.</returns>
    public static async Task<byte[]?> ReadMessage(this WebSocket socket)
    {
        using var message = new MemoryStream();
        var buffer = new byte[16 << 10];
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer, CancellationToken.None);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            message.Write(buffer, 0, part.Count);
            if (part.EndOfMessage) return message.ToArray();
        }
    }
}
