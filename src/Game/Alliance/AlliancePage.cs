using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Finding;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Alliance.Showroom;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Alliance;

/// <summary>The manager's alliance with its cups and its league; for a club without one, all that it could join.</summary>
[Page(Page.Alliance)]
public sealed class AlliancePage : BaseContentCanvas, IOneOfAKind, IShowsModel
{
    private const string Main = "alliance";

    private readonly ScrollRectSnap parts;
    private readonly AllianceContent content = new();
    private readonly Element loading = new() { Place = Place.Inside(Room), Children = [new Loading { Place = Place.Fill }] };
    private readonly EmptyAllianceContent finding = new() { Active = false };
    private bool hasCheckedCaptain;

    public AlliancePage()
    {
        pageNames = [AllianceShowroomUI.Key, AllianceLeagueUI.Key, Main];
        // Nobody comes to look at cups first.
        defaultPage = 2;
        HighestHeight = float.PositiveInfinity;
        contentScrollSnap = parts = Add(new ScrollRectSnap { Pages = [new AllianceShowroomUI(), new AllianceLeagueUI(), content], Active = false });
        Add(finding);
        Add(loading);
    }

    public static AlliancePage? Instance => Stage.Current.The<AlliancePage>();

    public override string HelpTopic => !parts.Active ? "alliance_empty" : GetCurrentSubPageKey() == Main ? PageKey : "alliance_league";

    public override object? CurrentSubject => content.Tab;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>Leads to the tab of this name, wherever on the page the manager is.</summary>
    public void OpenTab(string name)
    {
        OpenPage(Main);
        content.OpenTab(name);
    }

    /// <summary>Whoever edits the alliance's squad is asked before he leaves it.</summary>
    public override void OpenPage(int page)
    {
        if (page != CurrentPage && IPageMenu.Current?.StayOnPage is { } ask) ask(() => base.OpenPage(page));
        else base.OpenPage(page);
    }

    /// <param name="subject">The name of a sub-page or of a tab.</param>
    public override void ShowSubject(object subject)
    {
        if (subject is not string name) return;
        if (pageNames.Contains(name)) OpenPage(name);
        else content.OpenTab(name);
    }

    public void ShowModel()
    {
        var (hasAlliance, isWaiting) = (Manager.AllianceData is not null, Club.JoinedAlliance);
        if ((parts.Active, finding.Active) == (hasAlliance, !isWaiting)) return;
        (parts.Active, finding.Active, loading.Active) = (hasAlliance, !isWaiting, isWaiting && !hasAlliance);
        ShowSubPage();
        Stage!.First<InfoPopupButton>()?.ShowFor(this);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Manager.Refresh();
        if (!Club.JoinedAlliance || hasCheckedCaptain) return;
        hasCheckedCaptain = true;
        Manager.CheckDemotedAndKickedMembers();
    }

    protected override void OnHidden()
    {
        content.Reset();
        base.OnHidden();
    }

    protected override void ShowSubPage()
    {
        base.ShowSubPage();
        if (!parts.Active) PaginationPanel.inst?.SetPaginationPageAmount(1);
    }
}
