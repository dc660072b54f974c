using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// The leagues that the computer's alliances play among themselves aren't for managers. An alliance that takes one in waits for
/// the next draw.
/// </summary>
internal sealed class LateEntry : IHearsOf<MemberJoined>
{
    public void Hear(Work work, MemberJoined happened)
    {
        if (work.ManagerOf(happened.Club) is null || LeagueWeek.Of(happened.Time).GetPeriod(happened.Time) == AllianceLeagueStatus.PaticipationPeriod) return;
        var isDrawn = work.TryLook<AllianceCampaign>(happened.Alliance, out var campaign) && campaign.League != Guid.Empty;
        if (!isDrawn) work.Get<AllianceData>(happened.Alliance).JoinedAllianceLeague = false;
    }
}
