using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Notifications;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

/// <summary>A match in the season league begins soon. At night nobody is woken up for it.</summary>
internal abstract class MatchReminder(TimeSpan lead) : Reminder
{
    public override bool CanWaitForMorning => false;

    public override IEnumerable<Occasion> FindOccasions() =>
        from match in MatchDataManager.Instance.OwnMatches
        where match.LeagueType == CompetitiveType.League
        let delay = DataManager.Instance.ClockOf(match).TimeUntilMatch - lead
        where delay > TimeSpan.Zero
        select Announce(match, delay) with { About = ("MatchId", $"{match.ID}") };

    protected abstract Occasion Announce(MatchData match, TimeSpan delay);
}
