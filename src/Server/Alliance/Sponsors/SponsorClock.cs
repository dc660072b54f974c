using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>Midnights pass for the sponsors of a club's alliance.</summary>
internal sealed class SponsorClock : IWorksOverTime
{
    public int Order => 20;

    public void Settle(Work work, Guid clubId, DateTime time)
    {
        var club = work.Look<ClubData>(clubId);
        if (!club.JoinedAlliance || !work.TryGet<AllianceData>(club.AllianceID, out var alliance)) return;
        if (work.TryGet<SponsorBook>(alliance.ID, out var book) && book.PaidUntil >= time.Date) return;
        new SponsorDesk(work, alliance).Settle(time);
    }
}
