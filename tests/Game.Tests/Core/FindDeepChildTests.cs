/*
 * Checks which node FindDeepChild prefers when a name occurs twice, and that an unknown name gives
 * null.
 */
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Tests.Core;

public class FindDeepChildTests
{
    [Fact]
    public void A_direct_child_comes_before_a_deeper_one()
    {
        // A plain depth-first walk would meet the "close" inside the panel first, so getting the
        // root's own child shows the search order.
        var root = new Node
        {
            Children =
            [
                new Node { Name = "panel", Children = [new Node { Name = "close" }, new Node { Name = "deep" }] },
                new Node { Name = "close" },
            ],
        };

        Assert.Same(root.Children[1], root.FindDeepChild("close"));
        Assert.Same(root.Children[0].Children[1], root.FindDeepChild("deep"));
        Assert.Null(root.FindDeepChild("open"));
    }
}
