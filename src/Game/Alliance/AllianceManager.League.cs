using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core.Schedule;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Alliance;

/// <summary>Where the alliance league stands.</summary>
partial class AllianceManager
{
    /// <summary>
    /// As the server said when it was last asked; null before. What is shown of the league decides by it whether it is open.
    /// </summary>
    public AllianceLeagueStatusReply? LeagueStatus { get; private set; }

    /// <summary>Comes after each look at the alliance.</summary>
    private void PopulateAlliancePageByLeagueStatus() => Server.GetAllianceLeagueStatus().Quietly().Then(reply =>
    {
        LeagueStatus = reply;
        if (ProcessAndUpdateClubDataAllianceLeagueID(reply.AllianceLeagueID ?? Guid.Empty))
            MatchDataManager.Instance.ForceCheckFixturesUpdate();
        AllianceLeagueManager.Instance.Load(reply);
        CheckingAndClaimingAllianceLeagueReward();
    });

    /// <returns>Whether the club plays in another league than before.</returns>
    private static bool ProcessAndUpdateClubDataAllianceLeagueID(Guid league)
    {
        if (Club.Competitives.GetValueOrDefault(CompetitiveType.AllianceLeague) == league) return false;
        if (league == Guid.Empty) Club.Competitives.Remove(CompetitiveType.AllianceLeague);
        else Club.Competitives[CompetitiveType.AllianceLeague] = league;
        return true;
    }
}
