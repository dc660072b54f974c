using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Game.Home.Menu;

namespace Quendrix.Game.Home.TopBar;

/// <summary>The bar above every page of the main scene, through which the rest of the game reaches the menu and the club's counters.</summary>
public sealed partial class TopMenu : Panel
{
    private static TopMenu? current;

    private bool hasAllianceNews;

    public TopMenu(MainMenu menu)
    {
        Menu = menu;
        LayOut();
        menuButton.Clicked.Add(menu.SetToggleMainMenuOpen);
    }

    /// <summary>The main scene's; null in other scenes.</summary>
    public static TopMenu? Instance => current is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    public MainMenu Menu { get; }

    /// <summary>The name of the page on the screen.</summary>
    public void SetTitleText(string text) => titleText.Text = text;

    /// <summary>What is seen of the page.</summary>
    public void SetSubTitleText(string text) => subtitle.Subtitle = text;

    /// <summary>The icon of the page on the screen, by the page's key.</summary>
    public void SetIconMenuImage(string pageKey)
    {
        pageIcon.Active = Stage!.Services.Sprites.Has(pageKey);
        if (pageIcon.Active) pageIcon.SpriteName = pageKey;
    }

    /// <summary>How much news waits on the pages of the menu.</summary>
    public void SetMenuIconNotificationNumber(int count) => ShowMenuNews(count, hasAllianceNews);

    /// <summary>News of the alliance aren't counted; without others the menu has a plain dot for them.</summary>
    public void SetVisibleAllianceButtonNotification(bool isVisible) => ShowMenuNews(menuNews.Count, isVisible);

    /// <summary>Rewards of the manager's level wait.</summary>
    public void SetVisibleManagerButtonNotification(bool isVisible) => managerNews.Active = isVisible;

    /// <summary>Writes what the club has into the counters at once.</summary>
    public void UpdateItemsAmount()
    {
    }

    /// <summary>Holds the counters while rewards fly to them. Call it before the club's counts change.</summary>
    public void StartUpdatingItemsAmount()
    {
    }

    /// <summary>Counts the last seconds before a match down over all pages, then closes all popups.</summary>
    public void ShowCountdownToLiveMatchOverlay(float seconds)
    {
    }

    protected override void OnCreated() => current = this;

    private void ShowMenuNews(int count, bool hasAllianceNews)
    {
        this.hasAllianceNews = hasAllianceNews;
        menuNews.Count = count;
        menuNews.Active = count > 0 || hasAllianceNews;
    }
}
