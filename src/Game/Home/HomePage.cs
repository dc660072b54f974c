using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home;

/// <summary>
/// The first page: the next match, the last one, and the season. Its first showing starts what a run of the game begins with.
/// </summary>
[Page(Page.Home)]
public sealed partial class HomePage : BaseContentCanvas, IOneOfAKind
{
    private Routine? pageToOpen;

    public HomePage()
    {
        HighestHeight = float.PositiveInfinity;
        LayOut();
    }

    public static HomePage? Instance => Stage.Current.The<HomePage>();

    /// <summary>Other pages and popups that nobody asked for wait until the page has started.</summary>
    public bool IsHomeReady { get; private set; }

    /// <summary>While a match is counted down nothing can be read, and what it has brought is told when it has been watched.</summary>
    private static bool MayInterrupt => TutorialManager.Instance.IsTutorialCompleted &&
        !MatchDataManager.Instance.IsMatchLive && TopMenu.Instance is { IsCountingDown: false, Menu: { CurrentPage: not Page.Live, DisableMenu: false } };

    /// <summary>
    /// Opens another page as soon as that interrupts nothing. A later wish replaces it, and leaving this page takes it back.
    /// </summary>
    public void SetPageToOpenWhenNotBusy(string pageKey)
    {
        pageToOpen?.Stop();
        pageToOpen = Run(OpenWhenNotBusy(pageKey));
    }

    protected override void Init()
    {
        IsHomeReady = true;
        // A page that was made anew, in another language, finds all that done.
        if (UIManager.inst!.MayInterruptPage is null) Begin();
    }

    protected override void OnShown()
    {
        base.OnShown();
        MatchDataManager.Instance.Changed += FollowMatches;
        RefreshHomePage();
        // Once this page is wholly there.
        Stage!.Post(GoToLiveMatch);
    }

    protected override void OnHidden()
    {
        if (MatchDataManager.HasInstance) MatchDataManager.Instance.Changed -= FollowMatches;
        base.OnHidden();
    }

    /// <summary>Whoever comes home while his club plays wants to see it.</summary>
    private void GoToLiveMatch()
    {
        if (IsShown && MatchDataManager.Instance.IsMatchLive) IPageMenu.Current!.OpenPage(Page.Live);
    }

    /// <summary>What a run of the game begins with, step by step in the next frame. One that fails stops nothing else.</summary>
    private static void Begin()
    {
        UIManager.inst!.MayInterruptPage = static () => MayInterrupt;
        var stage = Stage.Current;
        stage.Post(static () => SoundManager.Instance.Play("bgm"));
        // A new manager first gets to know his club.
        if (TutorialManager.Instance.IsTutorialCompleted) stage.Post(LoginRewards.Instance.Start);
    }

    private static IEnumerator<Wait> OpenWhenNotBusy(string pageKey)
    {
        yield return Wait.Until(static () => UIManager.inst!.IsSafeToSpawnExternalPopup);
        TopMenu.Instance!.Menu.OpenPage(pageKey);
    }
}
