using Quendrix.Game.Core;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>What the live page plays. Open the page with it as its subject.</summary>
public sealed record MatchToWatch(LiveMatchData Match, MatchReportData Report)
{
    public MatchToWatch(MatchData match, LiveMatchReply reply) : this(
        MatchRecordDecoder.ProcessMatchRecord(match, reply.MatchResultData, reply.MatchRewardData, UserManager.Instance.ClubData!.ID), reply.MatchReportData) =>
        Report.UserClubID = Match.UserClubID;

    /// <summary>As schedules have it once it is over.</summary>
    public MatchData Result => Report.Complete(Match.matchData);

    /// <summary>
    /// The match is on now: one joins it where it is, and it lasts as long as it does for everybody. Else it begins when it is
    /// watched.
    /// </summary>
    public bool IsLive { get; init; }

    /// <summary>Where one joins a match that isn't on now: so many balls before its end. Null: at its beginning.</summary>
    public int? LastBalls { get; init; }

    /// <summary>The player may go straight to the end.</summary>
    public bool CanBeSkipped { get; init; }

    /// <summary>The player may go back at any time to where he came from: it is another member's match.</summary>
    public bool CanBeLeft => IsLive && Ended is not null && !Match.matchData.IsOf(Match.UserClubID);

    /// <summary>It stands still while the player is asked something that has nothing to do with it.</summary>
    public bool WaitsForAnswers { get; init; }

    /// <summary>What comes after the last ball, in place of the result and the way home.</summary>
    public Action? Ended { get; init; }

    /// <summary>Comes when the player leaves the page before the last ball. There is no way back to such a match.</summary>
    public Action? Left { get; init; }
}
