using System.Net;
using Newtonsoft.Json.Linq;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Transport;

public sealed class HttpTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly HttpClient http = new();

    [Fact]
    public async Task Sheets_tell_the_game_where_to_go_and_can_close_it()
    {
        Assert.Equal($"{GameServer.Version},Online,Online,Online,,On", await Read("SupportedVersion"));
        Assert.StartsWith($"{GameServer.Version},{server.SocketAddress},", (await Read("ServerInfo")).Split("\r\n")[1]);

        var folder = Directory.CreateDirectory(Path.Combine(server.Folder, "Sheets")).FullName;
        File.WriteAllText(Path.Combine(folder, "SupportedVersion.csv"), "1.0.0,Offline,Offline,Offline,Back at noon");

        Assert.Equal("1.0.0,Offline,Offline,Offline,Back at noon", await Read("SupportedVersion"));
        Assert.Equal(HttpStatusCode.NotFound, await GetStatus("sheets/..%2Fserver.db"));
    }

    [Fact]
    public async Task A_web_page_can_not_reach_the_server()
    {
        http.DefaultRequestHeaders.Add("Origin", "https://example.org");

        Assert.Equal(HttpStatusCode.Forbidden, await GetStatus("sheets/ServerInfo"));
    }

    [Fact]
    public async Task A_developer_can_end_and_begin_a_season()
    {
        using var client = await server.Register();

        var first = client.Login.ClubData.LeagueID;

        await Call("Season/end", client);
        Assert.Equal(1, await GetStatus(client));
        var table = (await client.Ask("GetLeagueStanding"))["LeagueStandingData"]!["ClubDetail"]!;
        Assert.All(table, club => Assert.Equal(26, (int)club["MatchPlayed"]!));
        await client.LogIn("device");
        Assert.Equal(default, client.Login.UserData.LeagueStartTimeStamp);

        await Call("Season/start", client);
        Assert.Equal(3, await GetStatus(client));
        await client.LogIn("device");
        Assert.NotEqual(first, client.Login.ClubData.LeagueID);
        var clubs = (await client.Ask("GetLeagueData"))["LeagueData"]!["Clubs"]!;
        Assert.Equal(14, clubs.Select(club => (string?)club["ID"]).Distinct().Count());
    }

    [Fact]
    public async Task A_developer_can_move_a_match_and_see_how_it_goes()
    {
        using var client = await server.Register();
        var league = client.Login.ClubData.LeagueID;

        await Call("match/changematchscheduletime", client,
            ("Date", "05/04/2031 9:05:09 +07:00"), ("MatchID", $"{ReadLastMatch(league).ID}"), ("LeagueID", $"{league}"));

        Assert.Equal(new DateTime(2031, 5, 4, 2, 5, 9, DateTimeKind.Utc), ReadLastMatch(league).Time);
        using var again = await server.Connect();
        await again.LogIn("device");
        Assert.NotNull(ReadLastMatch(league).Score);
    }

    public void Dispose()
    {
        http.Dispose();
        server.Dispose();
    }

    private Match ReadLastMatch(Guid league) => server.Read(work => work.Look<Schedule>(league).Matches[^1]);

    private async Task<HttpStatusCode> GetStatus(string path) =>
        (await http.GetAsync(new Uri(server.HttpAddress, path))).StatusCode;

    private Task<string> Read(string sheet) => http.GetStringAsync(new Uri(server.HttpAddress, $"sheets/{sheet}"));

    private async Task Call(string path, TestClient client, params (string Key, string Value)[] values)
    {
        var fields = values.Append(("default_userID", client.Login.UserData.ID.ToString()));
        var form = new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Item1, field.Item2)));
        var reply = await http.PostAsync(new Uri(server.HttpAddress, $"api/{path}"), form);
        Assert.True((bool)JObject.Parse(await reply.Content.ReadAsStringAsync())["success"]!, string.Join('\n', server.Log));
    }

    private static async Task<int> GetStatus(TestClient client) =>
        (int)(await client.Ask("GetLeagueStatus"))["LeagueStatus"]!["CurrentStatus"]!;
}
