using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Sub-pages that stand behind tabs, which turn them. The top bar tells the one on the screen.</summary>
public sealed class TabSubPages : ISubPages
{
    private readonly Tabs tabs;

    public TabSubPages(TabPages pages)
    {
        tabs = pages.Tabs;
        tabs.Changed.Add(index => OnPage.Tell(tabs, handler => handler(index)));
    }

    public int PageCount => tabs.Choices.Count;

    public Handlers<Action<int>> OnPage { get; } = [];

    public void SetPage(int page) => tabs.Chosen = page;

    public void LerpToPage(int page) => tabs.Chosen = page;
}
