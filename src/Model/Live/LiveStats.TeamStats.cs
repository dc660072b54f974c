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
        public float AvgBattingStrikeRate => MathF.Round(PlayersStats.Values.Where(static player => player.BallBatted > 0)
            .Select(static player => player.StrikeRate).DefaultIfEmpty().Average());

        /// <summary>Of those who bowled.</summary>
        public float AvgEconomyRate => PlayersStats.Values.Where(static player => player.BallBowled > 0)
            .Select(static player => player.Economy).DefaultIfEmpty().Average();
        public int WicketsLost { get; set; }

        /// <summary>Batsmen of this side who were bowled.</summary>
        public int BowlOut { get; set; }

        /// <summary>Given to this side by the other one's bowlers.</summary>
        public int Extras { get; set; }

        /// <summary>Players with thirty runs or more.</summary>
        public int Thirties => PlayersStats.Values.Count(static player => player.RunsScored >= 30);

        /// <summary>Players with a hundred runs or more.</summary>
        public int Centuries => PlayersStats.Values.Count(static player => player.RunsScored >= 100);

        /// <summary>Runs an over.</summary>
        public float RunRate => playTime.BallsBowled == 0 ? 0 : Runs / playTime.OverAsFloat;

        public MatchResult Result { get; set; }
        public Dictionary<Guid, PlayerStats> PlayersStats { get; set; } = [];

        /// <summary>The last ball of its innings.</summary>
        public MatchTimeLine playTime { get; set; }

        internal PlayerStats StatsOf(Guid player)
        {
            if (!PlayersStats.TryGetValue(player, out var stats)) PlayersStats[player] = stats = new PlayerStats();
            return stats;
        }
    }
}
