using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Social;
using Quendrix.Server.Alliance;
using Quendrix.Server.Chat;
using Quendrix.Server.Training;

namespace Quendrix.Server.Tests.Alliance;

/// <summary>Sponsors and assignments of an alliance whose captain is a manager.</summary>
public sealed class AllianceWorkTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Sponsors_are_paid_by_the_day_give_in_turn_and_leave_when_the_fund_is_empty()
    {
        using var ada = await server.Register();
        var alliance = await Lead(ada, fund: 250);
        var (laundry, bank) = ("Lantern Laundry", "Three Bridges Bank");
        Assert.Equal("error_al_sponsor_level", await ada.Fail("SignAllianceSponsor", new { AllianceID = alliance, SponsorDescription = bank }));
        Assert.Equal("sponsor_unavailable", await ada.Fail("SignAllianceSponsor", new { AllianceID = alliance, SponsorDescription = "Nobody" }));
        await ada.Ask("SignAllianceSponsor", new { AllianceID = alliance, SponsorDescription = laundry });
        Assert.Equal("error_reward_claimed", await ada.Fail("ClaimAllianceSponsorReward", new { AllianceID = alliance }));

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(3, (await Look(ada, alliance)).Rewards["RestPacks"]);
        await ada.Ask("ClaimAllianceSponsorReward", new { AllianceID = alliance });
        Assert.Equal("error_reward_claimed", await ada.Fail("ClaimAllianceSponsorReward", new { AllianceID = alliance }));
        // Without others, who would donate, it is just enough, then just too little.
        StayAlone(alliance, ada);
        server.Change(work => work.Get<AllianceData>(alliance).Fund = 100);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(3, (await Look(ada, alliance)).Rewards["RestPacks"]);
        await ada.Ask("ClaimAllianceSponsorReward", new { AllianceID = alliance });
        server.Change(work => work.Get<AllianceData>(alliance).Fund = 99);
        server.Clock.Advance(TimeSpan.FromDays(1));
        var after = await Look(ada, alliance);
        Assert.False(after.Sponsors.Find(sponsor => sponsor.Description == laundry)!.IsCurrentlySigned);
        Assert.Empty(after.Rewards);
        server.Change(work => Assert.Contains(ChatMessageType.SponsorUnsignedNotification,
            work.Look<ChatHistory>(alliance).Messages.Select(static message => message.MessageType)));
    }

    [Fact]
    public async Task A_sponsor_whom_donations_pay_stays_while_nobody_looks()
    {
        using var ada = await server.Register();
        var alliance = await Lead(ada, fund: 300);
        await ada.Ask("SignAllianceSponsor", new { AllianceID = alliance, SponsorDescription = "Lantern Laundry" });
        server.Clock.Advance(TimeSpan.FromDays(8));
        Assert.Equal(8 * 3, (await Look(ada, alliance)).Rewards["RestPacks"]);
    }

    [Fact]
    public async Task What_members_do_counts_for_assignments_and_pays_once()
    {
        using var ada = await server.Register();
        var alliance = await Lead(ada, fund: 0);
        await ada.Ask("DonateFund", new { AllianceID = alliance, Fund = 12 });
        var before = (await Count(ada, alliance)).GroupAssignments[0].Number;
        server.Change(work => work.Tell(new TrainingHeld(ada.Login.ClubData.ID, 5)));
        var content = await Count(ada, alliance);
        Assert.Equal(before + 1, content.GroupAssignments[0].Number);
        Assert.Equal(12, content.IndividualAssignments[0].Number);
        // Locked ones don't begin yet.
        Assert.Equal(0, content.IndividualAssignments[2].Number);

        var claim = new { AllianceID = alliance, AssignmentType = AllianceAssignmentType.Individual, AssignmentId = 0 };
        var paid = (await ada.Ask("ClaimAllianceAssignmentReward", claim)).ToObject<AllianceAssignmentReply>()!.Content;
        Assert.Equal(content.TotalFavour + 10, paid.TotalFavour);
        Assert.Equal("error_reward_claimed", await ada.Fail("ClaimAllianceAssignmentReward", claim));
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, (await Count(ada, alliance)).IndividualAssignments[0].Number);
    }

    /// <summary>The day and the week end at a midnight when many sleep, or are just about to claim.</summary>
    [Fact]
    public async Task What_nobody_has_claimed_in_time_is_paid_all_the_same()
    {
        using var ada = await server.Register();
        var alliance = await Lead(ada, fund: 0);
        StayAlone(alliance, ada);
        await ada.Ask("DonateFund", new { AllianceID = alliance, Fund = 12 });
        server.Change(work =>
        {
            for (var i = 0; i < 50; i++) work.Tell(new TrainingHeld(ada.Login.ClubData.ID, 5));
        });
        Assert.Equal(DayOfWeek.Sunday, server.Clock.GetUtcNow().DayOfWeek);
        server.Clock.Advance(TimeSpan.FromDays(1));
        var monday = await Count(ada, alliance);
        Assert.Equal((10, 512, 0), (monday.TotalFavour, monday.AllianceFund, monday.GroupAssignments[0].Number));
        Assert.Equal((10, 512), await Count(ada, alliance) is var again ? (again.TotalFavour, again.AllianceFund) : default);
    }

    [Fact]
    public async Task A_captain_of_the_computer_has_claimed_for_the_fund_before_anybody_looks_at_the_assignments()
    {
        using var ada = await server.Register();
        var list = (await ada.Ask("GetAllianceMember", new { ChannelName = "Asia 1" })).ToObject<AllianceListReply>()!.AllianceList;
        var id = list.First(static alliance => alliance is { AutoAccept: true, MinManagerLevelToJoin: <= 1, Member.Count: < 20 }).ID;
        await ada.Ask("JoinAlliance", new { AllianceID = id });
        var page = (await ada.Ask("GetAlliance", new { AllianceID = id })).ToObject<AlliancePageReply>()!;
        var content = await Count(ada, id);
        Assert.Contains(content.GroupAssignments, static task => task.IsClaimed);
        Assert.Equal(page.Alliance.Fund, content.AllianceFund);
    }

    [Fact]
    public async Task Weeks_in_which_nobody_looks_go_on_as_others()
    {
        using var ada = await server.Register();
        var alliance = await Lead(ada, fund: 0);
        server.Clock.Advance(TimeSpan.FromDays(8));
        await Count(ada, alliance);
        server.Change(work => Assert.Contains(work.Look<AllianceBook>(alliance).Joined.Keys,
            newcomer => work.Look<AllianceData>(alliance).Member[newcomer].FundGiving > 0));
        var one = await EarnIn(weeks: 1);
        Assert.InRange(await EarnIn(weeks: 3), 2 * one, 5 * one);

        async Task<int> EarnIn(int weeks)
        {
            var before = CountPaid();
            server.Clock.Advance(TimeSpan.FromDays(7 * weeks));
            await Count(ada, alliance);
            return CountPaid() - before;
        }

        // Without what the members have donated.
        int CountPaid()
        {
            var paid = 0;
            server.Change(work => paid = work.Look<AllianceData>(alliance).Fund
                - work.Look<AllianceData>(alliance).Member.Values.Sum(static member => member.FundGiving));
            return paid;
        }
    }

    private static async Task<AllianceSponsorContent> Look(TestClient client, Guid alliance) =>
        (await client.Ask("GetAllianceSponsorContent", new { AllianceID = alliance })).ToObject<AllianceSponsorReply>()!.Content;

    private static async Task<AllianceAssignmentContent> Count(TestClient client, Guid alliance) =>
        (await client.Ask("GetAllianceAssignmentContent", new { AllianceID = alliance })).ToObject<AllianceAssignmentReply>()!.Content;

    /// <summary>The computer's members would donate too, and so would new ones.</summary>
    private void StayAlone(Guid alliance, TestClient client) => server.Change(work =>
    {
        var own = work.Get<AllianceData>(alliance);
        own.IsPublic = false;
        foreach (var other in own.Member.Keys.Where(club => club != client.Login.ClubData.ID).ToList()) own.Member.Remove(other);
    });

    private async Task<Guid> Lead(TestClient client, int fund)
    {
        var list = (await client.Ask("GetAllianceMember", new { ChannelName = "Asia 1" })).ToObject<AllianceListReply>()!.AllianceList;
        var id = list.First(static alliance => alliance is { AutoAccept: true, MinManagerLevelToJoin: <= 1, Level: 1, Member.Count: < 20 }).ID;
        await client.Ask("JoinAlliance", new { AllianceID = id });
        server.Change(work =>
        {
            var alliance = work.Get<AllianceData>(id);
            (alliance.Captain, alliance.Fund) = (client.Login.ClubData.ID, fund);
            work.Remove<Server.Alliance.Sponsors.SponsorBook>(id);
        });
        return id;
    }
}
