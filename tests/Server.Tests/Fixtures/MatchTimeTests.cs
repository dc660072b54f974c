using Quendrix.Model.Fixtures;

namespace Quendrix.Server.Tests.Fixtures;

public sealed class MatchTimeTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_match_is_put_off_for_tokens_to_a_time_that_both_clubs_have_free()
    {
        using var client = await server.Register();
        var own = (await GetFixture(client)).MyFixture;
        var at = own.FindIndex(1, match => match.HomeClub.ID == client.Login.ClubData.ID);
        var (match, after) = (own[at], own[at + 1]);
        var reserved = (await client.Ask("GetMatchConstraint", new
        {
            MatchID = match.ID, ClubID = client.Login.ClubData.ID,
        })).ToObject<MatchConstraintReply>()!.ReservedTime;
        Assert.Contains(after.Time, reserved);
        Assert.DoesNotContain(match.Time, reserved);

        foreach (var refused in new[] { match.Time, match.Time.AddMinutes(-30), after.Time.AddHours(-2) })
            Assert.Equal("error_match_time", await client.Fail("ChangeMatchTime", new { MatchID = match.ID, Time = refused }));
        Assert.Equal(match.Time, (await GetFixture(client)).MyFixture[at].Time);

        var tokens = client.Login.UserData.goldCoin;
        var reply = await client.Ask("ChangeMatchTime", new { MatchID = match.ID, Time = match.Time.AddHours(2) });
        Assert.Equal(tokens - 5, (int)reply["CurrentInAppItem"]!["Token"]!);
        Assert.Equal(match.Time.AddHours(2), (await GetFixture(client)).MyFixture[at].Time);
    }

    [Fact]
    public async Task Matches_of_others_or_away_and_those_that_are_over_stay()
    {
        using var client = await server.Register();
        var fixtures = await GetFixture(client);
        var foreign = fixtures.LeagueFixture.Find(match => !match.IsOf(client.Login.ClubData.ID));
        var away = fixtures.MyFixture.FindLast(match => match.AwayClub.ID == client.Login.ClubData.ID);
        server.Clock.Advance(TimeSpan.FromDays(1));
        foreach (var match in new[] { foreign, away, fixtures.MyFixture[0] })
            await client.Fail("ChangeMatchTime", new { MatchID = match.ID, Time = match.Time.AddHours(1) });
    }

    public void Dispose() => server.Dispose();

    private static async Task<FixtureData> GetFixture(TestClient client) =>
        (await client.Ask("GetFixture", new { ClubID = client.Login.ClubData.ID })).ToObject<FixtureData>();
}
