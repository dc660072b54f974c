using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Ground;

/// <summary>Other clubs' grounds. Friends can help to build there.</summary>
public sealed class VisitActions : Feature
{
    private static FriendConfig Rules => Balance.Rewards.Friends;

    public FriendGroundData GetFriendHomeGround(Guid friendClubId)
    {
        BuildingDay.Open(Work, Account);
        return Show(friendClubId);
    }

    /// <summary>
    /// Takes one plan, and brings the helper something too. Whoever comes after the builders have finished keeps his plan.
    /// </summary>
    public FriendGroundData UseConstructionPlan(Guid friendClubId)
    {
        BuildingDay.Open(Work, Account);
        Refusal.If(!Club.FriendList.Contains(friendClubId), "error_plan_no_friend");
        var ground = Show(friendClubId);
        if (ground.CurrentFacilityUpgrade == FacilityType.None) return ground with { Success = false };
        Refusal.If(ground.ConstructionCoolDownStartTime.AddHours(Rules.FriendConstructionCoolDown) > Now, "error_plan_cooldown");
        Refusal.If(User.ConstructionPlanTicket < 1, "error_no_plans");

        Purse.Pay(Expense.Ground, new Goods { ConstructionPlans = 1 });
        Shorten(friendClubId, TimeSpan.FromMinutes(Rules.FriendConstructionDeductTime));
        User.FriendsConstructionCoolDownStartTime[friendClubId] = Now;
        Purse.Receive(Income.Gift, new Goods { RestPacks = Rules.FriendConstructionRestPackReward });
        Work.Tell(new FriendHelped(ClubId, friendClubId));
        return Show(friendClubId);
    }

    public PlanReply WatchAdsForConstructionPlan()
    {
        BuildingDay.Open(Work, Account);
        TakeVideoOfDay();
        Purse.Receive(Income.Gift, new Goods { ConstructionPlans = 1 });
        return new PlanReply(User.ConstructionPlanTicket);
    }

    private FriendGroundData Show(Guid clubId)
    {
        if (!Work.TryGet<ClubData>(clubId, out var club)) throw new Refusal("There is no such club.");
        if (FindNeighbour(clubId) is { } ground) return Describe(ground.Levels, ground.Building, ground.Done, ground.Helped);

        GetMatches(clubId);
        new Builders().Settle(Work, clubId, Now);
        return Describe(club.Ground, club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate, club.ConstructionCoolDownStartTime);

        FriendGroundData Describe(Dictionary<FacilityType, int> levels, FacilityType building, DateTime done, DateTime helped) =>
            new(levels, building, done, helped, club.StadiumName, User.ConstructionPlanTicket, club.GetActiveJerseyData()) { ClubName = club.Name };
    }

    private void Shorten(Guid clubId, TimeSpan time)
    {
        if (FindNeighbour(clubId) is { } ground)
        {
            (ground.Done, ground.Helped) = (ground.Done - time, Now);
            return;
        }
        var club = Work.Get<ClubData>(clubId);
        (club.FacilityUpgradeDoneDate, club.ConstructionCoolDownStartTime) = (club.FacilityUpgradeDoneDate - time, Now);
    }

    /// <summary>Null for the club of a manager.</summary>
    private NeighbourGround? FindNeighbour(Guid clubId)
    {
        if (Neighbours.Find(Work, clubId) is not { } neighbour) return null;
        var ground = Work.Get<NeighbourGround>(clubId);
        ground.Settle(neighbour, Now);
        return ground;
    }
}
