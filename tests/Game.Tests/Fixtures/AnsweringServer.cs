using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Game.Net;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tests.Fixtures;

/// <summary>A server that answers just what a test says, and refuses everything else.</summary>
internal sealed class AnsweringServer : IDisposable
{
    private readonly HttpListener listener = new();

    public AnsweringServer()
    {
        var port = FindFreePort();
        listener.Prefixes.Add($"http://127.0.0.1:{port}/");
        listener.Start();
        Address = new ServerAddress(new Uri($"ws://127.0.0.1:{port}/"), new Uri($"http://127.0.0.1:{port}/"));
        _ = Accept();
    }

    public ServerAddress Address { get; }

    /// <summary>By action. Null is a refusal.</summary>
    public Dictionary<string, Func<JObject, object?>> Answers { get; } = [];

    /// <summary>Why an action is refused that has no answer.</summary>
    public Dictionary<string, string> Errors { get; } = [];

    /// <summary>Sent in the place of every answer. Nothing in it is silence.</summary>
    public byte[]? Nonsense { get; set; }

    public void Dispose() => listener.Close();

    private static int FindFreePort()
    {
        using var finder = new TcpListener(IPAddress.Loopback, 0);
        finder.Start();
        return ((IPEndPoint)finder.LocalEndpoint).Port;
    }

    private async Task Accept()
    {
        while (true) _ = Serve((await (await listener.GetContextAsync()).AcceptWebSocketAsync(null)).WebSocket);
    }

    private async Task Serve(WebSocket socket)
    {
        var buffer = new byte[1 << 16];
        while (await socket.ReceiveAsync(buffer, default) is { MessageType: not WebSocketMessageType.Close } received)
        {
            if (Nonsense is { Length: 0 }) continue;
            var answer = Nonsense ?? NetworkSerialization.Serialize(Answer(NetworkSerialization.Deserialize(buffer.AsSpan(0, received.Count))));
            await socket.SendAsync(answer, WebSocketMessageType.Binary, true, default);
        }
    }

    private NetworkCommunicationModel Answer(NetworkCommunicationModel question)
    {
        var answer = Answers.GetValueOrDefault(question.ActionName)?.Invoke(question.Values);
        var values = answer is null ? new JObject { ["Error"] = Errors.GetValueOrDefault(question.ActionName, "no") } : JObject.FromObject(answer);
        values["IsSuccess"] = answer is not null;
        return new NetworkCommunicationModel(question.ActionName) { Values = values };
    }
}
