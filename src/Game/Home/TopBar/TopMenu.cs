using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

/// <summary>
/// The bar above every page of the main scene, through which the rest of the game reaches the menu and the club's counters.
/// </summary>
public sealed partial class TopMenu : Panel, IOneOfAKind, IBarLines, IShowsModel
{
    private readonly List<BarLine> lines = [];
    private string pageTitle = "";
    private bool hasAllianceNews;

    public TopMenu(MainMenu menu)
    {
        Menu = menu;
        allianceButton = new PageButton(Page.Alliance, new NoticeDot(), Open);
        rankingsButton = new PageButton(Page.Rankings, new NoticeDot(), Open);
        shopButton = new PageButton(Page.ClubShop, new VideoMark(), Open);
        LayOut();
    }

    /// <summary>The main scene's; null in other scenes.</summary>
    public static TopMenu? Instance => Stage.Current.The<TopMenu>();

    public MainMenu Menu { get; }

    /// <summary>The last seconds before a match are counted down over the page.</summary>
    public bool IsCountingDown => countdownToLiveMatch.Active;

    /// <summary>The name of the page on the screen.</summary>
    public void SetTitleText(string text)
    {
        pageTitle = text;
        ShowLine();
    }

    /// <summary>What is seen of the page. A <see cref="BarLine"/> stands before it.</summary>
    public void SetSubTitleText(string text) => subtitle.Subtitle = text;

    /// <summary>The icon of the page on the screen, by the page's key.</summary>
    public void SetIconMenuImage(string pageKey)
    {
        foreach (var button in PageButtons) button.IsOnScreen = button.Page == pageKey;
        pageIcon.Sprite = Stage!.Services.Sprites.Has(pageKey) ? Stage.Services.Sprites[pageKey] : null;
        // Whether there is room for it is found out anew.
        fitted = default;
    }

    /// <summary>How much news waits on the pages of the menu.</summary>
    public void SetMenuIconNotificationNumber(int count) => ShowMenuNews(count, hasAllianceNews);

    /// <summary>News of the alliance isn't counted; without any other the menu has a plain dot for it.</summary>
    public void SetVisibleAllianceButtonNotification(bool isVisible) => ShowMenuNews(menuNews.Count, isVisible);

    /// <summary>Rewards of the manager's level wait.</summary>
    public void SetVisibleManagerButtonNotification(bool isVisible) => managerNews.Active = isVisible;

    /// <summary>Counts the last seconds before a match down over all pages, then closes popups, but for what the player would lose.</summary>
    public void ShowCountdownToLiveMatchOverlay(float seconds) => countdownToLiveMatch.Start(seconds);

    public void Take(BarLine line)
    {
        lines.Add(line);
        ShowLine();
    }

    public void Leave(BarLine line)
    {
        lines.Remove(line);
        ShowLine();
    }

    /// <summary>Of several lines the latest is shown.</summary>
    public void ShowLine()
    {
        var line = lines.LastOrDefault();
        timeBelowTitle.Active = isClockBelowTitle && line is null && !subtitle.HasPages && NextMatchClock.HasMatch;
        subtitle.Active = line is null && !timeBelowTitle.Active;
        // Above names it begins where they do.
        titleLine.Flow = titleLine.Flow! with { Padding = new Insets(subtitle is { Active: true, StartsWithName: true } ? PageDot.Margin : 0, 0, 0, 0) };
        lineText.Active = line is not null;
        lineText.Text = line?.Text ?? "";
        titleText.Text = line is { Title.Length: > 0 } ? line.Title : pageTitle;
        backButton.Active = line?.Back is not null;
        editButton.Active = line?.Edit is not null;
    }

    /// <summary>Does what the button that leads back does. False when there is none.</summary>
    public bool GoBack()
    {
        if (lines.LastOrDefault()?.Back is not { } back) return false;
        back();
        return true;
    }

    protected override void OnCreated()
    {
        (UIManager.inst!.RewardCounters, UIManager.inst.BarLines, UIManager.inst.PageMenu) = (this, this, Menu);
        UIManager.inst.Add(countdownToLiveMatch);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(KeepFitting());
    }

    private void Open(string page) => Menu.OpenPage(page, MainMenu.OpenPageFrom.TopMenu);

    private void ShowMenuNews(int count, bool hasAllianceNews)
    {
        this.hasAllianceNews = allianceButton.IsMarked = hasAllianceNews;
        menuNews.Count = count;
        menuNews.Position = new Vector2(8, 8);
        menuNews.Active = count > 0 || hasAllianceNews;
    }
}
