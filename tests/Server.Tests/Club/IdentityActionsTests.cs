using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;

namespace Quendrix.Server.Tests.Club;

public sealed class IdentityActionsTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task The_first_emblem_of_ones_own_is_free_and_has_a_new_id_without_anything_around_it()
    {
        using var client = await server.Register();
        var offer = (JObject)(await client.Ask("GetFreeCustomEmblemParts"))["EmblemParts"]!;
        var parts = offer.Properties().Select(static part => (string)part.Value[0]!["ID"]!).ToArray();
        var id = $"{Guid.NewGuid()}";
        object Emblem(string id) => new { clubID = client.Login.ClubData.ID, Emblem = new { ID = id, EmblemParts = parts } };

        foreach (var wrong in (string[])[new string(' ', 30_000) + id, id + "\n", id.ToUpperInvariant() + " ", $"{{{id}}}", "R1", ""])
            await client.Fail("AddEmblem", Emblem(wrong));

        Assert.Equal(client.Login.UserData.goldCoin, (int)(await client.Ask("AddEmblem", Emblem(id)))["TokenLeft"]!);
        await client.LogIn("device");
        Assert.Equal(id, client.Login.ClubData.ActiveEmblemID);
    }

    [Fact]
    public async Task What_fame_brings_cant_be_taken_again()
    {
        using var client = await server.Register();
        server.Change(work => work.Get<ClubData>(client.Login.ClubData.ID).LastUnlockedFame = 2000);
        Assert.Equal("error_not_on_offer", await client.Fail("AddJersey", new { Jersey = new { ID = "F1", JerseyParts = Array.Empty<string>() } }));
    }

    [Fact]
    public async Task A_club_stays_as_it_is_while_its_league_starts()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData;
        var spare = new { ID = "R1", JerseyParts = Array.Empty<string>() };
        await client.Ask("AddJersey", new { Jersey = spare });
        var end = (DateTime)(await client.Ask("GetLeagueStatus"))["LeagueStatus"]!["LeagueEndTimeStamp"]!;
        server.Clock.Advance(end.AddMinutes(4) - server.Clock.GetUtcNow().UtcDateTime);

        foreach (var (action, values) in new (string, object)[]
        {
            ("AddJersey", new { Jersey = spare }), ("SetActiveJersey", new { JerseyID = club.ActiveJersey }),
            ("RemoveJersey", new { JerseyID = club.ActiveJersey }),
            ("AddEmblem", new { Emblem = new { ID = "R1", EmblemParts = Array.Empty<string>() } }), ("SetActiveEmblem", new { EmblemID = club.ActiveEmblemID }),
            ("ChangeClubDetail", new { ClubName = "Galle Gulls", FanClubName = club.FanClub, club.City, club.Country, club.StadiumName }),
        })
            Assert.Equal((action, "cannot_modify_club_message"), (action, await client.Fail(action, values)));
    }

    [Theory]
    [InlineData("AddJersey", """{ "Jersey": { "ID": null, "JerseyParts": [] } }""")]
    [InlineData("AddEmblem", """{ "Emblem": { "ID": "<b>R1</b>", "EmblemParts": [] } }""")]
    [InlineData("AddEmblem", """{ "Emblem": { "ID": "R1", "EmblemParts": ["001"] } }""")]
    [InlineData("AddEmblem", """{ "Emblem": { "ID": "R1", "EmblemParts": null } }""")]
    [InlineData("AddJersey", """{ "Jersey": { "ID": "R1", "JerseyParts": null } }""")]
    [InlineData("AddJersey", """{ "Jersey": { } }""")]
    [InlineData("SetActiveJersey", """{ "JerseyID": "../R1" }""")]
    [InlineData("RemoveEmblem", """{ }""")]
    public async Task What_makes_no_sense_is_refused(string action, string values)
    {
        using var client = await server.Register();
        Assert.NotEqual("Something went wrong on the server.", await client.Fail(action, JObject.Parse(values)));
        Assert.Empty(server.Log);
    }

    public void Dispose() => server.Dispose();
}
