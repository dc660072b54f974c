using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;

namespace Quendrix.Server.Tests.Club;

/// <summary>A club changes what it is called.</summary>
public sealed class ClubDetailTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Only_what_changes_is_paid_and_the_first_name_is_free()
    {
        using var client = await server.Register();
        var (club, tokens) = (client.Login.ClubData, client.Login.UserData.goldCoin);

        club.City = "Galle";
        Assert.Equal(tokens, await Change());
        club.Name = " Galle Gulls ";
        Assert.Equal(tokens, await Change());
        club.Name = "Galle Terns";
        Assert.Equal(tokens -= 20, await Change());
        club.StadiumName = "The Nest";
        Assert.Equal(tokens -= 10, await Change());

        await client.LogIn("device");
        var now = client.Login.ClubData;
        Assert.Equal(("Galle Terns", "Galle", "The Nest", tokens), (now.Name, now.City, now.StadiumName, client.Login.UserData.goldCoin));
        Assert.False((bool)(await client.Ask("IsClubNameExist", new { clubName = "Galle Gulls" }))["Exist"]!);

        async Task<int> Change()
        {
            await client.Ask("ChangeClubDetail", Request(club));
            await client.LogIn("device");
            club = client.Login.ClubData;
            return client.Login.UserData.goldCoin;
        }
    }

    [Theory]
    [InlineData("ClubName", "", "error_club_name")]
    [InlineData("ClubName", "Rivals", "error_club_name_taken")]
    [InlineData("ClubName", "rivals ", "error_club_name_taken")]
    [InlineData("ClubName", "The Galle IDIOTS", "notice_name_prohibited_word")]
    [InlineData("FanClubName", "  ", "error_fan_club_name")]
    [InlineData("City", "A city whose name is longer than any", "error_place_name")]
    [InlineData("Country", "XYZ", "error_nation")]
    [InlineData("Country", "", "error_nation")]
    public async Task A_refused_name_changes_nothing(string key, string value, string error)
    {
        using var rival = await server.Register("rival", "Bob");
        rival.Login.ClubData.Name = "Rivals";
        await rival.Ask("ChangeClubDetail", Request(rival.Login.ClubData));

        using var client = await server.Register();
        var before = JObject.FromObject(client.Login.ClubData);
        var request = Request(client.Login.ClubData);
        // What would be right comes first, and mustn't stay either.
        request["StadiumName"] = "The Nest";
        request[key] = value;
        Assert.Equal(error, await client.Fail("ChangeClubDetail", request));
        await client.LogIn("device");
        Assert.Equal(before, JObject.FromObject(client.Login.ClubData), JToken.EqualityComparer);
    }

    private static JObject Request(ClubData club) => JObject.FromObject(new
    {
        ClubID = club.ID, ClubName = club.Name, FanClubName = club.FanClub, club.City, club.Country, club.StadiumName,
    });
}
