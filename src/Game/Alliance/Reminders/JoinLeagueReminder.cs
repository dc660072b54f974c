using Quendrix.Game.Notifications;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>On Monday and Tuesday captains can enter their alliance. Whoever plays this week has to do it again for the next.</summary>
internal sealed class JoinLeagueReminder() : AllianceLeagueReminder("alliance_league_open_slot")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueJoinLeague;

    protected override IEnumerable<DateTime> FindDays() => Alliance.IsCaptainOrViceCaptain()
        ? Enumerable.Range(0, 7).Select(static day => Today.AddDays(day))
            .Where(static day => day.DayOfWeek is DayOfWeek.Monday or DayOfWeek.Tuesday && !IsIn(day))
        : [];

    private static bool IsIn(DateTime day) => Alliance.ParticipatedAllianceLeague && Weeks.GetMonday(day) == Weeks.GetMonday(Today);
}
