using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Social;

/// <summary>Tells a manager with whatever he asks next that his club has become famous enough for another tier.</summary>
internal sealed class TierNews : ICompletesReplies, IHearsOf<FameGrown>
{
    public int Order => 100;

    public void Hear(Work work, FameGrown fame)
    {
        if (TierOf(fame.Before) != TierOf(fame.Fame)) work.GetOrAdd<Honours>(fame.Club).HasNewTier = true;
    }

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        if (!work.LookOrNew<Honours>(manager.ClubId).HasNewTier) return reply;
        work.Get<Honours>(manager.ClubId).HasNewTier = false;
        return reply with { CricketSquadData = reply.CricketSquadData ?? work.Look<SquadData>(manager.ClubId) };
    }

    private static string? TierOf(long fame) => Balance.Squads.Fame.GetClubTier(fame);
}
