namespace Quendrix.Server.Tests.Account;

public sealed class CommunityTests
{
    [Fact]
    public async Task Who_joins_gets_what_the_server_gives_and_gets_it_once()
    {
        using var server = new TestServer();
        using var client = await server.Register();
        var reply = await client.Ask("ClaimDiscordReward", new { reward = new { Token = 9999 } });
        Assert.Equal(client.Login.UserData.goldCoin + 10, (int)reply["CurrentInAppItem"]!["Token"]!);
        Assert.Equal("error_reward_claimed", await client.Fail("ClaimDiscordReward"));
    }
}
