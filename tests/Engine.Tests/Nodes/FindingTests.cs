using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Nodes;

public sealed class FindingTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Nodes_are_found_by_name_and_kind()
    {
        Node inBar, title;
        var page = window.Stage.Kept.Add(new Node
        {
            Children =
            [
                new Node { Name = "Bar", Active = false, Children = [inBar = new Node { Name = "Title" }] },
                title = new Button { Name = "Title" },
            ],
        });
        Assert.Equal([inBar, title], page.All<Node>().Where(static node => node.Name == "Title"));
        Assert.Equal(inBar, page.Find("Title"));
        Assert.Equal((title, title), (window.Stage.Find("Title"), window.Stage.First<Button>()));
        title.Destroy();
        Assert.Null(window.Stage.Find("Title"));
    }
}
