using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.WebSockets;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Debug;

/// <summary>Many games at once, each of which asks again as soon as it has its answer.</summary>
internal static class ServerLoad
{
    public static async Task<string> Measure(Uri server, int games, TimeSpan duration)
    {
        var times = new ConcurrentBag<double>();
        using var end = new CancellationTokenSource(duration);
        var failures = (await Task.WhenAll(Enumerable.Range(0, games).Select(_ => Ask(server, times, end.Token)))).OfType<string>().ToList();
        var sorted = times.Order().ToArray();
        if (sorted.Length == 0) return $"No answer. {failures.FirstOrDefault()}";
        return $"""
            {sorted.Length / duration.TotalSeconds:N0} answers a second to {games} games
            half of them within {sorted[sorted.Length / 2]:0.0} ms, 99 % within {sorted[sorted.Length * 99 / 100]:0.0} ms, the last after {sorted[^1]:0.0} ms
            {failures.Count} games lost their connection. {failures.FirstOrDefault()}
            """;
    }

    /// <returns>Why the connection was lost; null when it lasted.</returns>
    private static async Task<string?> Ask(Uri server, ConcurrentBag<double> times, CancellationToken end)
    {
        var question = new NetworkCommunicationModel("IsLangUpdate");
        question.AddValueData("LangID", "EN");
        question.AddValueData("Version", "0");
        var (message, answer) = (NetworkSerialization.Serialize(question), new byte[64 * 1024]);
        try
        {
            using var socket = new ClientWebSocket();
            await socket.ConnectAsync(server, end);
            while (!end.IsCancellationRequested)
            {
                var began = Stopwatch.GetTimestamp();
                await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, end);
                while (!(await socket.ReceiveAsync(answer, end)).EndOfMessage)
                {
                }
                times.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            }
            return null;
        }
        catch (OperationCanceledException)
        {
            return null;
        }
        catch (WebSocketException lost)
        {
            return lost.Message;
        }
    }
}
