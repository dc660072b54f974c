using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Squad;

/// <summary>Players have rested meanwhile.</summary>
internal sealed class SquadLogin : ILoginStep
{
    public int Order => 100;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply) =>
        Condition.Settle(work.Get<SquadData>(manager.ClubId), work.Now);
}
