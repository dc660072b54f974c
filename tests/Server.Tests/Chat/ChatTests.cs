using System.Net.WebSockets;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Alliance;
using Quendrix.Server.Chat;
using Quendrix.Server.World;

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

    /// <summary>However quickly one comes after the other: the server may be killed at any moment.</summary>
    [Fact]
    public async Task What_was_answered_is_stored()
    {
        using var ada = await server.Register();
        using var one = await ChatClient.LogIn(server, ada);
        await one.Send(new JoinGlobalChatChannelMessage());
        var world = Guid.Parse((await one.Next<ConnectChannelResponseMessage>()).ChatChannelID!);
        for (var said = 1; said <= 5; said++)
        {
            Assert.True(await one.Say($"over {said}", ChatChannelType.Global, world));
            server.Change(work => Assert.Contains($"over {said}", work.Look<ChatHistory>(world).Messages[^1].Message));
        }
    }

    [Fact]
    public async Task Nobody_speaks_as_another_or_where_he_doesnt_belong()
    {
        var (ada, bob) = await MakeFriends();
        using var eve = await server.Register("eve", "Eve");
        using var one = await ChatClient.LogIn(server, ada);
        using var other = await ChatClient.LogIn(server, bob);
        using var stranger = await ChatClient.LogIn(server, eve);
        await one.ReadHistory(ChatChannelType.Alliance);
        await stranger.Send(new JoinAllianceChannelMessage { ChatChannelID = alliance.ToString() });

        Assert.False(await stranger.Say("in your alliance", ChatChannelType.Alliance, alliance));
        Assert.False(await stranger.Say("as your friend", ChatChannelType.Direct, one.Club));
        Assert.False(await stranger.Say("as somebody else", ChatChannelType.Global, ChatDesk.WorldOf(1), message => message.SenderClubID = one.Club));
        Assert.False(await one.Say("from the future", ChatChannelType.Alliance, alliance, date: server.Clock.GetUtcNow().UtcDateTime.AddHours(1)));
        Assert.False(await one.Say(" ", ChatChannelType.Alliance, alliance));
        Assert.False(await one.Say(new string('a', 301), ChatChannelType.Alliance, alliance));
        Assert.True(await one.Say("fine", ChatChannelType.Alliance, alliance, message => message.SenderManagerName = "Bob"));
        Assert.Equal(("fine", "Ada"), (await other.Hear()) is var heard ? (heard.TextMessage, heard.SenderManagerName) : default);

        server.Change(work => work.Get<ClubData>(other.Club).JoinedAlliance = false);
        Assert.False(await other.Say("once more", ChatChannelType.Global, alliance));
        Assert.True(await one.Say("without Bob", ChatChannelType.Alliance, alliance));
        Assert.True(await one.Say("to Bob", ChatChannelType.Direct, other.Club));
        Assert.Contains("\"kickedClubNames\": [", (await other.Next<ChatMessage>()).Message);
        Assert.Equal("to Bob", (await other.Hear()).TextMessage);
    }

    [Fact]
    public async Task Only_a_fresh_ticket_opens_a_connection()
    {
        using var game = await server.Register();
        var ticket = (string)(await game.Ask("GetChatTicket"))["Ticket"]!;
        var forged = ticket.Replace(game.Login.ClubData.ID.ToString("N"), Guid.NewGuid().ToString("N"));
        foreach (var wrong in new[] { "", "x", "a.b.c.d", forged, ticket[..^1] }) await Refuse(wrong);
        server.Clock.Advance(TimeSpan.FromMinutes(2));
        await Refuse(ticket);

        async Task Refuse(string wrong)
        {
            using var client = new ChatClient { Club = Guid.Empty };
            await Assert.ThrowsAsync<WebSocketException>(() => client.Connect(server, wrong));
        }
    }

    [Fact]
    public async Task An_old_device_hears_and_says_nothing_once_its_club_has_moved()
    {
        var (ada, bob) = await MakeFriends();
        using var other = await ChatClient.LogIn(server, bob);
        using var old = await ChatClient.LogIn(server, ada);
        using var silent = await ChatClient.Open(server, ada);
        await old.ReadHistory(ChatChannelType.Alliance);
        using var device = await server.Connect();
        await device.Ask("AuthenticateByClubAndManagerName", new
        {
            ClubName = ada.Login.ClubData.Name, ManagerName = "Ada", UID = "new device", ada.Login.RecoveryWord,
        });
        await old.WaitForEnd();
        await silent.Send(new LoginMessage { ClubID = silent.Club.ToString() });
        await silent.WaitForEnd();

        await device.LogIn("new device");
        using var now = await ChatClient.LogIn(server, device);
        await now.Next<LoginResponseMessange>();
        Assert.True(await other.Say("only to you", ChatChannelType.Direct, now.Club));
        Assert.Equal("only to you", (await now.Hear()).TextMessage);
    }

    [Fact]
    public async Task A_flood_and_rubbish_harm_only_who_sends_them()
    {
        var (ada, bob) = await MakeFriends();
        using var one = await ChatClient.LogIn(server, ada);
        using var other = await ChatClient.LogIn(server, bob);
        await one.ReadHistory(ChatChannelType.Alliance);
        await other.ReadHistory(ChatChannelType.Alliance);
        await one.Send([]);
        await one.Send([1, 2, 3]);
        await one.Send(new byte[1 << 18]);
        await one.Send(WireFormat.Write(new LoginMessage { ClubID = one.Club.ToString() })[..9]);

        var arrived = 0;
        for (var i = 0; i < 60; i++) arrived += await one.Say($"{i}", ChatChannelType.Alliance, alliance) ? 1 : 0;
        Assert.InRange(arrived, 10, 20);
        using (var again = await ChatClient.LogIn(server, ada))
        {
            Assert.False(await again.Say("once more", ChatChannelType.Alliance, alliance));
            // He hears the others.
            await again.Send(new JoinGlobalChatChannelMessage());
            await again.ReadHistory(ChatChannelType.Global);
        }
        Assert.True(await other.Say("still here", ChatChannelType.Alliance, alliance));
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.True(await one.Say("calm again", ChatChannelType.Alliance, alliance, date: server.Clock.GetUtcNow().UtcDateTime));

        // He may be thrown out before he is through.
        await Record.ExceptionAsync(async () =>
        {
            for (var i = 0; i < 300; i++) await one.Send([]);
            await one.WaitForEnd();
        });
        Assert.False((await other.Next<UpdateOnlineStatusMessage>(static status => !status.IsOnline)).IsOnline);
    }

    [Fact]
    public async Task Who_takes_nothing_is_cut_off()
    {
        var socket = new StuckSocket();
        var connection = new Player_Chat(socket, new ChatTicket(Guid.NewGuid(), 0));
        var sending = connection.SendAll(CancellationToken.None);
        for (var i = 0; i < 5000; i++) connection.Send(new byte[1]);
        Assert.Equal(WebSocketState.Aborted, socket.State);
        await Assert.ThrowsAsync<WebSocketException>(() => sending);
    }

    [Fact]
    public async Task One_club_can_be_there_from_some_places_but_not_from_any_number()
    {
        var (ada, bob) = await MakeFriends();
        using var other = await ChatClient.LogIn(server, bob);
        await other.Next<LoginResponseMessange>();
        var places = new List<ChatClient>();
        for (var i = 0; i < 10; i++)
        {
            places.Add(await ChatClient.LogIn(server, ada));
            await places[^1].Next<LoginResponseMessange>();
        }
        await places[0].WaitForEnd();
        Assert.True(await other.Say("to all of you", ChatChannelType.Direct, places[0].Club));
        foreach (var place in places[^5..]) Assert.Equal("to all of you", (await place.Hear()).TextMessage);
        places.ForEach(static place => place.Dispose());
        Assert.True((await other.Next<UpdateOnlineStatusMessage>()).IsOnline);
        Assert.False((await other.Next<UpdateOnlineStatusMessage>()).IsOnline);
    }

    [Fact]
    public async Task Long_messages_come_back_in_parts_that_fit()
    {
        var (ada, _) = await MakeFriends();
        var text = string.Concat(Enumerable.Repeat("สวัสดี\"", 40));
        using (var one = await ChatClient.LogIn(server, ada))
        {
            await one.ReadHistory(ChatChannelType.Alliance);
            for (var i = 0; i < 60; i++)
            {
                Assert.True(await one.Say(text + i, ChatChannelType.Alliance, alliance, date: server.Clock.GetUtcNow().UtcDateTime));
                server.Clock.Advance(TimeSpan.FromSeconds(1));
            }
        }
        using var again = await ChatClient.LogIn(server, ada);
        Assert.Equal(Enumerable.Range(10, 50).Select(i => text + i), await again.ReadHistory(ChatChannelType.Alliance));
    }

    [Fact]
    public async Task Members_read_what_happens_in_their_alliance()
    {
        var (ada, bob) = await MakeFriends();
        using var one = await ChatClient.LogIn(server, ada);
        await one.ReadHistory(ChatChannelType.Alliance);
        await AdvanceUntil(one.Next<ChatMessage>(static said => said.Message!.Contains("\"AnnouncementType\": 4")), () =>
            server.Change(work => work.Tell(new MemberJoined(bob.Login.ClubData.ID, alliance, work.Now))));
    }

    [Fact]
    public async Task Managers_of_the_computers_answer_and_talk_about_their_matches()
    {
        using var game = await server.Register();
        var rivals = new List<Guid>();
        server.Change(work =>
        {
            var club = work.Get<ClubData>(game.Login.ClubData.ID);
            rivals = work.Look<League>(club.LeagueID).Bots;
            club.FriendList = [rivals[0]];
        });
        using var one = await ChatClient.LogIn(server, game);
        await one.Next<LoginResponseMessange>();
        Assert.True(await one.Say("Hello!", ChatChannelType.Direct, rivals[0]));
        await AdvanceUntil(one.Hear(), static () => { });

        server.Clock.Advance(TimeSpan.FromDays(1));
        await game.Ask("GetLeagueStatus");
        await one.Send(new JoinGlobalChatChannelMessage());
        server.Clock.Advance(TimeSpan.FromHours(3));
        Assert.NotEmpty(await one.ReadHistory(ChatChannelType.Global));
    }

    /// <summary>His greeting is answered though somebody has just welcomed him; to each other managers talk alone.</summary>
    [Fact]
    public async Task A_newcomer_is_answered_in_his_alliance()
    {
        var (ada, bob) = await MakeFriends();
        server.Change(work =>
        {
            var member = work.Look<League>(work.Look<ClubData>(ada.Login.ClubData.ID).LeagueID).Bots[0];
            new Clubhouse(work, work.Get<AllianceData>(alliance)).Admit(member);
            work.Tell(new MemberJoined(ada.Login.ClubData.ID, alliance, work.Now));
        });
        using var one = await ChatClient.LogIn(server, ada);
        await one.ReadHistory(ChatChannelType.Alliance);
        await AdvanceUntil(one.Next<ChatMessage>(static said => said.Message!.Contains("chat_says_welcome")), static () => { });
        Assert.True(await one.Say("Hello!", ChatChannelType.Alliance, alliance));
        await AdvanceUntil(one.Next<ChatMessage>(static said => said.Message!.Contains("chat_says_greeted")), static () => { });

        using var two = await ChatClient.LogIn(server, bob);
        await two.ReadHistory(ChatChannelType.Alliance);
        Assert.True(await two.Say("Good luck!", ChatChannelType.Alliance, alliance));
        Assert.True(await one.Say("Thanks!", ChatChannelType.Alliance, alliance));
        server.Change(work => Assert.DoesNotContain(work.Look<ChatHistory>(alliance).Coming, static message => message.Message.Contains("chat_says_thanks")));
    }

    /// <summary>Lets time pass until an answer is there.</summary>
    private async Task<T> AdvanceUntil<T>(Task<T> answer, Action begin)
    {
        begin();
        while (!answer.IsCompleted)
        {
            server.Clock.Advance(TimeSpan.FromSeconds(1));
            await Task.WhenAny(answer, Task.Delay(20));
        }
        return await answer;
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
            work.Add(alliance, new AllianceData
            {
                ID = alliance, Captain = clubs[0], Member = clubs.ToDictionary(static id => id, static id => new AllianceMemberData { ClubID = id }),
            });
        });
        return (ada, bob);
    }
}
