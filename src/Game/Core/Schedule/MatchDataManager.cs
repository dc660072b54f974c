using Quendrix.Engine.Routines;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core.Schedule;

/// <summary>Knows the club's next match and its last one, the day of the season, and when squads are locked.</summary>
public sealed partial class MatchDataManager : Singleton<MatchDataManager>
{
    private const int ContractsCanWaitUntilDay = 20;
    private static readonly TimeSpan Countdown = TimeSpan.FromSeconds(5);

    private readonly FixtureHandler fixtureHandler = new();
    private DateTime nextLook;

    /// <summary>The start of the match that was announced last.</summary>
    private DateTime countedDown;

    /// <summary>The live match of which there is nothing more to see.</summary>
    private Guid leftMatch;

    /// <summary>The last result that was seen; null before the first look.</summary>
    private Guid? lastResult;

    /// <summary>A match has begun or ended, a result is in, or the next match is another one.</summary>
    public event Action? Changed;

    /// <summary>In the season league; its id is empty when there is none.</summary>
    public MatchData NextMatch { get; private set; }

    /// <summary>The latest one in the season league whose result is in; its id is empty when there is none.</summary>
    public MatchData LastMatchPlayed { get; private set; }

    /// <summary>When the season's matches begin, where the player lives. The first one may have its own time.</summary>
    public string KickOff { get; private set; } = "";

    /// <summary>In the alliance league; its id is empty when there is none.</summary>
    public MatchData NextAllianceMatch { get; private set; }

    /// <summary>The next one that the manager will be led to, in any league, or that goes on; its id is empty when there is none.</summary>
    public MatchData NearestMatch { get; private set; }

    /// <summary>From 1; 0 without a season.</summary>
    public int CurrentSeasonDay { get; private set; }

    /// <summary>High time to renew contracts: it can be done until the next season begins, also when all matches are played.</summary>
    public bool IsSeasonEnding => IsDuringSeason && (NextMatch.ID == Guid.Empty ? CurrentSeasonDay : NextMatch.SeasonDay) > ContractsCanWaitUntilDay;

    /// <summary>Where the player lives, the day on which the club's last match of the season ends.</summary>
    public DateTime LastMatchInSeasonLocalDate { get; private set; }

    /// <summary>The fixtures were looked at since somebody last asked for that.</summary>
    public bool FixturesLoaded { get; private set; }

    /// <summary>The server has told which matches the club has, if it plays in a league.</summary>
    public bool HasSchedule => fixtureHandler.HasSchedule;

    /// <summary>The club's matches as they are known now, in all leagues.</summary>
    public IReadOnlyList<MatchData> OwnMatches => fixtureHandler.Fixtures.MyFixture;

    /// <summary>The server is being asked for fixtures or results.</summary>
    public bool IsBusy => fixtureHandler.IsLoading;

    /// <summary>The club's match that is being played now, until one has left it; its id is empty when there is none.</summary>
    public MatchData LiveMatch { get; private set; }

    public bool IsMatchLive => LiveMatch.ID != Guid.Empty;

    public bool IsDuringSeason => Club.Competitives.ContainsKey(CompetitiveType.League);

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>A new day has begun, and the player has done what he was about.</summary>
    private static bool IsTimeToStartAnew => DataManager.Instance.TimeUntilEndOfDay <= TimeSpan.Zero && UIManager.MayStartAnew;

    /// <summary>Whoever is told of changes needn't hear of anything else.</summary>
    private (Guid, DateTime, Guid, Guid, bool) Summary =>
        (NextMatch.ID, NextMatch.Time, NextAllianceMatch.ID, LastMatchPlayed.ID, IsMatchLive);

    /// <summary>Has the fixtures looked at in the next frame.</summary>
    public void ReloadFixtures()
    {
        FixturesLoaded = false;
        LookAgain();
    }

    /// <summary>The live match was seen to its end, or can't be shown. It keeps the player from nothing any more.</summary>
    public void LeaveLiveMatch()
    {
        leftMatch = LiveMatch.ID;
        LiveMatch = default;
        TellChange();
    }

    /// <summary>Asks the server whether the alliance league has moved on, or the club plays in another one.</summary>
    public void ForceCheckFixturesUpdate() => fixtureHandler.CheckAllianceLeague();

    /// <summary>Answers once the fixtures are up to date, unless the game was restarted meanwhile.</summary>
    public void GetFixture(Action<FixtureData> callback) => fixtureHandler.GetFixture(fixtures =>
    {
        if (!IsDestroyed) callback(fixtures);
    });

    /// <summary>Compares the next match with what the home page was told.</summary>
    /// <returns>True when they differ. The fixtures are then fetched anew.</returns>
    public bool TryVerifyNextMatch(HomePageData homePageData)
    {
        if (NextMatch.ID == Guid.Empty) return false;
        var isSame = NextMatch.Time.EqualsUpToSeconds(homePageData.Time.ToUniversalTime()) &&
            NextMatch.HomeClub.ID == homePageData.HomeClub.ClubID && NextMatch.AwayClub.ID == homePageData.AwayClub.ClubID;
        return !isSame && fixtureHandler.TryFetchAgain();
    }

    /// <summary>Takes a club's new name and emblem over into the fixtures.</summary>
    public void RefreshClubInfoDataInCachedFixture(ClubInfoData club)
    {
        fixtureHandler.RefreshClubInfoData(club);
        LookAgain();
    }

    /// <summary>Takes over a match that begins at another time now.</summary>
    public void TakeMoved(MatchData match)
    {
        fixtureHandler.TakeMoved(match);
        LookAgain();
    }

    protected override void OnStarted()
    {
        fixtureHandler.Answered += LookAgain;
        Run(Watch());
    }

    private void LookAgain() => nextLook = default;

    /// <summary>Rests until the next moment at which something changes. A new day on the server ends in a restart.</summary>
    private IEnumerator<Wait> Watch()
    {
        var server = DataManager.Instance;
        while (!IsTimeToStartAnew)
        {
            fixtureHandler.Update();
            // Found before looking, so that it can't pass in between.
            nextLook = FindNextMoment();
            Look();
            // Not a number of seconds: the machine may sleep meanwhile.
            yield return Wait.Until(() => server.ServerTime >= nextLook || IsTimeToStartAnew);
        }
        NetworkErrorPopup.Show("new_day");
    }
}
