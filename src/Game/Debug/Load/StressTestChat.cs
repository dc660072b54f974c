using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.WebSockets;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Debug.Load;

/// <summary>A simulated manager's place in the world's talk.</summary>
internal sealed class StressTestChat : IDisposable
{
    /// <summary>Stands in messages that nobody may miss.</summary>
    public const string ImportantMark = "IMPORTANT";

    private readonly ClientWebSocket socket = new();
    private readonly StressTarget target;
    private readonly Guid club;
    private readonly TaskCompletionSource<string> channel = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly ConcurrentQueue<long> unanswered = new();
    private long lastDate;

    private StressTestChat(StressTarget target, Guid club) => (this.target, this.club) = (target, club);

    public Timings Arrived { get; } = new();

    public int Refused { get; private set; }

    /// <summary>What others have said meanwhile.</summary>
    public int Heard { get; private set; }

    /// <summary>Of these, what nobody may miss.</summary>
    public int HeardImportant { get; private set; }

    /// <summary>How often the server has let somebody in here.</summary>
    public int LoginCount { get; private set; }

    /// <summary>The server has had enough of him, or is gone.</summary>
    public bool IsCut => socket.State != WebSocketState.Open;

    public int Unanswered => unanswered.Count;

    public static async Task<StressTestChat> Connect(StressTarget target, Guid club, string ticket)
    {
        var chat = new StressTestChat(target, club);
        chat.socket.Options.SetRequestHeader("Authorization", $"Bearer {ticket}");
        await chat.socket.ConnectAsync(target.Chat, CancellationToken.None);
        _ = chat.Listen();
        await chat.LogIn(club);
        await chat.Send(new JoinGlobalChatChannelMessage());
        await chat.channel.Task;
        return chat;
    }

    public Task LogIn(Guid manager) => Send(new LoginMessage { ClubID = manager.ToString() });

    /// <summary>Doesn't wait for the answer.</summary>
    /// <param name="speaker">Another manager, in whose name he tries to speak.</param>
    /// <returns>False: the connection is lost.</returns>
    public async Task<bool> Say(string text, Guid? speaker = null)
    {
        var place = await channel.Task;
        // The time tells one message from another.
        lastDate = Math.Max(lastDate + 1, (DateTime.UtcNow + target.Ahead).Ticks);
        var message = new ChatHubTextMessage
        {
            TextMessage = text, Receiver = ChatHubTextMessage.ReceiverType.Global, ReceiverID = place, Date = new DateTime(lastDate, DateTimeKind.Utc),
            SenderClubID = speaker ?? club,
        };
        unanswered.Enqueue(Stopwatch.GetTimestamp());
        try
        {
            await Send(new ChatMessage { Message = ChatHubMessageHelper.Write(message), ChatType = ChatChannelType.Global, TargetPlayerIdentifier = place });
            return true;
        }
        catch (WebSocketException)
        {
            return false;
        }
    }

    public void Dispose() => socket.Dispose();

    private Task Send(WireMessage message) =>
        socket.SendAsync(WireFormat.Write(message), WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);

    private async Task Listen()
    {
        try
        {
            while (await socket.ReadMessage() is { } message) Take(WireFormat.Read(message));
            channel.TrySetException(new WebSocketException("The chat has closed the connection."));
        }
        catch (Exception lost)
        {
            channel.TrySetException(lost);
        }
    }

    private void Take(WireMessage message)
    {
        switch (message)
        {
            case ConnectChannelResponseMessage { ChannelType: ChatChannelType.Global } joined:
                channel.TrySetResult(joined.ChatChannelID!);
                break;
            case LoginResponseMessange:
                LoginCount++;
                break;
            case ChatMessage heard:
                Heard++;
                if (heard.Message!.Contains(ImportantMark, StringComparison.Ordinal)) HeardImportant++;
                break;
            case ChatResponse response when unanswered.TryDequeue(out var since):
                if (response.IsSendMessageSuccess) Arrived.AddSince(since);
                else Refused++;
                break;
        }
    }
}
