using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Live;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.Training;
using static Quendrix.Model.Alliance.IndividualAllianceAssignmentType;

namespace Quendrix.Server.Alliance.Assignments;

/// <summary>Hears of whatever brings an assignment further.</summary>
internal sealed class AssignmentCounter : IHearsOf<DonationMade>, IHearsOf<CupMatchPlayed>, IHearsOf<LeagueMatchPlayed>, IHearsOf<TrainingHeld>
{
    private const int FewWickets = 3;

    /// <summary>What the computer's members give counts for nobody.</summary>
    public void Hear(Work work, DonationMade happened)
    {
        if (work.ManagerOf(happened.Club) is null || AssignmentBoard.Of(work, happened.Club) is not { } board) return;
        foreach (var task in new[] { Donate10000Fund, Donate20000Fund, Donate40000Fund })
            board.Count(happened.Club, task, number => number + happened.Cash);
    }

    /// <summary>The best of the day's matches counts.</summary>
    public void Hear(Work work, CupMatchPlayed happened)
    {
        if (AssignmentBoard.Of(work, happened.Club) is not { } board) return;
        if (happened.IsWon) board.Count(AllianceActivity.CupWin);
        var log = happened.Match.Log;
        var innings = log.HomeBatsFirst == (happened.Match.Home.Club.ID == happened.Club) ? log.First : log.Second;
        board.Count(happened.Club, FinishACupMatchWithBallHitBoundaryMorethan30Time, best => Math.Max(best, CountHits(innings, Outcome.Four)));
        board.Count(happened.Club, FinishACupMatchWithBallOutOfFieldMorethan15Time, best => Math.Max(best, CountHits(innings, Outcome.Six)));
        if (innings.Score.Wickets < FewWickets) board.Count(happened.Club, FinishACupMatchWithLessthan3WicketLost, static _ => 1);
    }

    public void Hear(Work work, LeagueMatchPlayed happened)
    {
        if (happened.IsWon) AssignmentBoard.Of(work, happened.Club)?.Count(AllianceActivity.LeagueWin);
    }

    public void Hear(Work work, TrainingHeld happened) => AssignmentBoard.Of(work, happened.Club)?.Count(AllianceActivity.Training);

    private static int CountHits(InningsLog innings, Outcome hit) => innings.Deliveries.Count(delivery => delivery.Outcome == hit);
}
