using Quendrix.Model.Account;

namespace Quendrix.Model.Live;

/// <summary>What one side has scored so far.</summary>
public sealed record LiveSideScore(ClubData Club, int Runs, int WicketsLost, int BallsBowled)
{
    public LiveSideScore(ClubData club, LiveStats.TeamStats stats) : this(club, stats.Runs, stats.WicketsLost, stats.playTime.BallsBowled)
    {
    }
}
