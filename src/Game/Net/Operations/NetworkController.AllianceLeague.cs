using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The league between alliances and the squad that an alliance sends.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> SetParticepateAllianceLeague(Guid allianceID, bool participate) =>
        Ask("ParticipateAllianceLeague", ("AllianceID", allianceID), ("Particepate", participate));

    public ServerCall<AllianceLeagueInfoReply> GetAllianceLeagueInfos(Guid allianceLeagueID) =>
        Ask<AllianceLeagueInfoReply>("GetAllianceLeagueInfo", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall<AllianceLeagueStatusReply> GetAllianceLeagueStatus() =>
        Ask<AllianceLeagueStatusReply>("GetAllianceLeagueStatus", ("ClubID", OwnClub.ID));

    public ServerCall<AllianceLeagueTableReply> GetAllianceLeagueTable(Guid allianceLeagueID) =>
        Ask<AllianceLeagueTableReply>("GetAllianceLeagueTable", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall<AllianceLeagueDetailReply> GetAllianceLeagueDetail(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID,
        bool isMorningMatch) =>
        Ask<AllianceLeagueDetailReply>("GetAllianceLeagueDetail", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID), ("MorningMatch", isMorningMatch));

    public ServerCall<AllianceMatchDetailReply> GetAllianceMatchDetail(Guid allianceLeagueID, Guid matchID) =>
        Ask<AllianceMatchDetailReply>("GetAllianceMatchDetail", ("AllianceLeagueID", allianceLeagueID), ("MatchID", matchID));

    public ServerCall<AllianceLeagueMatchPreviewReply> GetAllianceLeagueMatchPreview(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID) =>
        Ask<AllianceLeagueMatchPreviewReply>("GetAllianceLeagueMatchPreview", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID));

    public ServerCall<ServerReply> ClaimAllianceLeagueReward(Guid allianceID) => AskAlliance("ClaimAllianceLeagueReward", allianceID);

    public ServerCall<ServerReply> ClaimOrangeTrophy(Guid allianceID) => AskAlliance("ClaimOrangeTrophy", allianceID);

    public ServerCall<ServerReply> ClaimPurpleTrophy(Guid allianceID) => AskAlliance("ClaimPurpleTrophy", allianceID);

    public ServerCall<AllianceSquadReply> GetAllianceSquadData(Guid clubID) =>
        Ask<AllianceSquadReply>("GetAllianceSquad", ("ClubID", clubID));

    public ServerCall<AllianceSquadReply> UpdateAllianceSquadData(IEnumerable<UnitLineUp> formation, IReadOnlyDictionary<string, List<Guid>> subSquad,
        IReadOnlyDictionary<Guid, string> tactics, int revision) =>
        Ask<AllianceSquadReply>("UpdateAllianceSquad", ("ClubID", OwnClub.ID), ("Formation", formation), ("SubSquad", subSquad),
            ("Tactics", tactics), ("Revision", revision));

    public ServerCall<PlayerViewReply> GetAllianceLeaguePlayerViewData(Guid playerID, Guid clubID) =>
        Ask<PlayerViewReply>("GetAllianceLeaguePlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", OwnClub.ClubLevel));

    public ServerCall<AllianceSquadReply> AddPlayerToAllianceSquad(Guid clubID, Guid playerID) =>
        Ask<AllianceSquadReply>("AddPlayerToAllianceSquad", ("ClubID", clubID), ("PlayerToAdd", playerID));
}
