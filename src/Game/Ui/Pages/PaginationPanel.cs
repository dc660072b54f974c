using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Pages;

/// <summary>
/// Stands in the top bar below the page's name: what is seen of the page, and the name of each of its sub-pages, or a dot for
/// want of room.
/// </summary>
public sealed class PaginationPanel : Row, IOneOfAKind
{
    private readonly Label subtitleText = new() { Style = Lettering.Note with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest };
    private readonly Row dots = new() { Active = false };
    private BaseContentCanvas? page;
    private IReadOnlyList<string> names = [];

    public PaginationPanel() : base(spacing: 14)
    {
        Add(subtitleText);
        Add(dots);
    }

    public static PaginationPanel? inst => Stage.Current.The<PaginationPanel>();

    public string Subtitle
    {
        get => subtitleText.Text;
        set => subtitleText.Text = value;
    }

    /// <summary>There is something to choose from.</summary>
    public bool HasPages => dots.Active;

    /// <summary>The names of the sub-pages stand here and nothing before them.</summary>
    public bool StartsWithName => !subtitleText.Active;

    public bool ShowsNames
    {
        get;
        set
        {
            field = value;
            ShowNames();
        }
    } = true;

    /// <summary>Those of the sub-pages. None: they have dots.</summary>
    public void SetNames(IReadOnlyList<string> names)
    {
        this.names = names;
        ShowNames();
    }

    /// <summary>A single sub-page needs no dots.</summary>
    public void SetPaginationPageAmount(int pageAmount)
    {
        for (var index = dots.Children.Count; index < pageAmount; index++) dots.Add(new PageDot(index, Open));
        foreach (var dot in dots.All<PageDot>()) dot.Active = dot.Number < pageAmount;
        dots.Active = pageAmount >= 2;
        ShowNames();
    }

    public void SetShowCurrentPagination(int currentPage)
    {
        foreach (var dot in dots.All<PageDot>()) dot.IsOn = dot.Number == currentPage;
    }

    /// <summary>From now on the dots open the sub-pages of this page.</summary>
    public void AddEvent(BaseContentCanvas baseContent) => page = baseContent;

    private void ShowNames()
    {
        foreach (var dot in dots.All<PageDot>()) dot.Text = ShowsNames ? names.ElementAtOrDefault(dot.Number) ?? "" : "";
        subtitleText.Active = !dots.Active || !ShowsNames || names.Count == 0;
    }

    private void Open(int number)
    {
        SetShowCurrentPagination(number);
        page?.OpenPage(number);
    }
}
