using Quendrix.Engine;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Social.Comparison;

/// <summary>Asks for both clubs and shows them. Between seasons, and in the tutorial, there is nothing to compare.</summary>
public sealed class ClubComparison : IClubComparison
{
    public void Open(Guid club) => UserManager.Instance.AskLeagueStatus(status =>
    {
        if (status == LeagueStatus.LeagueReady) Ask(UserManager.Instance.ClubData!.ID, club);
    });

    /// <summary>A page that shows a club which is gone is out of date.</summary>
    private static void Ask(Guid own, Guid club) => NetworkController.Instance.GetClubComparisonInfo(own, club).WithLoader()
        .Otherwise(error =>
        {
            Log.Warning($"The club {club} can't be compared.");
            MatchDataManager.Instance.ForceCheckFixturesUpdate();
            UserManager.Instance.TellChange();
            ServerError.Tell(error.Length > 0 ? error : "error_club_gone");
        })
        .Then(reply => UIManager.inst!.Show(new ClubComparePopup(reply.OwnClub!, club, reply.OpponentClub!)));
}
