using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core;

partial class UserManager
{
    private static readonly TimeSpan BetweenSeasonChecks = TimeSpan.FromMinutes(5);

    /// <summary>A club outside a season that ends within a day waits for the next one.</summary>
    private static readonly TimeSpan TooLateToJoin = TimeSpan.FromDays(1);

    private Routine? seasonCheck;

    /// <summary>The season began or ended while the game ran: pages lock or unlock, and the player is told.</summary>
    public event Action<UserSeasonStatus>? SeasonStatusChanged;

    public UserSeasonStatus SeasonStatus { get; private set; }

    /// <summary>When the season that runs will end, or the last one has ended, as far as the server has said.</summary>
    public DateTime SeasonEnd { get; private set; }

    /// <summary>
    /// Asks where the season stands, before a page opens or the club is changed, and tells it; None when nobody knows, and in the
    /// tutorial, which is in no season.
    /// </summary>
    public void CheckLeagueStatusChanged(Action<LeagueStatus>? callback = null)
    {
        if (!UserData!.IsTutorialCompleted)
        {
            callback?.Invoke(LeagueStatus.None);
            return;
        }
        NetworkController.Instance.GetSeasonLeagueStatus()
            .Otherwise(_ => callback?.Invoke(LeagueStatus.None))
            .Then(reply =>
            {
                var league = reply.LeagueStatus;
                ScheduleSeasonCheck(league);
                var last = SeasonStatus;
                SeasonStatus = StatusOf(league.CurrentStatus);
                callback?.Invoke(league.CurrentStatus);
                if (SeasonStatus != last) SeasonStatusChanged?.Invoke(last);
            });
    }

    private static UserSeasonStatus StatusOf(LeagueStatus status) => status switch
    {
        LeagueStatus.LeagueReady => UserSeasonStatus.SeasonLeague,
        LeagueStatus.PreSeason or LeagueStatus.LeagueStarting or LeagueStatus.LeagueEnding => UserSeasonStatus.OffSeasonLeague,
        _ => UserSeasonStatus.None,
    };

    /// <summary>A season that ended, or began without this club, ends in a restart: the next login moves the squad on.</summary>
    private void ScheduleSeasonCheck(LeagueStatusModel league)
    {
        SeasonEnd = league.LeagueEndTimeStamp;
        var ownSeason = UserData!.LeagueStartTimeStamp;
        switch (league.CurrentStatus)
        {
            case LeagueStatus.PreSeason when ownSeason != default:
            case LeagueStatus.LeagueReady when ownSeason != league.LeagueStartTimeStamp && league.LeagueEndTimeStamp - Now > TooLateToJoin:
                Restart(ref seasonCheck, static () => UIManager.MayStartAnew, static () => NetworkErrorPopup.Show("season_League_end"));
                break;
            case LeagueStatus.LeagueReady:
                CheckSeasonAgain(league.LeagueEndTimeStamp);
                break;
            case LeagueStatus.PreSeason or LeagueStatus.LeagueStarting or LeagueStatus.LeagueEnding:
                CheckSeasonAgain();
                break;
            default:
                Log.Warning($"UserManager: undefined statusModel.CurrentStatus: {league.CurrentStatus}");
                break;
        }
    }

    private void CheckSeasonAgain(DateTime after = default) => Restart(ref seasonCheck, (after > Now ? after : Now) + BetweenSeasonChecks, () =>
        NetworkController.Instance.GetSeasonLeagueStatus()
            .Otherwise(_ => CheckSeasonAgain())
            .Then(reply => ScheduleSeasonCheck(reply.LeagueStatus)));
}
