using Newtonsoft.Json;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Server.Tests.Model;

public class MatchDataTests
{
    private static readonly DateTime Start = new(2030, 5, 1, 18, 0, 0, DateTimeKind.Utc);
    private static readonly LiveMatchConfig Config = new()
    {
        MatchDurationInMinute = 30,
        DisableRequestBeforeMatchStartInMinute = 5,
    };

    [Theory]
    [InlineData(-6, false, false, false)]
    [InlineData(-5, true, false, false)]
    [InlineData(0, true, true, false)]
    [InlineData(30, true, true, true)]
    [InlineData(31, true, false, true)]
    public void A_match_locks_goes_live_and_ends(int minute, bool locked, bool live, bool ended)
    {
        var clock = new MatchClock(Start, Start.AddMinutes(minute), Config);

        Assert.Equal((locked, live, ended), (clock.MatchLocked, clock.IsLive, clock.MatchEnded));
    }

    [Fact]
    public void The_start_travels_under_both_names_and_arrives_in_utc()
    {
        var sent = JsonConvert.SerializeObject(new MatchData { Time = Start });
        Assert.Contains("\"Time\":\"2030-05-01T18:00:00Z\"", sent);
        Assert.Contains("\"UTCTime\":\"2030-05-01T18:00:00Z\"", sent);

        var received = JsonConvert.DeserializeObject<MatchData>("""{"UTCTime": "2030-05-01T20:00:00+02:00"}""");
        Assert.Equal((Start, DateTimeKind.Utc), (received.Time, received.Time.Kind));
    }

    [Fact]
    public void Level_scores_go_to_the_away_side()
    {
        var match = new MatchData { HomeScore = 150, AwayScore = 150, HomeWicketLost = 2, AwayWicketLost = 7 };
        match.AwayClub.Name = "Away";

        Assert.Equal(("Away", 0, 3), (match.WinningTeam.Name, match.WonBy, match.WonByWickets));
    }
}
