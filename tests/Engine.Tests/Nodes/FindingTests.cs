using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Nodes;

public sealed class FindingTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Nodes_are_found_by_name_mark_path_and_kind()
    {
        Node inBar, title;
        var page = window.Stage.Kept.Add(new Node
        {
            Children =
            [
                new Node { Name = "Bar", Active = false, Children = [inBar = new Node { Name = "Title", Tag = "lesson" }] },
                title = new Button { Name = "Title", Tag = "lesson" },
            ],
        });
        Assert.Equal([inBar, title], page.All<Node>().Where(static node => node.Name == "Title"));
        Assert.Equal((inBar, inBar, null), (page.Find("Title"), page.FindPath("Bar/Title"), page.FindPath("Title/Bar")));
        Assert.Equal((title, title, title), (window.Stage.Find("Title"), window.Stage.FindTagged("lesson"), window.Stage.First<Button>()));
        title.Destroy();
        Assert.Null(window.Stage.Find("Title"));
    }
}
