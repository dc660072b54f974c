using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Ground;

/// <summary>Tells a manager which friends have helped him to build.</summary>
internal sealed class HelpersInReplies : ICompletesReplies, IHearsOf<FriendHelped>
{
    public int Order => 60;

    public void Hear(Work work, FriendHelped happened)
    {
        if (work.ManagerOf(happened.Friend) is null) return;
        work.GetOrAdd<HelpNews>(happened.Friend).Helpers.Add(work.Look<ClubData>(happened.Club).ManagerName);
    }

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        if (!work.TryGet<HelpNews>(manager.ClubId, out var news)) return reply;
        work.Remove<HelpNews>(manager.ClubId);
        return reply with { Helpers = news.Helpers };
    }
}
