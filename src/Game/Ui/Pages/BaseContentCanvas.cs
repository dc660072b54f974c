using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Pages;

/// <summary>A page that fills the screen below the top bar. It may have sub-pages, which the dots in the top bar choose.</summary>
public abstract class BaseContentCanvas : Element
{
    /// <summary>The edges around the cards of a page, with the top bar above.</summary>
    public static readonly Insets Room = new(32, 140, 32, 28);

    /// <summary>For a card with a <see cref="Element.HighestHeight"/>, which stays below the top bar.</summary>
    public static readonly Place TopOfRoom = Place.Inside(Room) with { Pivot = new Vector2(0.5f, 1), Position = new Vector2(0, -Room.Top) };

    /// <summary>In a higher window the ground shows below the page. Pages with long lists take all the height there is.</summary>
    private const float UsualHeight = 1080;

    private Action? callback;
    private bool setActiveAfterFinishUpdate;
    private bool isInit;

    protected BaseContentCanvas()
    {
        Place = Place.Fill with { Pivot = new Vector2(0.5f, 1) };
        HighestHeight = UsualHeight;
    }

    public string PageKey
    {
        get;
        set => field = value.ToLowerInvariant();
    } = "";

    public int CurrentPage { get; private set; }

    /// <summary>Told the key of the new sub-page; null where it has none.</summary>
    public Handlers<Action<string?>> OnChangeSubPage { get; } = [];

    /// <summary>The middle part of the keys of the help text for what is on the screen.</summary>
    public virtual string HelpTopic => PageKey;

    /// <summary>What is seen of the sub-page, as a tab. Whoever comes back has it shown again, see <see cref="ShowSubject"/>.</summary>
    public virtual object? CurrentSubject => null;

    /// <summary>The player has begun something that would be lost if the game started anew now.</summary>
    public virtual bool HoldsWork => false;

    /// <summary>The keys of the sub-pages, which are those of their names too.</summary>
    protected IReadOnlyList<string> pageNames { get; init; } = [];

    /// <summary>Where the page begins each time it is shown.</summary>
    protected int defaultPage { get; set; }

    /// <summary>Null: the page is of one piece.</summary>
    protected ISubPages? contentScrollSnap { get; init; }

    public string? GetCurrentSubPageKey() => pageNames.ElementAtOrDefault(CurrentPage);

    /// <summary>Refreshes the page, which may take some frames.</summary>
    /// <param name="callback">Runs when the page is ready.</param>
    /// <param name="setActiveAfterFinishUpdate">Shows the page then.</param>
    public void UpdateData(Action? callback, bool setActiveAfterFinishUpdate)
    {
        this.callback = callback;
        this.setActiveAfterFinishUpdate = setActiveAfterFinishUpdate;
        UpdateFunction();
    }

    /// <summary>Of two sub-pages with this key the later one; the first of all when there is none.</summary>
    public void OpenPage(string pageName) => OpenPage(FindSubPage(pageName));

    public virtual void OpenPage(int aPageIndex) => contentScrollSnap?.LerpToPage(aPageIndex);

    /// <summary>Goes to the sub-page with which the page begins. False when it is there already.</summary>
    public virtual bool LeaveSubPage()
    {
        if (contentScrollSnap is null || CurrentPage == defaultPage) return false;
        OpenPage(defaultPage);
        return true;
    }

    /// <summary>The sub-page is there at once.</summary>
    public void JumpTo(string pageName) => contentScrollSnap?.SetPage(FindSubPage(pageName));

    /// <summary>The page was opened to show this, as a player or a match.</summary>
    public virtual void ShowSubject(object subject)
    {
    }

    /// <summary>Once, when the page is first shown.</summary>
    protected virtual void Init()
    {
    }

    /// <summary>Loads what the page shows. Whoever overrides it calls <see cref="FinishUpdate"/> at the end.</summary>
    protected virtual void UpdateFunction() => FinishUpdate();

    protected void FinishUpdate()
    {
        if (setActiveAfterFinishUpdate) Active = true;
        callback?.Invoke();
    }

    /// <summary>Brings dots and subtitle in line with the sub-page on the screen.</summary>
    protected virtual void ShowSubPage()
    {
        if (PaginationPanel.inst is not { } dots) return;
        // Tabs show their names themselves.
        dots.SetPaginationPageAmount(contentScrollSnap is null or TabSubPages ? 1 : contentScrollSnap.PageCount);
        dots.SetNames([.. pageNames.Select(static name => Localize(name))]);
        dots.SetShowCurrentPagination(CurrentPage);
        if (contentScrollSnap is not null && GetCurrentSubPageKey() is { } key) dots.Subtitle = Localize(key);
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (!isInit)
        {
            isInit = true;
            contentScrollSnap?.OnPage.Add(ChangeSubPage);
            Init();
        }
        PaginationPanel.inst?.AddEvent(this);
        contentScrollSnap?.SetPage(defaultPage);
        ShowSubPage();
        Stage!.First<InfoPopupButton>()?.ShowFor(this);
        Stage.Keyboard.Unclaimed += ScrollByKeys;
    }

    protected override void OnHidden()
    {
        Stage!.Keyboard.Unclaimed -= ScrollByKeys;
        base.OnHidden();
    }

    /// <summary>A key that nothing else wants turns the sub-pages, or scrolls what stands on the one that is seen.</summary>
    private void ScrollByKeys(KeyPress press)
    {
        if (Stage!.Keyboard.Scope is null) _ = All<ScrollView>(includeHidden: false).Any(view => view.KeyPressed(press));
    }

    private int FindSubPage(string name) => Math.Max(0, pageNames.ToList().LastIndexOf(name));

    private void ChangeSubPage(int page)
    {
        CurrentPage = page;
        // A page that prepares itself unseen leaves the top bar to the one on the screen.
        if (IsShown) ShowSubPage();
        OnChangeSubPage.Tell(this, handler => handler(GetCurrentSubPageKey()));
    }
}
