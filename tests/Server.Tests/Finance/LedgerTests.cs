using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Tests.Finance;

public sealed class LedgerTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>
    /// Daily logins, their rewards, matches, sales and buildings. The manager's record says the same as his purse, each day.
    /// </summary>
    [Fact]
    public async Task The_book_adds_up_to_what_a_club_has()
    {
        using var client = await server.Register();
        var opening = client.Login.UserData.money;
        for (var day = 0; day < 35; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await client.LogIn("device");
            var calendar = client.Login.DailyReward;
            await client.Ask("ClaimDailyReward", new { RewardIndex = calendar.rewardIndex, Multiplier = 1 });
            var squad = client.Login.CricketSquadData;
            if (day % 7 == 3) await client.Try("SellPlayer", new { SquadID = squad.ID, PlayerID = squad.Players[^1].ID });
            if (day == 28) await client.Ask("UpdateSquadForNextSeason", new { SquadID = squad.ID });
            await client.Try("UpgradeFacility", new { FacilityType = FacilityType.Stadium + day % 3 });

            var record = await Read(client);
            Assert.Equal(record.TotalIncomeToday - record.TotalOutcomeToday, record.TodaySummary);
            Assert.Equal(record.TotalIncomeSeason - record.TotalOutcomeSeason, record.SeasonSummary);
            // What the club had when the season began doesn't change any more.
            if (day == 28) opening = record.CurrentBalance - record.SeasonSummary;
            if (day != 27) Assert.Equal(opening, record.CurrentBalance - record.SeasonSummary);
        }
        if (client.Login.ClubData.HasTournamentRewardToClaim) await client.Ask("ClaimTournamentReward");

        var (balance, money, season, wages) = server.Read(work =>
        {
            var manager = work.ManagerOf(client.Login.ClubData.ID)!;
            var ledger = Ledger.Open(work, manager);
            return (ledger.Since(default).Balance, manager.User.money, ledger.Since(work.Now.AddDays(-20)), ledger.Since(work.Now.AddDays(-20))
                .Of(Expense.PlayerWage));
        });
        Assert.Equal(money, balance);
        Assert.True(wages > 0 && season.Of(Income.TicketSale) > 0 && season.Of(Income.Start) == 0);
    }

    [Fact]
    public async Task A_match_is_booked_on_the_day_it_was_played()
    {
        using var client = await server.Register();
        var played = server.Clock.GetUtcNow().Date;
        server.Clock.Advance(TimeSpan.FromDays(3));
        await client.LogIn("device");
        var days = server.Read(work => Ledger.Open(work, work.ManagerOf(client.Login.ClubData.ID)!).Days);

        Assert.Equal([played, played.AddDays(1), played.AddDays(2)],
            days.Where(static day => day.Of(Expense.PlayerWage) > 0).Select(static day => day.Day).Take(3));
    }

    [Theory]
    [InlineData(-500, 5, null)]
    [InlineData(50, 0, "error_cash")]
    [InlineData(100, 11, "error_tokens")]
    public async Task Debts_keep_nobody_from_spending_tokens(int money, int tokens, string? error)
    {
        using var client = await server.Register();
        var refused = server.Read(work =>
        {
            var manager = work.ManagerOf(client.Login.ClubData.ID)!;
            (manager.User.money, manager.User.goldCoin) = (money, 10);
            var price = new Goods { Cash = tokens == 5 ? 0 : 100, Tokens = tokens };
            return Record.Exception(() => new Purse(work, manager).Pay(Expense.Shop, price))?.Message;
        });
        Assert.Equal(error, refused);
    }

    [Fact]
    public void A_reward_that_nobody_knows_is_no_reward() => Assert.Throws<ArgumentException>(() => Goods.Of("Healthpacks", 3));

    public void Dispose() => server.Dispose();

    private static async Task<FinancialData> Read(TestClient client) =>
        (await client.Ask("GetFinancialRecord")).ToObject<FinancialRecordReply>()!.FinancialData;
}
