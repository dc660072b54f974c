using Newtonsoft.Json.Linq;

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

    public void Dispose() => server.Dispose();
}
