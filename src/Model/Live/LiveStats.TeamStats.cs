using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Live;

partial class LiveStats
{
    /// <summary>What one side did in a match.</summary>
    public sealed class TeamStats
    {
        public int Runs { get; set; }

        /// <summary>Fours.</summary>
        public int Boundry4 { get; set; }

        /// <summary>Sixes.</summary>
        public int Boundry6 { get; set; }

        /// <summary>Of those who faced a ball, in whole runs for a hundred balls.</summary>
        public float AvgBattingStrikeRate { get; set; }

        /// <summary>Of those who bowled.</summary>
        public float AvgEconomyRate { get; set; }
        public int WicketsLost { get; set; }

        /// <summary>Batsmen of this side who were bowled.</summary>
        public int BowlOut { get; set; }

        /// <summary>Given to this side by the other one's bowlers.</summary>
        public int Extras { get; set; }

        /// <summary>Players with thirty runs or more.</summary>
        public int Thirties { get; set; }

        /// <summary>Players with a hundred runs or more.</summary>
        public int Centuries { get; set; }

        /// <summary>Runs an over.</summary>
        public float RunRate { get; set; }

        public MatchResult Result { get; set; }
        public Dictionary<Guid, PlayerStats> PlayersStats { get; set; } = [];

        /// <summary>The last ball of its innings.</summary>
        public MatchTimeLine playTime { get; set; }

        internal PlayerStats StatsOf(Guid player)
        {
            if (!PlayersStats.TryGetValue(player, out var stats)) PlayersStats[player] = stats = new PlayerStats();
            return stats;
        }

        /// <summary>Brings rates and milestones in line with what the players have done.</summary>
        internal void Sum()
        {
            var players = PlayersStats.Values;
            RunRate = playTime.BallsBowled == 0 ? 0 : Runs / playTime.OverAsFloat;
            AvgBattingStrikeRate = MathF.Round(players.Where(static player => player.BallBatted > 0)
                .Select(static player => player.StrikeRate).DefaultIfEmpty().Average());
            AvgEconomyRate = players.Where(static player => player.BallBowled > 0)
                .Select(static player => player.Economy).DefaultIfEmpty().Average();
            Thirties = players.Count(static player => player.RunsScored >= 30);
            Centuries = players.Count(static player => player.RunsScored >= 100);
        }
    }
}
