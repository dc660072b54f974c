using Quendrix.Model.Account;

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

    public void Dispose() => server.Dispose();
}
