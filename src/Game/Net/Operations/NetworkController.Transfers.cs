using Quendrix.Model.Players;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The transfer market, scouting and the agency.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> GetTransferPlayers(Guid leagueID) => Ask("GetTransferPlayer", ("leagueID", leagueID));

    public ServerCall<ServerReply> GetTutorialTransferPlayers() => Ask("GetTutorialTransferPlayer");

    public ServerCall<ServerReply> BuyTransferPlayer(Guid leagueID, Guid playerID, Guid clubID) =>
        Ask("BuyTransferPlayer", ("leagueID", leagueID), ("playerID", playerID), ("clubID", clubID));

    public ServerCall<ServerReply> BuyTutorialTransferPlayer(Guid playerID, Guid clubID) =>
        Ask("BuyTutorialTransferPlayer", ("playerID", playerID), ("clubID", clubID));

    public ServerCall<ServerReply> GetTransferPlayerViewData(Guid playerID, Guid leagueID, bool isPremium) =>
        Ask("GetTransferPlayerView", ("playerID", playerID), ("leagueID", leagueID), ("clubID", OwnClub.ID),
            ("isPremium", isPremium));

    public ServerCall<ServerReply> GetTutorialTransferPlayerViewData() => Ask("GetTutorialTransferPlayerView");

    public ServerCall<ServerReply> GetPlayerViewData(Guid playerID, Guid clubID, int leagueLevel) =>
        Ask("GetPlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", leagueLevel));

    public ServerCall<SpecialTransferReply> GetSpecialTransferPlayers() => Ask<SpecialTransferReply>("GetSpecialTransferPlayer", ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> BuySpecialTransferPlayer(Guid playerID) =>
        Ask("BuySpecialTransferPlayer", ("clubID", OwnClub.ID), ("playerID", playerID));

    public ServerCall<ServerReply> RegenerateSpecialTransferPlayer(bool isRefreshByGoldbars) =>
        Ask("RegenerateSpecialTransferPlayer", ("clubID", OwnClub.ID), ("refreshByToken", isRefreshByGoldbars));

    public ServerCall<ServerReply> RegisterPromoter(IEnumerable<Guid> players) =>
        Ask("RegisterPromoter", ("ClubID", OwnClub.ID), ("PlayerID", players));

    public ServerCall<ServerReply> UnregisterPromoter() => Ask("UnRegisterPromoter", ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> GetPromoterData() => Ask("GetPromoterData");

    public ServerCall<ServerReply> GetAvailablePromoterSlot() => Ask("GetAvailableSlot");

    public ServerCall<ServerReply> GetRegisterPromoterCost(IEnumerable<Guid> players) =>
        Ask("GetRegisterCost", ("ClubID", OwnClub.ID), ("Players", players));
}
