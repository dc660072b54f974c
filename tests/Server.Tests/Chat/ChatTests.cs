using Quendrix.Model.Account;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Tests.Chat;

public sealed class ChatTests : IDisposable
{
    private static readonly Guid alliance = Guid.NewGuid();

    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Two_clubs_talk_in_all_channels_and_find_it_again_after_a_restart()
    {
        var (ada, bob) = await MakeFriends();
        using (var one = await ChatClient.LogIn(server, ada))
        using (var other = await ChatClient.LogIn(server, bob))
        {
            Assert.Equal([one.Club.ToString()], (await other.Next<LoginResponseMessange>()).FriendOnlineList);
            Assert.True((await one.Next<UpdateOnlineStatusMessage>()).IsOnline);
            await one.ReadHistory(ChatChannelType.Alliance);
            await other.ReadHistory(ChatChannelType.Alliance);
            await one.Send(new JoinGlobalChatChannelMessage());
            await other.Send(new JoinGlobalChatChannelMessage());
            var world = Guid.Parse((await one.Next<ConnectChannelResponseMessage>()).ChatChannelID!);
            await other.ReadHistory(ChatChannelType.Global);

            Assert.True(await one.Say("to you", ChatChannelType.Direct, other.Club));
            Assert.True(await one.Say("to us", ChatChannelType.Alliance, alliance));
            Assert.True(await one.Say("to all", ChatChannelType.Global, world));
            Assert.Equal(["to you", "to us", "to all"], [(await other.Hear()).TextMessage, (await other.Hear()).TextMessage, (await other.Hear()).TextMessage]);
            Assert.True(await other.Say("and back", ChatChannelType.Direct, one.Club));
            Assert.Equal(("and back", "Bob"), (await one.Hear()) is var heard ? (heard.TextMessage, heard.SenderManagerName) : default);
        }

        server.Restart();
        using var game = await server.Connect();
        await game.LogIn("ada");
        using var again = await ChatClient.LogIn(server, game);
        await again.Send(new JoinGlobalChatChannelMessage());
        Assert.Equal(["to you", "and back"], await again.ReadHistory(ChatChannelType.Direct));
        Assert.Equal(["to us"], await again.ReadHistory(ChatChannelType.Alliance));
        Assert.Equal(["to all"], await again.ReadHistory(ChatChannelType.Global));
    }

    /// <summary>Two managers who are friends and in one alliance.</summary>
    private async Task<(TestClient Ada, TestClient Bob)> MakeFriends()
    {
        var (ada, bob) = (await server.Register("ada", "Ada"), await server.Register("bob", "Bob"));
        var clubs = new[] { ada.Login.ClubData.ID, bob.Login.ClubData.ID };
        server.Change(work =>
        {
            foreach (var id in clubs)
            {
                var club = work.Get<ClubData>(id);
                (club.AllianceID, club.JoinedAlliance) = (alliance, true);
                club.FriendList = [.. clubs.Where(other => other != id)];
            }
        });
        return (ada, bob);
    }
}
