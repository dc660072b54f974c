using Newtonsoft.Json.Linq;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Server.Tests.Account;

public sealed class RegistrationTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_recovery_key_that_found_no_room_on_the_disk_is_made_anew()
    {
        var key = Path.Combine(server.Folder, "recovery.key");
        File.WriteAllBytes(key, []);
        using var client = await server.Register();
        Assert.Equal(32, File.ReadAllBytes(key).Length);
        server.Restart();
        Assert.DoesNotContain(server.Log, static line => line.Contains("recovery.key"));

        File.Delete(key);
        server.Restart();
        Assert.Contains(server.Log, static line => line.Contains("recovery.key"));
    }

    [Fact]
    public async Task A_registered_device_finds_its_club_after_a_restart_of_the_server()
    {
        using var client = await server.Connect();
        var registered = await client.Register("device", "Ada");

        server.Restart();
        using var later = await server.Connect();
        var found = await later.LogIn("device");

        foreach (var key in (string[])["UserData", "ClubData", "CricketSquadData", "SpecialTransferPlayers", "RecoveryWord"])
            Assert.Equal(registered[key]!.ToString(), found[key]!.ToString());
    }

    [Fact]
    public async Task The_first_login_has_all_that_the_game_needs()
    {
        using var client = await server.Connect();
        var reply = await client.Register("device", "Ada");
        var login = client.Login;

        Assert.Equal("1", login.Code);
        Assert.DoesNotContain(reply.Properties(), value => value.Value.Type == JTokenType.Null);
        var empty = reply.Properties().Where(value => value.Value is JContainer { Count: 0 }).Select(value => value.Name);
        Assert.Equal(["ManagerLevelProgressResult"], empty);
        Assert.Empty(ValidationUtil.CheckSquad(login.CricketSquadData));
        Assert.Contains(login.ClubData.ActiveJersey, login.ClubData.Jerseys);
        Assert.Contains(login.ClubData.ActiveEmblemID, login.ClubData.Emblems);

        // Anything else would make the game restart for a new season after each login.
        var status = (await client.Ask("GetLeagueStatus"))["LeagueStatus"]!;
        Assert.Equal(reply["UserData"]!["LeagueStartTimeStamp"]!.ToString(), status["LeagueStartTimeStamp"]!.ToString());
        Assert.Equal(3, (int)status["CurrentStatus"]!);
    }

    /// <summary>Others read it, and a sign that turns the line would spoil their page.</summary>
    [Fact]
    public async Task A_name_is_something_to_read_in_any_language()
    {
        using var client = await server.Register();

        foreach (var name in (string[])["Zoë O'Neil", "สมชาย", "ปู่ที่ดี", "می\u200Cخواهم", "李 4", "!", "🦊", "☺\uFE0F"])
            await client.Ask("ChangeMangerName", new { managerName = name });
        foreach (var name in (string[])["  ", "\u200B", "\u200D\u200D", "\u3164", new string('a', 31)])
            Assert.Equal("error_manager_name", await client.Fail("ChangeMangerName", new { managerName = name }));
        foreach (var name in (string[])
        [
            "\u202EAda", "A\u2028da", "Ada\uD800", "A\u3164da", "Ada\u2800", "A" + new string('\u0301', 9), "A\u0301\u0301\u0301\u200D\u0301\u0301",
        ])
            Assert.Equal("error_name_signs", await client.Fail("ChangeMangerName", new { managerName = name }));
    }

    [Fact]
    public async Task A_newcomer_brings_the_prizes_of_one_match_and_one_sponsor_whatever_he_says()
    {
        using var server = new TestServer();
        using var client = await server.Connect();
        var prizes = new[] { "Match", "Match", "Token", "Cash", "Million" };
        var reply = await client.Ask("AutoRegister", new
        {
            UID = "device", ManagerName = "Ada", SkipTutorial = false, MentorClubID = Guid.Empty, Prizes = prizes,
        });
        var start = Balance.Start.Items;
        Assert.Equal((start.Cash + 250, start.Token + 3), ((decimal)reply["UserData"]!["money"]!, (int)reply["UserData"]!["goldCoin"]!));
    }

    [Fact]
    public async Task A_device_registers_once()
    {
        using var first = await server.Register();
        using var second = await server.Register(manager: "Grace");

        Assert.Equal(first.Login.UserData.ID, second.Login.UserData.ID);
        Assert.Equal("Ada", second.Login.UserData.Name);
    }

    [Fact]
    public async Task A_chosen_club_name_is_the_clubs_alone()
    {
        using var client = await server.Connect();
        var choice = new
        {
            UID = "device", FBID = (string?)null, ManagerName = "Ada", ClubName = "Analytical Eleven", City = "London",
            StadiumName = "Engine Park", Nation = "GBR", Country = "England", SkipTutorial = true,
        };

        var club = (await client.Ask("RegisterAndLogin", choice))["ClubData"]!;

        Assert.Equal(("Analytical Eleven", "London", "Engine Park", "GBR"),
            ((string?)club["Name"], (string?)club["City"], (string?)club["Stadium"], (string?)club["NationISO"]));
        // Other case and blanks, a joiner that can't be seen, wide letters, a Cyrillic and a Greek one.
        foreach (var name in (string[])
        [
            " analytical  ELEVEN", "Anal\u200Dytical Eleven", "Ａｎａｌｙｔｉｃａｌ Eleven", "\u0410nalytical Eleven", "Analytical \u0395leven",
        ])
            Assert.True((bool)(await client.Ask("IsClubNameExist", new { clubName = name }))["Exist"]!, name);
        Assert.False((bool)(await client.Ask("IsClubNameExist", new { clubName = "Analytical Elven\uD800" }))["Exist"]!);
        Assert.Equal("error_club_name_taken", await client.Fail("RegisterAndLogin", choice with { UID = "another device" }));
        Assert.Equal("error_no_account", await client.Fail("Authenticate", new { UID = "another device", FBID = "" }));
    }

    [Fact]
    public async Task Only_the_owners_word_brings_an_account_to_a_new_device()
    {
        using var owner = await server.Register();
        using var stranger = await server.Connect();
        Task<JObject> Recover(TestClient client, string? word) => client.Try("AuthenticateByClubAndManagerName", new
        {
            ClubName = owner.Login.ClubData.Name, ManagerName = "Ada", UID = "new device", RecoveryWord = word,
        });

        foreach (var (word, seconds) in new[] { (null, 1), ("", 2), ("guess", 4), ("guess", 8) })
        {
            Assert.Equal("error_recovery_refused", (string?)(await Recover(stranger, word))["Error"]);
            server.Clock.Advance(TimeSpan.FromSeconds(seconds - 0.1));
            // A new connection doesn't help.
            using var another = await server.Connect();
            Assert.Equal("error_recovery_wait", (string?)(await Recover(another, owner.Login.RecoveryWord))["Error"]);
            server.Clock.Advance(TimeSpan.FromSeconds(0.1));
        }

        using var client = await server.Connect();
        var recovered = await Recover(client, owner.Login.RecoveryWord);

        Assert.Equal(owner.Login.UserData.ID, (Guid)recovered["UserData"]!["ID"]!);
        Assert.NotEqual(owner.Login.RecoveryWord, (string?)recovered["RecoveryWord"]);
        await client.LogIn("new device");
        Assert.Equal("error_moved_away", await owner.Fail("GetLeagueStatus"));
        Assert.Equal("error_no_account", await client.Fail("Authenticate", new { UID = "device", FBID = "" }));
    }

    [Fact]
    public async Task A_device_that_took_over_one_account_keeps_it_when_its_old_one_moves_away()
    {
        using var ada = await server.Register("first device", "Ada");
        using var grace = await server.Register("second device", "Grace");

        await Recover(ada, "second device");
        await Recover(grace, "third device");

        using var client = await server.Connect();
        await client.LogIn("second device");
        Assert.Equal("Ada", client.Login.UserData.Name);

        async Task Recover(TestClient owner, string device)
        {
            using var connection = await server.Connect();
            await connection.Ask("AuthenticateByClubAndManagerName", new
            {
                ClubName = owner.Login.ClubData.Name, ManagerName = owner.Login.UserData.Name, UID = device, owner.Login.RecoveryWord,
            });
        }
    }

    public void Dispose() => server.Dispose();
}
