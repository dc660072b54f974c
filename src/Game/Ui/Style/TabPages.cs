using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>Tabs and below them what each one shows. A content is made when it is first looked at, and kept.</summary>
public sealed class TabPages : Column
{
    private readonly (string Name, Func<Element> Create)[] pages;
    private readonly Element?[] made;

    public TabPages(params (string Name, Func<Element> Create)[] pages)
    {
        this.pages = pages;
        made = new Element?[pages.Length];
        Grow = 1;
        Add(Tabs = new Tabs(pages.Select(static page => page.Name)) { Changed = { Show } });
        Show(0);
    }

    public Tabs Tabs { get; }

    /// <summary>What is shown now; null while no tab is chosen.</summary>
    public Element? Current => made.ElementAtOrDefault(Tabs.Chosen);

    private void Show(int index)
    {
        if (index >= 0 && made[index] is null)
        {
            made[index] = Add(pages[index].Create());
            made[index]!.Grow = 1;
        }
        for (var i = 0; i < made.Length; i++)
            if (made[i] is { } page) page.Active = i == index;
    }
}
