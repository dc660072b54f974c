using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Tests.Chat;

public sealed class WireTests
{
    private static readonly WireMessage[] messages =
    [
        new LoginMessage { ClubID = "one", AllianceID = null, FriendList = ["two", "สาม"] },
        new LoginResponseMessange { IsSuccess = true, FriendOnlineList = [""] },
        new JoinAllianceChannelMessage { ChatChannelID = "" }, new LeaveAllianceChannelMessage(), new JoinGlobalChatChannelMessage(),
        new LeaveGlobalChatChannelMessage { ChatChannelID = "world" },
        new AcceptFriendMessage { ClubID = "one", FriendClubID = "two" }, new RemoveFriendMessage { ClubID = "one", FriendClubID = "two" },
        new ConnectChannelResponseMessage { ChatChannelID = "world", TotalChatMessagePackage = 70_000, ChannelType = ChatChannelType.Global },
        new ChatHistoryResponseMessage { Index = 3, ChannelType = ChatChannelType.Alliance, Messages = "{}" },
        new UpdateOnlineStatusMessage { OnlineMessageType = FriendOnlineMessageType.Normal, ClubID = "one", IsOnline = true },
        new ChatMessage { Message = "Hello", ChatType = ChatChannelType.Direct, TargetPlayerIdentifier = "two", IsNeededToSave = true },
        new ChatResponse { IsSendMessageSuccess = true },
    ];

    /// <summary>One that is cut anywhere, or goes on too long, is none.</summary>
    [Fact]
    public void Each_message_survives_the_way_and_only_whole()
    {
        foreach (var message in messages)
        {
            var bytes = WireFormat.Write(message);
            Assert.Equivalent(message, WireFormat.Read(bytes), strict: true);
            Assert.Equal(message.GetType(), WireFormat.Read(bytes).GetType());
            for (var length = 0; length < bytes.Length; length++)
                Assert.Throws<FormatException>(() => WireFormat.Read(bytes.AsMemory(0, length)));
            Assert.Throws<FormatException>(() => WireFormat.Read((byte[])[.. bytes, 0]));
        }
    }

    [Fact]
    public void Bytes_are_those_that_other_games_write()
    {
        Assert.Equal(60651, WireFormat.IdOf("abc"));
        Assert.Equal(2, WireFormat.Write(new JoinGlobalChatChannelMessage()).Length);
        Assert.Equal([0, 1, 0, 0, 1, 0, 0, 0, 0], WireFormat.Write(new LoginMessage { ClubID = null, AllianceID = "" })[2..]);
        Assert.Equal([6, 0, 1], WireFormat.Write(new UpdateOnlineStatusMessage { OnlineMessageType = FriendOnlineMessageType.Normal, IsOnline = true })[2..]);
        Assert.Throws<ArgumentException>(() => WireFormat.Write(new ChatMessage { Message = new string('a', 32_768) }));
    }

    [Theory]
    [InlineData("")]
    [InlineData("hello")]
    [InlineData("[]")]
    [InlineData("""{"MessageType": 0, "Value": {}}""")]
    [InlineData("""{"MessageType": 5, "Value": {}}""")]
    [InlineData("""{"MessageType": 1}""")]
    [InlineData("""{"MessageType": 1, "Value": "text"}""")]
    [InlineData("""{"MessageType": 1, "Value": {"SenderClubID": "nobody"}}""")]
    [InlineData("""{"MessageType": 99999999999999999999, "Value": {}}""")]
    public void What_is_no_message_is_refused(string text) => Assert.False(ChatHubMessageHelper.TryGetChatHubMessageBase(text, out _));

    /// <summary>A text that looks like a date isn't turned into one, and the time keeps its smallest parts.</summary>
    [Fact]
    public void A_text_arrives_to_the_letter()
    {
        var sent = new ChatHubTextMessage
        {
            TextMessage = "2030-01-01T10:00:00+02:00", Date = new DateTime(638_000_000_000_000_001, DateTimeKind.Utc), SenderFBID = null,
        };
        Assert.True(ChatHubMessageHelper.TryGetChatHubMessageBase(ChatHubMessageHelper.Write(sent), out var message));
        Assert.Equivalent(sent, message, strict: true);
        Assert.True(message.IsSameAs(sent));
        Assert.Equal(DateTimeKind.Utc, message.Date.Kind);
    }
}
