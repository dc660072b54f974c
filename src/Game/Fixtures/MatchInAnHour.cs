using Quendrix.Game.Core;
using Quendrix.Game.Notifications;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

/// <summary>Says against whom.</summary>
internal sealed class MatchInAnHour() : MatchReminder(TimeSpan.FromHours(1))
{
    public override LocalNotificationType Type => LocalNotificationType.LeagueNextMatch1Hour;

    protected override Occasion Announce(MatchData match, TimeSpan delay)
    {
        var opponent = match.OpponentOf(UserManager.Instance.ClubData!.ID);
        return new Occasion(delay, Localize("next_match_message_1h", $"{opponent.Name}"), Localize("next_match_title_1h"));
    }
}
