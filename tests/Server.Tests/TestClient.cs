using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests;

/// <summary>Speaks to the server as the game does, but can speak wrongly too.</summary>
public sealed class TestClient : IDisposable
{
    private readonly ClientWebSocket socket = new();

    /// <summary>What the last registration or login answered.</summary>
    public LoginReply Login { get; private set; } = new();

    public static async Task<TestClient> Connect(Uri address)
    {
        var client = new TestClient();
        await client.socket.ConnectAsync(address, CancellationToken.None);
        return client;
    }

    public Task<JObject> Register(string device, string manager) =>
        Enter("AutoRegister", new { UID = device, ManagerName = manager, SkipTutorial = true, MentorClubID = Guid.Empty });

    public Task<JObject> LogIn(string device) => Enter("Authenticate", new { UID = device, FBID = "" });

    /// <summary>Asks for something that must succeed.</summary>
    public async Task<JObject> Ask(string action, object? values = null)
    {
        var reply = await Try(action, values);
        Assert.True((bool)reply["IsSuccess"]!, $"{action}: {reply["Error"]}");
        return reply;
    }

    public async Task<JObject> Try(string action, object? values = null)
    {
        var request = new NetworkCommunicationModel(action);
        if (values != null) request.AddValues(values);
        var reply = await Send(NetworkSerialization.Serialize(request));
        Assert.Equal(action, reply.ActionName);
        return reply.Values;
    }

    /// <summary>Asks for something that must be refused, and gives the reason.</summary>
    public async Task<string> Fail(string action, object? values = null)
    {
        var reply = await Try(action, values);
        Assert.False((bool)reply["IsSuccess"]!, $"{action} should have been refused.");
        return (string)reply["Error"]!;
    }

    public async Task<NetworkCommunicationModel> Send(ReadOnlyMemory<byte> message)
    {
        await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        return NetworkSerialization.Deserialize(await socket.ReadMessage() ?? throw new WebSocketException("The server has ended it."));
    }

    public void Dispose() => socket.Dispose();

    private async Task<JObject> Enter(string action, object values)
    {
        var reply = await Ask(action, values);
        Login = reply.ToObject<LoginReply>()!;
        return reply;
    }
}
