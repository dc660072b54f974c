using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Ground;

/// <summary>The packs that buildings have made meanwhile.</summary>
internal sealed class GroundLogin : ILoginStep
{
    public void Greet(Work work, ManagerAccount manager, LoginReply reply) =>
        reply.FacilityReward = FacilityRewards.Settle(work, new Purse(work, manager), work.Get<ClubData>(manager.ClubId));
}
