using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core.Schedule;

/// <summary>What the fixtures say at this moment.</summary>
partial class MatchDataManager
{
    private static MatchClock ClockOf(MatchData match) => DataManager.Instance.ClockOf(match);

    private static bool IsOver(MatchData match) => match.MatchDone || ClockOf(match).MatchEnded;

    private static bool IsOfSeason(MatchData match) => match.LeagueType == CompetitiveType.League;

    /// <summary>Earlier matches were played by the club whose place in the league this one took.</summary>
    private static bool IsOwn(MatchData match) => match.Time > Club.FoundedDate.ToUniversalTime();

    /// <summary>From 1; each day on which the club plays is the start of the next.</summary>
    private static int FindSeasonDay(IEnumerable<MatchData> league)
    {
        var now = DataManager.Instance.ServerTime;
        var days = league.Where(static match => IsOfSeason(match) && match.IsOf(Club.ID)).Select(static match => match.Time.Date).ToArray();
        if (days.Length == 0) return 0;
        var isAfterLast = days.All(day => day < now.Date);
        return 1 + days.Count(day => day <= now) + (isAfterLast ? 1 : 0);
    }

    private static string FindKickOff(MatchData[] coming) =>
        coming.Length == 0 ? "" : TimeFormat.GetTime(TimeFormat.ToLocal(coming[Math.Min(1, coming.Length - 1)].Time));

    private void Look()
    {
        var (before, awaited) = (Summary, IsMatchLive ? Guid.Empty : NearestMatch.ID);
        var fixtures = fixtureHandler.Fixtures;
        var matches = fixtures.MyFixture.OrderBy(static match => match.Time).ToArray();
        var coming = matches.Where(static match => !IsOver(match)).ToArray();

        NextMatch = coming.FirstOrDefault(IsOfSeason);
        NextAllianceMatch = coming.FirstOrDefault(static match => match.LeagueType == CompetitiveType.AllianceLeague);
        NearestMatch = coming.FirstOrDefault(IsOwn);
        KickOff = FindKickOff([.. coming.Where(IsOfSeason)]);
        LastMatchPlayed = matches.LastOrDefault(static match => match is { MatchDone: true, IsPlayed: true } && IsOfSeason(match) && IsOwn(match));
        LiveMatch = coming.FirstOrDefault(match => ClockOf(match).IsLive && IsOwn(match) && match.ID != leftMatch);
        CurrentSeasonDay = FindSeasonDay(fixtures.LeagueFixture);
        LastMatchInSeasonLocalDate = TimeFormat.ToLocal(ClockOf(matches.LastOrDefault(IsOfSeason)).EndTime).Date;
        if (!IsBusy) FixturesLoaded = fixtureHandler.HasSchedule;

        if (fixtureHandler.HasSchedule) FollowResults();
        CountDown(coming.FirstOrDefault(static match => ClockOf(match).TimeUntilMatch > TimeSpan.Zero));
        if (IsMatchLive && LiveMatch.ID == awaited) EndCountdown();
        // On a later frame, where a handler that fails stops nothing here.
        if (Summary != before) Stage!.Post(TellChange);
    }

    /// <summary>A match has tired the players, whether the manager has watched it or slept.</summary>
    private void FollowResults()
    {
        if (lastResult is { } known && known != LastMatchPlayed.ID) UserManager.Instance.RefreshSquad();
        lastResult = LastMatchPlayed.ID;
    }

    private void TellChange()
    {
        Changed?.Invoke();
        UserManager.Instance.TellChange();
    }

    private void CountDown(MatchData match)
    {
        var left = ClockOf(match).TimeUntilMatch;
        if (left <= TimeSpan.Zero || left > Countdown || match.Time == countedDown) return;
        countedDown = match.Time;
        IPageMenu.Current?.ShowCountdownToLiveMatchOverlay((float)left.TotalSeconds);
    }

    /// <summary>If the machine slept until the match had begun, nothing was counted down. Popups still have to close.</summary>
    private void EndCountdown()
    {
        if (LiveMatch.Time != countedDown) IPageMenu.Current?.ShowCountdownToLiveMatchOverlay(0);
    }

    /// <summary>When a match is about to begin, begins or ends, the server has to be asked, or the day is over.</summary>
    private DateTime FindNextMoment()
    {
        var now = DataManager.Instance.ServerTime;
        var left = fixtureHandler.Fixtures.MyFixture.Select(ClockOf)
            .SelectMany(static clock => new[] { clock.TimeUntilMatch - Countdown, clock.TimeUntilMatch, clock.RemainingLiveTime })
            .Append(DataManager.Instance.TimeUntilEndOfDay)
            .Where(static left => left > TimeSpan.Zero)
            .Append(fixtureHandler.NextQuestion - now);
        return now + left.Min();
    }
}
