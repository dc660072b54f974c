using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Startup;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>Shows one page at a time below the top bar, and decides which may open. A page is made when it is first opened, and kept.</summary>
public sealed partial class MainMenu : Element
{
    private readonly Element contentGroup = new() { Name = "Pages", Place = Place.Fill };
    private readonly Element panelGroup = new() { Place = Place.Inside(new Insets(0, 112, 0, 0)) };
    private readonly Dictionary<string, BaseContentCanvas> pages = [];
    private BaseContentCanvas? currentPage;
    private Selection? selected;
    private (string Page, string? SubPage) previous = (Page.Home, null);
    private DateTimeOffset shownSince;

    public MainMenu()
    {
        Place = Place.Fill;
        Add(contentGroup);
        Add(panelGroup);
        MakePanel();
    }

    /// <summary>The key of the page on the screen; null before the first.</summary>
    public string? CurrentPage => currentPage?.PageKey;

    /// <summary>The key of the page that is opening, or of the one on the screen.</summary>
    public string? LastSelectedPage => selected?.Page.Key ?? CurrentPage;

    /// <summary>
    /// Set while the page on the screen has changes that aren't saved. It asks the player, and runs what it is given if he leaves.
    /// </summary>
    public Action<Action>? StayOnPage { get; set; }

    /// <summary>Opens a page, unless something speaks against it: then the player is told. Of several that are asked for the last one opens.</summary>
    /// <param name="checkLeagueStatusAndPageButtonActive">False: it opens whether the season runs or not.</param>
    public void OpenPage(string pageNameToOpen, string? subPageName = null, bool checkLeagueStatusAndPageButtonActive = true, OpenPageFrom openPageFrom = OpenPageFrom.Else)
    {
        if (PageRules.Find(pageNameToOpen) is not { } page)
        {
            Log.Error($"MainMenu: there is no page {pageNameToOpen}.");
            return;
        }
        if (IsNeededToWaitForHomePage(page))
        {
            Log.Warning($"MainMenu: unable to change page right now since Home page is still not ready. Page to open: {pageNameToOpen}");
            return;
        }
        HideMainMenu();
        if (pageNameToOpen == CurrentPage) Stay(subPageName);
        else if (IsClosedByMatch(page)) ShowBackDropPopup(Localize("match_game_progress"));
        else Leave(() => Select(new Selection(page, subPageName, checkLeagueStatusAndPageButtonActive, openPageFrom)));
    }

    public void BackToPreviousPage() => OpenPage(previous.Page, previous.SubPage);

    protected override void OnCreated()
    {
        UserManager.Instance.SeasonStatusChanged += ChangeSeason;
        MatchDataManager.Instance.Changed += LookForNews;
        LocalizationManager.Instance.OnLanguageChange += Translate;
    }

    protected override void OnDestroyed()
    {
        if (UserManager.HasInstance) UserManager.Instance.SeasonStatusChanged -= ChangeSeason;
        if (MatchDataManager.HasInstance) MatchDataManager.Instance.Changed -= LookForNews;
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= Translate;
    }

    private static bool IsNeededToWaitForHomePage(PageRule page) =>
        !page.OpensAtOnce && TutorialManager.Instance.IsTutorialCompleted && HomePage.Instance is { IsHomeReady: false };

    /// <summary>Also takes back a choice that is still loading.</summary>
    private void Stay(string? subPage)
    {
        selected = null;
        if (subPage is not null) currentPage!.OpenPage(subPage);
    }

    private void Leave(Action open)
    {
        if (StayOnPage is null) open();
        else StayOnPage(() =>
        {
            StayOnPage = null;
            open();
        });
    }

    private void Select(Selection choice)
    {
        selected = choice;
        if (!choice.IsChecked)
        {
            Load(choice);
            return;
        }
        if (choice.Page.NeedsSeason)
        {
            UserManager.Instance.CheckLeagueStatusChanged(_ => LoadInSeason(choice));
            return;
        }
        UserManager.Instance.CheckLeagueStatusChanged();
        Load(choice);
    }

    private void LoadInSeason(Selection choice)
    {
        if (selected != choice) return;
        if (!IsClosedOffSeason(choice.Page))
        {
            Load(choice);
            return;
        }
        selected = null;
        ShowBackDropPopup(Localize("opens_in_season"));
    }

    private void Load(Selection choice)
    {
        if (GetContent(choice.Page.Key) is { } page) page.UpdateData(() => Show(page, choice), setActiveAfterFinishUpdate: false);
    }

    private BaseContentCanvas? GetContent(string key)
    {
        if (pages.TryGetValue(key, out var known)) return known;
        var page = ComingPages.Keys.Contains(key) ? new ComingPage(key) : Templates.Create(key) as BaseContentCanvas;
        if (page is null) return null;
        page.PageKey = key;
        page.Active = false;
        return pages[key] = contentGroup.Add(page);
    }

    /// <summary>Pages report again when they refresh themselves, and slow ones when another was chosen meanwhile.</summary>
    private void Show(BaseContentCanvas page, Selection choice)
    {
        if (selected != choice) return;
        selected = null;
        StopShowBackdropPopup();
        if (currentPage is { } last)
        {
            Log.Info($"ExitPage: {{ page: {last.PageKey}, duration: {Stage!.Time.GetLocalNow() - shownSince} }}");
            previous = (last.PageKey, last.GetCurrentSubPageKey());
            last.Active = false;
        }
        (currentPage, shownSince) = (page, Stage!.Time.GetLocalNow());
        page.Active = true;
        if (choice.SubPage is { } subPage) page.OpenPage(subPage);
        ShowTitle();
        MarkAsSeen(page.PageKey);
        ReportVisit(choice.Page, choice.From);
    }

    private void ShowTitle()
    {
        if (TopMenu.Instance is not { } bar || currentPage is not { } page) return;
        bar.SetIconMenuImage(page.PageKey);
        bar.SetTitleText(Localize(page.PageKey));
        bar.SetSubTitleText(page.GetCurrentSubPageKey() is { } subPage ? Localize(subPage) : UserManager.Instance.ClubData!.Name);
    }

    /// <summary>Pages were made in another language, and are made anew when they are next opened.</summary>
    private void Translate()
    {
        var (page, subPage) = (CurrentPage, currentPage?.GetCurrentSubPageKey());
        contentGroup.DestroyChildren();
        pages.Clear();
        currentPage = null;
        MakePanel();
        if (page is not null) Load(selected = new Selection(PageRules.Find(page)!, subPage, IsChecked: false, OpenPageFrom.Else));
    }

    private sealed record Selection(PageRule Page, string? SubPage, bool IsChecked, OpenPageFrom From);
}
