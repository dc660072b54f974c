using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests;

/// <summary>Speaks to the server as the game does, but can also speak wrongly.</summary>
public sealed class TestClient : IDisposable
{
    private readonly ClientWebSocket socket = new();

    /// <summary>What the last registration or login answered.</summary>
    public JObject Login { get; set; } = [];

    public Guid UserId => Guid.Parse((string)Login["UserData"]!["ID"]!);

    public Guid ClubId => Guid.Parse((string)Login["ClubData"]!["ID"]!);

    public Guid SquadId => Guid.Parse((string)Login["CricketSquadData"]!["ID"]!);

    public static async Task<TestClient> Connect(Uri address)
    {
        var client = new TestClient();
        await client.socket.ConnectAsync(address, CancellationToken.None);
        return client;
    }

    public static bool Succeeded(JObject reply) => (bool)reply["IsSuccess"]!;

    public async Task<JObject> Ask(string action, object? values = null)
    {
        var request = new NetworkCommunicationModel(action) { Values = JObject.FromObject(values ?? new { }) };
        var reply = await Send(NetworkSerialization.Serialize(request));
        Assert.Equal(action, reply.ActionName);
        return reply.Values;
    }

    public async Task<NetworkCommunicationModel> Send(ReadOnlyMemory<byte> message)
    {
        await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        return await Receive();
    }

    public async Task<NetworkCommunicationModel> Receive()
    {
        using var message = new MemoryStream();
        var buffer = new byte[1 << 16];
        while (true)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
            message.Write(buffer, 0, frame.Count);
            if (frame.EndOfMessage) return NetworkSerialization.Deserialize(message.GetBuffer().AsSpan(0, (int)message.Length));
        }
    }

    public void Dispose() => socket.Dispose();
}
