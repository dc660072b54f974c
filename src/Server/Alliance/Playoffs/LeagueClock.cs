using Quendrix.Model.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Moves the alliance league on before anybody looks, and lets a club know in which one it plays.</summary>
internal sealed class LeagueClock : IWorksOverTime
{
    public int Order => 10;

    public void Settle(Work work, Guid clubId, DateTime time)
    {
        new LeagueWeeks(work).Settle(time);
        var league = FindLeague(work, work.Look<ClubData>(clubId));
        if (league == work.Look<ClubData>(clubId).Competitives.GetValueOrDefault(CompetitiveType.AllianceLeague)) return;
        var competitives = work.Get<ClubData>(clubId).Competitives;
        if (league == Guid.Empty) competitives.Remove(CompetitiveType.AllianceLeague);
        else competitives[CompetitiveType.AllianceLeague] = league;
    }

    private static Guid FindLeague(Work work, ClubData club) =>
        club.JoinedAlliance && work.TryGet<AllianceCampaign>(club.AllianceID, out var campaign) ? campaign.League : Guid.Empty;
}
