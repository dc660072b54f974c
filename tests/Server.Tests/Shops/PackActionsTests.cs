using Newtonsoft.Json.Linq;

namespace Quendrix.Server.Tests.Shops;

public sealed class PackActionsTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData("Cash5", 10, "Cash", 125)]
    [InlineData("HealthPack20", 28, "HealthPacks", 20)]
    [InlineData("MoralePack5", 8, "MoralePacks", 5)]
    [InlineData("RestPack80", 28, "RecoveryPacks", 80)]
    public async Task Packs_cost_tokens(string package, int price, string counter, int amount)
    {
        using var client = await server.Register();
        var before = client.Login.UserData.ItemCounts;
        var now = (await Buy(package))["CurrentInAppItem"]!.ToObject<Dictionary<string, decimal>>()!;
        var had = JObject.FromObject(before).ToObject<Dictionary<string, decimal>>()!;
        Assert.Equal((before.Token - price, had[counter] + amount), (now["Token"], now[counter]));
        Assert.Equal("error_not_on_sale", await client.Fail("PurchaseInAppPackage", new { PackageName = "Cash1000", LeagueLevel = 1 }));
        while ((await client.Try("PurchaseInAppPackage", new { PackageName = package, LeagueLevel = 1 }))["Error"] is not { } error
            || (string?)error != "error_tokens")
            Assert.InRange(now["Token"] -= price, 0, 1000);

        // The level that counts is the club's own.
        Task<JObject> Buy(string name) => client.Ask("PurchaseInAppPackage", new { PackageName = name, LeagueLevel = 10 });
    }

    [Fact]
    public async Task There_is_one_video_a_day_whatever_for()
    {
        using var client = await server.Register();
        var first = client.Login.UserData.healthPacks;
        var paid = await Watch();
        Assert.Equal(first + 3, (int)paid["CurrentInAppItem"]!["HealthPacks"]!);
        Assert.Equal(server.Clock.GetUtcNow().Date.AddDays(1), (DateTime)paid["UserData"]!["NextVideo"]!);
        Assert.Equal("ads_not_available", await client.Fail("ClaimHomePageReward"));
        server.Clock.Advance(TimeSpan.FromDays(1));
        await Watch();

        Task<JObject> Watch() => client.Ask("WatchVideoAds", new { PlacementName = "IAPPopup_HealthPack" });
    }
}
