using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;

namespace Quendrix.Bench;

/// <summary>Asks a server one thing after the other, as a game does.</summary>
internal sealed class Visitor : IDisposable
{
    private readonly ClientWebSocket socket = new();

    /// <summary>Of the last answer, in bytes.</summary>
    public int AnswerLength { get; private set; }

    public static async Task<Visitor> Enter(Uri server)
    {
        var visitor = new Visitor();
        await visitor.socket.ConnectAsync(server, CancellationToken.None);
        return visitor;
    }

    public Task<JObject> Register(string device, string manager) =>
        Ask("AutoRegister", new { UID = device, ManagerName = manager, SkipTutorial = true, MentorClubID = Guid.Empty });

    /// <exception cref="InvalidOperationException">The server refuses: there is nothing to measure.</exception>
    public async Task<JObject> Ask(string action, object values)
    {
        var request = new NetworkCommunicationModel(action);
        request.AddValues(values);
        await socket.SendAsync(NetworkSerialization.Serialize(request), WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        var reply = await socket.ReadMessage() ?? throw new WebSocketException("The server has closed the connection.");
        AnswerLength = reply.Length;
        var answer = NetworkSerialization.Deserialize(reply).Values;
        return (bool?)answer["IsSuccess"] == true ? answer : throw new InvalidOperationException($"{action}: {answer["Error"]}");
    }

    public void Dispose() => socket.Dispose();
}
