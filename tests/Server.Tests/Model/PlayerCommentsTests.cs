using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;

namespace Quendrix.Server.Tests.Model;

public sealed class PlayerCommentsTests
{
    [Theory]
    [InlineData(true, "steal_wicket", "lower_economy_rate")]
    [InlineData(false, "better_strike_rate")]
    public void An_all_rounder_is_judged_for_each_of_his_jobs_alone(bool isBowler, params string[] said)
    {
        var player = new PlayerData { ID = Guid.NewGuid(), Stats = { EconomyRate = 6, StrikeRate = 100 } };
        var team = new TeamData { Squad = { Players = [player], Batters = [Guid.NewGuid(), Guid.NewGuid(), player.ID], Bolwers = [player.ID] } };
        var side = new LiveStats.TeamStats
        {
            PlayersStats = { [player.ID] = new() { WicketsTaken = 2, BallBowled = 24, RunsLost = 40, BallBatted = 20, RunsScored = 40 } },
        };

        Assert.Equal(said, PlayerComments.Of(player, team, side, isBowler).Select(static comment => comment.Key));
    }
}
