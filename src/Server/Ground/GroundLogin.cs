using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Ground;

/// <summary>What builders and buildings have made meanwhile, and the day's construction plans.</summary>
internal sealed class GroundLogin : ILoginStep
{
    public int Order => 40;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        new Builders().Settle(work, manager.ClubId, work.Now);
        BuildingDay.Open(work, manager);
        reply.FacilityReward = FacilityRewards.Settle(work, work.Get<ClubData>(manager.ClubId), work.Now);
    }
}
