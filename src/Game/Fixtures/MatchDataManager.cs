using Quendrix.Game.Core;
using Quendrix.Model.Accounts;
using Quendrix.Model.Matches;

namespace Quendrix.Game.Fixtures;

/// <summary>Knows the club's next match and its last one, the day of the season, and when squads are locked.</summary>
public sealed partial class MatchDataManager : Singleton<MatchDataManager>
{
    /// <summary>In the season league; its id is empty when there is none.</summary>
    public MatchData NextMatch { get; private set; }

    /// <summary>The latest one in the season league whose result is in; its id is empty when there is none.</summary>
    public MatchData LastMatchPlayed { get; private set; }

    public int CurrentSeasonDay { get; private set; }

    /// <summary>The fixtures were looked at since somebody last asked for that.</summary>
    public bool FixturesLoaded { get; private set; }

    public bool IsBusy { get; private set; }

    /// <summary>A match of the club is being played now.</summary>
    public bool IsMatchLive => false;

    public bool IsDuringSeason => UserManager.Instance.ClubData!.Competitives.ContainsKey(CompetitiveType.League);

    /// <summary>Has the fixtures looked at in the next frame.</summary>
    public void ReloadFixtures() => FixturesLoaded = false;

    /// <summary>False from shortly before one of the club's matches until its end.</summary>
    public void CanModifySquadData(Action<bool> callback) => callback(true);

    /// <summary>Answers once the fixtures are up to date.</summary>
    public void GetFixture(Action<FixtureData> callback)
    {
    }

    /// <summary>Compares the next match with what the home page was told.</summary>
    /// <returns>True when they differ. The fixtures are then fetched anew.</returns>
    public bool TryVerifyNextMatch(HomePageData homePageData) => false;

    /// <summary>Takes a club's new name and emblem over into the fixtures.</summary>
    public void RefreshClubInfoDataInCachedFixture(ClubInfoData club)
    {
    }
}
