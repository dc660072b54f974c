using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Menu;

/// <summary>Season and matches close pages.</summary>
partial class MainMenu
{
    /// <summary>A match of the club is being played, and the menu leads to it.</summary>
    public bool IsLiveButtonEnable => MatchDataManager.Instance.IsMatchLive;

    public bool IsPageButtonInteractable(string key) =>
        PageRules.Find(key) is { } page && !IsClosedByMatch(page) && !IsClosedOffSeason(page);

    /// <summary>The reason, and when the page opens again. Null for one that is open.</summary>
    public string? WhyClosed(PageRule page) =>
        IsClosedByMatch(page) ? Localize("match_game_progress",
            TimeFormat.GetTime(TimeFormat.ToLocal(DataManager.Instance.ClockOf(MatchDataManager.Instance.LiveMatch).EndTime)))
        : IsClosedOffSeason(page) ? Localize("opens_in_season")
        : null;

    /// <summary>Nobody has to wait for the end of a match that he can't watch yet.</summary>
    private bool IsClosedByMatch(PageRule page) =>
        IsLiveButtonEnable && !page.OpensInMatch && IsBuilt(Page.Live);

    private static bool IsClosedOffSeason(PageRule page) =>
        page.NeedsSeason && UserManager.Instance.SeasonStatus == UserSeasonStatus.OffSeasonLeague;

    /// <summary>
    /// While the club plays all else is closed, so the match opens from whatever page. What that one plays is seen to its end
    /// before.
    /// </summary>
    private void FollowMatches()
    {
        if (IsLiveButtonEnable) Run(GoToLiveMatch());
    }

    private IEnumerator<Wait> GoToLiveMatch()
    {
        yield return Wait.Until(() => !DisableMenu);
        // Whoever is asked whether to save may answer when the match is over.
        if (IsLiveButtonEnable) Leave(() =>
        {
            if (IsLiveButtonEnable) OpenPage(Page.Live);
        });
    }

    /// <summary>
    /// What pages know of the old season is worth nothing in the new one, so the player goes home. A manager who reads a page that closes now
    /// may stay, and it tells how things stand. The first status after a login is no change.
    /// </summary>
    private void ChangeSeason(UserSeasonStatus last)
    {
        panel.Refresh();
        if (last == UserSeasonStatus.None) return;
        if (CurrentPage == Page.Home) HomePage.Instance?.RefreshHomePage();
        else if (CurrentPage is { } page && !IsPageButtonInteractable(page))
            currentPage!.UpdateData(null, setActiveAfterFinishUpdate: false);
        else OpenPage(Page.Home, OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: false);
        Run(TellNewSeason());
    }

    private static IEnumerator<Wait> TellNewSeason()
    {
        yield return Wait.Until(static () => UIManager.inst!.IsSafeToSpawnExternalPopup);
        UIManager.inst!.Interrupt(new MessagePopup(Localize("force_to_home_title"), Localize("force_to_home_message")));
    }
}
