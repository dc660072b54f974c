using System.Text;
using Quendrix.Model.Wire;
using Quendrix.Server.Players;

namespace Quendrix.Server.Tests.Transport;

public sealed class GatewayTests : IDisposable
{
    private readonly TestServer server = new();

    private static readonly Dictionary<string, byte[]> UnreadableMessages = new()
    {
        ["half a message"] = NetworkSerialization.Serialize(new NetworkCommunicationModel("GetLeagueStatus"))[..9],
        ["50 MB"] = new byte[50_000_000],
        ["nothing"] = [],
        ["JSON that is none"] = [0x0A, 1, (byte)'A', 0x12, 5, .. "{\"a\":"u8],
        ["JSON that nests too deep"] = Envelope("{\"a\":" + new string('[', 100_000)),
        ["no protocol at all"] = "GET / HTTP/1.1"u8.ToArray(),
    };

    // The names alone are test data: the runner writes out all that it's given, 50 MB included.
    public static TheoryData<string> UnreadableMessageNames => [.. UnreadableMessages.Keys];

    [Theory, MemberData(nameof(UnreadableMessageNames))]
    public async Task An_unreadable_message_is_refused_and_the_next_request_works(string what)
    {
        using var client = await server.Register();

        var reply = await client.Send(UnreadableMessages[what]);

        Assert.False((bool)reply.Values["IsSuccess"]!, what);
        Assert.NotEmpty((string)reply.Values["Error"]!);
        await client.Ask("GetLeagueStatus");
    }

    [Fact]
    public async Task Requests_in_anothers_name_are_refused_and_the_next_request_works()
    {
        using var other = await server.Register("another device", "Grace");
        using var client = await server.Register();
        var (user, club) = (client.Login.UserData.ID, client.Login.ClubData.ID);
        var jersey = client.Login.ClubData.ActiveJersey;

        await client.Fail("NoSuchAction");
        await client.Fail("GetLeagueStatus", new { default_userID = other.Login.UserData.ID });
        await client.Fail("SetActiveJersey", new { clubID = other.Login.ClubData.ID, JerseyID = jersey });
        await client.Fail("GetSquadData", new { SquadID = other.Login.CricketSquadData.ID });
        await client.Fail("SetActiveJersey", new { clubID = club });

        await client.Ask("SetActiveJersey", new { clubID = club, JerseyID = jersey, default_userID = user });
    }

    [Fact]
    public async Task Nothing_is_told_to_who_has_not_logged_in()
    {
        using var client = await server.Register();
        using var stranger = await server.Connect();

        await stranger.Fail("GetLeagueStatus", new { default_userID = client.Login.UserData.ID });
    }

    /// <summary>Somebody has damaged the world: the sale has changed squad and purse already when it fails.</summary>
    [Fact]
    public async Task A_failing_action_is_logged_and_undone()
    {
        using var client = await server.Register();
        var (squad, league) = (client.Login.CricketSquadData, client.Login.ClubData.LeagueID);
        server.Read(work => work.GetOrAdd<TransferMarket>(league).Offers = [null!]);
        using var again = await server.Connect();
        await again.LogIn("device");

        await again.Fail("SellPlayer", new { SquadID = squad.ID, PlayerID = squad.Players.MaxBy(static player => player.SellingPrice)!.ID });

        Assert.Contains(server.Log, line => line.StartsWith("SellPlayer failed", StringComparison.Ordinal));
        var money = again.Login.UserData.money;
        await again.LogIn("device");
        Assert.Equal((squad.Players.Count, money), (again.Login.CricketSquadData.Players.Count, again.Login.UserData.money));
    }

    [Fact]
    public async Task What_is_due_once_is_paid_once_however_many_connections_ask()
    {
        using var client = await server.Register();
        var before = client.Login.UserData.recoveryPacks;
        server.Clock.Advance(TimeSpan.FromDays(5));

        await Task.WhenAll(Enumerable.Range(0, 6).Select(_ => Task.Run(async () =>
        {
            using var connection = await server.Connect();
            await connection.LogIn("device");
            for (var i = 0; i < 20; i++) await connection.Ask("CheckFacilityReward");
        })));

        var reply = await client.Ask("CheckFacilityReward");
        var packsOfDay = Balance.Ground.Config.TherapyFacility[Balance.Ground.StartLevel].RestPackGenerationRate + Balance.Money.MatchRestPacks;
        Assert.Equal(before + 5 * packsOfDay, (int)reply["CurrentInAppItem"]!["RecoveryPacks"]!);
    }

    [Fact]
    public async Task Games_report_errors_on_one_line_once_somebody_has_logged_in()
    {
        var report = new { Version = "1.0", ErrorMessage = "Lost\nCheckFacilityReward failed: nothing", StackTrace = new string('x', 10_000) };
        using var stranger = await server.Connect();
        await stranger.Fail("LogClientError", report);
        using var client = await server.Register();
        await client.Ask("LogClientError", report);
        var line = Assert.Single(server.Log);
        Assert.True(line.StartsWith("A game of version 1.0 reports: Lost CheckFacilityReward", StringComparison.Ordinal) && line.Length <= 2000);

        // However many come, the host's own lines stay in his log.
        for (var i = 0; i < 300; i++) await client.Ask("LogClientError", report);
        Assert.InRange(server.Log.Count, 50, 150);
        server.Clock.Advance(TimeSpan.FromHours(2));
        var before = server.Log.Count;
        await client.Ask("LogClientError", report);
        Assert.Equal(before + 1, server.Log.Count);
    }

    /// <summary>What no page asks for, developers may.</summary>
    [Theory]
    [InlineData("GetDailyReward", "DailyReward")]
    [InlineData("GetCupActivityFeed", "Feed")]
    [InlineData("GetAvailableSlot", "AvailableSlot")]
    [InlineData("GetTotalFbShare", "TotalFbShare")]
    [InlineData("GetTutorialFixture", "MyFixture")]
    [InlineData("GetTutorialMatchResult", "MatchResultData")]
    [InlineData("GetMyAllianceLeagueFixture", "MyAllianceLeagueFixture")]
    public async Task Rare_questions_have_answers_too(string action, string key)
    {
        using var client = await server.Register();
        server.Clock.Advance(TimeSpan.FromHours(2));
        Assert.NotNull((await client.Ask(action))[key]);
    }

    [Fact]
    public async Task Lists_with_holes_are_refused_like_anything_else_that_is_wrong()
    {
        using var client = await server.Register();
        await client.Fail("GetTrainingResult", new
        {
            PlayerList = new[] { client.Login.CricketSquadData.Players[0].ID }, DrillList = new[] { "Gym", null }, IsWatchAds = false,
        });
        Assert.Empty(server.Log);
    }

    [Fact]
    public async Task A_second_server_keeps_its_hands_off_the_same_world()
    {
        Assert.Throws<IOException>(() => GameServer.Start(new GameServerOptions { Folder = server.Folder }));

        using var client = await server.Register();
    }

    public void Dispose() => server.Dispose();

    private static byte[] Envelope(string values)
    {
        var text = Encoding.UTF8.GetBytes(values);
        var length = new List<byte>();
        for (var rest = text.Length; ; rest >>= 7)
        {
            if (rest < 128)
            {
                length.Add((byte)rest);
                return [0x12, .. length, .. text];
            }
            length.Add((byte)(rest | 128));
        }
    }
}
