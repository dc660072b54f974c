using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>The transfer market, scouting and the agency.</summary>
partial class NetworkController
{
    public ServerCall GetTransferPlayers(Guid leagueID) => Ask("GetTransferPlayer", ("leagueID", leagueID));

    public ServerCall GetTutorialTransferPlayers() => Ask("GetTutorialTransferPlayer");

    public ServerCall BuyTransferPlayer(Guid leagueID, Guid playerID, Guid clubID) =>
        Ask("BuyTransferPlayer", ("leagueID", leagueID), ("playerID", playerID), ("clubID", clubID));

    public ServerCall BuyTutorialTransferPlayer(Guid playerID, Guid clubID) =>
        Ask("BuyTutorialTransferPlayer", ("playerID", playerID), ("clubID", clubID));

    public ServerCall GetTransferPlayerViewData(Guid playerID, Guid leagueID, bool isPremium) =>
        Ask("GetTransferPlayerView", ("playerID", playerID), ("leagueID", leagueID), ("clubID", OwnClub.ID),
            ("isPremium", isPremium));

    public ServerCall GetTutorialTransferPlayerViewData() => Ask("GetTutorialTransferPlayerView");

    public ServerCall GetPlayerViewData(Guid playerID, Guid clubID, int leagueLevel) =>
        Ask("GetPlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", leagueLevel));

    public ServerCall GetSpecialTransferPlayers() => Ask("GetSpecialTransferPlayer", ("clubID", OwnClub.ID));

    public ServerCall BuySpecialTransferPlayer(Guid playerID) =>
        Ask("BuySpecialTransferPlayer", ("clubID", OwnClub.ID), ("playerID", playerID));

    public ServerCall RegenerateSpecialTransferPlayer(bool isRefreshByGoldbars) =>
        Ask("RegenerateSpecialTransferPlayer", ("clubID", OwnClub.ID), ("refreshByToken", isRefreshByGoldbars));

    public ServerCall RegisterPromoter(IEnumerable<Guid> players) =>
        Ask("RegisterPromoter", ("ClubID", OwnClub.ID), ("PlayerID", players));

    public ServerCall UnregisterPromoter() => Ask("UnRegisterPromoter", ("ClubID", OwnClub.ID));

    public ServerCall GetPromoterData() => Ask("GetPromoterData");

    public ServerCall GetAvailablePromoterSlot() => Ask("GetAvailableSlot");

    public ServerCall GetRegisterPromoterCost(IEnumerable<Guid> players) =>
        Ask("GetRegisterCost", ("ClubID", OwnClub.ID), ("Players", players));
}
