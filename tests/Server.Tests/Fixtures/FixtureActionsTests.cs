using Quendrix.Model.Matches;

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
        var fixtures = (await client.Ask("GetFixture", new { ClubID = club.ID })).ToObject<FixtureData>();
        Assert.Equal(26, fixtures.MyFixture.Count);
        Assert.Equal(182, fixtures.LeagueFixture.Count);
        var next = fixtures.MyFixture[0];
        Assert.InRange(next.Time, server.Clock.GetUtcNow().UtcDateTime, server.Clock.GetUtcNow().UtcDateTime.AddHours(1));

        var asked = await client.Ask("GetMatchData", new { SeasonMatchIDList = new[] { next.ID } });
        var match = Assert.Single(asked["MatchDataList"]!.ToObject<List<MatchData>>()!);
        var home = await client.Ask("GetHomePageMatchPreview", new { MatchID = next.ID, CompetitiveID = club.LeagueID, ClubID = club.ID });
        var preview = home["HomePageMatchPreviewData"]!.ToObject<HomePageData>()!;

        Assert.Equal((next.ID, next.Time, next.HomeClub.ID, next.AwayClub.ID), (match.ID, match.Time, match.HomeClub.ID, match.AwayClub.ID));
        Assert.Equal((next.ID, next.Time, next.HomeClub.ID, next.AwayClub.ID),
            (preview.MatchID, preview.Time, preview.HomeClub.ClubID, preview.AwayClub.ClubID));
        Assert.True(preview.HomeClub.GetClubInfoData().IsSimilarData(next.HomeClub));
        Assert.InRange(preview.AwayClub.ClubPercentCA, 30, 80);
    }

    public void Dispose() => server.Dispose();
}
