using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>Yesterday's presents don't count any more.</summary>
internal sealed class PresentsLogin : ILoginStep
{
    public int Order => 70;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply) => PresentsOfDay.Of(work, manager);
}
