using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Squad;

/// <summary>A club is known better when its manager is there every day.</summary>
internal sealed class FameOfVisits : IHearsOf<ManagerCame>
{
    public void Hear(Work work, ManagerCame happened) => Fame.Add(work, happened.Club, Balance.Squads.Fame.FameAddForManagerLogin);
}
