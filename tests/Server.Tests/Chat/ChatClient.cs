using System.Net.WebSockets;
using Newtonsoft.Json;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests.Chat;

/// <summary>The second connection of a game: speaks as it does, or wrongly.</summary>
public sealed class ChatClient : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly ClientWebSocket socket = new();
    private readonly Queue<WireMessage> passedOver = [];

    public required Guid Club { get; init; }

    /// <summary>Opens one for somebody who has logged in to the game.</summary>
    public static async Task<ChatClient> Open(TestServer server, TestClient game)
    {
        var ticket = (string)(await game.Ask("GetChatTicket"))["Ticket"]!;
        var client = new ChatClient { Club = game.Login.ClubData.ID };
        await client.Connect(server, ticket);
        return client;
    }

    /// <summary>Opens a connection and says who it is.</summary>
    public static async Task<ChatClient> LogIn(TestServer server, TestClient game)
    {
        var client = await Open(server, game);
        await client.Send(new LoginMessage { ClubID = client.Club.ToString() });
        return client;
    }

    public Task Connect(TestServer server, string ticket)
    {
        socket.Options.SetRequestHeader("Authorization", $"Bearer {ticket}");
        return socket.ConnectAsync(new Uri(server.SocketAddress, "/ChatWS/"), CancellationToken.None);
    }

    public Task Send(WireMessage message) => Send(WireFormat.Write(message));

    public Task Send(byte[] bytes) => socket.SendAsync(bytes, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None);

    /// <returns>Whether it arrived, as the server says.</returns>
    public async Task<bool> Say(string text, ChatChannelType type, Guid target, Action<ChatHubTextMessage>? change = null, DateTime? date = null)
    {
        var message = new ChatHubTextMessage
        {
            SenderClubID = Club, Date = date ?? new DateTime(2031, 5, 4, 9, 41, 27, DateTimeKind.Utc), TextMessage = text,
            Receiver = type switch { ChatChannelType.Direct => ChatHubTextMessage.ReceiverType.Direct,
                ChatChannelType.Alliance => ChatHubTextMessage.ReceiverType.Alliance, _ => ChatHubTextMessage.ReceiverType.Global },
            ReceiverID = target.ToString(),
        };
        change?.Invoke(message);
        await Send(new ChatMessage
        {
            Message = ChatHubMessageHelper.Write(message), ChatType = type, TargetPlayerIdentifier = target.ToString(), IsNeededToSave = true,
        });
        return (await Next<ChatResponse>()).IsSendMessageSuccess;
    }

    /// <summary>The next message of a kind. Others that come before wait for their own turn.</summary>
    public async Task<T> Next<T>(Func<T, bool>? fits = null) where T : WireMessage
    {
        for (var left = passedOver.Count; left > 0; left--)
        {
            if (passedOver.Dequeue() is var known && known is T wanted && fits?.Invoke(wanted) != false) return wanted;
            passedOver.Enqueue(known);
        }
        while (true)
        {
            if (await Receive() is var message && message is T wanted && fits?.Invoke(wanted) != false) return wanted;
            passedOver.Enqueue(message);
        }
    }

    /// <summary>What the next text says, and who says it.</summary>
    public async Task<ChatHubTextMessage> Hear()
    {
        var heard = await Next<ChatMessage>();
        Assert.True(ChatHubMessageHelper.TryGetChatHubMessageBase(heard.Message, out var message));
        return (ChatHubTextMessage)message;
    }

    /// <summary>The texts that a channel remembers, after it was joined.</summary>
    public async Task<List<string>> ReadHistory(ChatChannelType type)
    {
        var response = await Next<ConnectChannelResponseMessage>(response => response.ChannelType == type);
        var texts = new List<string>();
        for (var i = 0; i < response.TotalChatMessagePackage; i++)
        {
            var package = await Next<ChatHistoryResponseMessage>(package => package.ChannelType == type && package.Index == i);
            foreach (var entry in JsonConvert.DeserializeObject<ChatHistoryPackage>(package.Messages!)!.ChatHistories)
                if (ChatHubMessageHelper.TryGetChatHubMessageBase(entry.Message, out var message)) texts.Add(message.GetPreviewText());
        }
        return texts;
    }

    /// <summary>Ends when the server has cut the connection.</summary>
    public async Task WaitForEnd()
    {
        try
        {
            while (true) await Receive();
        }
        catch (WebSocketException)
        {
        }
    }

    public void Dispose() => socket.Dispose();

    private async Task<WireMessage> Receive()
    {
        using var patience = new CancellationTokenSource(Patience);
        return WireFormat.Read(await socket.ReadMessage(patience.Token) ?? throw new WebSocketException("The server has ended it."));
    }
}
