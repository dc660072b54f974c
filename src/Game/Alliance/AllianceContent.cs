using Quendrix.Engine.Layout;
using Quendrix.Game.Alliance.Helping;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>The alliance at the left; beside it what can be done for the others today, and below that everything about them.</summary>
internal sealed class AllianceContent : Element, IShowsModel
{
    private readonly IAllianceTab[] tabs = [.. Implementations<IAllianceTab>.MakeAll().OrderBy(static tab => tab.Order)];
    private readonly TabPages pages;

    public AllianceContent()
    {
        pages = new TabPages([.. tabs.Select(static tab => (Localize(tab.Name), (Func<Element>)tab.Create))]);
        Add(new PageCards([(912, 2)], highRows: [(790, 1), (1170, 1)])
        {
            Children =
            [
                new AllianceOverviewUI { Width = 330, Grow = 0.18f },
                new Column(28) { Width = 0, Grow = 1, Children = [new HelpToday(), new Card { Grow = 1, Body = [pages] }] },
            ],
        });
    }

    public string Tab => tabs[pages.Tabs.Chosen].Name;

    public void ShowModel()
    {
        foreach (var (i, tab) in tabs.Index()) pages.Tabs.Choices[i].HasNotice = tab.HasNews;
    }

    /// <summary>Each visit begins with the members.</summary>
    public void Reset() => pages.Tabs.Chosen = 0;

    public void OpenTab(string name)
    {
        if (Array.FindIndex(tabs, tab => tab.Name == name) is >= 0 and var index) pages.Tabs.Chosen = index;
    }
}
