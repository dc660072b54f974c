using Quendrix.Model.Alliance;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Alliance.Assignments;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>Pages outside the alliance's know the most important of it from the start.</summary>
internal sealed class AllianceLogin : ILoginStep
{
    public int Order => 10;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply)
    {
        if (Alliances.Of(work, manager.ClubId) is not { } alliance) return;
        reply.AllianceNotificationInfo = new AllianceCompactInfo
        {
            AllianceName = alliance.Name,
            ParticipatedAllianceLeague = alliance.JoinedAllianceLeague,
            IsRewardAvailable = new AssignmentBoard(work, alliance).HasReward(manager.ClubId)
                || new Clubhouse(work, alliance).HasSponsorReward(manager.ClubId)
                || alliance.Member[manager.ClubId].HasLeagueReward,
            TotalFavor = alliance.Member[manager.ClubId].Favour,
            IsCaptain = alliance.IsCaptain(manager.ClubId),
            IsViceCaptain = alliance.IsViceCaptain(manager.ClubId),
            Level = alliance.Level,
            Score = alliance.GetAllianceScore(),
            Rank = 1 + work.All<AllianceData>().Count(other => other.GetAllianceScore() > alliance.GetAllianceScore()),
        };
    }
}
