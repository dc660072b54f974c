using System.Diagnostics;
using System.Net.WebSockets;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server;

namespace Quendrix.Bench;

/// <summary>A thousand games in one channel, of which one says something every ten milliseconds. All of it stays on this machine.</summary>
internal static class ChatLoad
{
    public const string Games = "chat-games";

    private const int Clubs = 200;
    private const int Places = 5;
    private const int PerSecond = 100;
    private const int Seconds = 10;

    private static readonly List<double> Delays = [];

    /// <summary>The server, and one more game that only asks. All others run in a program of their own, as players do.</summary>
    public static async Task<int> Run()
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        using var server = GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1 });
        using var games = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Games, server.SocketAddress.ToString()])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        })!;
        await games.StandardOutput.ReadLineAsync();
        using var asking = await Visitor.Enter(server.SocketAddress);
        await asking.Register($"{Clubs}", "Ada");
        var quiet = await MeasureRequests(asking, seconds: 5);
        await games.StandardInput.WriteLineAsync();
        var busy = await MeasureRequests(asking, Seconds);
        Console.Write(await games.StandardOutput.ReadToEndAsync());
        await games.WaitForExitAsync();
        Console.WriteLine($"A request takes {At(quiet, 0.5):0.0} ms (99 %: {At(quiet, 0.99):0.0}) while nobody speaks, " +
            $"{At(busy, 0.5):0.0} ms (99 %: {At(busy, 0.99):0.0}) while all listen.");
        Console.WriteLine($"The server takes {Process.GetCurrentProcess().WorkingSet64 >> 20} MB.");
        return games.ExitCode;
    }

    /// <summary>A line from outside has them speak.</summary>
    public static async Task<int> Play(Uri server)
    {
        var (games, members) = (new List<Visitor>(), new List<(ClientWebSocket Socket, Guid Club)>());
        for (var i = 0; i < Clubs; i++)
        {
            var game = await Visitor.Enter(server);
            games.Add(game);
            var club = (Guid)(await game.Register($"{i}", "Ada"))["ClubData"]!["ID"]!;
            for (var place = 0; place < Places; place++) members.Add((await Join(server, game, club), club));
        }

        var heard = members.ConvertAll(static member => Task.Run(() => Listen(member.Socket)));
        Console.WriteLine("All are there.");
        Console.ReadLine();
        await Speak(members);
        await Task.Delay(1000);
        foreach (var (socket, _) in members) socket.Abort();
        foreach (var game in games) game.Dispose();
        await Task.WhenAll(heard);

        Delays.Sort();
        var expected = PerSecond * Seconds * (members.Count - 1);
        Console.WriteLine($"{Delays.Count} of {expected} messages heard; " +
            $"half within {At(Delays, 0.5):0} ms, 99 % within {At(Delays, 0.99):0} ms, the last after {Delays[^1]:0} ms.");
        return Delays.Count == expected ? 0 : 1;
    }

    private static double At(List<double> sorted, double share) => sorted[(int)(share * (sorted.Count - 1))];

    private static async Task<ClientWebSocket> Join(Uri server, Visitor game, Guid club)
    {
        var ticket = (string)(await game.Ask("GetChatTicket", new { }))["Ticket"]!;
        var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader("Authorization", $"Bearer {ticket}");
        await socket.ConnectAsync(new Uri(server, "/ChatWS/"), CancellationToken.None);
        await Send(socket, new LoginMessage { ClubID = club.ToString() });
        await Send(socket, new JoinGlobalChatChannelMessage());
        return socket;
    }

    private static Task Send(ClientWebSocket socket, WireMessage message) =>
        socket.SendAsync(WireFormat.Write(message), WebSocketMessageType.Binary, true, CancellationToken.None);

    private static async Task<ReadOnlyMemory<byte>> Receive(ClientWebSocket socket, byte[] buffer)
    {
        for (var length = 0; ;)
        {
            var frame = await socket.ReceiveAsync(buffer.AsMemory(length), CancellationToken.None);
            length += frame.Count;
            if (frame.EndOfMessage) return buffer.AsMemory(0, length);
        }
    }

    /// <summary>Whoever speaks writes the time into his message, as "at 123456789 ".</summary>
    private static async Task Listen(ClientWebSocket socket)
    {
        var (buffer, delays) = (new byte[1 << 16], new List<double>());
        try
        {
            while (true)
            {
                var message = await Receive(socket, buffer);
                var start = message.Span.IndexOf("at "u8);
                if (start < 0 || !System.Buffers.Text.Utf8Parser.TryParse(message.Span[(start + 3)..], out long sent, out _)) continue;
                delays.Add(Stopwatch.GetElapsedTime(sent).TotalMilliseconds);
            }
        }
        catch (Exception over) when (over is WebSocketException or OperationCanceledException)
        {
            Keep(delays);
        }

        static void Keep(List<double> delays)
        {
            lock (Delays) Delays.AddRange(delays);
            delays.Clear();
        }
    }

    private static async Task Speak(List<(ClientWebSocket Socket, Guid Club)> members)
    {
        var begin = Stopwatch.GetTimestamp();
        for (var i = 0; i < PerSecond * Seconds; i++)
        {
            while (Stopwatch.GetElapsedTime(begin).TotalSeconds < (double)i / PerSecond) await Task.Delay(1);
            var (socket, club) = members[i * 7 % members.Count];
            var world = new Guid(1, 0, 0, new byte[8]).ToString();
            var text = new ChatHubTextMessage
            {
                SenderClubID = club, Date = DateTime.UtcNow, Receiver = ChatHubTextMessage.ReceiverType.Global, ReceiverID = world,
                TextMessage = $"at {Stopwatch.GetTimestamp()} ",
            };
            await Send(socket, new ChatMessage
            {
                Message = ChatHubMessageHelper.Write(text), ChatType = ChatChannelType.Global, TargetPlayerIdentifier = world,
            });
        }
    }

    private static async Task<List<double>> MeasureRequests(Visitor game, int seconds)
    {
        var (begin, times) = (Stopwatch.GetTimestamp(), new List<double>());
        while (Stopwatch.GetElapsedTime(begin).TotalSeconds < seconds)
        {
            var sent = Stopwatch.GetTimestamp();
            await game.Ask("GetLeagueStatus", new { });
            times.Add(Stopwatch.GetElapsedTime(sent).TotalMilliseconds);
            await Task.Delay(5);
        }
        times.Sort();
        return times;
    }
}
