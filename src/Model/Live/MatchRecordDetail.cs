using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Live;

/// <summary>How a match ended, in one line.</summary>
public sealed class MatchRecordDetail
{
    public Guid MatchID { get; set; }
    public Guid HomeClubID { get; set; }
    public Guid AwayClubID { get; set; }
    public MatchResult HomeResult { get; set; }
    public MatchResult AwayResult { get; set; }
    public int HomeScore { get; set; }
    public int AwayScore { get; set; }
    public int HomeWicketLost { get; set; }
    public int AwayWicketLost { get; set; }

    /// <summary>How far the home side's innings went.</summary>
    public MatchTimeLine HomePlayTime { get; set; }

    /// <summary>How far the away side's innings went.</summary>
    public MatchTimeLine AwayPlayTime { get; set; }

    /// <summary>The club that batted first.</summary>
    public Guid FirstBatsTeam { get; set; }
    public DateTime TimeStamp { get; set; }
}
