using System.Net;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Tests.Account;

public sealed class DebugActionsTests
{
    [Theory]
    [InlineData("Debug_Reset", "{}")]
    [InlineData("Debug_MoveTime", "{\"Minutes\":60}")]
    [InlineData("GetAvailableAccount", "{}")]
    [InlineData("RegisterTVRights", "{\"Option\":1}")]
    [InlineData("RegisterSponsorship", "{\"Option\":4}")]
    public async Task A_server_for_players_refuses_them_and_changes_nothing(string action, string values)
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        using (var server = GameServer.Start(new GameServerOptions { Folder = folder, Seed = 1 }))
        {
            using var client = await TestClient.Connect(server.SocketAddress);
            await client.Register("device", "Ada");
            var before = server.Store.Run(static work => (work.All<ManagerAccount>().Single().Device, work.Now));
            using (var web = new HttpClient())
                foreach (var call in new[] { "Season/end", "match/changematchscheduletime", "chat/state" })
                    Assert.Equal(HttpStatusCode.NotFound,
                        (await web.PostAsync(new Uri(server.HttpAddress, $"api/{call}"), new FormUrlEncodedContent([]))).StatusCode);
            var reply = await client.Try(action, Newtonsoft.Json.Linq.JObject.Parse(values));
            Assert.False(reply.Value<bool>("IsSuccess"));
            var after = server.Store.Run(static work => (work.FindName(NameKind.Device, work.All<ManagerAccount>().Single().Device), work.Now));
            Assert.NotNull(after.Item1);
            Assert.InRange(after.Now - before.Now, TimeSpan.Zero, TimeSpan.FromMinutes(5));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Time_goes_forward_only()
    {
        using var server = new TestServer();
        using var client = await server.Register();
        var before = server.Read(static work => work.Now);
        using var again = await server.Connect();
        await again.LogIn("device");
        foreach (var (minutes, works) in new[] { (-5, false), (0, false), (1_000_000, false), (90, true) })
            Assert.Equal(works, (await again.Try("Debug_MoveTime", new Newtonsoft.Json.Linq.JObject { ["Minutes"] = minutes })).Value<bool>("IsSuccess"));
        Assert.Equal(before.AddMinutes(90), server.Read(static work => work.Now));
    }
}
