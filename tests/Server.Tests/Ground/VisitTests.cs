using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Ground;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Ground;

public sealed class VisitTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_plan_helps_a_friend_and_both_have_something_of_it()
    {
        using var ada = await Site.Open(server);
        var friend = await FindBuilder(ada);
        var before = await Visit(ada, friend);
        Assert.Equal("error_plan_no_friend", await ada.Client.Fail("UseConstructionPlan", new { FriendClubId = friend }));

        await ada.Change((_, club) => club.FriendList.Add(friend));
        var after = await ada.Ask<FriendGroundData>("UseConstructionPlan", new { FriendClubId = friend });
        Assert.Equal((true, before.FacilityUpgradeDoneDate.AddMinutes(-30), 2), (after.Success, after.FacilityUpgradeDoneDate, after.ConstructionPlanTicket));
        Assert.Equal(ada.User.recoveryPacks + 3, (int)after.CurrentInAppItem!.Value.RecoveryPacks!);
        Assert.Equal("error_plan_cooldown", await ada.Client.Fail("UseConstructionPlan", new { FriendClubId = friend }));
        Assert.Equal(2, (await Visit(ada, friend)).ConstructionPlanTicket);

        Assert.Equal(3, (await ada.Ask<PlanReply>("WatchAdsForConstructionPlan")).ConstructionPlanTicket);
        await ada.Change((user, _) => user.ConstructionPlanTicket = 0);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(3, (await Visit(ada, friend)).ConstructionPlanTicket);
    }

    [Fact]
    public async Task Another_manager_learns_of_the_plan_with_his_next_answer_and_once()
    {
        using var ada = await Site.Open(server);
        using var bo = await server.Register("other", "Bo");
        server.Change(work => work.Get<ClubData>(ada.Club.ID).FriendList.Add(bo.Login.ClubData.ID));
        await bo.Ask("UpgradeFacility", new { FacilityType = FacilityType.Stadium });
        var helped = await ada.Ask<FriendGroundData>("UseConstructionPlan", new { FriendClubId = bo.Login.ClubData.ID });

        var answer = await bo.Ask("GetLeaderboard");
        Assert.Equal(helped.FacilityUpgradeDoneDate, answer["ClubData"]!["FacilityUpgradeDoneDate"]!.ToObject<DateTime>());
        Assert.Null((await bo.Ask("GetLeaderboard"))["ClubData"]);
    }

    [Fact]
    public async Task A_plan_that_comes_too_late_stays()
    {
        using var ada = await Site.Open(server);
        using var bo = await server.Register("other", "Bo");
        await ada.Change((_, club) => club.FriendList.Add(bo.Login.ClubData.ID));
        var late = await ada.Ask<FriendGroundData>("UseConstructionPlan", new { FriendClubId = bo.Login.ClubData.ID });
        Assert.Equal((false, 3), (late.Success, late.ConstructionPlanTicket));
    }

    /// <summary>Looked at every day or once in two months, a ground has grown the same way.</summary>
    [Fact]
    public async Task The_computers_clubs_build_most_of_the_time()
    {
        using var client = await server.Register();
        var (building, looks, differences) = server.Read(work =>
        {
            var (building, looks, differences) = (0, 0, 0);
            foreach (var neighbour in Neighbours.Of(work).Take(40))
            {
                var (daily, late) = (work.Get<NeighbourGround>(neighbour.Club), new NeighbourGrounds().Make(work, neighbour.Club)!);
                var start = daily.Levels.Values.Sum();
                for (var day = 1; day <= 60; day++, looks++)
                {
                    daily.Settle(neighbour, work.Now.AddDays(day));
                    if (daily.Building != FacilityType.None) building++;
                    Assert.All(daily.Levels.Values, level => Assert.InRange(level, 1, daily.Highest));
                }
                late.Settle(neighbour, work.Now.AddDays(60));
                if (late.Done != daily.Done || !late.Levels.SequenceEqual(daily.Levels)) differences++;
            }
            return (building, looks, differences);
        });
        Assert.Equal(0, differences);
        Assert.InRange(building, looks * 0.6, looks * 0.95);
    }

    public void Dispose() => server.Dispose();

    private static Task<FriendGroundData> Visit(Site site, Guid club) =>
        site.Ask<FriendGroundData>("GetFriendHomeGround", new { FriendClubId = club });

    private async Task<Guid> FindBuilder(Site site)
    {
        var clubs = server.Read(static work => Neighbours.Of(work).Take(10).Select(static neighbour => neighbour.Club).ToList());
        await site.Enter();
        foreach (var club in clubs)
        {
            var ground = await Visit(site, club);
            if (ground.CurrentFacilityUpgrade != FacilityType.None && ground.FacilityUpgradeDoneDate > site.Login.ServerTime.AddHours(1))
                return club;
        }
        throw new InvalidOperationException("Nobody builds.");
    }
}
