using Quendrix.Game.Notifications;

namespace Quendrix.Game.Alliance.Reminders;

/// <summary>From Monday to Wednesday captains can enter their alliance.</summary>
internal sealed class JoinLeagueReminder() : AllianceLeagueReminder("alliance_league_open_slot")
{
    public override LocalNotificationType Type => LocalNotificationType.AllianceLeagueJoinLeague;

    protected override IEnumerable<DateTime> FindDays() => Alliance.ParticipatedAllianceLeague || !Alliance.IsCaptainOrViceCaptain()
        ? []
        : Enumerable.Range(0, 7).Select(static day => Today.AddDays(day)).Where(static day => day.DayOfWeek is >= DayOfWeek.Monday and <= DayOfWeek.Wednesday);
}
