using Quendrix.Model.Account;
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
        if (!club.JoinedAlliance || work.TryLook<SponsorBook>(club.AllianceID, out var book) && book.PaidUntil >= time.Date) return;
        if (Alliances.Find(work, club.AllianceID) is { } alliance) new SponsorDesk(work, alliance).Settle(work.Now);
    }
}
