namespace Quendrix.Model.Live;

partial class LiveStats
{
    /// <summary>What one player did in a match.</summary>
    public sealed class PlayerStats
    {
        public int RunsScored { get; set; }

        /// <summary>Balls faced.</summary>
        public int BallBatted { get; set; }
        public int Scored4 { get; set; }
        public int Scored6 { get; set; }

        public int WicketsTaken { get; set; }

        /// <summary>Conceded off the bat.</summary>
        public int RunsLost { get; set; }

        /// <summary>Wides and no-balls.</summary>
        public int ExtraLost { get; set; }
        public int BallBowled { get; set; }

        /// <summary>Overs without a run off the bat or an extra.</summary>
        public int Maiden { get; set; }

        /// <summary>Runs conceded an over, with the extras.</summary>
        public float Economy => BallBowled == 0 ? 0 : 6f * (RunsLost + ExtraLost) / BallBowled;

        /// <summary>Runs for a hundred balls.</summary>
        public float StrikeRate => BallBatted == 0 ? 0 : 100f * RunsScored / BallBatted;

        /// <summary>Catches.</summary>
        public int CatchBallMidAir { get; set; }
        public bool IsInjured { get; set; }
        public OutReason OutReason { get; set; } = new();
    }
}
