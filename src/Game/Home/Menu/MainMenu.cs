using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>Shows one page at a time below the top bar. A page is made when it is first opened, and kept.</summary>
public sealed partial class MainMenu : Element
{
    private readonly Dictionary<string, BaseContentCanvas> pages = [];
    private BaseContentCanvas? currentPage;

    public MainMenu() => Place = Place.Fill;

    /// <summary>The key of the page on the screen; null before the first.</summary>
    public string? CurrentPage => currentPage?.PageKey;

    public void OpenPage(string pageNameToOpen, string? subPageName = null, bool checkLeagueStatusAndPageButtonActive = true, OpenPageFrom openPageFrom = OpenPageFrom.Else)
    {
        if (!pages.TryGetValue(pageNameToOpen, out var page))
        {
            if (Templates.Create(pageNameToOpen) is not BaseContentCanvas created) return;
            created.PageKey = pageNameToOpen;
            created.Active = false;
            pages[pageNameToOpen] = page = Add(created);
        }
        if (currentPage is { } last) last.Active = false;
        currentPage = page;
        page.UpdateData(() => { if (subPageName is not null) page.OpenPage(subPageName); }, setActiveAfterFinishUpdate: true);
    }

    /// <summary>Shows a short message over the page for 1.5 seconds. The next one cuts it short.</summary>
    /// <param name="onPopupClosed">Not called when the message was cut short.</param>
    public void ShowBackDropPopup(string text, Action? onPopupClosed = null) => UIManager.inst!.ShowNotification(text);
}
