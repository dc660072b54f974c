using Quendrix.Model.Account;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Net;

/// <summary>The league between alliances and the squad that an alliance sends.</summary>
partial class NetworkController
{
    public ServerCall SetParticepateAllianceLeague(Guid allianceID, bool participate) =>
        Ask("ParticipateAllianceLeague", ("AllianceID", allianceID), ("Particepate", participate));

    public ServerCall GetAllianceLeagueInfos(Guid allianceLeagueID) =>
        Ask("GetAllianceLeagueInfo", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall GetAllianceLeagueStatus() => Ask("GetAllianceLeagueStatus", ("ClubID", OwnClub.ID));

    public ServerCall GetAllianceLeagueTable(Guid allianceLeagueID) =>
        Ask("GetAllianceLeagueTable", ("AllianceLeagueID", allianceLeagueID));

    public ServerCall GetAllianceLeagueDetail(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID, bool isMorningMatch) =>
        Ask("GetAllianceLeagueDetail", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID), ("MorningMatch", isMorningMatch));

    public ServerCall GetAllianceMatchDetail(Guid allianceLeagueID, Guid matchID) =>
        Ask("GetAllianceMatchDetail", ("AllianceLeagueID", allianceLeagueID), ("MatchID", matchID));

    public ServerCall GetAllianceLeagueMatchPreview(Guid allianceLeagueID, Guid homeAllianceID, Guid awayAllianceID) =>
        Ask("GetAllianceLeagueMatchPreview", ("AllianceLeagueID", allianceLeagueID), ("HomeAllianceID", homeAllianceID),
            ("AwayAllianceID", awayAllianceID));

    public ServerCall ClaimAllianceLeagueReward(Guid allianceID) => AskAlliance("ClaimAllianceLeagueReward", allianceID);

    public ServerCall ClaimOrangeTrophy(Guid allianceID) => AskAlliance("ClaimOrangeTrophy", allianceID);

    public ServerCall ClaimPurpleTrophy(Guid allianceID) => AskAlliance("ClaimPurpleTrophy", allianceID);

    public ServerCall GetAllianceSquadData(Guid clubID) => Ask("GetAllianceSquad", ("ClubID", clubID));

    public ServerCall UpdateAllianceSquadData(IEnumerable<UnitLineUp> formation, IReadOnlyDictionary<string, List<Guid>> subSquad,
        IReadOnlyDictionary<Guid, string> tactics) =>
        Ask("UpdateAllianceSquad", ("ClubID", OwnClub.ID), ("Formation", formation), ("SubSquad", subSquad),
            ("Tactics", tactics));

    public ServerCall GetAllianceLeaguePlayerViewData(Guid playerID, Guid clubID, int leagueLevel) =>
        Ask("GetAllianceLeaguePlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", leagueLevel));

    public ServerCall AddPlayerToAllianceSquad(Guid clubID, Guid playerID) =>
        Ask("AddPlayerToAllianceSquad", ("ClubID", clubID), ("PlayerToAdd", playerID));
}
