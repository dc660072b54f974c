using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>What members do for each other: money for the fund, and packs for whoever lacks some.</summary>
public sealed class SharingActions : AllianceFeature
{
    /// <param name="fund">In thousands.</param>
    public AlliancePageReply DonateFund(Guid allianceID, int fund)
    {
        var alliance = Enter(allianceID);
        AllianceRule.Refuse(fund < 1, "error_alliance_donation");
        AllianceRule.Refuse(fund > int.MaxValue / 4 - alliance.Fund, "error_alliance_donation");
        Purse.Pay(Expense.AllianceDonation, new Goods { Cash = fund });
        var house = HouseOf(alliance);
        AllianceRule.Refuse(!house.TryCountNewcomer(ClubId, fund), "error_alliance_newcomer");
        house.Donate(ClubId, fund);
        return Show(alliance);
    }

    public ItemRequestListReply GetItemRequestList(Guid allianceID) => new(HouseOf(Enter(allianceID)).Book.Requests);

    /// <summary>What one member has asked for, if he has.</summary>
    public ItemRequestListReply GetItemRequest(Guid allianceID, Guid memberID) =>
        new(HouseOf(Enter(allianceID)).Book.Requests.Where(request => request.Key == memberID).ToDictionary());

    public ItemRequestReply RequestItem(Guid allianceID, InAppItemType itemType)
    {
        var house = HouseOf(Enter(allianceID));
        Refusal.If(itemType is not (InAppItemType.HealthPack or InAppItemType.MoralePack or InAppItemType.RestPack), "Members only give packs.");
        if (house.HasAskedForPacks(ClubId))
            throw new Refusal("error_alliance_asked", new { ItemRequestSuccess = AllianceError.AlreadyRequestedItem });
        house.AskForPacks(ClubId, itemType);
        return new ItemRequestReply(AllianceError.Success, house.Book.Requests);
    }

    /// <summary>One pack at a time, so that many can help.</summary>
    public ItemGivenReply GiveItem(Guid allianceID, Guid giveToMemberID)
    {
        var alliance = Enter(allianceID);
        var house = HouseOf(alliance);
        Refuse(house.CountGiven(ClubId) >= Balance.AllianceRules.GiftsPerDay, AllianceError.ExceedGiveItemPerDayLimit, "error_alliance_gifts");
        Refuse(giveToMemberID == ClubId || !house.IsWaitingForPacks(giveToMemberID), AllianceError.UndefinedError, "error_alliance_request_over");
        house.Give(ClubId, giveToMemberID);
        var thanks = Neighbours.Includes(Work, giveToMemberID) ? Work.Look<ClubData>(giveToMemberID).ManagerName : null;
        return new ItemGivenReply(AllianceError.Success, alliance.Member[ClubId].Favour, house.Book.Requests, thanks);
    }

    private static void Refuse(bool wrong, AllianceError code, string error)
    {
        if (wrong) throw new Refusal(error, new { GiveItemSuccess = code });
    }
}
