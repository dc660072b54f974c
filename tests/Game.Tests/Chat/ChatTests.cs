using Quendrix.Engine.Input;
using Quendrix.Game.Chat.Friends;

namespace Quendrix.Game.Tests.Chat;

public sealed class ChatTests
{
    [Fact]
    public void Two_games_talk_to_each_other_in_all_channels()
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
    }
}
