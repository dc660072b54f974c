using Quendrix.Engine;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core.Schedule;

/// <summary>
/// The matches of the club, its friends and its league, kept on this machine. The server is asked only for what is missing: a new
/// schedule, or the results of matches that have ended. What is there stays until something newer has come.
/// </summary>
internal sealed partial class FixtureHandler
{
    private static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(15);

    private readonly Queue<Action<FixtureData>> waiting = new();
    private FixtureSaveData saved = Load();

    /// <summary>Since when the schedule is known to be an old one.</summary>
    private DateTime? staleSince;

    /// <summary>Whose matches the schedule has.</summary>
    private HashSet<Guid> friends = [];
    private DateTime scheduleAsked;
    private DateTime resultsAsked;

    /// <summary>An answer of the server has come, whatever it was.</summary>
    public event Action? Answered;

    /// <summary>The server is being asked.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>There is a schedule of the leagues that the club plays in now, or it plays in none.</summary>
    public bool HasSchedule => saved.IsUpToDateFor(Club);

    /// <summary>Copies, free to be sorted and kept.</summary>
    public FixtureData Fixtures => new()
    {
        MyFixture = [.. saved.myFixture], FriendFixture = [.. saved.friendFixture], LeagueFixture = [.. saved.leagueFixture],
    };

    /// <summary>When the server has to be asked next; unknown while it is being asked.</summary>
    public DateTime NextQuestion => IsLoading ? DateTime.MaxValue : new[] { AllianceDue, ScheduleDue, ResultsDue }.Min();

    private static DateTime Now => DataManager.Instance.ServerTime;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private DateTime ScheduleDue => staleSince is { } since ? FindNextTry(since, scheduleAsked) : DateTime.MaxValue;

    private DateTime ResultsDue => Unfinished.Select(FindResultDue).DefaultIfEmpty(DateTime.MaxValue).Min();

    /// <summary>Matches whose result the server can be asked for some time.</summary>
    private IEnumerable<MatchData> Unfinished => saved.Lists.SelectMany(static list => list)
        .Where(static match => match is { MatchDone: false, LeagueType: CompetitiveType.League or CompetitiveType.AllianceLeague });

    /// <summary>Answers on a later frame, once no question is on its way; with what is known when the server had no answer.</summary>
    public void GetFixture(Action<FixtureData> callback)
    {
        waiting.Enqueue(callback);
        Update();
    }

    /// <summary>Asks the server for what is due, one thing after the other.</summary>
    public void Update()
    {
        if (IsLoading) return;
        CompareWithClub();
        var now = Now;
        if (AllianceDue <= now) AskForAllianceLeague();
        else if (ScheduleDue <= now) AskForSchedule();
        else if (ResultsDue <= now) AskForResults();
        else AnswerAll();
    }

    /// <summary>Fetches the schedule anew because the server said something else elsewhere.</summary>
    /// <returns>False when it was fetched just now: the server disagrees with itself, and asking again would never end.</returns>
    public bool TryFetchAgain()
    {
        if (Now < scheduleAsked + ShortestPause) return false;
        staleSince = Now;
        Update();
        return true;
    }

    /// <summary>Takes over a club's new name and emblem.</summary>
    public void RefreshClubInfoData(ClubInfoData club)
    {
        if (saved.TakeClub(club)) Save();
    }

    /// <summary>Takes over a match that begins at another time now.</summary>
    public void TakeMoved(MatchData match)
    {
        saved.TakeResult(match);
        saved.leagueFixture = [.. saved.leagueFixture.OrderBy(static known => known.Time)];
        Save();
    }

    /// <summary>Whether a match for the alliance is played at all is certain once squads are locked. A moment later, for clocks differ.</summary>
    private DateTime FindResultDue(MatchData match)
    {
        var clock = DataManager.Instance.ClockOf(match);
        var settled = clock.LockedTime.AddSeconds(2);
        return match.LeagueType == CompetitiveType.AllianceLeague && resultsAsked < settled ? settled : FindNextTry(clock.EndTime, resultsAsked);
    }

