using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Debug.Chat;
using Quendrix.Game.Debug.Chat.Window;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;
using Quendrix.Server.Social;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Debug;

public sealed class ChatToolsTests
{
    [Fact]
    public void The_chat_is_watched_and_its_box_tried()
    {
        using var game = DebugGame.Open("Chat");
        game.WaitUntil(static () => ChatHubManager.Instance.ChatConnectionStatus == ChatHubManager.ConnectionStatus.Connected);
        ChatHubManager.Instance.ConnectGlobalChat();
        game.WaitUntil(static () => ChatHubManager.Instance.GlobalChatStatus == ChatHubManager.ConnectionStatus.Connected);
        ChatHubManager.Instance.SendGlobalTextMessage("Is anybody there?");
        game.Press("Who is in the chat?");
        game.WaitFor("online player : 1");
        game.Press("Global 00000001");
        game.WaitUntil(() => game.Shows("Is anybody there?"));
        game.Picture("debug-monitor");
        game.Press("close");
        game.Press("Chat box to try");
        foreach (var kind in new[] { "Somebody writes", "Alliance send", "Donate other", "Send user donate", "A message is refused", "Pop and fly" })
            game.Press(kind);
        game.Pass(0.5f);
        game.Picture("debug-chat-box");
        game.Press("ONLINE");
        Assert.True(game.Shows(Localize("chat_currently_unavailable")));
    }

    [Fact]
    public void Managers_who_dont_exist_come_to_the_lobby_and_leave_with_it()
    {
        using var game = DebugGame.Open("Chat");
        game.WaitUntil(static () => ChatHubManager.Instance.ChatConnectionStatus == ChatHubManager.ConnectionStatus.Connected);
        game.Press("Lobby");
        game.WaitFor(UserManager.Instance.ClubData!.Name);
        game.Press("A manager logs in");
        game.WaitFor("He is in the chat.");
        game.Pass(1);
        game.Picture("debug-lobby");
        Assert.Equal(2, CountPlayers());
        game.Press("close");
        game.Press("Lobby");
        game.WaitUntil(() => CountPlayers() == 1);

        int CountPlayers() => game.Find<ChatLobby>().First<ScrollView>()!.All<TextButton>().Count();
    }

    [Fact]
    public void Names_in_the_chat_window_lead_somewhere()
    {
        using var game = DebugGame.Open("Chat");
        game.Press("Window with links");
        game.WaitUntil(static () => ChatHubManager.Instance.GlobalChatStatus == ChatHubManager.ConnectionStatus.Connected);
        Say("Hello out there");
        game.WaitFor("Hello out there");
        var (panel, word) = (game.Find<ChatPanel>(), ProhibitedWordManager.Instance.Words.Words[0]);
        Hear($"You {word.ToUpperInvariant()} club");
        Assert.True(game.Shows("You *** club"));
        Ask("Mira Tester");
        game.Picture("debug-chat-window");
        game.Press("Whisper");
        Assert.True(game.Shows("[Server] : Mira Tester is offline or no friend."));
        game.Press("Tell the time");
        game.Press("Mira Tester");
        Assert.True(game.Shows($"{game.Stage.Time.GetLocalNow():HH:mm} [Server] : Mira Tester is offline"));
        Ask("Mira Tester");
        game.Press("Block");
        Hear("Can you still hear me?");
        Assert.False(game.Shows("Can you still"));
        Ask(Befriend());
        game.Picture("debug-chat-friend");
        game.Press("Block");
        Assert.Single(panel.Blocked, club => club != new Guid(7, 0, 0, new byte[8]));
        Say("/channel Moon");
        Assert.True(game.Shows("There is no channel \"Moon\"."));

        string Befriend()
        {
            var (own, friend, name) = (UserManager.Instance.ClubData!.ID, Guid.Empty, "");
            game.OnServer(work => new Friendships(work).Join(own, friend = Neighbours.Of(work)[5].Club));
            NetworkController.Instance.GetFriendList(own);
            game.WaitUntil(() => UserManager.Instance.ClubData.FriendList.Contains(friend));
            ChatTalks.Instance.Find(friend, talk =>
            {
                (name, talk.IsOnline) = (talk.Friend!.ManagerName, true);
                talk.Tell();
            });
            game.WaitUntil(() => game.Shows(name) && name != "");
            return name;
        }

        void Ask(string name)
        {
            game.Hover(name);
            game.Stage.Pointer.AskForMenu();
            game.Frames(2);
        }

        void Say(string text)
        {
            game.Find<ChatPanel>().First<InputField>()!.Focus();
            game.Type(text);
            game.Key(Key.Enter);
        }

        void Hear(string text)
        {
            ((IChatUI)panel).OnGlobalMessageReceived(new ChatHubTextMessage
            {
                TextMessage = text, SenderClubID = new Guid(7, 0, 0, new byte[8]), SenderManagerName = "Mira Tester",
            });
            game.Frames(2);
        }
    }
}
