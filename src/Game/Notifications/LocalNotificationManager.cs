using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Services;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;

namespace Quendrix.Game.Notifications;

/// <summary>Reminds the manager of his matches and of contracts that end, but doesn't wake him up for them.</summary>
public sealed class LocalNotificationManager : Singleton<LocalNotificationManager>
{
    private const int startNightTime = 22;
    private const int endNightTime = 8;

    private static readonly TimeSpan oneHourTimeSpan = TimeSpan.FromHours(1);
    private static readonly TimeSpan fiveMinTimeSpan = TimeSpan.FromMinutes(5);

    /// <summary>The season ends a day after its last match, and contracts are worth a thought three days before that.</summary>
    private static readonly TimeSpan contractTimeSpan = TimeSpan.FromDays(2);

    private static INotifications Notifications => GameServices.Instance.Notifications;

    /// <summary>Replaces all reminders. Due when matches have changed, or the contracts of players.</summary>
    public void ScheduleLeagueNextMatches() => MatchDataManager.Instance.GetFixture(fixtures =>
    {
        Notifications.CancelAll();
        var matches = fixtures.MyFixture.Where(static match => match.LeagueType == CompetitiveType.League).ToList();
        matches.ForEach(Remind);
        if (matches.Count > 0) RemindOfContracts(matches.Max(static match => match.Time));
        RemindOfBuilding();
    });

    /// <summary>Due when builders have begun, or will be done sooner than they said.</summary>
    public void ScheduleBuildingUpgradeDone() => ScheduleLeagueNextMatches();

    protected override void OnStarted() => MatchDataManager.Instance.Changed += ScheduleLeagueNextMatches;

    private void Remind(MatchData match)
    {
        var club = UserManager.Instance.ClubData!.ID;
        var opponent = match.HomeClub.ID == club ? match.AwayClub : match.HomeClub;
        var left = DataManager.Instance.ClockOf(match).TimeUntilMatch;
        Send(left - oneHourTimeSpan, Localize("next_match_title_1h"), Localize("next_match_message_1h", $"{opponent.Name}"));
        Send(left - fiveMinTimeSpan, Localize("next_match_title"), Localize("next_match_message"));
    }

    private void RemindOfContracts(DateTime lastMatch)
    {
        var ending = UserManager.Instance.SquadData.Players.Find(static player => player.ContractDuration == 1 && player.Age < player.RetireAge);
        if (ending is null) return;
        var name = PlayerUtils.GetShortName(ending);
        Send(lastMatch - contractTimeSpan - DataManager.Instance.ServerTime, Localize("player_contract_expire_title"), Localize("player_contract_expire_message", name));
    }

    private void RemindOfBuilding()
    {
        var club = UserManager.Instance.ClubData!;
        if (club.CurrentFacilityUpgrade != FacilityType.None)
            Send(club.FacilityUpgradeDoneDate - DataManager.Instance.ServerTime, Localize("building_done_title"), Localize("building_done_message"));
    }

    private void Send(TimeSpan delay, string title, string message)
    {
        if (delay <= TimeSpan.Zero || IsNightTimePeriod(Stage!.Time.GetLocalNow() + delay)) return;
        Notifications.Send(delay, title, message);
    }

    private static bool IsNightTimePeriod(DateTimeOffset time) => time.Hour is >= startNightTime or < endNightTime;
}
