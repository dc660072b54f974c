using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>So do wins in cups.</summary>
internal sealed class CupLogin : ILoginStep
{
    public void Greet(Work work, ManagerAccount manager, LoginReply reply) => DailyBoard.Open(work, work.Get<ClubData>(manager.ClubId));
}
