using Quendrix.Model.Account;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Server.Data;
using Quendrix.Server.Fixtures;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Before the matches of the club's alliance league: clubs with the squads of their alliances.</summary>
internal sealed class LeaguePreviews : IPreviewsMatches
{
    public MatchPreviewData? Preview(Work work, Guid club, Guid match)
    {
        if (!work.Look<ClubData>(club).Competitives.TryGetValue(CompetitiveType.AllianceLeague, out var id)
            || AllianceLeague.Open(work, id) is not { } league || league.Find(match) is not { } teams
            || !work.TryLook<AllianceCampaign>(teams.HomeAlliance, out var home)
                || !work.TryLook<AllianceCampaign>(teams.AwayAlliance, out var away)) return null;
        var (meeting, table) = (teams.Matches.Find(known => known.ID == match)!, league.ShowAt(work.Now));
        return new MatchPreviewData
        {
            MatchID = match,
            MatchType = CompetitiveType.AllianceLeague,
            Time = meeting.Time,
            HomeClub = Describe(teams.HomeAlliance, home, meeting.HomeClub),
            AwayClub = Describe(teams.AwayAlliance, away, meeting.AwayClub),
        };

        MatchPreviewClubData Describe(Guid alliance, AllianceCampaign campaign, Guid side) => ClubPreview.Describe(
            work, side, campaign.Squad, table.GetRate(league.Alliances[alliance]), GetForm(table, league.Alliances[alliance])) with
        {
            AllianceName = league.Alliances[alliance].Name,
        };
    }

    /// <summary>Of all clubs that play for the alliance.</summary>
    private static List<MatchResult> GetForm(AllianceLeagueTableData table, AllianceInfoModel alliance) =>
    [
        .. table.CompletedMatch.Values.OrderBy(static match => match.TimeStamp)
            .Select(match => alliance.TeamInfo.ContainsKey(match.HomeClubID) ? match.HomeResult
                : alliance.TeamInfo.ContainsKey(match.AwayClubID) ? match.AwayResult : (MatchResult?)null)
            .OfType<MatchResult>(),
    ];
}
