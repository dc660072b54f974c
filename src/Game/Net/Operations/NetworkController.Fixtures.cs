using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>Schedules, previews, live matches and reports.</summary>
partial class NetworkController
{
    public ServerCall GetFixture() => Ask("GetFixture", ("ClubID", OwnClub.ID));

    public ServerCall GetTutorialFixture() => Ask("GetTutorialFixture", ("ClubID", OwnClub.ID));

    public ServerCall GetMyAllianceLeagueFixture() => Ask("GetMyAllianceLeagueFixture", ("ClubID", OwnClub.ID));

    public ServerCall GetMatchData(IEnumerable<Guid> seasonMatchIDList, IEnumerable<Guid> allianceMatchIDList) =>
        Ask("GetMatchData", ("SeasonLeagueID", CompetitionOf(CompetitiveType.League)), ("SeasonMatchIDList", seasonMatchIDList),
            ("AllianceLeagueID", CompetitionOf(CompetitiveType.AllianceLeague)), ("AllianceMatchIDList", allianceMatchIDList));

    public ServerCall GetMatchContraint(Guid matchID) => Ask("GetMatchConstraint", ("MatchID", matchID), ("ClubID", OwnClub.ID));

    public ServerCall ChangeMatchTime(Guid matchID, DateTime time, Guid competitiveID) =>
        Ask("ChangeMatchTime", ("MatchID", matchID), ("Time", time), ("CompetitiveID", competitiveID));

    public ServerCall GetLeagueStanding(Guid leagueID) => Ask("GetLeagueStanding", ("leagueID", leagueID));

    public ServerCall GetMatchPreview(Guid matchID, Guid competitiveID) =>
        Ask("GetMatchPreview", ("MatchID", matchID), ("CompetitiveID", competitiveID));

    public ServerCall GetHomeData(Guid matchID, Guid competitiveID) =>
        Ask("GetHomePageMatchPreview", ("MatchID", matchID), ("CompetitiveID", competitiveID), ("ClubID", OwnClub.ID));

    public ServerCall GetTutorialHomeData(Guid matchID) => Ask("GetTutorialHomePageMatchPreview", ("MatchID", matchID));

    public ServerCall GetMatchRecord(Guid matchID) => Ask("GetLiveMatchResult", ("MatchID", matchID));

    public ServerCall GetTutorialMatchRecord() => Ask("GetTutorialMatchResult");

    public ServerCall GetMatchReport(Guid matchID, Guid clubID) =>
        Ask("GetMatchReport", ("MatchID", matchID), ("ClubID", clubID));

    public ServerCall ConfirmLiveMatch(bool isTutorialMatch) =>
        Ask("ConfirmLiveMatch", ("clubID", OwnClub.ID), ("squadID", LeagueSquadID), ("isTutorialMatch", isTutorialMatch));

    public ServerCall GetClubComparisonInfo(Guid club, Guid opponentClub) =>
        Ask("GetClubCompare", ("ClubID", club), ("OpponantClubID", opponentClub));
}
