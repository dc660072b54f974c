using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Matches;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

partial class UserManager
{
    private const double SecondsBetweenSeasonChecks = 300;

    /// <summary>A club outside a season that ends within a day waits for the next one.</summary>
    private static readonly TimeSpan TooLateToJoin = TimeSpan.FromDays(1);

    private Routine? seasonCheck;
    private bool isAskingForSeason;

    /// <summary>The season began or ended while the game ran: pages lock or unlock, and the player is told.</summary>
    public event Action<UserSeasonStatus>? SeasonStatusChanged;

    public UserSeasonStatus SeasonStatus { get; private set; }

    /// <summary>Asks where the season stands, before a page opens or the club is changed, and tells it; None when nobody knows.</summary>
    public void CheckLeagueStatusChanged(Action<LeagueStatus>? callback = null)
    {
        NetworkController.Instance.GetSeasonLeagueStatus()
            .Otherwise(_ => callback?.Invoke(LeagueStatus.None))
            .Then([NetworkKeys.leagueStatus], reply =>
            {
                var league = reply.Get<LeagueStatusModel>(NetworkKeys.leagueStatus)!;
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
        if (isAskingForSeason) return;
        var remaining = league.LeagueEndTimeStamp - DataManager.Instance.ServerTime;
        var ownSeason = UserData!.LeagueStartTimeStamp;
        var (hasEnded, seconds) = league.CurrentStatus switch
        {
            LeagueStatus.PreSeason => (ownSeason != default, SecondsBetweenSeasonChecks),
            LeagueStatus.LeagueStarting or LeagueStatus.LeagueEnding => (false, SecondsBetweenSeasonChecks),
            LeagueStatus.LeagueReady => (ownSeason != league.LeagueStartTimeStamp && remaining > TooLateToJoin,
                remaining.TotalSeconds + SecondsBetweenSeasonChecks),
            _ => (false, double.NaN),
        };
        if (double.IsNaN(seconds))
        {
            Log.Warning($"UserManager: undefined statusModel.CurrentStatus: {league.CurrentStatus}");
            return;
        }
        seasonCheck?.Stop();
        seasonCheck = hasEnded ? Run(ShowSeasonEnd()) : Run(CheckSeasonAgain(seconds));
    }

    private IEnumerator<Wait> CheckSeasonAgain(double seconds)
    {
        yield return Wait.Seconds(seconds);
        isAskingForSeason = true;
        NetworkController.Instance.GetSeasonLeagueStatus()
            .Quietly()
            .Always(() => isAskingForSeason = false)
            .Then([NetworkKeys.leagueStatus], reply =>
            {
                isAskingForSeason = false;
                ScheduleSeasonCheck(reply.Get<LeagueStatusModel>(NetworkKeys.leagueStatus)!);
            });
    }

    private static IEnumerator<Wait> ShowSeasonEnd()
    {
        yield return Wait.While(() => NetworkErrorPopup.IsShowing);
        NetworkErrorPopup.Show("season_League_end");
    }
}
