using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Friends;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;
using Quendrix.Server.Alliance;
using Quendrix.Server.Chat;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Chat;

/// <summary>A manager uses the chat beside his page.</summary>
public sealed class ChatPanelTests
{
    [Fact]
    public void What_was_begun_stays_and_a_text_ends_where_the_field_does()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        game.WaitFor("Write to the alliance");
        game.Type("Damn, what a match!", into: "Write to the alliance");
        game.Key(Key.Escape);
        Assert.False(game.Shows("what a match") || game.Shows("Quit"));

        game.Press("chat");
        Assert.True(game.Shows("what a match"));
        game.Key(Key.Enter);
        game.WaitUntil(static () => ChatTalks.Instance.Alliance.Entries is [.., { HasArrived: true }]);
        Assert.DoesNotContain(ErrorLog.Lines(LogLevel.Warning), static line => line.Contains("can't start a routine"));
        game.Type("<b>1 < 2</b>");
        game.Key(Key.Enter);
        game.Type("and on", into: "Write to the alliance");
        Assert.True(game.Shows("<b>1 < 2</b>"));

        game.Stage.Services.Desktop.ClipboardText = new string('a', 400);
        game.Key(Key.V, command: true);
        game.Press("send");
        Assert.Equal(ChatRules.LongestText, ChatTalks.Instance.Alliance.Entries[^1].Text.Length);
    }

    [Fact]
    public void Half_a_message_outlasts_the_game_and_is_gone_once_it_is_said()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        game.WaitFor("Write to the alliance");
        game.Type("Half a mess", into: "Write to the alliance");
        game.Key(Key.Escape);

        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        again.WaitUntil(static () => ChatHubManager.Instance.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected);
        again.Press("chat");
        again.Press("Alliance");
        again.WaitFor("Half a mess");
        UserManager.Instance.ClubData!.AllianceID = Guid.NewGuid();
        Assert.Equal("", ChatTalks.Instance.Alliance.Draft);
        UserManager.Instance.ClubData.AllianceID = ChatGame.Alliance;
        again.Press("send");
        Assert.Equal("", ChatTalks.Instance.Alliance.Draft);
    }

    [Fact]
    public void A_lost_chat_disturbs_nobody_and_comes_back()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        game.WaitFor("Write to the alliance");
        ChatHubManager.Instance.SendAllianceTextMessage("on its way");
        ChatGame.LoseChat();
        game.WaitFor("Didn't arrive");
        Assert.True(game.Shows("come back by itself"));
        game.Picture("chat-lost");
        Assert.False(game.Shows<NetworkErrorPopup>());

        game.Pass(30);
        Assert.Equal(ChatHubManager.ConnectionStatus.NotConnected, ChatHubManager.Instance.ChatConnectionStatus);
        game.Pass(6);
        game.WaitUntil(static () => ChatHubManager.Instance.AllianceChatStatus == ChatHubManager.ConnectionStatus.Connected);
        game.Type("back again", into: "Write to the alliance");
        game.Key(Key.Enter);
        game.WaitUntil(static () => ChatTalks.Instance.Alliance.Entries[^1].HasArrived == true);
    }

    /// <summary>He plays in India, and what the server tells is in its own time.</summary>
    [Fact]
    public void Own_messages_are_nothing_new_and_times_are_those_of_the_players_clock()
    {
        using var game = ChatGame.InAlliance();
        game.Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("India", TimeSpan.FromHours(5.5), null, null));
        var (talk, said) = (ChatTalks.Instance.Alliance, new DateTime(2026, 3, 14, 20, 0, 0, DateTimeKind.Utc));
        talk.Replace(
        [
            new ChatHubTextMessage { SenderClubID = UserManager.Instance.ClubData!.ID, Date = said, TextMessage = "mine" },
            new ChatHubTextMessage { SenderClubID = Guid.NewGuid(), Date = said.AddMinutes(1), TextMessage = "yours" },
            new ChatHubTextMessage { SenderClubID = Guid.NewGuid(), Date = said.AddYears(-1), TextMessage = "said before he came" },
        ]);
        Assert.Equal(1, talk.Unread);
        Assert.Equal(new DateTime(2026, 3, 15, 1, 30, 0), talk.Entries[1].Time);
    }

    [Fact]
    public void A_thousand_messages_are_no_more_rows_than_twenty()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        ChatGame.Fill(ChatTalks.Instance.Alliance, 1000);
        game.Pass(0.5f);
        Assert.InRange(game.Stage.Nodes(includeHidden: false).OfType<ChatUIMessage>().Count(), 5, 20);
        Assert.True(game.Shows("message 999"));
        game.Scroll("message 999", -5);
        game.Picture("chat-scrolled");
        game.Pass(0.2f);
        ChatGame.Fill(ChatTalks.Instance.Alliance, 1, from: 1000);
        game.Pass(1);
        Assert.False(game.Shows("message 1000"));
        Assert.Equal(1000, ChatTalks.Instance.Alliance.Entries.Count);
    }

    [Fact]
    public void Members_ask_for_packs_and_get_them()
    {
        using var game = ChatGame.InAlliance(out var member);
        game.OnServer(work => new Clubhouse(work, work.Get<AllianceData>(ChatGame.Alliance)).AskForPacks(member, InAppItemType.MoralePack));
        game.WaitUntil(static () => ChatTalks.Instance.Unread > 0);
        var packs = UserManager.Instance.UserData!.moralePacks;
        game.Press("chat");
        game.WaitFor("0 of 5");
        // It is one pack at a time, though the button is a new one by the second click.
        game.DoubleClick(game.Find<TextButton>("Give"), between: 0.2f);
        game.WaitForAnswers();
        game.WaitFor("1 of 5");
        Assert.Equal(packs - 1, UserManager.Instance.UserData!.moralePacks);
        game.Picture("chat-thanks");
        game.Press("ask_RestPack");
        game.WaitFor("Needs rest packs");
        Assert.False(game.Find<AskButton>("ask_HealthPack").Interactable);
        game.Pass(1);
        game.Picture("chat-packs");
        Assert.Equal(0, ChatTalks.Instance.Unread);

        var (own, name) = (UserManager.Instance.ClubData!.ID, "");
        game.OnServer(work =>
        {
            name = work.Look<ClubData>(member).Name;
            new Clubhouse(work, work.Get<AllianceData>(ChatGame.Alliance)).Give(member, own);
        });
        game.WaitFor("+1");
        Assert.Contains(name, game.Find<PopObject>().All<TextBlock>().Select(static text => text.Text));
        game.Pass(0.2f);
        game.Picture("chat-gift");
        var events = File.ReadAllText(Path.Combine(game.Folder, "analytics.txt"));
        Assert.Contains("\"Chat_Item_Gifted\",\"itemType\":\"MoralePack\",\"reqComplete\":false", events);
        Assert.Contains("\"Chat_Item_Requested\",\"itemType\":\"RestPack\"", events);
    }

    /// <summary>What he says after the manager has gone waits for him.</summary>
    [Fact]
    public void A_friend_answers_and_all_of_it_is_there_after_a_restart()
    {
        using var game = TestGame.LoggedIn();
        var friend = Guid.Empty;
        game.OnServer(work =>
        {
            friend = Neighbours.Of(work).Select(static neighbour => neighbour.Club).First(club => ChatDesk.IsAround(work, club));
            work.Get<ClubData>(UserManager.Instance.ClubData!.ID).FriendList.Add(friend);
        });
        UserManager.Instance.ClubData!.FriendList.Add(friend);
        game.WaitUntil(static () => ChatHubManager.Instance.ChatConnectionStatus == ChatHubManager.ConnectionStatus.Connected);
        UserManager.Instance.TellChange();
        game.Press("chat");
        game.WaitUntil(game.Shows<FriendChatNode>);
        game.Press(nameof(FriendChatNode));
        game.Type("Hello!", into: "Write to ");
        game.Key(Key.Enter);
        game.WaitUntil(static () => ChatTalks.Instance.Friends.First().Entries[^1].HasArrived == true);

        using var again = game.StartAgain();
        again.Clock.Advance(TimeSpan.FromMinutes(1));
        again.PlayUntil(LoadSceneManager.HOME);
        again.WaitUntil(static () => ChatTalks.Instance.UnreadOfFriends == 1);
        again.Press("chat");
        again.WaitUntil(again.Shows<FriendChatNode>);
        again.Picture("chat-unread");
        again.Press(nameof(FriendChatNode));
        Assert.True(again.Shows("Hello!"));
        Assert.Equal((2, 0), (ChatTalks.Instance.Friends.First().Entries.Count, ChatTalks.Instance.Unread));

        // A friend no more: the open talk takes nothing, and there is none in the list.
        again.OnServer(static work => work.Get<ClubData>(UserManager.Instance.ClubData!.ID).FriendList.Clear());
        UserManager.Instance.ClubData!.FriendList.Clear();
        UserManager.Instance.TellChange();
        Assert.True(again.Shows("You aren't friends any more"));
        again.Press("back");
        again.WaitFor("Find friends on the friends page");
    }

    /// <summary>One friend's talk was left open; the other one writes.</summary>
    [Fact]
    public void The_chat_opens_where_something_is_new_and_a_friend_who_is_away_covers_no_message()
    {
        using var game = ChatGame.InAlliance(out var one);
        var two = UserManager.Instance.ClubData!.ID;
        game.OnServer(work =>
        {
            two = work.Look<AllianceData>(ChatGame.Alliance).Member.Keys.Last();
            var own = UserManager.Instance.ClubData!.ID;
            work.Get<ClubData>(own).FriendList = [one, two];
            foreach (var friend in new[] { one, two }) work.Get<ClubData>(friend).FriendList = [own];
        });
        // An answer that is on its way would still say that he has no friends.
        game.WaitForAnswers();
        UserManager.Instance.ClubData!.FriendList = [one, two];
        ChatTalks.Instance.Find(one, static talk => ChatGame.Fill(talk, 30));
        ChatTalks.Instance.Find(two, static talk => ChatGame.Fill(talk, 1));
        game.WaitUntil(static () => ChatTalks.Instance.Friends.Count() == 2);
        ChatButton.WriteTo(one);
        game.WaitFor("Your friend isn't here");
        game.Pass(1);
        game.Picture("chat-friend-away");
        var last = game.Stage.Nodes(includeHidden: false).OfType<ChatUIMessage>().MinBy(static row => row.WorldRect.Y)!;
        Assert.True(last.WorldRect.Y >= last.Nearest<ListView<ChatEntry>>()!.WorldRect.Y - 1);

        game.Press("chat");
        game.Pass(1);
        ChatTalks.Instance.Find(two, static talk => ChatGame.Fill(talk, 1, from: 1));
        game.Press("chat");
        game.WaitUntil(game.Shows<FriendChatNode>);
        Assert.True(game.Shows("message 1"));
    }

    [Fact]
    public void Only_one_day_is_today()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        Say("before midnight");
        Assert.Equal(1, CountTodays());
        game.Clock.Advance(TimeSpan.FromDays(1));
        DataManager.Instance.SetServerTime(DataManager.Instance.ServerTime.AddDays(1));
        Say("after midnight");
        game.Picture("chat-midnight");
        Assert.Equal(1, CountTodays());

        int CountTodays() => game.Find<ChatContentUI>().All<TextBlock>(includeHidden: false).Count(static text => text.Text == Localize("today"));

        void Say(string text)
        {
            ChatTalks.Instance.Alliance.Add(new ChatHubTextMessage
            {
                SenderClubID = ChatGame.Alliance, Date = game.Clock.GetUtcNow().UtcDateTime, TextMessage = text,
            });
            game.WaitFor(text);
        }
    }

    [Fact]
    public void The_day_is_told_while_somebody_reads_up_or_down_and_long_names_can_be_read()
    {
        using var game = ChatGame.InAlliance();
        game.Press("chat");
        game.Press("Alliance");
        ChatGame.Fill(ChatTalks.Instance.Alliance, 200);
        ChatTalks.Instance.Alliance.Add(new ChatHubTextMessage
        {
            SenderClubID = ChatGame.Alliance, SenderManagerName = "Wilhelmina Featherstonehaugh", SenderClubName = "Royal Llanfairpwll Wanderers XI",
            Date = game.Clock.GetUtcNow().UtcDateTime, TextMessage = "Hello",
        });
        game.WaitFor("Hello");
        game.Pass(1);
        game.Picture("chat-long-names");
        Assert.DoesNotContain(game.Find<ChatContentUI>().All<TextBlock>(includeHidden: false), static text => text.IsCut);
        Assert.False(game.Shows<DateLabel>());
        game.Hover("Hello");
        foreach (var notches in new[] { 10, -3 })
        {
            game.Stage.Pointer.Wheel(new Vector2(0, notches));
            game.Frames(2);
            Assert.True(game.Shows<DateLabel>());
            game.Pass(2);
            Assert.False(game.Shows<DateLabel>());
        }
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Everything_can_be_read(string language, int width, int height)
    {
        using var game = ChatGame.InAlliance(out var member);
        game.OnServer(work =>
        {
            work.Tell(new AllianceRose(member, ChatGame.Alliance, work.Now, 8));
            new Clubhouse(work, work.Get<AllianceData>(ChatGame.Alliance)).AskForPacks(member, InAppItemType.HealthPack);
            work.Get<ClubData>(UserManager.Instance.ClubData!.ID).FriendList = [member];
        });
        game.WaitUntil(static () => ChatTalks.Instance.Alliance.Entries.Count > 1);
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Press("chat");
        ChatTalks.Instance.Alliance.Say("The Perth Comets, they train every day.");
        ChatTalks.Instance.Alliance.Say(
            "A long message, as people write them who have much to tell, about the last match, the next one and all the others that are still to come.");
        Look("alliance");
        Assert.True(game.Shows(Localize("chat_news_level", 8)));
        game.Press(Localize("chat_world"));
        game.WaitUntil(static () => ChatTalks.Instance.World.Entries.Count > 1);
        Look("world");
        game.Press(Localize("chat_friends"));
        Look("friends");

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"chat-{name}-{language}-{width}");
            Assert.DoesNotContain(game.Find<Game.Chat.ChatContentUI>().All<TextBlock>(includeHidden: false), static text => text.IsCut);
        }
    }
}
