using Quendrix.Model.Account;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Players;

/// <summary>Who is on offer. A promotion that has ended stays until the agency has told of it.</summary>
internal sealed class PlayersLogin : ILoginStep
{
    public int Order => 50;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        var club = work.Get<ClubData>(manager.ClubId);
        reply.SpecialTransferPlayers = PremiumPool.Get(work, club);
    }
}
