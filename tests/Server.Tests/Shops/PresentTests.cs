using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;

namespace Quendrix.Server.Tests.Shops;

/// <summary>Sponsors and videos give something every day, but not more than that.</summary>
public sealed class PresentTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_sponsors_present_waits_grows_by_videos_and_is_paid_once()
    {
        using var client = await server.Register();
        var tokens = client.Login.UserData.goldCoin;
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimSponsorReward"));
        Assert.Equal("error_sponsor_wait", await client.Fail("WatchAdsRefreshSponsorReward"));
        var present = Reward(await client.Ask("GetSponsorReward"));

        // The game may end now: the same present is there again.
        server.Restart();
        using var again = await server.Connect();
        await again.LogIn("device");
        Assert.Equal(present, Reward(await again.Ask("GetSponsorReward")), JToken.EqualityComparer);
        for (var i = 0; i < 2; i++)
        {
            await again.Ask("WatchSponsorRewardAds");
            server.OfferVideo(again);
        }
        Assert.Equal("error_sponsor_wait", await again.Fail("WatchSponsorRewardAds"));
        var paid = await again.Ask("ClaimSponsorReward");
        Assert.Equal((3 * (int)present["Tokens"]!, 3 * (int)present["Cash"]!), ((int)paid["Tokens"]!, (int)paid["Cash"]!));
        Assert.Equal(tokens + (int)paid["Tokens"]!, (int)paid["CurrentInAppItem"]!["Token"]!);
        Assert.Equal("error_reward_claimed", await again.Fail("ClaimSponsorReward"));
        Assert.Equal("error_sponsor_wait", await again.Fail("GetSponsorReward"));
    }

    [Fact]
    public async Task A_video_brings_one_more_sponsor_a_day()
    {
        using var client = await server.Register();
        for (var day = 0; day < 2; day++)
        {
            await client.Ask("GetSponsorReward");
            await client.Ask("ClaimSponsorReward");
            await client.Ask("WatchAdsRefreshSponsorReward");
            await client.Ask("ClaimSponsorReward");
            Assert.Equal("ads_not_available", await client.Fail("WatchAdsRefreshSponsorReward"));
            server.Clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public async Task Cash_for_videos_grows_with_each_one()
    {
        using var client = await server.Register();
        var cash = client.Login.UserData.money;
        foreach (var reward in new[] { 25, 38, 50, 75, 100 })
        {
            Assert.Equal(cash += reward, (decimal)(await client.Ask("ClaimHomePageReward"))["CurrentInAppItem"]!["Cash"]!);
            server.OfferVideo(client);
        }
        Assert.Equal("ads_not_available", await client.Fail("ClaimHomePageReward"));
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(1, (int)(await client.Ask("ClaimHomePageReward"))["HomePageClaimCount"]!);
    }

    [Fact]
    public async Task Cash_of_the_day_grows_with_the_league()
    {
        using var client = await server.Register();
        server.Change(work => work.Get<ClubData>(client.Login.ClubData.ID).ClubLevel = 5);
        var paid = await client.Ask("ClaimDailyReward", new { RewardIndex = 0, Multiplier = 2 });
        Assert.Equal(client.Login.UserData.money + 2 * (decimal)Balance.Money.BaseMoneyPerLeagueLevel[5], (decimal)paid["CurrentInAppItem"]!["Cash"]!);
    }

    private static JToken Reward(JObject reply) => reply["SponsorReward"]!;
}
