using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>A manager who joins is needed at once: somebody lacks just the packs of which he has most.</summary>
internal sealed class Welcome : IHearsOf<MemberJoined>
{
    public void Hear(Work work, MemberJoined happened)
    {
        if (work.ManagerOf(happened.Club)?.User is not { } user) return;
        var alliance = work.Get<AllianceData>(happened.Alliance);
        var house = new Clubhouse(work, alliance) { Time = happened.Time };
        var neighbours = alliance.Member.Keys.Where(member => Neighbours.Includes(work, member)).ToList();
        if (neighbours.Count == 0 || neighbours.Exists(house.IsWaitingForPacks)) return;
        var packs = new[] { (InAppItemType.HealthPack, user.healthPacks), (InAppItemType.MoralePack, user.moralePacks), (InAppItemType.RestPack, user.recoveryPacks) };
        house.AskForPacks(neighbours[^1], packs.MaxBy(static pack => pack.Item2).Item1);
    }
}
