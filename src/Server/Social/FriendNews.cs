using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>Tells a manager of requests and answers with whatever he asks next.</summary>
internal sealed class FriendNews : ICompletesReplies, ILoginStep
{
    public int Order => 90;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply) => new FriendlyNeighbours(work).Settle(manager.ClubId);

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        new FriendlyNeighbours(work).Settle(manager.ClubId);
        if (!work.Look<FriendBook>(manager.ClubId).HasNews) return reply;
        work.Get<FriendBook>(manager.ClubId).HasNews = false;
        return reply with { ClubData = reply.ClubData ?? work.Look<ClubData>(manager.ClubId) };
    }
}
