using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Finance;

/// <summary>A sponsor whose contract has ended goes.</summary>
internal sealed class PartnersLogin : ILoginStep
{
    public int Order => 30;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        var club = work.Get<ClubData>(manager.ClubId);
        if (club.SponsorshipEndDate <= work.Now) club.SponsorshipSigned = SponsorshipOption.None;
    }
}
