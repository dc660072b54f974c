using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>
/// Shows one page at a time below the top bar, and decides which may open. A page is made when it is first opened, and kept.
/// </summary>
public sealed partial class MainMenu : Element, IPageMenu, IShowsModel
{
    private readonly Element contentGroup = new() { Name = "Pages", Place = Place.Fill };
    private readonly Element panelGroup = new() { Place = Place.Inside(new Insets(0, 112, 0, 0)) };
    private readonly Dictionary<string, BaseContentCanvas> pages = [];
    private readonly PageTrail trail = new();
    private BaseContentCanvas? currentPage;
    private Selection? selected;
    private DateTimeOffset shownSince;

    public MainMenu()
    {
        Place = Place.Fill;
        Add(contentGroup);
        Add(panelGroup);
        MakePanel();
    }

    public string? CurrentPage => currentPage?.PageKey;

    public string? LastSelectedPage => selected?.Page.Key ?? CurrentPage;

    public TimeSpan TimeOnPage => Stage!.Time.GetLocalNow() - shownSince;

    public Action<Action>? StayOnPage { get; set; }

    public bool HoldsWork => currentPage is { HoldsWork: true };

    /// <summary>Pages that are still to come have no news, and close no others.</summary>
    public Func<string, bool> IsBuilt { get; set; } = BuiltPages.Has;

    public void OpenPage(string page, string? subPage = null, object? subject = null) =>
        OpenPage(page, OpenPageFrom.Else, subPage, subject);

    /// <param name="checkLeagueStatusAndPageButtonActive">False: it opens whether the season runs or not.</param>
    public void OpenPage(string pageNameToOpen, OpenPageFrom openPageFrom, string? subPageName = null, object? subject = null,
        bool checkLeagueStatusAndPageButtonActive = true)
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
        if (pageNameToOpen == CurrentPage) Stay(subPageName, subject);
        else if (IsClosedByMatch(page)) ShowBackDropPopup(WhyClosed(page)!);
        else Leave(() => Select(new Selection(page, subPageName, subject, checkLeagueStatusAndPageButtonActive, openPageFrom)));
    }

    public void BackToPreviousPage()
    {
        var last = trail.GetLast(IsPageButtonInteractable);
        OpenPage(last.Page, last.SubPage, last.Subject);
    }

    /// <summary>From a sub-page to the page, and from there to the one before. False when there is no way back.</summary>
    public bool GoBack()
    {
        if (DisableMenu || currentPage is null || CurrentPage == Page.Home) return false;
        if (!currentPage.LeaveSubPage()) BackToPreviousPage();
        return true;
    }

    protected override void OnCreated()
    {
        UserManager.Instance.SeasonStatusChanged += ChangeSeason;
        LocalizationManager.Instance.OnLanguageChange += Translate;
        MatchDataManager.Instance.Changed += FollowMatches;
    }

    protected override void OnDestroyed()
    {
        if (UserManager.HasInstance) UserManager.Instance.SeasonStatusChanged -= ChangeSeason;
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= Translate;
        if (MatchDataManager.HasInstance) MatchDataManager.Instance.Changed -= FollowMatches;
    }

    private static PageTrail.Stop StopAt(BaseContentCanvas page) => new(page.PageKey, page.GetCurrentSubPageKey(), page.CurrentSubject);

    private static bool IsNeededToWaitForHomePage(PageRule page) =>
        !page.OpensAtOnce && TutorialManager.Instance.IsTutorialCompleted && HomePage.Instance is { IsHomeReady: false };

    /// <summary>Also takes back a choice that is still loading.</summary>
    private void Stay(string? subPage, object? subject)
    {
        selected = null;
        if (subPage is not null) currentPage!.OpenPage(subPage);
        if (subject is null) return;
        trail.Move(StopAt(currentPage!), currentPage!.PageKey, subject);
        currentPage.ShowSubject(subject);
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
        var page = GetContent(choice.Page.Key);
        page.UpdateData(() => Show(page, choice), setActiveAfterFinishUpdate: false);
    }

    private BaseContentCanvas GetContent(string key)
    {
        if (pages.TryGetValue(key, out var known)) return known;
        var page = BuiltPages.Create(key);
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
            Log.Info($"ExitPage: {{ page: {last.PageKey}, duration: {TimeOnPage} }}");
            trail.Move(StopAt(last), page.PageKey, choice.Subject);
            last.Active = false;
            UIManager.inst!.BeginMoment();
        }
        (currentPage, shownSince) = (page, Stage!.Time.GetLocalNow());
        page.Active = true;
        if (choice.SubPage is { } subPage) page.JumpTo(subPage);
        if (choice.Subject is { } subject) page.ShowSubject(subject);
        ShowTitle();
        UpdateNotifications();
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
        if (page is not null)
            Load(selected = new Selection(PageRules.Find(page)!, subPage, Subject: null, IsChecked: false, OpenPageFrom.Else));
    }

    private sealed record Selection(PageRule Page, string? SubPage, object? Subject, bool IsChecked, OpenPageFrom From);
}
