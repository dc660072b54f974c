using Microsoft.Extensions.Time.Testing;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

public sealed class LeagueTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    [Theory]
    [InlineData("2031-05-04T00:00:00Z")]
    [InlineData("2031-05-04T12:14:59Z")]
    [InlineData("2031-05-04T23:31:00Z")]
    [InlineData("2031-05-04T23:59:59Z")]
    public void A_new_manager_plays_within_the_hour_and_has_a_season_ahead(string now)
    {
        using var store = Open(now);
        store.Run(work =>
        {
            var (club, league, matches) = Register(work, "Ada");
            var first = matches.Find(match => match.Home == club.ID || match.Away == club.ID)!;

            Assert.InRange(first.Time - work.Now, TimeSpan.FromMinutes(10), TimeSpan.FromHours(1));
            Assert.True(league.End - work.Now > TimeSpan.FromDays(10));
            Assert.True(matches[^1].Time < league.End);
            Assert.DoesNotContain(matches, match => match.Time.TimeOfDay == TimeSpan.Zero);
        });
    }

    [Fact]
    public void Newcomers_leave_the_next_opponent_of_others_in_place()
    {
        using var store = Open();
        store.Run(work =>
        {
            var told = Enumerable.Range(1, League.Size / 2).Select(number =>
            {
                var (club, _, matches) = Register(work, $"Ada {number}");
                var next = matches.Find(match => match.IsOf(club.ID))!;
                return (Match: next, next.Home, next.Away);
            }).ToList();
            Assert.All(told, static next => Assert.Equal((next.Home, next.Away), (next.Match.Home, next.Match.Away)));
        });
    }

    [Fact]
    public void Managers_of_a_league_have_nicknames_of_their_own()
    {
        using var store = Open();
        var clubs = Enumerable.Range(1, League.Size).Select(number => store.Run(work => Register(work, $"Ada {number}").Club)).ToList();
        Assert.All(clubs.GroupBy(static club => club.LeagueID), static league => Assert.Distinct(league.Select(ClubMaker.NicknameOf)));
    }

    /// <summary>One of the day was put off, and the others are over.</summary>
    [Fact]
    public void Newcomers_find_a_place_while_a_match_of_the_day_is_still_to_come()
    {
        using var store = Open();
        store.Run(work =>
        {
            var (ada, league, matches) = Register(work, "Ada");
            matches.FindAll(match => match.Day == 1 && !match.IsOf(ada.ID)).ForEach(static match => match.Score = new Score(true, default, default));
            var (_, same, _) = Register(work, "Grace");
            Assert.Equal(league.ID, same.ID);
        });
    }

    /// <summary>A manager who sets the clock forward and back again must not wait until then for his next match.</summary>
    [Theory]
    [InlineData("2031-05-04T08:00:00Z", "2031-05-04T08:00:00Z")]
    [InlineData("2031-05-03T23:59:00Z", "2031-05-03T23:59:00Z")]
    [InlineData("2030-05-04T10:30:00Z", "2031-05-04T10:30:00Z")]
    public void The_world_goes_on_when_the_clock_goes_back(string clock, string expected)
    {
        using (var store = Open()) store.Run(work => Register(work, "Ada"));
        foreach (var day in Enumerable.Range(0, 3))
        {
            using var store = Open($"{DateTimeOffset.Parse(clock).AddDays(day):O}");
            Assert.Equal(DateTimeOffset.Parse(expected).AddDays(day).UtcDateTime, store.Run(work => work.Now));
        }
    }

    /// <summary>An empty battery, or somebody who tries what happens. The world begins on the fourth of May.</summary>
    [Theory]
    [InlineData("2031-05-04T12:00", "2031-04-29T12:00", "2031-05-04T13:00")]
    [InlineData("2031-05-04T13:00", "2000-01-01T00:00", "2000-01-01T02:00", "2031-05-04T15:00")]
    [InlineData("2031-05-04T23:00", "2000-01-01T23:30", "2000-01-02T00:30", "2031-05-04T23:55")]
    [InlineData("2031-05-09T12:00", "2031-05-09T12:00", "2031-05-04T12:00", "2031-05-09T12:00", "2031-05-04T12:00")]
    [InlineData("2031-05-12T12:00", "2031-05-09T12:00", "2031-05-04T12:00", "2031-05-05T12:00", "2031-05-12T12:00")]
    [InlineData("2031-05-04T12:00", "2000-01-01T12:00", "2031-04-04T12:00", "2031-05-04T12:00")]
    public void A_clock_that_was_wrong_for_a_while_throws_the_world_no_further(string expected, params string[] clocks)
    {
        using (var store = Open()) store.Run(work => Register(work, "Ada"));
        var now = DateTime.MinValue;
        foreach (var clock in clocks)
        {
            using var store = Open($"{clock}:00Z");
            now = store.Run(static work => work.Now);
        }
        Assert.InRange(now, DateTime.Parse(expected), DateTime.Parse(expected).AddHours(3));
    }

    [Fact]
    public void Everybody_meets_everybody_at_home_and_away_and_plays_once_a_day()
    {
        using var store = Open();
        store.Run(work =>
        {
            var (club, league, matches) = Register(work, "Ada");

            Assert.Contains(club.ID, league.Clubs);
            Assert.Equal(14, league.Clubs.Distinct().Count());
            Assert.Equal(14 * 13, matches.Select(match => (match.Home, match.Away)).Distinct().Count());
            Assert.All(matches.GroupBy(match => match.Day), day => Assert.Equal(14, day.SelectMany(Sides).Distinct().Count()));
        });

        static Guid[] Sides(Match match) => [match.Home, match.Away];
    }

    [Fact]
    public void Bots_have_names_colours_and_legal_squads_of_their_own()
    {
        using var store = Open();
        store.Run(work =>
        {
            var (_, league, _) = Register(work, "Ada");
            var clubs = league.Bots.Select(work.Get<ClubData>).ToList();

            Assert.Equal(14, league.Clubs.Select(id => ClubMaker.NicknameOf(work.Get<ClubData>(id))).Distinct().Count());
            foreach (var club in clubs)
            {
                var squad = work.Get<SquadData>(club.ID);
                Assert.Equal(25, squad.Players.Count);
                Assert.Empty(ValidationUtil.CheckSquad(squad));
                Assert.InRange(squad.CAScore, 35, 75);
                Assert.Contains(club.GetActiveEmblemData()!.Shape, IdentityCatalogue.EmblemParts.Shape.Select(part => part.ID));
            }
        });
    }

    [Fact]
    public void Managers_who_come_together_share_a_league_and_the_same_seed_makes_the_same_world()
    {
        string Play()
        {
            using var store = Open();
            return store.Run(work =>
            {
                var (_, league, _) = Register(work, "Ada");
                var (_, same, _) = Register(work, "Grace");
                Assert.Equal(league.ID, same.ID);
                Assert.Equal(12, league.Bots.Count);
                return string.Join(',', league.Clubs.Select(club => work.Get<ClubData>(club).Name));
            });
        }

        var first = Play();
        Directory.Delete(folder, recursive: true);
        Assert.Equal(first, Play());
    }

    [Fact]
    public void The_first_three_go_up_and_the_last_three_down_and_who_goes_the_same_way_stays_together()
    {
        using (var store = Open()) store.Run(work => Enumerable.Range(1, 14).Select(i => Register(work, $"Ada {i}")).ToList());

        var ways = new HashSet<int>();
        var known = new HashSet<Guid>();
        foreach (var month in Enumerable.Range(6, 5))
        {
            using var store = Open($"2031-{month:00}-05T18:20:00Z");
            store.Run(work =>
            {
                foreach (var last in work.All<League>().ToList())
                {
                    var managers = last.Clubs.Except(last.Bots).ToList();
                    var places = Table.Make(last, new MatchDays(work).Settle(last.ID)).ToDictionary(club => club.ClubID, club => club.CurrentPosition);

                    new LeagueOffice(work).Turn(last);

                    foreach (var club in managers.Select(work.Look<ClubData>))
                    {
                        var way = places[club.ID] <= 3 ? 1 : places[club.ID] >= 12 && last.Level > 1 ? -1 : 0;
                        Assert.Equal(last.Level + way, club.ClubLevel);
                        ways.Add(way);
                    }
                    Assert.All(managers.Select(work.Look<ClubData>).GroupBy(club => club.ClubLevel),
                        way => Assert.Single(way.Select(club => club.LeagueID).Distinct()));
                }
                Assert.All(work.All<League>(), league => Assert.Equal(14, league.Clubs.Distinct().Count()));
                Assert.All(work.All<League>().Select(league => league.Bots.Select(bot => ClubMaker.NicknameOf(work.Look<ClubData>(bot)))),
                    static nicknames => Assert.Distinct(nicknames));
                Assert.All(work.All<League>().Select(league => work.Look<Schedule>(league.ID).Matches),
                    matches => Assert.Equal((new(18, 45, 0), new(18, 45, 0)), (matches[0].Time.TimeOfDay, matches[^1].Time.TimeOfDay)));
                Assert.All(work.All<League>().SelectMany(league => league.Bots),
                    bot => Assert.Empty(ValidationUtil.CheckSquad(work.Look<SquadData>(bot))));
                // Somebody may be friends with a club that has left.
                var clubs = work.All<ClubData>().Select(static club => club.ID).ToHashSet();
                Assert.Subset(clubs, known);
                known = clubs;
            });
        }
        Assert.Equal([-1, 0, 1], ways.Order());
    }

    /// <summary>The first match waits for him all the same.</summary>
    [Theory]
    [InlineData("2031-06-01T18:20:00Z", 0, "18:45", "18:45")]
    [InlineData("2031-06-01T00:10:00Z", 0, "00:30", "10:00")] // He is still up.
    [InlineData("2031-06-01T00:10:00Z", -5, "00:30", "00:30")] // He has just come home.
    public void Who_begins_a_season_is_there_when_it_is_played(string begun, int zone, string first, string others)
    {
        using (var store = Open()) store.Run(static work => Register(work, "Ada"));
        using var later = Open(begun, zone);
        later.Run(work =>
        {
            new LeagueOffice(work).Turn(work.All<League>().Single());
            var matches = work.Look<Schedule>(work.All<League>().Single().ID).Matches;
            Assert.Equal((TimeSpan.Parse(first), TimeSpan.Parse(others)), (matches[0].Time.TimeOfDay, matches[^1].Time.TimeOfDay));
        });
    }

    [Theory]
    [InlineData(true, "2031-06-02T10:00:00", "10:00")]
    [InlineData(false, "2031-06-01T18:45:00", "18:45")]
    public void Whoever_begins_a_season_leaves_its_time_to_others_who_play(bool isBenThere, string first, string kickOff)
    {
        using (var store = Open())
            store.Run(work =>
            {
                foreach (var manager in new[] { "Ada", "Ben" })
                    work.ManagerOf(Register(work, manager).Club.ID)!.LastSeen = manager == "Ada" || isBenThere ? work.Now : default;
            });
        using var later = Open("2031-06-01T18:20:00Z");
        later.Run(work =>
        {
            new LeagueOffice(work).Turn(work.All<League>().Single());
            Assert.All(work.All<League>(), next =>
                Assert.Equal((DateTime.Parse(first), TimeSpan.Parse(kickOff)), (work.Look<Schedule>(next.ID).Matches[0].Time, next.KickOff)));
        });
    }

    /// <summary>A side that was bowled out for 60 in ten overs has made three runs an over, not six.</summary>
    [Fact]
    public void A_side_that_is_all_out_counts_as_if_it_had_batted_to_the_end()
    {
        using var store = Open();
        store.Run(work =>
        {
            var (club, league, matches) = Register(work, "Ada");
            matches.ForEach(static match => match.Score = null);
            var match = matches.Find(match => match.Home == club.ID)!;
            match.Score = new Score(HomeBatsFirst: true, Home: new(60, 10, 60), Away: new(61, 2, 60));
            var table = Table.Make(league, matches);

            Assert.Equal(3 - 6.1f, table.Find(row => row.ClubID == club.ID)!.NetRunRate, 0.001f);
            Assert.Equal(6.1f - 3, table[0].NetRunRate, 0.001f);
        });
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <param name="zone">Hours from Greenwich.</param>
    private Store Open(string now = "2031-05-04T09:41:27Z", int zone = 0)
    {
        var clock = new FakeTimeProvider(DateTimeOffset.Parse(now));
        clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(zone), "here", "here"));
        return new Store(new GameServerOptions { Folder = folder, Seed = 1, Clock = clock });
    }

    private static (ClubData Club, League League, List<Match> Matches) Register(Work work, string manager)
    {
        var club = work.Get<ClubData>(Registration.Register(work, manager, manager, nation: null).ClubId);
        return (club, work.Get<League>(club.LeagueID), work.Get<Schedule>(club.LeagueID).Matches);
    }
}
