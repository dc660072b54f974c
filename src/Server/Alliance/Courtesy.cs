using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Chat;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>The computer's members welcome a manager who joins, and thank him for what he gives them.</summary>
internal sealed class Courtesy : IHearsOf<MemberJoined>, IHearsOf<ItemGiven>
{
    public void Hear(Work work, MemberJoined happened) =>
        Say(work, happened, Gossip.MembersOf(work, happened.Alliance).MaxBy(static member => member.Trait("talk")), "welcome");

    public void Hear(Work work, ItemGiven happened) => Say(work, happened, Neighbours.Find(work, happened.Receiver), "packs");

    private static void Say(Work work, AllianceNews news, Neighbour? speaker, string topic)
    {
        if (speaker is null || work.ManagerOf(news.Club) is not { } manager) return;
        var time = news.Time.AddSeconds(speaker.NewRandom($"{topic} {news.Time.Ticks}").Between(3.0, 12.0));
        Speech.Plan(work, new ChatChannel(news.Alliance, ChatChannelType.Alliance), work.GetOrAdd<ChatHistory>(news.Alliance), speaker, time, topic, manager.User.Name);
    }
}
