using System.Collections.Concurrent;
using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Debug.Load;

/// <summary>
/// A connection on which any number of requests are under way at once: each answer finds its own by the request's id. The game's own
/// connection has one at a time.
/// </summary>
internal sealed class StressTestNetworkController : IDisposable
{
    private const string RequestId = "RequestID";

    private readonly ClientWebSocket webSocket = new();
    private readonly SemaphoreSlim turn = new(1);
    private readonly ConcurrentDictionary<string, TaskCompletionSource<JObject>> requestObjectsLookup = new();

    private StressTestNetworkController()
    {
    }

    public static async Task<StressTestNetworkController> StartNewConnection(Uri server)
    {
        var connection = new StressTestNetworkController();
        await connection.webSocket.ConnectAsync(server, CancellationToken.None);
        _ = connection.ProcessResponses();
        return connection;
    }

    /// <returns>What the server answers, also when it refuses.</returns>
    /// <exception cref="WebSocketException">The connection is lost.</exception>
    public async Task<JObject> Request(string action, params (string Key, object? Value)[] values)
    {
        var (id, answer) = (Guid.NewGuid().ToString(), new TaskCompletionSource<JObject>(TaskCreationOptions.RunContinuationsAsynchronously));
        var message = new NetworkCommunicationModel(action);
        foreach (var (key, value) in values) message.AddValueData(key, value);
        message.AddValueData(RequestId, id);
        requestObjectsLookup[id] = answer;
        await turn.WaitAsync();
        try
        {
            await webSocket.SendAsync(NetworkSerialization.Serialize(message), WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);
        }
        finally
        {
            turn.Release();
        }
        return await answer.Task;
    }

    public void Dispose() => webSocket.Dispose();

    private async Task ProcessResponses()
    {
        try
        {
            while (await webSocket.ReadMessage() is { } message) ProcessResponseData(message);
            Abandon(new WebSocketException("The server has closed the connection."));
        }
        catch (Exception lost)
        {
            Abandon(lost);
        }
    }

    private void ProcessResponseData(byte[] message)
    {
        var values = NetworkSerialization.Deserialize(message).Values;
        if (requestObjectsLookup.TryRemove($"{values[RequestId]}", out var request)) request.SetResult(values);
        else Log.Error($"StressTestNetworkController: nobody waits for the answer {values[RequestId]}");
    }

    private void Abandon(Exception reason)
    {
        foreach (var request in requestObjectsLookup.Values) request.TrySetException(reason);
    }
}
