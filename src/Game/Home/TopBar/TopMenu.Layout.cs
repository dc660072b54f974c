using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Rewards;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Home.TopBar;

/// <summary>What stands on the bar. Where it gets tight, it does without what can be missed most easily.</summary>
partial class TopMenu
{
    private const int Tightest = 7;

    private static readonly TextStyle title = Lettering.Page with { LineHeight = 0.75f };
    private static readonly TextStyle smallTitle = title with { Size = 30 };

    private readonly IconButton menuButton = new("menu", size: 72) { Radius = 18 };
    private readonly IconButton backButton = new("back") { Active = false };
    private readonly Image pageIcon = new() { Width = 34, Height = 34, Active = false };
    private readonly Label titleText = new() { Style = title, SmallestSize = Lettering.Smallest };
    private readonly Row titleLine = new(10);
    private readonly PaginationPanel subtitle = new();
    private readonly Label lineText = new() { Style = Lettering.Note with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest, Active = false };
    private readonly IconButton editButton = new("edit", size: 56) { Active = false };
    private readonly IconButton dailyRewardButton = new("gift", size: 56) { Name = "daily_reward", Active = false };
    private readonly NextMatchClock nextMatch = new();
    private readonly NextMatchClock timeBelowTitle = new(isPlain: true) { Active = false };
    private readonly ItemCounter[] counters =
    [
        new(IconType.Money, static user => user.money),
        new(IconType.Token, static user => user.goldCoin),
        new(IconType.Health, static user => user.healthPacks),
        new(IconType.Morale, static user => user.moralePacks),
        new(IconType.Rest, static user => user.recoveryPacks),
    ];
    private readonly PageButton allianceButton;
    private readonly PageButton rankingsButton;
    private readonly PageButton shopButton;
    private readonly ManagerRing managerButton = new() { Name = "manager" };
    private readonly NoticeDot menuNews = new() { Active = false };
    private readonly NoticeDot managerNews = new() { Name = "ManagerNews", Active = false };
    private readonly LiveMatchCountdown countdownToLiveMatch = new();
    private readonly Row bar = new(18, new Insets(32, 0)) { Place = Place.Fill };
    private (float Room, float Needed, bool HasPages) fitted;
    private bool isClockBelowTitle;

    private PageButton[] PageButtons => [allianceButton, rankingsButton, shopButton];

    private void LayOut()
    {
        Place = Place.Top(112);
        Fill = new Fill(0xEE061A15, 0xAA061A15);
        menuButton.Add(menuNews);
        menuButton.Clicked.Add(Menu.SetToggleMainMenuOpen);
        backButton.Clicked.Add(() => GoBack());
        editButton.Clicked.Add(() => lines.LastOrDefault()?.Edit?.Invoke());
        dailyRewardButton.Clicked.Add(static () => UIManager.inst!.Show(new DailyRewardPopup(DataManager.Instance.DailyRewardData)));
        managerButton.Add(managerNews);
        managerButton.Clicked.Add(() => Menu.OpenPage(Page.Manager, MainMenu.OpenPageFrom.TopMenu));
        Add(new Panel { Place = Place.Bottom(2), Fill = Surface.Glass });
        Add(bar);
        titleLine.Add(pageIcon);
        titleLine.Add(titleText);
        foreach (var part in new Element[]
        {
            menuButton, backButton,
            new Column { Children = [titleLine, subtitle, timeBelowTitle, lineText] },
            editButton, new InfoPopupButton(), dailyRewardButton, nextMatch, new Gap(),
        })
            bar.Add(part);
        bar.Add(new Row(10) { Children = [.. Implementations<BarButton>.MakeAll(), .. PageButtons] });
        foreach (var counter in counters) bar.Add(counter);
        bar.Add(managerButton);
    }

    /// <summary>At the end of each frame, when all that it changed is known: else the bar is drawn once with what has no room.</summary>
    private IEnumerator<Wait> KeepFitting()
    {
        while (true)
        {
            if (fitted != (bar.ActualSize.X, bar.ContentWidth, subtitle.HasPages)) Fit();
            yield return Wait.EndOfFrame;
        }
    }

    private void Fit()
    {
        for (var tightness = 0; tightness <= Tightest; tightness++)
        {
            Tighten(tightness);
            if (bar.ContentWidth <= bar.ActualSize.X) break;
        }
        fitted = (bar.ActualSize.X, bar.ContentWidth, subtitle.HasPages);
    }

    private void Tighten(int tightness)
    {
        pageIcon.Active = pageIcon.Sprite is not null && tightness < 1;
        foreach (var counter in counters) counter.ShowsPlus = tightness < 1;
        nextMatch.Active = tightness < 2;
        isClockBelowTitle = tightness >= 2;
        bar.Flow = bar.Flow! with { Spacing = tightness < 3 ? 18 : 10 };
        rankingsButton.Active = tightness < 4;
        allianceButton.Active = tightness < 5;
        titleText.Style = tightness < 6 ? title : smallTitle;
        subtitle.ShowsNames = tightness < 7;
        ShowLine();
    }
}
