using Quendrix.Model.Alliance;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Alliance;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>
/// The computer's members welcome a manager who joins, thank him for what he gives them, and tell him how the alliance has
/// played.
/// </summary>
internal sealed class Courtesy : IHearsOf<MemberJoined>, IHearsOf<ItemGiven>, IHearsOf<AlliancesMet>
{
    public void Hear(Work work, MemberJoined happened) =>
        Address(work, happened, Gossip.MembersOf(work, happened.Alliance).MaxBy(static member => member.Trait("talk")), "welcome");

    public void Hear(Work work, ItemGiven happened) => Address(work, happened, Neighbours.Find(work, happened.Receiver), "packs");

    public void Hear(Work work, AlliancesMet happened)
    {
        if (!LeagueDraw.HasManagers(work, work.Look<AllianceData>(happened.Alliance))) return;
        if (Gossip.MembersOf(work, happened.Alliance).MaxBy(member => member.Trait($"{happened.Time:s}")) is { } speaker)
            Say(work, happened, speaker, happened.IsWon ? "won" : "lost", happened.Rival);
    }

    private static void Address(Work work, AllianceNews news, Neighbour? speaker, string topic)
    {
        if (speaker is not null && work.ManagerOf(news.Club) is { } manager) Say(work, news, speaker, topic, manager.User.Name);
    }

    private static void Say(Work work, AllianceNews news, Neighbour speaker, string topic, string name)
    {
        var time = news.Time.AddSeconds(speaker.NewRandom($"{topic} {news.Time.Ticks}").Between(3.0, 12.0));
        Speech.Plan(work, new ChatChannel(news.Alliance, ChatChannelType.Alliance), work.GetOrAdd<ChatHistory>(news.Alliance), speaker, time, topic, name);
    }
}
