using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Schedules, previews, live matches and reports.</summary>
partial class NetworkController
{
    public ServerCall<FixtureReply> GetFixture() => Ask<FixtureReply>("GetFixture", ("ClubID", OwnClub.ID));

    public ServerCall<FixtureReply> GetTutorialFixture() => Ask<FixtureReply>("GetTutorialFixture", ("ClubID", OwnClub.ID));

    public ServerCall<AllianceFixtureReply> GetMyAllianceLeagueFixture() =>
        Ask<AllianceFixtureReply>("GetMyAllianceLeagueFixture", ("ClubID", OwnClub.ID));

    public ServerCall<MatchDataReply> GetMatchData(IEnumerable<Guid> seasonMatchIDList, IEnumerable<Guid> allianceMatchIDList) =>
        Ask<MatchDataReply>("GetMatchData", ("SeasonLeagueID", CompetitionOf(CompetitiveType.League)), ("SeasonMatchIDList", seasonMatchIDList),
            ("AllianceLeagueID", CompetitionOf(CompetitiveType.AllianceLeague)), ("AllianceMatchIDList", allianceMatchIDList));

    public ServerCall<MatchConstraintReply> GetMatchContraint(Guid matchID) =>
        Ask<MatchConstraintReply>("GetMatchConstraint", ("MatchID", matchID), ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> ChangeMatchTime(Guid matchID, DateTime time, Guid competitiveID) =>
        Ask("ChangeMatchTime", ("MatchID", matchID), ("Time", time), ("CompetitiveID", competitiveID));

    public ServerCall<LeagueStandingReply> GetLeagueStanding(Guid leagueID) =>
        Ask<LeagueStandingReply>("GetLeagueStanding", ("leagueID", leagueID));

    public ServerCall<MatchPreviewReply> GetMatchPreview(Guid matchID, Guid competitiveID) =>
        Ask<MatchPreviewReply>("GetMatchPreview", ("MatchID", matchID), ("CompetitiveID", competitiveID));

    public ServerCall<HomePreviewReply> GetHomeData(Guid matchID, Guid competitiveID) =>
        Ask<HomePreviewReply>("GetHomePageMatchPreview", ("MatchID", matchID), ("CompetitiveID", competitiveID), ("ClubID", OwnClub.ID));

    public ServerCall<HomePreviewReply> GetTutorialHomeData(Guid matchID) =>
        Ask<HomePreviewReply>("GetTutorialHomePageMatchPreview", ("MatchID", matchID));

    public ServerCall<LiveMatchReply> GetMatchRecord(Guid matchID) => Ask<LiveMatchReply>("GetLiveMatchResult", ("MatchID", matchID));

    public ServerCall<LiveMatchReply> GetTutorialMatchRecord() => Ask<LiveMatchReply>("GetTutorialMatchResult");

    public ServerCall<MatchReportReply> GetMatchReport(Guid matchID, Guid clubID) =>
        Ask<MatchReportReply>("GetMatchReport", ("MatchID", matchID), ("ClubID", clubID));

    public ServerCall<ServerReply> ReadMatchReport(Guid matchID) => Ask("ReadMatchReport", ("MatchID", matchID));

    public ServerCall<ServerReply> ConfirmLiveMatch(bool isTutorialMatch) =>
        Ask("ConfirmLiveMatch", ("clubID", OwnClub.ID), ("squadID", LeagueSquadID), ("isTutorialMatch", isTutorialMatch));

    public ServerCall<ClubCompareReply> GetClubComparisonInfo(Guid club, Guid opponentClub) =>
        Ask<ClubCompareReply>("GetClubCompare", ("ClubID", club), ("OpponantClubID", opponentClub));
}
