using System.Diagnostics;
using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Leads the alliance leagues through their week, each thing at its time, once somebody looks.</summary>
internal sealed class LeagueWeeks(Work work)
{
    /// <summary>Others wait: after so long they have their turn.</summary>
    private static readonly TimeSpan Step = TimeSpan.FromMilliseconds(15);

    private static readonly TimeSpan Awake = TimeSpan.FromHours(1);

    private readonly LeagueCalendar calendar = work.GetOrAdd<LeagueCalendar>(Guid.Empty);

    public void Settle(DateTime until)
    {
        if (calendar.Next == default) calendar.Next = LeagueWeek.GetNext(until);
        if (work.IsBrief && IsMuch(until)) throw new Backlog(next => new LeagueWeeks(next).GoOn(until, Step));
        GoOn(until, TimeSpan.MaxValue);
    }

    private static bool IsDraw(DateTime moment) => moment == LeagueWeek.Of(moment).Draw;

    private bool IsMuch(DateTime until) => calendar.Next <= until && (IsDraw(calendar.Next) || LeagueWeek.GetNext(calendar.Next) <= until);

    private void GoOn(DateTime until, TimeSpan step)
    {
        var begin = Stopwatch.GetTimestamp();
        while (calendar.Next <= until && Stopwatch.GetElapsedTime(begin) < step)
        {
            var moment = calendar.Next;
            if (IsDraw(moment) && FindSleeper() is { } alliance)
            {
                Alliances.Find(work, alliance);
                continue;
            }
            // First, for whoever is asked now may look too.
            calendar.Next = LeagueWeek.GetNext(moment);
            Reach(moment);
        }
    }

    /// <summary>Those who are to be drawn catch up one by one: after a month that is the most there is to do.</summary>
    private Guid? FindSleeper()
    {
        var alliances = work.All<AllianceData>().ToList();
        if (!alliances.Exists(alliance => LeagueDraw.HasManagers(work, alliance))) return null;
        return alliances.Find(alliance => !work.TryLook<AllianceBook>(alliance.ID, out var book) || book.LivedUntil < work.Now - Awake)?.ID;
    }

    private void Reach(DateTime moment)
    {
        var week = LeagueWeek.Of(moment);
        if (moment == week.Monday) Begin();
        else if (moment == week.Draw) calendar.Leagues = new LeagueDraw(work, moment).Hold();
        foreach (var league in calendar.Leagues) new LeagueGames(work, work.Get<AllianceLeague>(league)).Play(moment);
        if (moment == week.Ceremony) new QuietLeagues(work, week).Settle();
    }

    /// <summary>Last week is over, and the computer's captains sign up again.</summary>
    private void Begin()
    {
        foreach (var league in calendar.LastLeagues) Forget(work.Look<AllianceLeague>(league));
        (calendar.LastLeagues, calendar.Leagues) = (calendar.Leagues, []);
        foreach (var id in work.All<AllianceData>().Select(static alliance => alliance.ID).ToList())
        {
            var alliance = work.Get<AllianceData>(id);
            alliance.JoinedAllianceLeague = Neighbours.Includes(work, alliance.Captain) && alliance.Member.Count >= Balance.AllianceRules.Teams;
            if (work.TryGet<AllianceCampaign>(id, out var campaign)) campaign.League = Guid.Empty;
        }
    }

    private void Forget(AllianceLeague league)
    {
        foreach (var match in league.Results.Keys) work.Remove<PlayedMatch>(match);
        work.Remove<AllianceLeague>(league.ID);
    }
}
