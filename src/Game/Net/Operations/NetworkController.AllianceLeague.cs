using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The league between alliances and the squad that an alliance sends.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> SetParticepateAllianceLeague(Guid allianceID, bool participate) =>
        Ask("ParticipateAllianceLeague", ("AllianceID", allianceID), ("Particepate", participate));

    public ServerCall<ServerReply> GetAllianceLeagueInfos(Guid allianceLeagueID) =>
        Ask("GetAllianceLeagueInfo", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall<AllianceLeagueStatusReply> GetAllianceLeagueStatus() => Ask<AllianceLeagueStatusReply>("GetAllianceLeagueStatus", ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> GetAllianceLeagueTable(Guid allianceLeagueID) =>
        Ask("GetAllianceLeagueTable", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall<ServerReply> GetAllianceLeagueDetail(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID, bool isMorningMatch) =>
        Ask("GetAllianceLeagueDetail", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID), ("MorningMatch", isMorningMatch));

    public ServerCall<ServerReply> GetAllianceMatchDetail(Guid allianceLeagueID, Guid matchID) =>
        Ask("GetAllianceMatchDetail", ("AllianceLeagueID", allianceLeagueID), ("MatchID", matchID));

    public ServerCall<ServerReply> GetAllianceLeagueMatchPreview(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID) =>
        Ask("GetAllianceLeagueMatchPreview", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID));

    public ServerCall<ServerReply> ClaimAllianceLeagueReward(Guid allianceID) => AskAlliance("ClaimAllianceLeagueReward", allianceID);

    public ServerCall<ServerReply> ClaimOrangeTrophy(Guid allianceID) => AskAlliance("ClaimOrangeTrophy", allianceID);

    public ServerCall<ServerReply> ClaimPurpleTrophy(Guid allianceID) => AskAlliance("ClaimPurpleTrophy", allianceID);

    public ServerCall<ServerReply> GetAllianceSquadData(Guid clubID) => Ask("GetAllianceSquad", ("ClubID", clubID));

    public ServerCall<ServerReply> UpdateAllianceSquadData(IEnumerable<UnitLineUp> formation, IReadOnlyDictionary<string, List<Guid>> subSquad,
        IReadOnlyDictionary<Guid, string> tactics) =>
        Ask("UpdateAllianceSquad", ("ClubID", OwnClub.ID), ("Formation", formation), ("SubSquad", subSquad),
            ("Tactics", tactics));

    public ServerCall<ServerReply> GetAllianceLeaguePlayerViewData(Guid playerID, Guid clubID, int leagueLevel) =>
        Ask("GetAllianceLeaguePlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", leagueLevel));

    public ServerCall<ServerReply> AddPlayerToAllianceSquad(Guid clubID, Guid playerID) =>
        Ask("AddPlayerToAllianceSquad", ("ClubID", clubID), ("PlayerToAdd", playerID));
}
