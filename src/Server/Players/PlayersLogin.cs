using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Players;

/// <summary>Who is on offer, and who can be sold again. A promotion that has ended stays until the agency has told of it.</summary>
internal sealed class PlayersLogin : ILoginStep
{
    public int Order => 50;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        var club = work.Get<ClubData>(manager.ClubId);
        Signings.Settle(work.Get<SquadData>(manager.ClubId), work.Now);
        reply.SpecialTransferPlayers = PremiumPool.Get(work, club);
    }
}
