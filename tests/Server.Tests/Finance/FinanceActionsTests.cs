using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;

namespace Quendrix.Server.Tests.Finance;

public sealed class FinanceActionsTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>Also those that were right beside a wrong one stay as they were.</summary>
    [Theory]
    [InlineData(CompetitiveType.Friendly, 71, 0)]
    [InlineData(CompetitiveType.Friendly, -1, 0)]
    [InlineData(CompetitiveType.Friendly, 20, 5)]
    [InlineData(CompetitiveType.Friendly, 20, -1)]
    [InlineData((CompetitiveType)77, 20, 0)]
    public async Task Prices_out_of_range_change_none(CompetitiveType type, int ticket, int bonus)
    {
        using var client = await server.Register();
        var before = client.Login.ClubData;
        Assert.Equal("error_price_range", await client.Fail("SetTicketPriceWinBonus", new
        {
            TicketPrice = new Dictionary<int, int> { [(int)CompetitiveType.League] = 33, [(int)type] = ticket },
            WinBonus = new Dictionary<int, int> { [(int)CompetitiveType.League] = 3, [(int)type] = bonus },
        }));
        await client.LogIn("device");
        var after = client.Login.ClubData;
        Assert.Equal((before.TicketPrice[CompetitiveType.League], before.WinBonus[CompetitiveType.League]),
            (after.TicketPrice[CompetitiveType.League], after.WinBonus[CompetitiveType.League]));
    }

    /// <summary>At first a stadium is too small for cheap tickets; with dear ones more seats would stay empty.</summary>
    [Theory]
    [InlineData(20, new[] { FacilityType.Stadium, FacilityType.ClubUtilities })]
    [InlineData(46, new[] { FacilityType.ParkingLot, FacilityType.Broadcasting, FacilityType.ClubUtilities })]
    public async Task The_next_home_match_pays_what_a_building_promises(int price, FacilityType[] atThisPrice)
    {
        using var client = await server.Register();
        Change(client, club => club.TicketPrice[CompetitiveType.League] = price);
        var before = await Read(client);
        Assert.Equal(atThisPrice, before.Gains.Keys.Except(before.GainPrices.Keys));
        foreach (var (building, gain) in before.Gains)
        {
            Change(client, club => club.Ground[building]++);
            var (wanted, after) = (before.GainPrices.GetValueOrDefault(building, price), await Read(client));
            Assert.Equal(gain, after.Gates[wanted].Cash - (wanted == price ? before.Gates[price].Cash : before.Gates.Max(static gate => gate.Cash)));
            Change(client, club => club.Ground[building]--);
        }

        // A day changes the club's fame a little.
        var now = before;
        while (now.FinancialData.TicketSaleSeason == 0)
        {
            before = now;
            server.Clock.Advance(TimeSpan.FromDays(1));
            now = await Read(client);
        }
        Assert.Equal(before.Gates[price].Cash, now.FinancialData.TicketSaleSeason);
    }

    public void Dispose() => server.Dispose();

    private static async Task<FinancialRecordReply> Read(TestClient client) =>
        (await client.Ask("GetFinancialRecord")).ToObject<FinancialRecordReply>()!;

    private void Change(TestClient client, Action<ClubData> change) => server.Change(work => change(work.Get<ClubData>(client.Login.ClubData.ID)));
}
