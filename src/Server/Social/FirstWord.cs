using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Chat;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>A new friend of the computer's who is there says hello.</summary>
internal sealed class FirstWord : IHearsOf<FriendMade>
{
    public void Hear(Work work, FriendMade made)
    {
        if (work.ManagerOf(made.Club) is not { } manager || !ChatDesk.IsAround(work, made.Friend)) return;
        var (friend, talk) = (Neighbours.Find(work, made.Friend)!, new ChatChannel(ChatDesk.TalkOf(made.Club, made.Friend), ChatChannelType.Direct));
        var time = work.Now.AddSeconds(friend.NewRandom($"hello {made.Club}").Between(4.0, 15.0));
        Speech.Plan(work, talk, work.GetOrAdd<ChatHistory>(talk.ID), friend, time, "befriended", manager.User.Name);
    }
}
