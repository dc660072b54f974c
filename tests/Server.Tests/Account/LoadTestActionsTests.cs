namespace Quendrix.Server.Tests.Account;

public sealed class LoadTestActionsTests
{
    [Fact]
    public async Task Managers_are_lent_to_one_test_at_a_time_and_used_again()
    {
        using var server = new TestServer();
        using var client = await server.Connect();
        var (first, second) = (await Lend(client), await Lend(client));
        Assert.NotEqual(first, second);
        using var player = await server.Connect();
        await player.LogIn(first.Device);

        await client.Ask("ReturnTestAccount", new { ClubID = first.Club });
        await client.Fail("ReturnTestAccount", new { ClubID = first.Club });
        Assert.Equal(first, await Lend(client));

        // A test that was ended by force gives nothing back.
        server.Clock.Advance(TimeSpan.FromHours(1));
        Assert.Contains(await Lend(client), new[] { first, second });
    }

    [Fact]
    public async Task An_answer_carries_the_id_of_its_request()
    {
        using var server = new TestServer();
        using var client = await server.Connect();
        foreach (var action in new[] { "GetAvailableAccount", "GetChatTicket", "Nothing" })
        {
            var id = Guid.NewGuid();
            Assert.Equal(id.ToString(), (string?)(await client.Try(action, new { RequestID = id }))["RequestID"]);
        }
        Assert.Null((await client.Try("GetAvailableAccount"))["RequestID"]);
    }

    private static async Task<(string Club, string Device)> Lend(TestClient client)
    {
        var account = (await client.Ask("GetAvailableAccount"))["TestAccount"]!;
        return ((string)account["ClubID"]!, (string)account["UID"]!);
    }
}
