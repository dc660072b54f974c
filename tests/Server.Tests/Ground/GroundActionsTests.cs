using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Wire;
using Quendrix.Server.Finance;
using Quendrix.Server.Ground;
using Quendrix.Server.Live;

namespace Quendrix.Server.Tests.Ground;

public sealed class GroundActionsTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_building_rises_while_nobody_looks_and_is_told_with_whatever_comes_next()
    {
        using var ada = await Site.Open(server);
        var done = (await ada.Build(FacilityType.Stadium)).FacilityDoneDate;
        Assert.Equal(Now.AddMinutes(30), done);
        Assert.Equal(ada.User.money - 350, (await ada.Ask<FinancialRecordReply>("GetFinancialRecord")).FinancialData.CurrentBalance);
        Assert.Equal("build_one", await ada.Client.Fail("UpgradeFacility", new { FacilityType = FacilityType.Field }));

        server.Clock.Advance(TimeSpan.FromMinutes(29));
        Assert.Equal(1, (await ada.Ask<RushReply>("CheckUpgradeFacility")).ClubData!.Ground[FacilityType.Stadium]);
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        var club = (await ada.Ask<ServerReply>("GetLeagueStatus")).ClubData!;
        Assert.Equal((2, FacilityType.None, 7500, done),
            (club.Ground[FacilityType.Stadium], club.CurrentFacilityUpgrade, club.StadiumCapacity, club.FacilityUpgradeDoneDate));
    }

    /// <summary>Five days at level 1 bring two packs each, five more at level 5 eight, whenever somebody looks.</summary>
    [Fact]
    public async Task Packs_are_those_of_the_level_that_the_building_had_then()
    {
        using var ada = await Site.Open(server);
        await ada.Change((_, club) =>
            (club.Ground[FacilityType.Therapy], club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate) =
                (4, FacilityType.Therapy, Now.AddDays(5).AddHours(1)));
        var (before, matches) = (ada.User.recoveryPacks, ada.Club.ID);
        server.Clock.Advance(TimeSpan.FromDays(10).Add(TimeSpan.FromHours(2)));
        await ada.Enter();

        var (therapy, played) = (Balance.Ground.Config.TherapyFacility,
            server.Read(work => work.All<PlayedMatch>().Count(match => match.Incomes.ContainsKey(matches))));
        Assert.Equal(5 * therapy[4].RestPackGenerationRate + 5 * therapy[5].RestPackGenerationRate,
            ada.User.recoveryPacks - before - played * Balance.Money.MatchRestPacks);
    }

    /// <summary>As after a first start under a clock that was wrong by decades.</summary>
    [Fact]
    public async Task Packs_of_a_fortnight_wait_for_who_is_away()
    {
        using var ada = await Site.Open(server);
        await ada.Change(static (_, club) => club.Ground[FacilityType.Therapy] = 4);
        server.Clock.Advance(TimeSpan.FromDays(20_000));
        await ada.Enter();
        var fortnight = 14 * Balance.Ground.Config.TherapyFacility[4].RestPackGenerationRate;
        Assert.InRange(ada.User.recoveryPacks, fortnight, 1.5 * fortnight);
    }

    [Theory]
    [InlineData(FacilityType.Youth, 1, 99, 99_000, "There is no such building.")]
    [InlineData(FacilityType.None, 1, 99, 99_000, "There is no such building.")]
    [InlineData((FacilityType)77, 1, 99, 99_000, "There is no such building.")]
    [InlineData(FacilityType.Field, 10, 99, 99_000, "error_highest_level")]
    [InlineData(FacilityType.Field, 4, 6, 99_000, "error_manager_level")]
    [InlineData(FacilityType.Field, 4, 7, 1299, "error_cash")]
    [InlineData(FacilityType.Field, 4, 7, -50, "error_debts")]
    public async Task What_cannot_be_built_costs_nothing(FacilityType facility, int level, int managerLevel, int cash, string error)
    {
        using var ada = await Site.Open(server, (user, club) => (user.money, club.ManagerLevel, club.Ground[FacilityType.Field]) = (cash, managerLevel, level));
        Assert.Equal(error, await ada.Client.Fail("UpgradeFacility", new { FacilityType = facility }));
        await ada.Enter();
        Assert.Equal((cash, FacilityType.None), (ada.User.money, ada.Club.CurrentFacilityUpgrade));
    }

    [Fact]
    public async Task Tokens_finish_a_building_once_and_only_while_it_is_built()
    {
        using var ada = await Site.Open(server,
            (user, club) => (user.money, user.goldCoin, club.ManagerLevel, club.Ground[FacilityType.Therapy]) = (5000, 49, 9, 4));
        await ada.Build(FacilityType.Therapy);
        Assert.Equal("error_tokens", await ada.Client.Fail("RushFacility"));
        server.Clock.Advance(TimeSpan.FromMinutes(15));
        var done = await ada.Ask<RushReply>("RushFacility");
        Assert.Equal((true, 5, 0), (done.Success, done.ClubData!.Ground[FacilityType.Therapy], (int)done.CurrentInAppItem!.Value.Token!));

        var late = await ada.Ask<RushReply>("RushFacility");
        Assert.Equal((false, 5), (late.Success, late.ClubData!.Ground[FacilityType.Therapy]));
    }

    [Fact]
    public async Task A_video_a_day_takes_hours_off()
    {
        using var ada = await Site.Open(server, (user, club) => (user.money, club.ManagerLevel, club.Ground[FacilityType.Field]) = (99_000, 30, 9));
        var done = (await ada.Build(FacilityType.Field)).FacilityDoneDate;
        Assert.Equal(done.AddHours(-2), (await ada.Ask<RushReply>("AccelerateBuilingTime")).ClubData!.FacilityUpgradeDoneDate);
        Assert.Equal("ads_not_available", await ada.Client.Fail("AccelerateBuilingTime"));

        server.Clock.Advance(TimeSpan.FromHours(69));
        var last = (await ada.Ask<RushReply>("AccelerateBuilingTime")).ClubData!;
        Assert.Equal((10, FacilityType.None), (last.Ground[FacilityType.Field], last.CurrentFacilityUpgrade));
        Assert.True(last.FacilityUpgradeDoneDate < Now);
    }

    [Theory]
    [InlineData(FacilityType.Stadium)]
    [InlineData(FacilityType.ParkingLot)]
    [InlineData(FacilityType.Broadcasting)]
    [InlineData(FacilityType.ClubUtilities)]
    public async Task A_higher_building_brings_more_at_the_gate(FacilityType facility)
    {
        // There are enough seats, or enough who want one.
        using var ada = await Site.Open(server, (_, club) =>
            club.Ground[facility == FacilityType.Stadium ? FacilityType.ParkingLot : FacilityType.Stadium] = 10);
        var (today, before) = (ada.Club.TicketPrice[CompetitiveType.League], await ada.Ask<FinancialRecordReply>("GetFinancialRecord"));
        await ada.Build(facility);
        // Until it was done by itself, the club could win a match, and more fans with it.
        await ada.Ask<RushReply>("RushFacility");
        var after = await ada.Ask<FinancialRecordReply>("GetFinancialRecord");
        Assert.True(before.Gains[facility] > 0);
        var price = before.GainPrices.GetValueOrDefault(facility, today);
        var cash = price == today ? before.Gates[today].Cash : before.Gates.Max(static gate => gate.Cash);
        Assert.Equal(cash + before.Gains[facility], after.Gates[price].Cash);
    }

    [Fact]
    public async Task Experience_and_the_level_are_told_once()
    {
        using var ada = await Site.Open(server);
        await ada.Build(FacilityType.Field);
        server.Clock.Advance(TimeSpan.FromDays(1));
        var told = server.Read(work =>
        {
            for (var i = 0; i < 2; i++) new Builders().Settle(work, ada.Club.ID, work.Now);
            return (work.Told.OfType<BuildingRaised>().Single(), work.Told.OfType<ExperienceGained>().Single().Xp);
        });
        Assert.Equal((new BuildingRaised(ada.Club.ID, FacilityType.Field, 2), 30), told);
    }

    public void Dispose() => server.Dispose();

    private DateTime Now => server.Clock.GetUtcNow().UtcDateTime;
}
