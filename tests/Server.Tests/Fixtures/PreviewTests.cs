using Quendrix.Model.Fixtures;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Fixtures;

public sealed class PreviewTests : IDisposable
{
    private readonly TestServer server = new();

    /// <summary>Most of the opponent's matches left only a score: what his players did must go with it.</summary>
    [Fact]
    public async Task The_opponents_best_are_known_from_all_his_matches()
    {
        using var client = await server.Register();
        var own = client.Login.ClubData;
        server.Clock.Advance(TimeSpan.FromDays(6));
        var fixtures = (await client.Ask("GetFixture", new { ClubID = own.ID })).ToObject<FixtureData>()!;
        var next = fixtures.MyFixture.Find(static match => !match.MatchDone);

        // Nothing is counted twice.
        var preview = await Preview();
        Assert.Equivalent(preview, await Preview());

        var opponent = preview.HomeClub.ClubID == own.ID ? preview.AwayClub : preview.HomeClub;
        Assert.True(opponent.BestBowlerStrikeRate > 0);
        Assert.True(opponent.ManagerLevel > 1);
        server.Change(work =>
        {
            var matches = work.Look<Schedule>(own.LeagueID).Matches.FindAll(match => match.Score is not null && match.IsOf(opponent.ClubID));
            var conceded = matches.Sum(match => (match.Home == opponent.ClubID ? match.Score!.Away : match.Score!.Home).Runs);
            Assert.Equal(conceded, work.Look<SeasonFigures>(opponent.ClubID).Players.Values.Sum(static player => player.Figures.Conceded));
        });

        async Task<MatchPreviewData> Preview() =>
            (await client.Ask("GetMatchPreview", new { MatchID = next.ID, CompetitiveID = own.LeagueID }))["MatchPreviewData"]!.ToObject<MatchPreviewData>()!;
    }

    public void Dispose() => server.Dispose();
}
