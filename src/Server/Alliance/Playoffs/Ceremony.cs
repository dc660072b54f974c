using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// The league is over: cups and money for the alliances, prizes for their members, and hats for those who lent the best players.
/// </summary>
internal sealed class Ceremony(Work work, AllianceLeague league)
{
    public void Hold()
    {
        var table = league.ShowAt(new LeagueWeek(league.Monday).Ceremony);
        league.Places = [.. league.Finals.SelectMany(teams => Rank(teams, table))];
        foreach (var (i, id) in league.Places.Index())
            work.Attempt($"The prizes of alliance {id} in league {league.ID}", () => Award(id, place: i + 1));
        if (FindLender(league.Runs) is { } scorer) scorer.OrangeTrophyRewardRecieved++;
        if (FindLender(league.Wickets) is { } bowler) bowler.PurpleTrophyRewardRecieved++;
    }

    private void Award(Guid id, int place)
    {
        if (work.TryGet<AllianceData>(id, out var alliance)) new Prizes(work, new LeagueWeek(league.Monday)).Give(alliance, place);
    }

    private Guid[] Rank(AllianceLeagueMatchDataModel teams, AllianceLeagueTableData table) =>
        AllianceScore.Of(teams, table, league.Alliances).IsHomeWinner ? [teams.HomeAlliance, teams.AwayAlliance] : [teams.AwayAlliance, teams.HomeAlliance];

    /// <summary>The member who has lent the best player, if he is still there.</summary>
    private AllianceMemberData? FindLender(Dictionary<Guid, int> figures)
    {
        var best = figures.OrderByDescending(static figure => figure.Value).Select(static figure => figure.Key).FirstOrDefault();
        foreach (var id in league.Alliances.Keys)
        {
            if (work.TryGet<AllianceCampaign>(id, out var campaign) && campaign.Lenders.TryGetValue(best, out var club))
                return work.TryGet<AllianceData>(id, out var alliance) ? alliance.GetMemberData(club) : null;
        }
        return null;
    }
}
