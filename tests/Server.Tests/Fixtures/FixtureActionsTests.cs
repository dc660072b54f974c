using Quendrix.Model.Fixtures;

namespace Quendrix.Server.Tests.Fixtures;

public sealed class FixtureActionsTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>A game that hears two things asks again and again.</summary>
    [Fact]
    public async Task Schedule_results_and_home_page_say_the_same_of_the_next_match()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData;
        var next = (await GetFixture(client)).MyFixture[0];

        var match = await GetMatch(client, next.ID);
        var home = await client.Ask("GetHomePageMatchPreview", new { MatchID = next.ID, CompetitiveID = club.LeagueID, ClubID = club.ID });
        var preview = home["HomePageMatchPreviewData"]!.ToObject<HomePageData>()!;

        Assert.Equal((next.ID, next.Time, next.HomeClub.ID, next.AwayClub.ID), (match.ID, match.Time, match.HomeClub.ID, match.AwayClub.ID));
        Assert.Equal((next.ID, next.Time, next.HomeClub.ID, next.AwayClub.ID),
            (preview.MatchID, preview.Time, preview.HomeClub.ClubID, preview.AwayClub.ClubID));
        Assert.True(preview.HomeClub.GetClubInfoData().IsSimilarData(next.HomeClub));
        Assert.InRange(preview.AwayClub.ClubPercentCA, 30, 80);
    }

    /// <summary>Games ask at the last moment of a match. Their clocks may be a little ahead.</summary>
    [Fact]
    public async Task A_result_is_known_at_the_end_of_the_match_and_not_before()
    {
        using var client = await server.Register();
        var next = (await GetFixture(client)).MyFixture[0];

        server.Clock.SetUtcNow(next.Time.AddMinutes(10).AddSeconds(-5));
        var live = await GetMatch(client, next.ID);
        Assert.Equal((false, 0, 0, Guid.Empty), (live.MatchDone, live.HomeScore, live.AwayWicketLost, live.FirstBatsTeam));

        server.Clock.SetUtcNow(next.Time.AddMinutes(10).AddSeconds(-1));
        var done = await GetMatch(client, next.ID);
        Assert.True(done.MatchDone);
        Assert.NotEqual(done.HomeScore, done.AwayScore);
        Assert.Equal([1, 2], new[] { done.HomePlayTime.Inning, done.AwayPlayTime.Inning }.Order());
        Assert.All([done.HomePlayTime, done.AwayPlayTime], end => Assert.True(end is { Over: <= 19, Ball: >= 1 and <= 6 }, $"{end}"));
    }

    [Fact]
    public async Task The_home_page_knows_place_and_form_as_the_table_has_them()
    {
        using var client = await server.Register();
        server.Clock.Advance(TimeSpan.FromDays(7));
        var next = (await GetFixture(client)).MyFixture.Find(match => !match.MatchDone);

        var home = await client.Ask("GetHomePageMatchPreview", new { MatchID = next.ID });
        var preview = home["HomePageMatchPreviewData"]!.ToObject<HomePageData>()!;
        var standing = await client.Ask("GetLeagueStanding", new { LeagueID = client.Login.ClubData.LeagueID });
        var table = standing["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail;

        Assert.Equal(client.Login.ClubData.ID, table[preview.CurrentPosition - 1].ClubID);
        var host = table.Find(club => club.ClubID == next.HomeClub.ID)!;
        Assert.Equal((next.HomeClub.Name, 7, 5), (host.ClubName, host.MatchPlayed, host.Form.Count));
        Assert.Equal(host.Form, preview.HomeClub.MatchHistories);
        Assert.Equal(0, table.Sum(club => club.PositionChange));
    }

    [Fact]
    public async Task Whoever_takes_over_a_place_has_no_form_yet()
    {
        using var ada = await server.Register("one", "Ada");
        server.Clock.Advance(TimeSpan.FromDays(6));
        using var grace = await server.Register("two", "Grace");
        Assert.Equal(ada.Login.ClubData.LeagueID, grace.Login.ClubData.LeagueID);

        var table = (await grace.Ask("GetLeagueStanding"))["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail;
        Assert.Equal([0, 5], table.Select(static club => club.Form.Count).Distinct().Order());
        Assert.Empty(table.Find(club => club.ClubID == grace.Login.ClubData.ID)!.Form);
    }

    public void Dispose() => server.Dispose();

    private static async Task<FixtureData> GetFixture(TestClient client) =>
        (await client.Ask("GetFixture", new { ClubID = client.Login.ClubData.ID })).ToObject<FixtureData>();

    private static async Task<MatchData> GetMatch(TestClient client, Guid id)
    {
        var reply = await client.Ask("GetMatchData", new { SeasonMatchIDList = new[] { id } });
        Assert.True((bool)reply["Success"]!);
        return Assert.Single(reply["MatchDataList"]!.ToObject<List<MatchData>>()!);
    }
}
