using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Server.Account;

namespace Quendrix.Server.Tests.Shops;

public sealed class SpecialPackTests : IDisposable
{
    private static readonly DateTime halloween = new(2019, 10, 31, 12, 0, 0, DateTimeKind.Utc);

    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData("Halloween,10/25/2019,11/1/2019,|Thanksgiving,10/30/2019,11/5/2019,", 0, "Halloween until 11/02")]
    [InlineData("Halloween,10/25/2019,11/1/2019,|Thanksgiving,10/30/2019,11/5/2019,", 2, "Thanksgiving until 11/06")]
    [InlineData("Halloween,10/25/2019,10/31/2019,", 0, "Halloween until 11/01")]
    [InlineData("Weekends Pack,10/31/2019,11/1/2019,3", 0, "Weekends Pack 3 until 11/02")]
    [InlineData("Weekends Pack,10/31/2019,11/1/2019,x|Halloween,10/25/2019,11/1/2019,", 0, null)]
    [InlineData("Halloween,13/25/2019,11/1/2019,|Halloween,10/25/2019,11/1/2019,", 0, null)]
    [InlineData("Halloween,10/25/2019,12/31/9999,", 0, null)]
    [InlineData("Halloween|,,,|\"", 0, null)]
    [InlineData("", 0, null)]
    public void The_first_row_that_applies_decides_and_rubbish_offers_nothing(string rows, int days, string? expected)
    {
        var csv = string.Join("\r\n", rows.Split('|').Prepend("Pack,First day,Last day,Number"));
        var campaign = PackCampaign.Find(csv, halloween.AddDays(days), out _);
        Assert.Equal(expected, campaign is null ? null : FormattableString.Invariant($"{campaign.Name}{campaign.WeekendPack: 0} until {campaign.End:MM/dd}"));
    }

    /// <summary>Ends are those of the last days, so that two never meet.</summary>
    [Theory]
    [InlineData("2030-10-31", "Halloween Pack 1")]
    [InlineData("2030-11-28", "Thanksgiving Pack 1")]
    [InlineData("2030-12-25", "Christmas Pack 1")]
    [InlineData("2030-12-26", "Christmas Boxing Pack 1")]
    [InlineData("2031-01-01", "New Year Pack 1")]
    [InlineData("2031-05-04", "Weekends Pack")]
    [InlineData("2031-05-05", null)]
    public void Feasts_and_weekends_have_packs(string day, string? pack)
    {
        var now = DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture).AddHours(9);
        var offers = new SpecialPackOffers(Balance.Shops.MakeSpecialPacks(now, 100));
        if (PackCampaign.Find(new Server.Shops.PackSchedule().Read(server.Folder, now), now, out var problem) is { } campaign)
            offers.Begin(campaign);
        Assert.Null(problem);
        Assert.StartsWith(pack ?? "", offers.SpecialPacks.GetValueOrDefault(SpecialPackType.EventPack)?.Name ?? "");
        Assert.Equal(pack is null, !offers.SpecialPacks.ContainsKey(SpecialPackType.EventPack));
    }

    [Fact]
    public async Task A_pack_is_sold_once_and_only_while_it_is_on_offer()
    {
        using var client = await server.Register();
        var before = client.Login.UserData;
        var reply = await client.Ask("BuySpecialPack", new { PackID = "welcomepack" });
        var now = reply["UserData"]!.ToObject<Quendrix.Model.Account.UserData>()!;
        Assert.Equal((before.goldCoin - 25, before.money + 250, before.healthPacks + 10, before.moralePacks + 10, before.recoveryPacks + 60),
            (now.goldCoin, now.money, now.healthPacks, now.moralePacks, now.recoveryPacks));
        Assert.Equal("error_not_on_sale", await client.Fail("BuySpecialPack", new { PackID = "welcomepack" }));
        // 4 May 2031 is a Sunday.
        Assert.Equal("error_not_on_sale", await client.Fail("BuySpecialPack", new { PackID = "halloweenpack1-2031-10-25" }));

        using var late = await server.Register("other");
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Equal("error_not_on_sale", await late.Fail("BuySpecialPack", new { PackID = "welcomepack" }));
    }

    [Fact]
    public async Task Each_weekend_has_a_pack_again()
    {
        using var client = await server.Register();
        using var web = new HttpClient { BaseAddress = server.HttpAddress };
        server.Change(work => work.Get<ManagerAccount>(client.Login.UserData.ID).User.goldCoin = 1000);
        for (var weekend = 0; weekend < 6; weekend++, server.Clock.Advance(TimeSpan.FromDays(7)))
        {
            await client.LogIn("device");
            var offers = new SpecialPackOffers(client.Login.SpecialPacks);
            offers.Begin(PackCampaign.Find(await web.GetStringAsync("/sheets/SpecialPackConfig"), server.Clock.GetUtcNow().UtcDateTime, out _)!);
            var pack = new { PackID = offers.SpecialPacks[SpecialPackType.EventPack].ID };
            await client.Ask("BuySpecialPack", pack);
            Assert.Equal("error_not_on_sale", await client.Fail("BuySpecialPack", pack));
        }
    }

    [Fact]
    public async Task What_the_server_publishes_is_what_it_sells()
    {
        using var client = await server.Register();
        Directory.CreateDirectory(Path.Combine(server.Folder, "Sheets"));
        await File.WriteAllLinesAsync(Path.Combine(server.Folder, "Sheets", "SpecialPackConfig.csv"), ["Pack", "Thanksgiving,5/1/2031,5/4/2031"]);
        using var web = new HttpClient { BaseAddress = server.HttpAddress };
        Assert.Equal("Pack\r\nThanksgiving,5/1/2031,5/4/2031", await web.GetStringAsync("/sheets/SpecialPackConfig"));
        var tokens = client.Login.UserData.goldCoin;
        Assert.Equal(tokens, (int)(await client.Ask("BuySpecialPack", new { PackID = "thanksgivingpack1-2031-05-01" }))["CurrentInAppItem"]!["Token"]!);
    }
}
