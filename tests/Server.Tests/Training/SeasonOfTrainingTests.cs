using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Training;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Training;

/// <summary>What players become who train daily.</summary>
public sealed class SeasonOfTrainingTests : IDisposable
{
    private const int Star = 20;

    /// <summary>The trainings of a day.</summary>
    private static readonly string[][] Trainings =
    [
        ["Defence Batting", "Chase Balls", "Partner Bowling"],
        ["Bowling Relay", "Run and Throw", "Shuttle Runs"],
        ["Shy at Stumps", "Wicket-keeper Shadowing", "Batting Survival"],
    ];

    private readonly TestServer server = new();

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void A_season_makes_the_young_a_star_better_and_the_old_hardly(int leagueLevel)
    {
        var quality = Balance.Squads.Quality(leagueLevel);
        Assert.InRange(Train(age: 19, percent: 50), 0.8 * Star, 1.2 * Star);
        Assert.InRange(Train(age: 19, percent: 70), 0.4 * Star, 0.8 * Star);
        Assert.InRange(Train(age: 26, percent: 50), 0.3 * Star, 0.6 * Star);
        Assert.InRange(Train(age: 33, percent: 50), 0, 0.1 * Star);

        double Train(int age, float percent)
        {
            var random = new Random(1);
            var maker = new PlayerMaker(random);
            var players = Enumerable.Range(0, 11).Select(_ => maker.Make(Homeland.All[0], ROLES.AR, default, quality.GetCAFromPercent(percent))).ToList();
            players.ForEach(player => player.Age = age);
            for (var day = 0; day < League.Days; day++)
                foreach (var drills in Trainings)
                    new TrainingSession([.. drills.Select(static name => Drill.Find(name)!)], quality, 1, random).Train(players);
            return players.Average(player => quality.GetCAPercentValue(player.CA)) - percent;
        }
    }

    /// <summary>Matches are played on the way, one a day.</summary>
    [Fact]
    public async Task A_club_that_plays_and_trains_daily_stays_fit_without_packs()
    {
        using var client = await server.Register();
        for (var day = 0; day < 20; day++)
        {
            var squad = (await client.Ask("GetSquadData", new { SquadID = client.Login.CricketSquadData.ID }))["CricketSquadData"]!.ToObject<SquadData>()!;
            Assert.InRange(squad.LineUpPlayers.Average(static player => player.Condition), 75, 100);
            foreach (var drills in Trainings)
            {
                var fit = squad.Players.Where(player => !player.IsPlayerInjured(server.Clock.GetUtcNow().UtcDateTime)).Select(static player => player.ID);
                await client.Ask("GetTrainingResult", new { PlayerList = fit, DrillList = drills, IsWatchAds = false });
            }
            server.Clock.Advance(TimeSpan.FromDays(1));
        }
    }

    public void Dispose() => server.Dispose();
}
