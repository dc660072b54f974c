using Quendrix.Engine.Input;
using Quendrix.Game.Chat.Friends;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Chat;

public sealed class ChatTests
{
    [Fact]
    public void Two_games_talk_to_each_other_in_all_channels_and_after_a_loss()
    {
        using var host = ChatGame.OfTwoFriends(out var guest);
        using var other = guest;
        foreach (var (tab, place) in new[] { ("World", "Write to everybody"), ("Alliance", "Write to the alliance"), ("Friends", "Write to ") })
        {
            foreach (var game in new[] { host, guest })
            {
                if (!game.Shows("World")) game.Press("chat");
                game.Press(tab);
                if (tab == "Friends") game.Picture("chat-friends-list");
                if (tab == "Friends") game.Press(nameof(FriendChatNode));
                game.WaitFor(place);
            }
            host.Type($"Hello, {tab}", into: place);
            host.Key(Key.Enter);
            Assert.True(host.Shows($"Hello, {tab}"));
            guest.WaitFor($"Hello, {tab}");
            host.Picture($"chat-{tab}-host");
            guest.Picture($"chat-{tab}-guest");
        }
        LoseAndFind(host, guest);
        Rename(host, guest);
    }

    [Fact]
    public void Friends_who_part_and_make_up_go_on_in_the_same_talk()
    {
        using var host = ChatGame.OfTwoFriends(out var guest);
        using var other = guest;
        guest.TakeTurn();
        var guests = UserManager.Instance.ClubData!.ID;
        host.TakeTurn();
        var hosts = UserManager.Instance.ClubData!.ID;
        host.Press("chat");
        host.Press("Friends");
        host.WaitUntil(host.Shows<FriendChatNode>);
        host.Press(nameof(FriendChatNode));
        host.WaitFor("Write to ");

        guest.TakeTurn();
        NetworkController.Instance.RemoveFriend(hosts).Then(static _ => { });
        guest.WaitForAnswers();
        host.WaitFor("You aren't friends any more");
        guest.TakeTurn();
        NetworkController.Instance.RequestFriend(hosts).Then(static _ => { });
        guest.WaitForAnswers();
        host.TakeTurn();
        NetworkController.Instance.AcceptFriend(guests, true).Then(static _ => { });
        host.WaitUntil(() => !host.Shows("friends any more") && !host.Shows("isn't here"));
        host.Type("Good to see you again", into: "Write to ");
        host.Key(Key.Enter);
        guest.WaitUntil(static () => ChatTalks.Instance.UnreadOfFriends == 1);
    }

    private static void Rename(TestGame host, TestGame guest)
    {
        guest.TakeTurn();
        var renamed = UserManager.Instance.ClubData!.ID;
        host.OnServer(work => work.Get<ClubData>(renamed).Name = "Leh Lions");
        guest.Type("We have a new name", into: "Write to ");
        guest.Key(Key.Enter);
        host.WaitFor("We have a new name");
        Assert.True(host.Shows("Leh Lions"));
        host.OnServer(work => work.Get<ClubData>(renamed).Name = "Leh Leopards");
        host.Press("back");
        host.Press("Alliance");
        host.Press("Friends");
        host.WaitFor("Leh Leopards");
    }

    /// <summary>It is the chat that is away, not the friend.</summary>
    private static void LoseAndFind(TestGame host, TestGame guest)
    {
        host.TakeTurn();
        ChatGame.LoseChat();
        host.WaitFor("come back by itself");
        Assert.False(host.Shows("isn't here"));
        host.Pass(36);
        host.WaitUntil(() => !host.Shows("come back by itself") && !host.Shows("isn't here"));
        host.Type("Back again", into: "Write to ");
        host.Key(Key.Enter);
        guest.WaitFor("Back again");
    }
}
