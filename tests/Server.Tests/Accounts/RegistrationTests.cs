using Newtonsoft.Json.Linq;

namespace Quendrix.Server.Tests.Accounts;

public sealed class RegistrationTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_registered_device_finds_its_club_after_a_restart_of_the_server()
    {
        JObject registered;
        using (var client = await server.Register()) registered = client.Login;

        server.Restart();
        using var later = await server.Connect();
        var reply = await later.Ask("Authenticate", new { UID = "device", FBID = (string?)null });

        Assert.Equal("1", (string?)reply["Code"]);
        Assert.Equal(registered["ClubData"]!.ToString(), reply["ClubData"]!.ToString());
        Assert.Equal(registered["CricketSquadData"]!.ToString(), reply["CricketSquadData"]!.ToString());
    }

    public void Dispose() => server.Dispose();
}
