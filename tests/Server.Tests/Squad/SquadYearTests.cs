using Microsoft.Extensions.Time.Testing;
using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Squad;

public sealed class SquadYearTests : IDisposable
{
    private const int Seasons = 30;

    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    [Fact]
    public void In_thirty_seasons_no_squad_grows_weak_old_or_one_sided()
    {
        using var store = Open();
        store.Run(work =>
        {
            var club = work.Get<ClubData>(Registration.Register(work, "device", "Ada", nation: null).ClubId);
            var own = work.Get<SquadData>(club.ID);
            foreach (var bot in work.Look<League>(club.LeagueID).Bots.Select(work.Get<ClubData>))
            {
                var squad = work.Get<SquadData>(bot.ID);
                var (neighbour, jobs, years, misses) = (work.Get<Neighbour>(bot.ID), GetJobs(squad), new List<float>(), new List<double>());
                for (var season = 0; season < Seasons; season++)
                {
                    neighbour.Season += TimeSpan.FromDays(League.Days);
                    SquadYear.Turn(work, squad, bot, neighbour);
                    years.Add(squad.CAScore);
                    misses.Add(squad.CAScore - neighbour.Standard);
                }

                Assert.Equal(jobs, GetJobs(squad));
                Assert.InRange(squad.Players.Average(player => player.Age), 22, 33);
                // A very good or bad year takes more than one to reach.
                Assert.InRange(misses.Average(), -2, 2);
                Assert.InRange(misses.Max(Math.Abs), 0, 20);
                // Good years and bad ones.
                Assert.InRange(years.Max() - years.Min(), 6, 30);
            }
            for (var season = 0; season < Seasons; season++)
            {
                own.Players.ForEach(static player => player.ContractDuration = 2);
                SquadYear.Turn(work, own, club);
            }

            Assert.Empty(ValidationUtil.CheckSquad(own));
            Assert.InRange(own.CAScore, 45, 55);
            Assert.InRange(own.Players.Average(player => player.Age), 22, 32);
        });
    }

    /// <summary>A substitute or a youngster takes the place of somebody who leaves.</summary>
    [Fact]
    public void A_new_season_leaves_the_line_up_to_its_manager()
    {
        using var store = Open();
        store.Run(work =>
        {
            var club = work.Get<ClubData>(Registration.Register(work, "device", "Ada", nation: null).ClubId);
            var squad = work.Get<SquadData>(club.ID);
            squad.SwapBatters(squad.Batters[0], squad.Batters[10]);
            squad.SwapPositions(isPowerPlay: false, squad.Batters[1], squad.Batters[2]);
            squad.Players.ForEach(static player => (player.ContractDuration, player.RetireAge) = (3, 50));
            var (batter, reserve) = (squad.Batters[4], squad.LineUp.Find(static slot => slot.Role == SquadRole.Reserve1)!.PlayerID);
            foreach (var leaving in new[] { batter, reserve }) squad.GetPlayerData(leaving)!.ContractDuration = 1;
            var (batters, places) = (squad.Batters.ToList(), ReadPlaces(squad));

            SquadYear.Turn(work, squad, club);

            Assert.False(squad.IsInSquad(batter) || squad.IsInSquad(reserve));
            batters[4] = squad.Batters[4];
            Assert.Equal(batters, squad.Batters);
            Assert.Equal(places.Remove(batter) ? places : [], ReadPlaces(squad).Where(place => place.Key != batters[4]).ToDictionary());
        });
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Which years are good ones depends on the date.</summary>
    private Store Open() => new(new GameServerOptions
    {
        Folder = folder, Clock = new FakeTimeProvider(new DateTimeOffset(2031, 5, 4, 9, 41, 27, TimeSpan.Zero)), Seed = 1,
    });

    private static Dictionary<Guid, (string?, string?)> ReadPlaces(SquadData squad) => squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup)
        .ToDictionary(static slot => slot.PlayerID, static slot => (slot.RegularLineUp, slot.PowerPlayLineUp));

    private static List<(string, Guid)> GetJobs(SquadData squad) =>
        [.. squad.Players.Select(player => (player.Role, player.SpecialityID)).Order()];
}
