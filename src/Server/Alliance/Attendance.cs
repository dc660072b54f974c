using Quendrix.Model.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Account;

namespace Quendrix.Server.Alliance;

/// <summary>Remembers on which days managers have come, for whoever comes most leads.</summary>
internal sealed class Attendance : IHearsOf<ManagerCame>
{
    private static readonly TimeSpan Remembered = TimeSpan.FromDays(28);

    public void Hear(Work work, ManagerCame happened)
    {
        var club = work.Look<ClubData>(happened.Club);
        if (!club.JoinedAlliance || !work.TryGet<AllianceBook>(club.AllianceID, out var book)) return;
        if (!book.Visits.TryGetValue(club.ID, out var days)) book.Visits[club.ID] = days = [];
        days.RemoveAll(day => day < work.Now - Remembered);
        days.Add(work.Now.Date);
    }
}