    /// <summary>At once, then after pauses that grow with the time that has passed in vain.</summary>
    private static DateTime FindNextTry(DateTime since, DateTime lastTry)
    {
        var pause = TimeSpan.FromTicks(Math.Clamp((lastTry - since).Ticks, ShortestPause.Ticks, LongestPause.Ticks));
        return since > lastTry + pause ? since : lastTry + pause;
    }

    /// <summary>A new season is a new league. A club without any league has no schedule.</summary>
    private void CompareWithClub()
    {
        if (HasSchedule)
        {
            if (!friends.SetEquals(Club.FriendList)) staleSince ??= Now;
            return;
        }
        if (Club.Competitives.ContainsKey(CompetitiveType.League) || Club.Competitives.ContainsKey(CompetitiveType.AllianceLeague))
        {
            staleSince ??= Now;
            return;
        }
        staleSince = null;
        saved = New();
        Save();
    }

    private void AskForSchedule()
    {
        scheduleAsked = Now;
        Ask(NetworkController.Instance.GetFixture().Then(TakeSchedule));
    }

    private void TakeSchedule(FixtureReply reply)
    {
        TakeAllianceLeague(reply.AllianceLeagueID);
        var fetched = new FixtureSaveData
        {
            userID = User,
            leagueCompetitiveID = Club.Competitives.GetValueOrDefault(CompetitiveType.League),
            allianceLeagueID = Club.Competitives.GetValueOrDefault(CompetitiveType.AllianceLeague),
            myFixture = reply.MyFixture,
            friendFixture = reply.FriendFixture ?? [],
            leagueFixture = [.. (reply.LeagueFixture ?? []).OrderBy(static match => match.Time)],
        };
        if (fetched.allianceLeagueID != Guid.Empty)
        {
            fetched.allianceLeagueStatus = reply.AllianceLeagueStatusCurrentPeriod ?? AllianceLeagueStatus.None;
            fetched.getAllianceLeagueDate = Now;
        }
        if (!fetched.IsUpToDateFor(Club))
        {
            Log.Warning("FixtureHandler: the server has no schedule yet.");
            return;
        }
        (saved, staleSince) = (fetched, null);
        friends = [.. Club.FriendList];
        Save();
    }

    private void AskForResults()
    {
        resultsAsked = Now;
        var ended = Unfinished.Where(static match => DataManager.Instance.ClockOf(match).MatchEnded)
            .DistinctBy(static match => match.ID).ToLookup(static match => match.LeagueType, static match => match.ID);
        Ask(NetworkController.Instance.GetMatchData(ended[CompetitiveType.League], ended[CompetitiveType.AllianceLeague]).Then(TakeResults));
    }

    private void TakeResults(MatchDataReply reply)
    {
        if (!reply.Success)
        {
            Log.Warning("FixtureHandler: a season begins or ends, so the schedule is fetched anew.");
            staleSince ??= Now;
            return;
        }
        var results = reply.MatchDataList ?? [];
        foreach (var result in results) saved.TakeResult(result);
        // Clubs may have changed their names and emblems since the schedule was made. The own one is known better here.
        foreach (var club in results.SelectMany(static result => new[] { result.HomeClub, result.AwayClub }))
            if (club.ID != Club.ID) saved.TakeClub(club);
        Save();
    }

    private void Ask<T>(ServerCall<T> call) where T : class
    {
        IsLoading = true;
        call.Quietly().Always(() =>
        {
            IsLoading = false;
            Update();
            Answered?.Invoke();
        });
    }

    /// <summary>Each on its own, so that one who fails doesn't keep the others waiting.</summary>
    private void AnswerAll()
    {
        while (waiting.TryDequeue(out var callback)) Stage.Current.Post(() => callback(Fixtures));
    }
}
