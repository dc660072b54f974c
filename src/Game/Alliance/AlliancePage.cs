using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Finding;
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
    private const string Cups = "showroom";

    private readonly List<string> names = [Cups, Main];
    private readonly IAllianceSubPage[] others = Implementations<IAllianceSubPage>.MakeAll();
    private readonly Dictionary<IAllianceSubPage, Element> made = [];
    private readonly ScrollRectSnap parts;
    private readonly AllianceShowroomUI showroom = new();
    private readonly AllianceContent content = new();
    private readonly Element loading = new() { Place = Place.Inside(Room), Children = [new Loading { Place = Place.Fill }] };
    private readonly EmptyAllianceContent finding = new() { Active = false };
    private bool hasCheckedCaptain;
    private string? awaited;

    public AlliancePage()
    {
        pageNames = names;
        // Nobody comes to look at cups first.
        defaultPage = 1;
        HighestHeight = float.PositiveInfinity;
        contentScrollSnap = parts = Add(new ScrollRectSnap { Pages = [showroom, content], Active = false });
        Add(finding);
        Add(loading);
    }

    public static AlliancePage? Instance => Stage.Current.The<AlliancePage>();

    /// <summary>The sub-pages beside the one that it opens with.</summary>
    public IEnumerable<string> Neighbours => names.Where(static name => name != Main);

    public override string HelpTopic => parts.Active ? PageKey : "alliance_empty";

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>Leads to the tab of this name, wherever on the page the manager is.</summary>
    public void OpenTab(string name)
    {
        OpenPage(Main);
        content.OpenTab(name);
    }

    /// <param name="subject">The name of a sub-page. It is turned to as soon as it is there.</param>
    public override void ShowSubject(object subject)
    {
        awaited = subject as string;
        ShowAwaited();
    }

    public void ShowModel()
    {
        var (hasAlliance, isWaiting) = (Manager.AllianceData is not null, Club.JoinedAlliance);
        if (hasAlliance) ShowParts();
        ShowAwaited();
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
        awaited = null;
        base.OnHidden();
    }

    protected override void ShowSubPage()
    {
        base.ShowSubPage();
        if (!parts.Active) PaginationPanel.inst?.SetPaginationPageAmount(1);
    }

    private void ShowAwaited()
    {
        if (awaited is null || !names.Contains(awaited)) return;
        OpenPage(awaited);
        awaited = null;
    }

    private void ShowParts()
    {
        var open = others.Where(static page => page.IsOpen).ToList();
        if (names.SequenceEqual([Cups, .. open.Select(static page => page.Name), Main])) return;
        var current = GetCurrentSubPageKey();
        names.Clear();
        names.AddRange([Cups, .. open.Select(static page => page.Name), Main]);
        parts.Pages = [showroom, .. open.Select(Make), content];
        if (current is not null) JumpTo(names.Contains(current) ? current : Main);
    }

    private Element Make(IAllianceSubPage page)
    {
        if (!made.TryGetValue(page, out var element)) made[page] = element = page.Create();
        return element;
    }
}
