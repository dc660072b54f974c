using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Wire;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>The alliance league of the week: taking part, and how it stands.</summary>
public sealed class LeagueActions : AllianceFeature
{
    /// <summary>Once it is drawn, the week is over for those who aren't in it.</summary>
    public AllianceLeagueStatusReply GetAllianceLeagueStatus()
    {
        var week = LeagueWeek.Of(Now);
        var league = Alliances.Of(Work, ClubId) is { } alliance && Work.TryGet<AllianceCampaign>(alliance.ID, out var campaign) ? campaign.League : Guid.Empty;
        var period = Club.JoinedAlliance ? week.GetPeriod(Now) : AllianceLeagueStatus.None;
        if (period > AllianceLeagueStatus.PaticipationPeriod && league == Guid.Empty) period = AllianceLeagueStatus.None;
        return new AllianceLeagueStatusReply(week.Describe(period), league);
    }

    /// <summary>Whoever plays there finds his matches added: see <see cref="LeagueInFixtures"/>.</summary>
    public AllianceFixtureReply GetMyAllianceLeagueFixture() => new([], AllianceLeagueStatus.None);

    public ServerReply ParticipateAllianceLeague(Guid allianceID, bool particepate)
    {
        var alliance = EnterAsLeader(allianceID);
        AllianceRule.Refuse(LeagueWeek.Of(Now).GetPeriod(Now) != AllianceLeagueStatus.PaticipationPeriod, "error_al_league_closed");
        AllianceRule.Refuse(particepate && alliance.Member.Count < Balance.AllianceRules.Teams, "not_enough_player_to_join");
        alliance.JoinedAllianceLeague = particepate;
        TellChange();
        return new ServerReply();
    }

    public AllianceLeagueInfoReply GetAllianceLeagueInfo(Guid allianceLeagueID) => new(Find(allianceLeagueID).Alliances);

    public AllianceLeagueTableReply GetAllianceLeagueTable(Guid allianceLeagueID) => new(Find(allianceLeagueID).ShowAt(Now));

    public AllianceLeagueMatchPreviewReply GetAllianceLeagueMatchPreview(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID)
    {
        var league = Find(allianceLeagueID);
        var teams = Find(league, homeAllianceID, awayAllianceID);
        var table = league.ShowAt(Now);
        return new(new AllianceLeagueMatchPreviewData
        {
            HomeAllianceID = teams.HomeAlliance,
            AwayAllianceID = teams.AwayAlliance,
            HomeAvgCA = GetStrength(teams.HomeAlliance),
            AwayAvgCA = GetStrength(teams.AwayAlliance),
            HomeAvgNRR = table.GetRate(league.Alliances[teams.HomeAlliance]),
            AwayAvgNRR = table.GetRate(league.Alliances[teams.AwayAlliance]),
            MatchStartTime = teams.FirstMatchTime,
        });
    }

    public AllianceLeagueDetailReply GetAllianceLeagueDetail(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID)
    {
        var league = Find(allianceLeagueID);
        var teams = league.Show(Find(league, homeAllianceID, awayAllianceID), Now);
        var ended = league.ShowAt(Now).CompletedMatch;
        return new(new AllianceLeagueDetailModel
        {
            HomeAllianceID = teams.HomeAlliance,
            AwayAllianceID = teams.AwayAlliance,
            MatchList = teams.Matches,
            MatchResult = teams.Matches.Where(match => ended.ContainsKey(match.ID)).ToDictionary(static match => match.ID, match => ended[match.ID]),
        });
    }

    public AllianceMatchDetailReply GetAllianceMatchDetail(Guid allianceLeagueID, Guid matchID)
    {
        AllianceRule.Refuse(!Find(allianceLeagueID).ShowAt(Now).CompletedMatch.TryGetValue(matchID, out var detail), "error_match_gone");
        return new(detail!);
    }

    /// <summary>Of the last round in which they met.</summary>
    private static AllianceLeagueMatchDataModel Find(AllianceLeague league, Guid home, Guid away)
    {
        var teams = league.TeamMatches.LastOrDefault(teams => teams.Pairing.Includes(home) && teams.Pairing.Includes(away));
        AllianceRule.Refuse(teams is null, "error_match_gone");
        return teams!;
    }

    private AllianceLeague Find(Guid league)
    {
        var found = AllianceLeague.Open(Work, league);
        AllianceRule.Refuse(found is null, "error_al_league_gone");
        return found!;
    }

    private float GetStrength(Guid alliance) =>
        Work.TryGet<AllianceCampaign>(alliance, out var campaign) ? campaign.Squad.AverageCAForLineup : 0;
}
