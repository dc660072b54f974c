using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>Managers are needed wherever they are: as a member joins, somebody lacks just the packs of which they have most.</summary>
internal sealed class Welcome : IHearsOf<MemberJoined>
{
    public void Hear(Work work, MemberJoined happened)
    {
        var alliance = work.Get<AllianceData>(happened.Alliance);
        if ((work.ManagerOf(happened.Club) ?? work.ManagerOf(alliance.Captain))?.User is not { } user) return;
        var house = new Clubhouse(work, alliance) { Time = happened.Time };
        var neighbours = alliance.Member.Keys.Where(member => Neighbours.Includes(work, member)).ToList();
        if (neighbours.Count == 0 || neighbours.Exists(house.IsWaitingForPacks)) return;
        var packs = new[] { (InAppItemType.HealthPack, user.healthPacks), (InAppItemType.MoralePack, user.moralePacks),
            (InAppItemType.RestPack, user.recoveryPacks) };
        house.AskForPacks(neighbours[^1], packs.MaxBy(static pack => pack.Item2).Item1);
    }
}
