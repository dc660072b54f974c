namespace Quendrix.Server.Tests.Rewards;

public sealed class DailyCalendarTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>Not a day after the last one: who came in the evening may come again the next morning.</summary>
    [Theory]
    [InlineData("2031-05-06T23:50:00Z", "2031-05-07T00:05:00Z", true)]
    [InlineData("2031-05-06T00:05:00Z", "2031-05-06T23:50:00Z", false)]
    public async Task Each_date_has_its_reward(string claimed, string later, bool hasReward)
    {
        using var client = await server.Register();
        server.Clock.SetUtcNow(DateTimeOffset.Parse(claimed));
        await client.LogIn("device");
        var first = client.Login.DailyReward.rewardIndex;
        await client.Ask("ClaimDailyReward", new { RewardIndex = first, Multiplier = 1 });

        server.Clock.SetUtcNow(DateTimeOffset.Parse(later));
        await client.LogIn("device");
        Assert.Equal((!hasReward, first + (hasReward ? 1 : 0)), (client.Login.DailyReward.ClamedReward, client.Login.DailyReward.rewardIndex));
    }

    public void Dispose() => server.Dispose();
}
