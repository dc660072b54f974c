using Quendrix.Model.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Leads the alliance leagues through their week, each thing at its time, once somebody looks.</summary>
internal sealed class LeagueWeeks(Work work)
{
    private static readonly TimeSpan Awake = TimeSpan.FromHours(1);

    private readonly LeagueCalendar calendar = work.GetOrAdd<LeagueCalendar>(Guid.Empty);

    public void Settle(DateTime until)
    {
        if (calendar.Next == default) calendar.Next = LeagueWeek.GetNext(until);
        if (!IsBehind(until)) return;
        if (work.MustTakeTurns) throw new Backlog(next => new LeagueWeeks(next).GoOn(until, isStep: true));
        GoOn(until, isStep: false);
    }

    private static bool IsDraw(DateTime moment) => moment == LeagueWeek.Of(moment).Draw;

    private bool IsBehind(DateTime until) => calendar.Next <= until || calendar.Drawn.Count > 0 || calendar.Waiting.Count > 0;

    private void GoOn(DateTime until, bool isStep)
    {
        while (IsBehind(until))
        {
            if (calendar.Drawn.Count > 0) Found(TakeFirst(calendar.Drawn));
            else if (calendar.Waiting.Count > 0) GoOn(TakeFirst(calendar.Waiting));
            else if (IsDraw(calendar.Next) && FindSleeper() is { } alliance) Alliances.Find(work, alliance);
            else Reach(calendar.Next);
            if (isStep && work.HasHadItsTurn) return;
        }
    }

    private void Found(List<Guid> alliances) => work.Attempt(
        $"A league of the alliances {string.Join(", ", alliances)}", () => calendar.Leagues.Add(new LeagueDraw(work, calendar.Reached).Found(alliances)),
        instead: () => alliances.ForEach(StayHome));

    /// <summary>It may have been dissolved since the draw.</summary>
    private void StayHome(Guid id)
    {
        if (work.TryGet<AllianceData>(id, out var alliance)) alliance.JoinedAllianceLeague = false;
    }

    private void GoOn(Guid league) => work.Attempt(
        $"Alliance league {league} at {calendar.Reached:s}", () => new LeagueGames(work, AllianceLeague.Open(work, league)!).Play(calendar.Reached));

    /// <summary>Out of the list before anything is done: whoever is asked then may look too.</summary>
    private static T TakeFirst<T>(List<T> list)
    {
        var first = list[0];
        list.RemoveAt(0);
        return first;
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
        (calendar.Reached, calendar.Next) = (moment, LeagueWeek.GetNext(moment));
        var week = LeagueWeek.Of(moment);
        if (moment == week.Monday) work.Attempt($"The alliances' week of {moment:d}", Begin);
        else if (moment == week.Draw) work.Attempt($"The alliances' draw of {moment:d}", () => calendar.Drawn = new LeagueDraw(work, moment).Hold());
        else calendar.Waiting = [.. calendar.Leagues];
        if (moment == week.Ceremony) work.Attempt($"The quiet leagues of {moment:d}", new QuietLeagues(work, week).Settle);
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
