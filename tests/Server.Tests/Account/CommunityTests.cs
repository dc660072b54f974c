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

    [Fact]
    public async Task What_is_published_is_paid_as_far_as_it_makes_sense()
    {
        using var server = new TestServer();
        using var client = await server.Register();
        Directory.CreateDirectory(Path.Combine(server.Folder, "Sheets"));
        File.WriteAllText(Path.Combine(server.Folder, "Sheets", "DiscordConfig.csv"),
            "Link,Token,HealthPack,RestPack,Gold\nhttps://example.com/here,7,many,-3,9\n");
        var reply = await client.Ask("ClaimDiscordReward");
        Assert.Equal("""{"Token":7}""", reply["Reward"]!.ToString(Newtonsoft.Json.Formatting.None));
    }
}
