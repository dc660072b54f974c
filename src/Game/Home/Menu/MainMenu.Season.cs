using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Menu;

/// <summary>Season and matches close pages.</summary>
partial class MainMenu
{
    /// <summary>A match of the club is being played: only its page opens.</summary>
    public bool IsLiveButtonEnable => MatchDataManager.Instance.IsMatchLive;

    public bool IsPageButtonInteractable(string key) =>
        PageRules.Find(key) is { } rule && (rule.OpensInMatch || !IsLiveButtonEnable && !IsClosedOffSeason(rule));

    private static bool IsClosedOffSeason(PageRule rule) =>
        rule.NeedsSeason && UserManager.Instance.SeasonStatus == UserSeasonStatus.OffSeasonLeague;

    /// <summary>What pages know of the old season is worth nothing in the new one. The first status after a login is no change.</summary>
    private void ChangeSeason(UserSeasonStatus last)
    {
        panel.Refresh();
        if (last == UserSeasonStatus.None) return;
        if (CurrentPage == Page.Home) HomePage.Instance?.RefreshHomePage();
        else OpenPage(Page.Home, checkLeagueStatusAndPageButtonActive: false);
        Run(TellNewSeason());
    }

    private static IEnumerator<Wait> TellNewSeason()
    {
        yield return Wait.Until(static () => UIManager.inst!.IsSafeToSpawnExternalPopup);
        UIManager.inst!.SpawnPopup<MessagePopup>().Show(Localize("force_to_home_title"), Localize("force_to_home_message"));
    }
}
