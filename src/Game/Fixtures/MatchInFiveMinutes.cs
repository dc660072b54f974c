using Quendrix.Game.Notifications;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

/// <summary>The last moment to look at the squad.</summary>
internal sealed class MatchInFiveMinutes() : MatchReminder(TimeSpan.FromMinutes(5))
{
    public override LocalNotificationType Type => LocalNotificationType.LeagueNextMatch5Min;

    protected override Occasion Announce(MatchData match, TimeSpan delay) =>
        new(delay, Localize("next_match_message"), Localize("next_match_title"));
}
