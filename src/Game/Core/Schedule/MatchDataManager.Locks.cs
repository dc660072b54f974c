using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core.Schedule;

/// <summary>When a match keeps other things from being done.</summary>
partial class MatchDataManager
{
    private static readonly TimeSpan LeaguePageLead = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan CupLead = TimeSpan.FromMinutes(5);

    public enum CupLockedTimeStatus
    {
        NoLockedTime,
        HaveLockedTime,

        /// <summary>Ask again soon.</summary>
        MatchDataManagerBusy,
    }

    /// <summary>False from shortly before one of the club's matches until its end.</summary>
    public void CanModifySquadData(Action<bool> callback) => GetFixture(fixtures => callback(!IsUserDuringMatchLocked(fixtures)));

    public bool IsUserDuringMatchLocked(FixtureData fixtures) =>
        fixtures.MyFixture.Select(ClockOf).Any(static clock => clock is { MatchLocked: true, MatchEnded: false });

    /// <summary>When the club's squads are locked next, or were for a match that still goes on. Null when no match is ahead.</summary>
    public DateTime? NextSquadLock =>
        new[] { NextMatch, NextAllianceMatch }.Where(static match => match.ID != Guid.Empty).Select(static match => (DateTime?)ClockOf(match).LockedTime).Min();

    /// <summary>A match is near or under way: changes can be saved only after it.</summary>
    public bool AreSquadsLocked => NextSquadLock <= DataManager.Instance.ServerTime;

    /// <summary>From when until when the squad is locked for the next match of the season.</summary>
    public CupLockedTimeStatus TryGetNextSeasonMatchLockedTime(out DateTime start, out DateTime end) =>
        TryGetLockedTime(NextMatch, TimeSpan.Zero, out start, out end);

    /// <summary>From when until when the squad is locked for the next match of the alliance league.</summary>
    public CupLockedTimeStatus TryGetNextAllianceMatchLockedTime(out DateTime start, out DateTime end) =>
        TryGetLockedTime(NextAllianceMatch, TimeSpan.Zero, out start, out end);

    /// <summary>From when until when the league's table isn't shown.</summary>
    public CupLockedTimeStatus TryGetLeagueContentLockedTime(out DateTime start, out DateTime end) =>
        TryGetLockedTime(NextMatch, LeaguePageLead, out start, out end);

    /// <summary>From when until when no cup match can be played.</summary>
    public CupLockedTimeStatus TryGetCupLockedTime(out DateTime start, out DateTime end)
    {
        var isAllianceFirst = NextAllianceMatch.ID != Guid.Empty && (NextMatch.ID == Guid.Empty || NextAllianceMatch.Time < NextMatch.Time);
        return TryGetLockedTime(isAllianceFirst ? NextAllianceMatch : NextMatch, CupLead, out start, out end);
    }

    /// <summary>A match of the club is so near that no cup match can begin.</summary>
    public bool AreCupsLocked => TryGetCupLockedTime(out var start, out var end) == CupLockedTimeStatus.HaveLockedTime
        && start <= DataManager.Instance.ServerTime && DataManager.Instance.ServerTime < end;

    private CupLockedTimeStatus TryGetLockedTime(MatchData match, TimeSpan lead, out DateTime start, out DateTime end)
    {
        (start, end) = (default, default);
        if (IsBusy || IsDuringSeason && !FixturesLoaded) return CupLockedTimeStatus.MatchDataManagerBusy;
        var clock = ClockOf(match);
        if (match.ID == Guid.Empty || clock.MatchEnded) return CupLockedTimeStatus.NoLockedTime;
        (start, end) = (clock.LockedTime - lead, clock.EndTime);
        return CupLockedTimeStatus.HaveLockedTime;
    }
}
