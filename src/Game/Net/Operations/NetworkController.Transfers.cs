using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Net;

/// <summary>The transfer market, scouting and the agency.</summary>
partial class NetworkController
{
    public ServerCall<TransferListReply> GetTransferPlayers() =>
        Ask<TransferListReply>("GetTransferPlayer", ("leagueID", CompetitionOf(CompetitiveType.League)));

    public ServerCall<PurchaseReply> BuyTransferPlayer(Guid playerID) =>
        Ask<PurchaseReply>("BuyTransferPlayer", ("leagueID", CompetitionOf(CompetitiveType.League)), ("playerID", playerID), ("clubID", OwnClub.ID));

    public ServerCall<TutorialPurchaseReply> BuyTutorialTransferPlayer() =>
        Ask<TutorialPurchaseReply>("BuyTutorialTransferPlayer", ("clubID", OwnClub.ID));

    public ServerCall<PlayerViewReply> GetTransferPlayerViewData(Guid playerID, bool isPremium) =>
        Ask<PlayerViewReply>("GetTransferPlayerView", ("playerID", playerID), ("leagueID", CompetitionOf(CompetitiveType.League)),
            ("clubID", OwnClub.ID), ("isPremium", isPremium));

    public ServerCall<PlayerViewReply> GetPlayerViewData(Guid playerID, Guid clubID) =>
        Ask<PlayerViewReply>("GetPlayerView", ("playerID", playerID), ("clubID", clubID), ("leagueLevel", OwnClub.ClubLevel));

    public ServerCall<SpecialTransferReply> GetSpecialTransferPlayers() =>
        Ask<SpecialTransferReply>("GetSpecialTransferPlayer", ("clubID", OwnClub.ID));

    public ServerCall<PremiumPurchaseReply> BuySpecialTransferPlayer(Guid playerID) =>
        Ask<PremiumPurchaseReply>("BuySpecialTransferPlayer", ("clubID", OwnClub.ID), ("playerID", playerID));

    public ServerCall<SpecialTransferReply> RegenerateSpecialTransferPlayer(bool isRefreshByGoldbars) =>
        Ask<SpecialTransferReply>("RegenerateSpecialTransferPlayer", ("clubID", OwnClub.ID), ("refreshByToken", isRefreshByGoldbars));

    public ServerCall<PromotionReply> RegisterPromoter(IEnumerable<Guid> players) =>
        Ask<PromotionReply>("RegisterPromoter", ("ClubID", OwnClub.ID), ("PlayerID", players));

    public ServerCall<PromotionReply> UnregisterPromoter() => Ask<PromotionReply>("UnRegisterPromoter", ("ClubID", OwnClub.ID));

    public ServerCall<PromoterSlotsReply> GetAvailablePromoterSlot() => Ask<PromoterSlotsReply>("GetAvailableSlot");

    public ServerCall<PromoterCostReply> GetRegisterPromoterCost(IEnumerable<Guid> players) =>
        Ask<PromoterCostReply>("GetRegisterCost", ("ClubID", OwnClub.ID), ("Players", players));

    public ServerCall<PromotionReply> GetPromoterData() => Ask<PromotionReply>("GetPromoterData");
}
